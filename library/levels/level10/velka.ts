/** Velka at the toy train: she waits on the platform, and in the engine she calls, waves and cheers. */
import { hanging } from '../../characters/velka/arms';
import { blownKiss, hearts } from '../../characters/velka/effects';
import { moodBook } from '../../characters/velka/moods';
import { babyhairL, lips, paw, vlkshadow } from '../../characters/velka/standing';
import { gazes, standingEyes } from '../../characters/velka/standing-eyes';
import * as standing from '../../characters/velka/standing-poses';
import { at, cue, each, held, here, inStep, motion, type Page, part, type Sym, sound, stop } from '../../core';
import { flyingUp, hurrayCheer, yeahCheer } from '../../text/cheers';
import { says, text_Velka, textboxVelka } from '../../text/lines';

/**
 * Builds Velka's poses one symbol at a time and gathers them into mood books, one for the platform
 * and two for the ride. Single poses go through `pose`, the call to Matt through `standingTalk`,
 * and short spoken lines through `saying`; `poses` then gives each symbol a page with the shadow
 * beneath it. Animations report outward by cue names such as `hurrayDone`. Her call is split in
 * two, the gesture in `callsMatt` and the words in `callToMatt`, and both take the `CALL` beat so
 * that they stay together.
 */
const { standingMoods: moods, standingGestures: gestures } = standing;
/**
 * The default hair stands before the spread, so a pose that names its own hair keeps it.
 */
const pose: typeof standing.standingPose = (name, pose) => standing.standingPose(name, { hair: babyhairL, ...pose });

/** The scene mirrors her: her right is on the side of the platform. */
const atMatt = standingEyes('Eyebkink001mattL', 'Eyeblink002mattL', { gaze: [10, 3] });

// ---- in the engine

/** Her hands on the steering wheel; the near one lets go to wave. */
const steers = { to: [-84, 58], page: paw.holdsToy } as const;
/**
 * The arms follow the mood, so they replace any arms the mood brings. `callsMatt` takes `right`
 * from here as the start and end of her beckoning.
 */
const drives = { ...moods.normal, left: steers, right: { to: [-16, 84], page: paw.holdsToy } } as const;

const rides = pose('Mc_Babystndstp3normalcopy7', drives);
export const looksAtMatt = pose('Mc_Babystndstp3normalcopy6', { ...drives, eyes: atMatt });
const laughsWithHearts = pose('Mc_Babystndstp3laughheart', {
  ...moods.laugh,
  left: steers,
  right: gestures.waving,
  behind: hearts,
});

/**
 * The last number is also the last frame of `callToMatt`, which is 70 frames long and stops at 69;
 * a longer call has to change both, and the closing keys of her right arm too.
 */
const CALL = [9, 60, 69] as const;

/**
 * Each `out` yields two keys, the paw held out and, nine frames later, drawn in: 9 and 18, 26 and
 * 35, 43 and 52. It goes out once more at 60, the second beat, takes its holding shape again at
 * 64, and at 69 repeats the pose of frame 0, so the hand is back on the wheel when the call ends.
 */
export const callsMatt = standing.standingTalk('Mc_Babystndstp4Edialog', {
  beat: CALL,
  voice: 'velkaTalk',
  done: 'comeDiagDone',
  hair: babyhairL,
  eyes: atMatt,
  left: steers,
  // she beckons
  right: [
    [0, drives.right],
    [5, { page: paw.speaks }],
    ...[9, 26, 43].flatMap((out) => [
      [out, { upper: 82, fore: 104, hand: 108 }] as const,
      [out + 9, { upper: 84, fore: 126, hand: 156 }] as const,
    ]),
    [60, { upper: 82, fore: 104, hand: 108 }],
    [64, { page: drives.right.page }],
    [69, drives.right],
  ],
});

/** What she calls; it stands in the sky before her, clear of Grandpa. */
export const callToMatt = motion(
  'Mc_Babystndstp4Edialogcopy',
  70,
  { line: says(text_Velka, 'mattCome', { from: [130, -30], to: [113, -100], scale: 2.4, frames: CALL }) },
  { scripts: { 0: stop, 69: stop } },
);

const waves = pose('Mc_Babystndstp3byebye', {
  beat: [10, 20],
  eyes: gazes.laughing,
  // "Bye bye!"
  mouth: [
    [0, lips.cheer],
    [5, lips.smile],
    [7, lips.cheer],
  ],
  head: { turn: -7 },
  body: { turn: -1 },
  left: steers,
  right: [
    { upper: 102, fore: 132, hand: 160, page: paw.waves },
    { upper: 94, fore: 114, hand: 112 },
  ],
});

/**
 * The sound starts on frame 6, with the first key of the flying word. The word's last key is 23,
 * so the stop and the cue on 24 don't cut it short.
 */
const cheers = pose('Mc_Babystndstp4yeeeA', {
  ...moods.cheer,
  front: {
    yeah: flyingUp(yeahCheer, {
      frames: [6, 12, 19, 23],
      way: [
        [0, -170],
        [10, -240],
        [10, -268],
        [10, -288],
      ],
      scale: 1.2,
      turn: 8,
    }),
  },
  scripts: { 6: sound('yeh'), 24: [stop, cue('hurrayDone')] },
});

// ---- never seen in play

const blowsKiss = pose('Mc_Babystndstp3flankkiss', {
  frames: 38,
  looks: [
    [4, gazes.ahead, held(5)],
    [7, gazes.ahead, held(8)],
    [21, gazes.ahead],
  ],
  mouth: [
    [21, lips.cheer],
    [37, lips.smile],
  ],
  right: [
    [7, { page: paw.kisses }],
    [9, { to: [-6, 8] }],
    [15, {}],
    [19, { page: paw.waves }],
    [21, { upper: 60, fore: 110 }],
    [30, {}],
    [34, { page: hanging.page }],
    [37, hanging],
  ],
  front: {
    kiss: part(blownKiss, at(-19, -6))
      .on(17, 30)
      .as([17, inStep(0, 'once')]),
  },
});

/**
 * `until` times figure and words alike: 30 gives the beat 9, 30, 39 to both. `more` is spread
 * after the beat and the head turn and may replace them, but `front` comes last, so a front passed
 * in `more` would be lost to the line.
 */
const saying = (name: string, word: 'awesome' | 'beautiful' | 'ok', until: number, more: standing.StandingPose) => {
  const beat = [9, until, until + 9] as const;
  const line = says(textboxVelka, word, { from: [157, -116], to: [247, -170], scale: 1.32, frames: beat });
  return pose(name, { beat, head: { turn: 3 }, ...more, front: { line } });
};
const showing = [hanging, gestures.showing] as const;

const saysAwesome = saying('Mc_Babystndstp3dialog', 'awesome', 60, { left: showing, mouth: 'talks' });
const saysOk = saying('Mc_Babystndstp3dialogok', 'ok', 30, { left: showing, eyes: gazes.searching });
/**
 * The 45 in the mouth keys repeats `until`; change them together, or her lips and her words end at
 * different times.
 */
const saysBeautiful = saying('Mc_Babystndstp3saybeautiful', 'beautiful', 45, {
  mouth: [
    [9, 'talks'],
    [45, lips.smile],
  ],
});
/**
 * It adds no scripts of its own, so unlike `cheers` it sets no sound, stop or cue here.
 */
const hurray = pose('Mc_Babystndstp4hurray', {
  ...moods.cheer,
  front: {
    hurray: flyingUp(hurrayCheer, {
      frames: [6, 12, 19, 23],
      way: [
        [-110, -20],
        [-190, -130],
        [-220, -160],
        [-240, -180],
      ],
    }),
  },
});

// ---- her poses, a page each

const poses = <L extends string>(name: string, pages: Record<L, Sym | null>) =>
  moodBook(
    name,
    each(pages, (pose: Sym | null): Page => pose && { pose: here(pose), shadow: part(vlkshadow, at(0, 250)) }),
  );

/**
 * `blank` is null, and `poses` passes null through, so that page has neither figure nor shadow.
 */
export const velkaOnPlatform = poses('Mc_BabyVelkaStp4F34', {
  normal: standing.Mc_Babystndstp3normal,
  watch: pose('Mc_Babystndstp3norwatch', { ...moods.watch, beat: [11, 23] }),
  laugh: standing.Mc_Babystndstp3laugh,
  tense: standing.Mc_Babystndstp3tense,
  sobbing: standing.Mc_Babystndstp3sob,
  clap: standing.Mc_Babystndstp3clap,
  awesome: saysAwesome,
  kiss: blowsKiss,
  beautiful: saysBeautiful,
  ok: saysOk,
  Hurray: hurray,
  blank: null,
});

/**
 * `normal` is her pose at the wheel here, and `watch` is the plain standing pose that the platform
 * book uses as its `normal`.
 */
export const velkaWithFamily = poses('Mc_BabyVelkaStp4F34copy', {
  normal: rides,
  lookMatt: looksAtMatt,
  watch: standing.Mc_Babystndstp3normal,
  laugh: standing.Mc_Babystndstp3laugh,
  endLaugh: laughsWithHearts,
  tense: standing.Mc_Babystndstp3tense,
  sobbing: standing.Mc_Babystndstp3sob,
  clap: standing.Mc_Babystndstp3clap,
  comeDiag: callsMatt,
  kiss: blowsKiss,
  hurrayAnim: cheers,
  byeAnim: waves,
});
export const velkaAlone = velkaWithFamily.copy('Mc_BabyVelkaStp4F34copyduplicate');
