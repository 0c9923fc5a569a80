import { type Answers, rub } from '../../support/hands';

/** Each point is the middle of the thing as it is drawn. */
export const answers: Answers = {
  'G.openDoor': [90, 255],
  'G.pickMe': { press: [112, 286], drop: [534, 400] },
  'G.wakeUpVelka': rub([380, 260], [430, 300]),
  'G.pickMe1': { press: [536, 285], drop: [91, 255] },
  'H.openDoor': [693, 257],
  'H.pickMe': { press: [366, 262], drop: [693, 257] },
  'H.pickMe1': { press: [642, 335], drop: [375, 430] },
  'H.removeBathrobe': { press: [363, 380], drop: [186, 165] },
  'H.openCupboard': [560, 265],
  'H.wantDress': { press: [526, 200], drop: [363, 380] },
  'H.openDrawer': [524, 320],
  'H.wantEarings': { press: [521, 306], drop: [400, 305] },
  'H.wantShoes': { press: [700, 436], drop: [363, 445] },
};
