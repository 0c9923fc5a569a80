/** Velka on the dunk chair: waiting without her raincoat and in it, drenched, cheering, and sorry for a miss. */
import { hand } from '../../characters/velka/front-body';
import { frontEyes, laughingEyes, mouth, VKeye, VKeyetense } from '../../characters/velka/front-face';
import {
  type FrontPose,
  frontGestures,
  frontMoods,
  frontPose,
  frontTalk,
  outfits,
} from '../../characters/velka/front-poses';
import { moodBook, POSE_PLACE } from '../../characters/velka/moods';
import { at, cue, held, leaf, move, part, type Sym, sound, stop } from '../../core';
import { flyingUp, hurrayCheer } from '../../text/cheers';
import { drench, dripping } from './water';

/** Where her container stands on the stage, and her poses in it. */
export const velkasSeat = { x: 161.6, y: 326, scale: 0.441 };
/**
 * Her poses stand at `POSE_PLACE` inside the container, so that offset is scaled by the seat
 * before it is added. `drench` needs the resulting stage position to bring its water to the right
 * place.
 */
const onStage = {
  ...velkasSeat,
  x: velkasSeat.x + POSE_PLACE.x * velkasSeat.scale,
  y: velkasSeat.y + POSE_PLACE.y * velkasSeat.scale,
};

const { inLap } = frontGestures;
const inDress = { wears: outfits.seated, left: inLap, right: inLap };
/**
 * Differs from `inDress` in the outfit alone, so both hands stay in her lap.
 */
export const inCoat = { ...inDress, wears: outfits.seatedInRaincoat };
/**
 * 1 / 0.441 is about 2.27, which cancels the container's scale and keeps the drops at stage size.
 */
const wet = { drips: part(dripping, at(0, 150, 1 / velkasSeat.scale)) };

const looksUp = frontEyes('VKeyelookupdown', { frames: 62, gaze: [0, -7], blink: [47, 50, 53] });
/**
 * The balloon bursts at frame 9, which is also where `drenched` has the pop, the round mouth and
 * the first arm movement.
 */
const water = drench(onStage, 9, 226);
const startled = { upper: 62, fore: 118, hand: 130, page: hand.cheer };
/**
 * Both arms use these keys after a first one at frame 0. Repeating `inLap` at 9 keeps the hands
 * down until the burst; without it they would start to drift up from the beginning. The hand
 * picture changes at 12, on the way up to 16.
 */
const flinching = [
  [9, inLap],
  [12, { page: hand.cheer }],
  [16, startled],
  [21, { upper: 74, fore: 128, hand: 146 }],
  [27, startled],
  [36, {}],
  [44, frontGestures.cheering[0]],
] as const;

/** She sees it coming, ducks under it with her eyes screwed up, and comes out laughing. */
const drenched = frontPose('VK_NormalFrseat', {
  ...inCoat,
  ...water,
  frames: 45,
  looks: [
    [2, looksUp, held(0)],
    [14, laughingEyes, held(8)],
    [36, laughingEyes, held(0)],
  ],
  mouth: [
    [9, mouth.oh],
    [17, mouth.laugh],
  ],
  head: [
    [4, { y: 3 }],
    [9, { y: -4 }],
    [13, {}],
    [16, { y: 9, scale: [1.04, 0.93] }],
    [26, {}],
    [29, { y: 0, scale: 1, turn: -6 }],
    [33, { turn: 6 }],
    [37, { turn: -4 }],
    [44, { turn: 0 }],
  ],
  left: [[0, inLap], ...flinching],
  right: [[0, inLap], ...flinching],
  scripts: { 9: sound('ballonPop'), 14: sound('splash2'), 32: cue('waterSpilt'), 44: [stop, cue('velkaWaterDone')] },
});

/**
 * The mood is spread after the outfit, so where both set a field the mood's value counts. The last
 * beat, 22, is the frame that stops and reports. The drips come after the cheer and so lie behind
 * it.
 */
const cheers = frontPose('VK_hurryfrseatcopy', {
  ...inCoat,
  ...frontMoods.cheer,
  beat: [11, 22],
  front: {
    hurray: flyingUp(hurrayCheer, {
      frames: [6, 11, 17, 21],
      way: [
        [0, -190],
        [-30, -250],
        [-40, -264],
        [-54, -290],
      ],
      scale: 1,
      turn: -6,
    }),
    ...wet,
  },
  scripts: { 6: sound('hurraySound'), 22: [stop, cue('hurrayDone')] },
});

/**
 * Starts in the lap and opens into the showing gesture; the same pair for both arms keeps the
 * shrug even.
 */
const shrugging = [inLap, frontGestures.showing] as const;
const saysOhNo = frontTalk('VK_NorFrseatohno', {
  ...inCoat,
  beat: [8, 21, 29],
  line: 'ohNo',
  bubble: { from: [80, -20], to: [118, -50], scale: 2.5 },
  voice: 'velkaOhNo',
  done: 'noDone',
  looks: [
    [4, VKeyetense],
    [27, VKeye, held(0)],
  ],
  mouth: [
    [4, mouth.oh],
    [10, mouth.speak],
    [14, mouth.sad],
    [18, mouth.oh],
    [21, mouth.sad],
    [29, mouth.smile],
  ],
  left: shrugging,
  right: shrugging,
});

const shadow = part(leaf('shdwcopy', '_20', at(0, 0, 0.333, { turn: 180 })), at(-3, 100, [2.6, 1.6]));
/**
 * The shadow is a neighbour of the pose, listed after it, so it lies underneath and stays put when
 * she moves.
 */
const seated = (pose: Sym) => ({ pose: part(pose, POSE_PLACE), shadow });
/**
 * The mood is spread last, so its arms or face replace those of the outfit, while what the mood
 * leaves out, such as the clothes, stays.
 */
const waiting = (name: string, mood: FrontPose, outfit: FrontPose) => seated(frontPose(name, { ...outfit, ...mood }));

/**
 * A 1 at the end of a name means the raincoat, as in Grandpa's book; `laugh` and the three
 * reactions also wear it, while `clap` does not. In `laugh` the drips stand beside the pose
 * instead of inside it, so they are moved by `POSE_PLACE` to land on her.
 */
export const seatedVelka = moodBook('Mc_VKseatfrstp4', {
  normal1: waiting('VK_Norfrseatcoat', frontMoods.normal, inCoat),
  watch1: waiting('VK_watchfrseatcoat', frontMoods.watch, inCoat),
  tense1: waiting('VK_tensefrseatcoat', frontMoods.tense, inCoat),
  sobbing1: waiting('VK_sobfrseatcoat', frontMoods.sob, inCoat),
  laugh: {
    drips: wet.drips.moved(move([0, 0], [0, POSE_PLACE])),
    ...waiting('VK_laughfrseatcoat1', frontMoods.laugh, inCoat),
  },
  normal: waiting('VK_Norfrseat', frontMoods.normal, inDress),
  watch: waiting('VK_watchfrseat', frontMoods.watch, inDress),
  tense: waiting('VK_tensefrseat', frontMoods.tense, inDress),
  sobbing: waiting('VK_sobfrseat', frontMoods.sob, inDress),
  clap: waiting('VK_clapfrseat', frontMoods.clap, inDress),
  hurrayAnim: seated(cheers),
  ohDiag: seated(saysOhNo),
  waterAnim: seated(drenched),
  blank: null,
});
