import { type Answers, rub } from '../../support/hands';

export const answers: Answers = {
  'G.openDoor': [75, 300],
  'G.pickMe': { press: [124, 290], drop: [498, 300] },
  'G.wakeUpVelka': rub([362, 252], [412, 292]),
  'G.pickMe1': { press: [500, 300], drop: [122, 281] },
  'H.openDoor': [705, 340],
  'H.pickMe': { press: [350, 262], drop: [638, 330] },
  'H.pickMe1': { press: [641, 345], drop: [363, 352] },
  'H.removeBathrobe': { press: [361, 360], drop: [186, 182] },
  'H.openCupboard': [560, 250],
  'H.wantDress': { press: [526, 200], drop: [361, 360] },
  'H.openDrawer': [545, 315],
  'H.wantEarings': { press: [518, 311], drop: [361, 360] },
  'H.wantShoes': { press: [698, 442], drop: [361, 441] },
};
