/** Velka at breakfast: she comes in, and at the table she eats, drinks, wipes her mouth and cheers. */

import { type Bend, hanging } from '../../characters/velka/arms';
import { hearts } from '../../characters/velka/effects';
import { frontShadow, hand } from '../../characters/velka/front-body';
import * as front from '../../characters/velka/front-poses';
import { moodBook } from '../../characters/velka/moods';
import { babyhairL, lips, paw, vlkshadow } from '../../characters/velka/standing';
import { gazes } from '../../characters/velka/standing-eyes';
import * as standing from '../../characters/velka/standing-poses';
import { walking } from '../../characters/walk';
import {
  at,
  cue,
  halo,
  here,
  hush,
  inPass,
  loop,
  motion,
  move,
  part,
  sendParent,
  shape,
  sound,
  still,
  stop,
} from '../../core';
import { flyingUp, hurrayCheer } from '../../text/cheers';
import { bittenSandwich, Mc_Tissuepaper, mouthfulOf, Waterbottle } from './food';
import { onVelkasMouth, sandwichSmears } from './smears';

// ---- she comes along the hall, from behind the right side of the doorway

const shadow = part(frontShadow, at(0, 251, [2.2, 1.5]));
const onHerWay = still('velkaOnHerWay', front.frontFigure({}));
const steps = walking('velkaWalksToTable', onHerWay, { between: 0, top: 182, ground: 252 }, 14);
/**
 * The walker brings its own shadow, because the book's shadow in `velkaArriving` ends before the
 * `comeAnim` page.
 */
const walker = motion('VK_NormalFrshd', 25, { velka: part(steps, at(0, 0)), shadow });
/**
 * Shows only what is left of x 154, and only through frame 9. She starts at x 270, beyond that
 * edge, so she appears from behind the post; from frame 10 on nothing clips her.
 */
const leftOfDoorpost = shape('M154 -600H-600V600H154Z', '#000').on(0, 9);
/**
 * She grows from 0.9 to full size as she comes nearer. The last key is the plain origin, where the
 * standing pages are placed too, so changing page doesn't make her jump.
 */
const comesIn = move([0, 0], [0, { x: 270, y: -10, scale: 0.9 }], [7, { x: 56, y: -14, scale: 0.93 }], [14, at(0, 0)]);

const VKcomrtodoor = motion(
  'VKcomrtodoor',
  15,
  { velka: part(walker, at(0, 0), comesIn).inside(leftOfDoorpost) },
  { scripts: { 14: [stop, cue('velkaCame')] } },
);

/**
 * The shadow covers pages 0 to 5, `normal` to `clap`. The pages count in the order written, so a
 * new one among them shifts that range.
 */
export const velkaArriving = moodBook(
  'Mc_VKseat_st2_1',
  {
    normal: here(front.VK_NormalFr),
    laugh: here(front.VK_LaughFr),
    watch: here(front.VK_watch),
    tense: here(front.VK_tense),
    sobbing: here(front.VK_sob),
    clap: here(front.VK_clap),
    comeAnim: here(VKcomrtodoor),
    blank: null,
  },
  { behind: { shadow: shadow.on(0, 5) } },
);

const armOut = { upper: 62, fore: 84, hand: 96, page: hand.cheer };
/**
 * The sway begins and ends at -6, with -2 halfway on the beat at 12, so it repeats without a jerk.
 */
const liftedVelka = front.frontPose('velkaLiftedToTable', {
  ...front.frontMoods.laugh,
  beat: [12, 24],
  left: armOut,
  right: armOut,
  moves: [move([0, 0], [0, { turn: -6 }], [12, { turn: -2 }], [24, { turn: -6 }])],
});
export const velkaInHand = still('velkaInHandAtBreakfast', {
  velka: part(liftedVelka, at(0, 0, 0.52, { pivot: [0, 80] })),
  halo,
});

// ---- at the table she is the standing figure; the table hides her legs

const { standingMoods: moods, standingGestures: gestures } = standing;
const pose: typeof standing.standingPose = (name, pose) => standing.standingPose(name, { hair: babyhairL, ...pose });

const looksAtGrandpa = pose('Mc_Babystndstp3normalcopy', { ...moods.normal, eyes: gazes.atBoard });
const laughsWithHearts = pose('Mc_Babystndstp3heartlaugh', { ...moods.laugh, beat: [5, 10], behind: hearts });

/**
 * Both arms share this pair. Only the three angles of the showing gesture are replaced; its paw
 * stays.
 */
const delighted = [hanging, { ...gestures.showing, upper: 62, fore: 116, hand: 124 }] as const;
const praisesMeal = standing.standingTalk('Mc_Babystndstp2mealnice', {
  beat: [9, 75, 84],
  line: 'sandwich',
  voice: 'wowSound',
  done: 'awesomeDiagDone',
  bubble: { side: 'left', from: [-70, -110], to: [-96, -176], scale: 1.8 },
  hair: babyhairL,
  eyes: gazes.atBoard,
  left: delighted,
  right: delighted,
});

/** A hand at one end of the sandwich, which lifts it for the bite. */
const toMouthAndBack = (low: Bend, high: Bend) =>
  [
    [0, { ...low, page: paw.takes }],
    [8, high],
    [10, {}],
    [16, low],
  ] as const;

/**
 * The hands are up from 8 to 10, and the bite falls between, on 9. `mouthfulOf` finds the sandwich
 * by its key in `rightHolds`, so the two names must agree. Four passes show bites 1 to 4, and the
 * cue comes at the end of the fourth; with no stop, she chews on with the last piece until the
 * page changes. The smears run on their own 60 frames: their crumbs at 59 meet frame 9 of the
 * second pass, her second bite.
 */
const eats = pose('Mc_Babyseatstp2eatsnwitch', {
  frames: 50,
  looks: [
    [8, gazes.laughing],
    [44, gazes.ahead],
  ],
  mouth: [
    [3, lips.cheer],
    [9, lips.smile],
    ...[20, 28, 36].flatMap((chew) => [[chew, lips.chew] as const, [chew + 4, lips.smile] as const]),
  ],
  head: [
    [9, { turn: -2, y: 4 }],
    [16, { turn: 0, y: 0 }],
    [24, { turn: 2 }],
    [32, { turn: -1 }],
    [40, { turn: 2 }],
    [49, { turn: 0 }],
  ],
  hides: 'left',
  onHead: { smears: part(sandwichSmears, at(-19, -6)) },
  left: toMouthAndBack({ upper: 4, fore: 98, hand: 178 }, { upper: 36, fore: 154, hand: 184 }),
  right: toMouthAndBack({ upper: 30, fore: -92, hand: -135 }, { upper: 14, fore: -142, hand: -160 }),
  rightHolds: { sandwich: part(bittenSandwich, at(-38, -4)) },
  scripts: { 9: [mouthfulOf('sandwich'), loop('eatSound')], 49: [hush('eatSND'), inPass(4, cue('sandwichDone'))] },
});

/**
 * The bottle is fixed to her head, not to a hand, so it tilts with her; the paws are aimed at it
 * separately and must be moved along with it.
 */
const drinks = pose('Mc_Babystndstp2drinkwater', {
  eyes: gazes.laughing,
  mouth: lips.oh,
  lips: { scale: 0.9 },
  head: { turn: 5 },
  hides: 'left',
  onHead: { bottle: part(Waterbottle, at(-20, -6, 1.25, { turn: 76, pivot: [0, -39] })) },
  left: [
    { upper: 62, fore: 112, hand: 165, page: paw.holdsBottle },
    { upper: 68, fore: 122, hand: 172 },
  ],
  right: [{ to: [-52, 22], page: paw.holdsBottle }, { to: [-53, 18] }],
  scripts: { 24: inPass(4, cue('velkaDrinkDone')) },
});

const tissue = { tissue: part(Mc_Tissuepaper, at(-10, -6, 1.55)) };
/**
 * `liftsTissue` ends on this key and `wipes` begins on it, so the hand doesn't jump between the
 * two pages.
 */
const AT_MOUTH = { to: [2, 10], page: paw.wipes } as const;

/**
 * Plays once and then sends the book on to `cleanAnim1`, the page that holds `wipes`; renaming
 * that page means changing the name here too.
 */
const liftsTissue = pose('Mc_Babystndstp2tissuepaper', {
  frames: 13,
  onHead: { smears: onVelkasMouth },
  right: [
    [0, { to: [-6, 62], page: paw.wipes }],
    [12, AT_MOUTH],
  ],
  rightHolds: tissue,
  scripts: { 12: [stop, sendParent('cleanAnim1')] },
});
/**
 * The paw strokes from x 2 to -24 and back. On the fourth pass it stops and cues, while eating and
 * drinking cue without stopping.
 */
const wipes = pose('Mc_Babystndstp2tissuepapercopy', {
  eyes: gazes.laughing,
  head: { turn: 2.5 },
  right: [AT_MOUTH, { to: [-24, 8] }],
  rightHolds: tissue,
  scripts: { 24: inPass(4, stop, cue('velkaCleanDone')) },
});

const thrownUp = [hanging, { ...gestures.cheering[1], page: paw.cheers }] as const;
/**
 * `mouth` and `beat` follow the mood so that they win over it. The word flies from frame 6,
 * together with the sound, to 28, one frame before the stop and the cue.
 */
const cheers = pose('Mc_Babystndstp2Hurray', {
  ...moods.cheer,
  beat: [8, 20, 29],
  mouth: [
    [0, lips.cheer],
    [5, lips.laugh],
    [13, lips.cheer],
  ],
  left: thrownUp,
  right: thrownUp,
  front: {
    hurray: flyingUp(hurrayCheer, {
      frames: [6, 13, 21, 28],
      way: [
        [-30, -30],
        [-20, -265],
        [-30, -285],
        [-36, -300],
      ],
      turn: 8,
    }),
  },
  scripts: { 6: sound('hurraySound'), 29: [stop, cue('hurrayDone')] },
});

/**
 * The shadow's range 0 to 13 runs from `normal` to `cleanAnim1` and leaves out `blank`, page 14. A
 * page added before `blank` needs the 13 raised, or the last pose loses its shadow.
 */
export const velkaAtTable = moodBook(
  'Mc_BVelkaseatStp234',
  {
    normal: here(standing.Mc_Babystndstp3normal),
    lookGrandpa: here(looksAtGrandpa),
    laugh: here(standing.Mc_Babystndstp3laugh),
    endLaugh: here(laughsWithHearts),
    watch: here(standing.Mc_Babystndstp3watch),
    tense: here(standing.Mc_Babystndstp3tense),
    sobbing: here(standing.Mc_Babystndstp3sob),
    clap: here(standing.Mc_Babystndstp3clap),
    awesomeDiag: here(praisesMeal),
    eatAnim: here(eats),
    drinkAnim: { drinkAnim: here(drinks) },
    hurrayAnim: here(cheers),
    cleanAnim: here(liftsTissue),
    cleanAnim1: here(wipes),
    blank: null,
  },
  {
    behind: { shadow: part(vlkshadow, at(0, 250)).on(0, 13) },
  },
);
