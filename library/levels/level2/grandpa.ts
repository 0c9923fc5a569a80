/** Grandpa at breakfast: in his chair he looks after Matt and drinks his juice; at the end he stands and calls to go. */
import type { ArmPose } from '../../characters/grandpa/arm';
import { posed, seated, standing, turning } from '../../characters/grandpa/figure';
import { Mc_Grandpaseatdialog, Mc_Grandpaseathappy, Mc_Grandpaseatnormal } from '../../characters/grandpa/seated';
import { carriedGrandpa, GPstandlaughstep1, GPstandnormalstep1 } from '../../characters/grandpa/standing';
import { matteating } from '../../characters/matt/seated';
import {
  at,
  book,
  cue,
  halo,
  here,
  inPass,
  inStep,
  type Key,
  loop,
  move,
  part,
  pic,
  type Sym,
  sendParent,
  shape,
  sound,
  still,
  stop,
} from '../../core';
import { grandpasLines, says } from '../../text/lines';
import { babyBottle, bowlFront, drainingGlass, fullGlass, Mc_Tissuepaper, mouthfulOf, pureeBowl } from './food';
import { mc_diningtable, places, tray } from './table';

const gaze = 'atChildren';

// ---- he waits and looks

const tense = seated('Mc_Grandpaseattense', 25, { face: 'tense' });
const looksAtVelka = seated('Mc_Grandpaseatnormalcopy', 25, { gaze });
const waitsForVelka = seated('Mc_Grandpaseatnormalcopy2', 25, { gaze, scripts: { 24: cue('mattDrinkDone') } });

// ---- he feeds Matt. His arm is over the table and the spoon between bowl and mouth, so the pose draws all three;
// the table lies before his lap, but behind the bowl and the spoon in it.

const { x, y, scale } = places.grandpa;
const SIZE = scale as number;
/** Undoes his own place, so that a part of his pose can be placed on the stage. */
const onStage = move([0, 0], [0, at(0, 0, 1 / SIZE, { mirror: true, pivot: [x, y] })]);
/** His far hand at a point of the stage. The shoulder comes forward with it, so that all of the arm is seen. */
const handAt = (stageX: number, stageY: number): ArmPose => ({
  reach: [(x - stageX) / SIZE, (stageY - y) / SIZE],
  forth: 12,
});

const beforeMattsLips = shape('M403 0V256Q395 264 403 272V480H800V0Z', '#000', at(0, 0), onStage).on(30, 32);
const table = part(mc_diningtable, places.table, onStage);
const OVER_BOWL = { ...handAt(475, 281), wrist: -15 };

const feeds = seated('Mc_GrandpaTakepuree', 70, {
  gaze,
  nod: [
    [9, 9],
    [19, 4],
    [24, 4],
    [32, 1],
    [41, 5],
    [48, 2],
    [69, 0],
  ],
  lean: [
    [0, 2],
    [9, 4],
    [19, 1],
    [24, 3],
    [30, 16],
    [32, 17],
    [41, 4],
    [48, 2],
  ],
  far: [
    [0, { ...OVER_BOWL, hand: 'spoon' }],
    [9, { ...handAt(480, 303), wrist: -30 }],
    [11, { hand: 'fullSpoon' }],
    [19, { ...handAt(474, 274), wrist: -10 }],
    [24, {}],
    [30, { ...handAt(438, 272), wrist: -8, hand: 'fullSpoon', inside: beforeMattsLips }],
    [32, handAt(437, 273)],
    [33, { hand: 'spoon' }],
    [36, handAt(473, 276), 1],
    [41, {}],
    [48, OVER_BOWL],
  ],
  between: {
    bowlFront: part(bowlFront, places.bowl, onStage),
    tableBeforeLap: table.inside(shape('M530 0V326L516 346V480H800V0Z', '#000', at(0, 0), onStage)),
  },
  behind: {
    pureeBowl: part(pureeBowl, places.bowl, onStage),
    table,
    tray: tray.moved(onStage),
    matt: part(matteating, places.matt, onStage).as(inStep()),
  },
  scripts: { 11: mouthfulOf('pureeBowl'), 29: sound('matttSlurp'), 66: inPass(3, cue('pureeEatDone')) },
});

// ---- he hands Matt the bottle, which is Matt's from frame 9 on

const bottle = { thing: babyBottle, spot: at(4, -12, 0.58), upright: true };

const givesBottle = seated('Mc_GrandpaTakewaterbottle', 35, {
  gaze,
  nod: turning(5, [8, 17, 24]),
  lean: turning(9, [8, 17, 24]),
  far: [
    [0, { ...handAt(480, 276), hand: 'grip', holds: bottle }],
    [8, handAt(458, 280), 0.6],
    [9, { ...handAt(476, 278), hand: 'open' }],
    [12, handAt(479, 282)],
    [17, {}],
    [21, { hand: 'hanging' }],
    [24, 'rest'],
  ],
  scripts: { 34: [stop, cue('bottleGiven')] },
});

// ---- he wipes Matt's mouth: three times out and back, the last time all the way

const strokes = <V>(out: V, back: V) => [24, 31, 38, 45, 52].map((frame, i): Key<V> => [frame, i % 2 ? back : out]);
const AT_CHEEK = { ...handAt(432, 272), wrist: -6 };

const wipesMatt = seated('Mc_Grandpacleanmattface', 63, {
  gaze,
  nod: [[11, -2], [17, -2], ...strokes(-3, -2), [62, 0]],
  lean: [[11, 19], [17, 19], ...strokes(24, 19), [62, 0]],
  far: [
    [0, { ...handAt(478, 278), hand: 'pinch', holds: { thing: Mc_Tissuepaper, spot: at(18, 0, 0.66) } }],
    [11, AT_CHEEK, 0.6],
    [17, {}],
    ...strokes(handAt(419, 271), AT_CHEEK),
    [62, 'rest'],
  ],
  scripts: { 62: [stop, cue('mattCleanDone')] },
});

// ---- he drinks his juice through the straw

const holding = (glass: Sym) =>
  ({
    hand: 'grip',
    holds: { thing: glass, spot: at(4, -17, 0.15, { mirror: true, turn: -8 }), upright: true },
  }) as const;
const AT_LIPS = { reach: [7, -36] } as const;
const sipping = { gaze, mouth: 13, inFront: 'near' } as const;

const liftsJuice = seated('Mc_GrandpaTakeJuice', 10, {
  ...sipping,
  nod: [[9, 5]],
  near: [
    [0, { reach: [12, -20], ...holding(fullGlass) }],
    [9, AT_LIPS, 0.6],
  ],
  scripts: { 9: [stop, sendParent('juiceLoop')] },
});
const drinksJuice = seated('Mc_GrandpaTakeJuicecopy', 25, {
  ...sipping,
  gaze: 'beaming',
  nod: [
    [0, 5],
    [12, 6],
    [24, 5],
  ],
  lean: turning(-0.8, [12, 12, 24]),
  near: { ...AT_LIPS, ...holding(drainingGlass) },
  scripts: { 24: inPass(2, stop, cue('juiceDone')) },
});

export const grandpaAtTable = book(
  'Mc_Grandpaseatchairins2',
  {
    normal: here(Mc_Grandpaseatnormal),
    tense: here(tense),
    lookVelka: here(looksAtVelka),
    lookVelka1: here(waitsForVelka),
    laugh: here(Mc_Grandpaseathappy),
    mealDiag: here(Mc_Grandpaseatdialog),
    eatAnim: { GtakePure: here(feeds) },
    bottleAnim: here(givesBottle),
    tissueAnim: here(wipesMatt),
    juiceAnim: here(liftsJuice),
    juiceLoop: here(drinksJuice),
    blank: null,
  },
  { behind: { shade: pic('_128', at(-70, 20, 0.445)).on(0, 10) }, scripts: { juiceLoop: loop('waterSound') } },
);

// ---- he is carried

export const grandpaInHand = still('grandpaLiftedFromTable', {
  grandpa: part(carriedGrandpa, at(0, 0, 0.58, { mirror: true, turn: 7, pivot: [0, 50] })),
  halo,
});

// ---- he has got up

const callsToGo = standing('GPstandtalktovelkastep1copy', 80, {
  gaze,
  talk: {
    beats: [9, 70, 79],
    voice: 'grandpaLetsGoNow',
    speaksAt: 14,
    line: (frames) => says(grandpasLines, 'letsGo', { from: [61, -200], to: [90, -190], scale: 1.55, frames }),
  },
  scripts: { 79: [stop, cue('goDiagDone')] },
});

export const grandpaStanding = book('Mc_Grandpainstp2', {
  normal: posed(GPstandnormalstep1),
  lookVelka: posed(standing('GPstandnormalstep1copy2', 25, { gaze })),
  laugh: posed(GPstandlaughstep1),
  goDiag: posed(callsToGo),
  blank: null,
});
