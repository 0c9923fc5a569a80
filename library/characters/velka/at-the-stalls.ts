/** Standing poses of Velka that more than one stall holds. */
import { held } from '../../core';
import { hanging } from './arms';
import { paw } from './standing';
import { gazes } from './standing-eyes';
import { standingGestures, standingMoods, standingPose, standingTalk } from './standing-poses';

/** At ease, looking up to the viewer's left. */
export const velkaLooksUp = standingPose('Mc_Babystndstp1normalcopy3', {
  ...standingMoods.normal,
  eyes: gazes.atBoard,
});
export const velkaWatchesHammer = velkaLooksUp.copy('Mc_Babystndstp1normalcopy2');

/** Grandpa stands on her other side. */
const bubble = { side: 'left', scale: 2.35 } as const;

export const velkaSaysNiceTry = standingTalk('Mc_Babystndstp4Cnicetry', {
  beat: [9, 35, 44],
  line: 'niceTry',
  voice: 'velkaNiceTry',
  speaksAt: 10,
  done: 'tryDone',
  eyes: gazes.searching,
  left: [hanging, standingGestures.showing],
  bubble: { ...bubble, to: [8, -200] },
});

export const velkaSaysSheWins = standingTalk('Mc_Babystndstp4yesiwin', {
  beat: [14, 36, 44],
  line: 'iWin',
  bubble: { ...bubble, start: 5 },
  done: 'winDone',
  looks: [
    [5, gazes.ahead, held(8)],
    [14, gazes.ahead],
  ],
  left: [hanging, { upper: 70, fore: 140, page: paw.wins }],
});

/** She gazes up to the viewer's left: at the prize wheel. */
export const velkaGazesAtWheel = standingPose('Mc_Babystndstp4dlookwheelcopy', {
  ...standingMoods.normal,
  beat: [12, 24],
  eyes: gazes.atWheel,
});
