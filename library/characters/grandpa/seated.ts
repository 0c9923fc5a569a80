/** Grandpa on a chair or a bench. */
import { cue, move, stop } from '../../core';
import { grandpasLines, says } from '../../text/lines';
import { seated } from './figure';

/**
 * Poses the sitting figure for idling, laughing and a spoken invitation; none sets an arm, `lean`
 * or `inFront`, so `seated` draws the body in one piece.
 */
export const Mc_Grandpaseatnormal = seated('Mc_Grandpaseatnormal', 25, { gaze: 'aLittleUp' });
/**
 * The squash ends on 11, the last of 12 frames, so the loop closes without a jump.
 */
export const Mc_Grandpaseathappy = seated('Mc_Grandpaseathappy', 12, {
  face: 'laughing',
  moves: [move([0, 90], [5, { scale: [1.01, 0.98] }], [11, { scale: 1 }])],
});

/** He asks everybody to the table. */
export const Mc_Grandpaseatdialog = seated('Mc_Grandpaseatdialog', 75, {
  gaze: 'acrossTheTable',
  talk: {
    beats: [7, 67, 74],
    turn: 5.5,
    voice: 'grandpaLetsEatsomething',
    speaksAt: 10,
    // `frames` receives the beats 7, 67, 74, not `speaksAt`: the mouth starts later, at 10.
    line: (frames) => says(grandpasLines, 'meal', { from: [34.6, -116.7], to: [36, -112], scale: 0.8, frames }),
  },
  moves: [move([0, 254], [7, { scale: [1, 1.01] }], [67, {}], [74, { scale: 1 }])],
  scripts: { 74: [stop, cue('mealDiagDone')] },
});
