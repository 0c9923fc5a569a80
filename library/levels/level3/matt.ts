/** Matt in his stroller at the entrance: he wants a balloon, gets one, loses it and gets another. */
import {
  bent,
  bro_side_baby_eye_blinksad,
  bro_side_baby_eyeballoon,
  bro_side_baby_eyevelka,
  CHEERING,
  headOnly,
  RESTING,
  STARING,
  sitting,
  swing,
  withStroller,
} from '../../characters/matt';
import {
  mattclap,
  mattcry,
  mattLooksAtVelkasBalloons,
  mattlaugh,
  mattnormal1,
  mattnormal1lookballoon,
  mattnorsad,
  mattplayballoon,
  mattplayballoonburst,
  mattplayyellowballoon,
  mattwantballoon,
} from '../../characters/matt/seated';
import { at, cue, inPass, part, sendParent, sound, stop } from '../../core';
import { wowCheer } from '../../text/cheers';

/** His arms go up to where they reach for the balloons. The word is placed in his rig, which lies. */
const marvelling = sitting('mattwow', 25, {
  mouth: { 0: 4, 14: 2 },
  eyes: bro_side_baby_eyeballoon,
  gaze: STARING,
  nods: swing(25, -5, 0),
  front: { hand: { 0: 0, 4: 2 }, reach: { 0: RESTING, 12: bent(70, 40), 24: bent(92, 46) } },
  back: { hand: { 0: 0, 4: 2 }, reach: { 0: RESTING, 12: bent(84, 30), 24: bent(108, 24) } },
  over: {
    wow: part(wowCheer, at(-36, -90, 0.25, { turn: -85, alpha: 0 })).keys(
      [7, { x: -150, y: -235, scale: 1.25, alpha: 1 }, 0.6],
      [19, { x: -180, y: -260, scale: 1.35 }],
      [24, { x: -215, y: -285, scale: 1.45, alpha: 0 }],
    ),
  },
  scripts: { 0: sound('mattWow'), 24: [stop, sendParent('wantBalloonAnim')] },
});

/**
 * The mouth opens twice in each pass, from frame 3 to 7 and from 12 to 16. The script lets the
 * first pass go by and acts at the end of the second, so headMoved comes once, after 42 frames.
 * The nod is given the same 21 frames as the clip, and the two must be changed together.
 */
const babbling = headOnly('mattnormal1movehead', 21, {
  mouth: { 0: 0, 3: 2, 8: 0, 12: 2, 17: 0 },
  eyes: bro_side_baby_eyevelka,
  nods: swing(21, 7, 0),
  scripts: { 20: inPass(2, stop, cue('headMoved')) },
});

/**
 * The length 17 is given to the clip, to both swings and to CHEERING, and the script sits on the
 * last frame, 16; a new length has to go into all of them. The trunk changes in width only, by a
 * twentieth. He rejoices twice, 34 frames, before the cue.
 */
const rejoicing = sitting('mattplayballoonnewhappy', 17, {
  mouth: 2,
  eyes: bro_side_baby_eyevelka,
  nods: swing(17, -6.5, 0),
  trunk: swing(17, { scale: [1.05, 1] }, { scale: 1 }),
  ...CHEERING(17),
  scripts: { 16: inPass(2, stop, cue('mattHappyDone')) },
});

/** From the start that the bang gave him to the fists with which he cries. */
const shocked = sitting('mattplayballoonburstshock', 23, {
  mouth: { 0: 4, 15: 5 },
  eyes: bro_side_baby_eye_blinksad,
  gaze: STARING,
  nods: swing(23, -3, 0),
  front: { hand: { 0: 2, 16: 1 }, reach: { 0: bent(50, 40), 11: bent(46, 52), 22: bent(66, 84) } },
  back: { hand: { 0: 2, 16: 1 }, reach: { 0: bent(50, 40), 11: bent(46, 52), 22: bent(84, 78) } },
  scripts: { 0: sound('shockSound'), 22: [stop, cue('shockDone')] },
});

/**
 * Of the clips made here only marvelling changes the label itself: it sends the book on to
 * wantBalloonAnim, so that key must stay. Babbling, shocked and rejoicing stop with a cue, and
 * their last frame stays in view until the label is changed from outside. The blank label shows no
 * Matt at all.
 */
export const mattAtTheEntrance = withStroller('Mc_MattinStrollerstp3', {
  normal: mattnormal1,
  crying: mattcry,
  laugh: mattlaugh,
  clap: mattclap,
  lookBalloon: mattnormal1lookballoon,
  lookVelka: mattLooksAtVelkasBalloons,
  wantBalloonAnim: mattwantballoon,
  playAnim: mattplayballoon,
  brustAnim: mattplayballoonburst,
  playAnim1: mattplayyellowballoon,
  sad: mattnorsad,
  wowAnim: marvelling,
  moveHeadAnim: babbling,
  shockExp: shocked,
  happyAnim: rejoicing,
  blank: null,
});
