import { type Answers, rub } from '../../support/hands';

/** Each point is the middle of the thing as it is drawn. */
export const answers: Answers = {
  'G.pickMe': { press: [508, 309], drop: [260, 232] },
  'H.pickMe': { press: [372, 360], drop: [515, 275] },
  'H.clickRed': [630, 170],
  'H.wantBalloon': { press: [634, 196], drop: [515, 275] },
  'U.giveYellow': { press: [584, 152], drop: [515, 275] },
  'H.pickMe1': { press: [515, 275], drop: [372, 380] },
  'H.giveRed': { press: [296, 352], drop: [174, 362] },
  'H.moveHand': rub([154, 332], [184, 354]),
  'H.giveYellow': { press: [448, 352], drop: [174, 362] },
  'G.clickMe': [260, 232],
  'G.wantTicket': [126, 185],
  'G.pickMe1': { press: [260, 232], drop: [522, 245] },
  'G.clickMe1': [522, 235],
  'G.pickMe2': { press: [522, 235], drop: [395, 205] },
  'H.pickMe2': { press: [372, 360], drop: [365, 240] },
  'U.wantTicket': [456, 322],
  'U.clickMe': [318, 320],
  'U.takeMap': { press: [216, 288], drop: [136, 375] },
  'H.clickMe': [136, 375],
};
