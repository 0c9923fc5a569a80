/**
 * Velka after her shower: she comes out of the bathroom in her robe and is dressed piece by piece, and grows impatient
 * when she has to wait. Her poses are one figure, in four stages of dress and four moods.
 */
import { hearts } from '../../characters/velka/effects';
import {
  barefootInShorts,
  barefootUnderSkirt,
  dressedTrunk,
  frontShadow,
  legsInSandals,
  sleeve,
  VKdressbathrobe,
  VKdressseat,
  VKdresswoutbathrobe,
} from '../../characters/velka/front-body';
import { dressedFace, faceWithoutEarrings, laughingEyes, mouth, VKeye } from '../../characters/velka/front-face';
import {
  type FrontPose,
  faceOf,
  frontGestures,
  frontMoods,
  frontPose,
  lookingUp,
  type Outfit,
} from '../../characters/velka/front-poses';
import { moodBook, onPage } from '../../characters/velka/moods';
import { walking } from '../../characters/walk';
import { at, cue, each, inStep, motion, move, part, pic, type Sym, sendParent, shape, still, stop } from '../../core';

// ---- the figure

const outfit = (face: Sym, body: Sym, legs: Sym, sleeve: number): Outfit => ({
  face: faceOf(face),
  body: { body: part(body, at(-4.1, 41.4, [1.172, 1.051])), legs: part(legs, at(0, 201.9)).held(0) },
  sleeve,
});

const robe = outfit(faceWithoutEarrings, VKdressbathrobe, barefootUnderSkirt, sleeve.bathrobe);
const undressed = outfit(faceWithoutEarrings, VKdresswoutbathrobe, barefootInShorts, sleeve.none);
const dressed = outfit(faceWithoutEarrings, VKdressseat, barefootUnderSkirt, sleeve.dress);
const withEarrings = outfit(dressedFace, VKdressseat, barefootUnderSkirt, sleeve.dress);
const complete = outfit(dressedFace, dressedTrunk, legsInSandals, sleeve.dress);

// ---- her moods while she is dressed

const { normal, watch, tense, sob: sobbing } = frontMoods;
/** With her earrings on she stretches up, full of expectation, also while she is content. */
const expectant: FrontPose = { ...normal, head: watch.head };

type Row = readonly [name: string, wears: Outfit, mood: FrontPose];

const poses = {
  normal: ['VK_NormalFrbathrobe', robe, normal],
  watch: ['VK_WatchFrbathrobe', robe, watch],
  tense: ['VK_tensebathrobe', robe, tense],
  sobbing: ['VK_sobbathrobe', robe, sobbing],

  normal1: ['VK_NormalFrwoutdress', undressed, normal],
  watch1: ['VK_WatchFrwoutdress', undressed, watch],
  tense1: ['VK_tensewoutdress', undressed, tense],
  sobbing1: ['VK_sobwoutdress', undressed, sobbing],

  normal2: ['VK_NormalFrwoutearring', dressed, normal],
  watch2: ['VK_NorwatchFrwoutearring', dressed, watch],
  tense2: ['VK_tensewoutearring', dressed, tense],
  sobbing2: ['VK_sobwoutearring', dressed, sobbing],

  normal3: ['VK_NormalFrwoutshoecopy', withEarrings, expectant],
  watch3: ['VK_NormalFrwoutshoecopy2', withEarrings, watch],
  tense3: ['VK_tensewoutshoe', withEarrings, tense],
  sobbing3: ['VK_sobwoutshoe', withEarrings, sobbing],
} satisfies Record<string, Row>;

const symbols = each(poses, ([name, wears, mood]: Row) => frontPose(name, { ...mood, wears }));

/** In her robe, for her wishes: at rest, and with her arms up, as she is carried. */
const [up] = frontGestures.cheering;
export const robedVelkaArmsUp = frontPose('robedVelkaArmsUp', {
  frames: 1,
  mouth: mouth.laugh,
  eyes: laughingEyes,
  wears: robe,
  left: up,
  right: up,
});

/** She sees the dress, and then asks for it. */
const VK_Norlookdress = frontPose('VK_Norlookdress', {
  ...lookingUp(VKeye),
  wears: undressed,
  scripts: { 34: [stop, sendParent('normal1'), cue('dressSeen')] },
});

/** Dressed at last, she laughs, and hearts rise from behind her head. */
const VK_EndLaughFrheart = frontPose('VK_EndLaughFrheart', {
  ...frontMoods.laugh,
  wears: complete,
  behind: hearts,
});

// ---- into the bathroom and out of it. The right side of the doorway hides her; on the left she passes in front of it.

const floorShadow = still('shadow000', { shadow: pic('_20', at(-70.6, -15.2, [0.664, 0.482])) });
/** From behind, in her nightdress. */
const Babybacknormal = still('Babybacknormal', { velka: pic('z2', at(-53, -62.4, 0.5)) });
const walksAway = walking('velkaWalksAway', Babybacknormal, { between: 0, top: 99, ground: 122 }, 16);
const walksInRobe = walking('velkaWalksInRobe', symbols.normal, { between: 0, top: 182, ground: 252 }, 14);

// the scene shows it mirrored
const enters = shape('M-74 -600H1200V600H-74Z', '#000').on(6, 17);
const goesIn = move(
  [0, 0],
  [0, { x: 10.6, y: -35.6 }],
  [8, { x: -44.4, y: -39.6, scale: 0.87 }],
  [16, { x: -137.9, y: -45.1, scale: 0.78 }],
);
export const goesToBathroom = motion(
  'VKgokitchen',
  18,
  {
    velka: part(walksAway, at(0, 0), goesIn).as(inStep()).on(0, 16).inside(enters),
    shadow: part(floorShadow, at(0, 122.8, [0.421, 0.546]), goesIn)
      .on(0, 16)
      .inside(enters),
  },
  { labels: { blank: 17 }, scripts: { 0: stop, 16: [stop, cue('velkaGone')] } },
);

const shadow = [2.2, 1.5] as const;
const leaves = shape('M199 -600H-1200V600H199Z', '#000').on(0, 10);
const stepsOut = move([0, 0], [0, { x: 298.3, y: -110.8, scale: 0.729 }], [14, { x: 0.8, y: -34.2, scale: 1 }]);
const VKcomrtodoorstp1 = motion(
  'VKcomrtodoorstp1',
  15,
  {
    velka: part(walksInRobe, at(0, 0), stepsOut).as(inStep()).inside(leaves),
    shadow: part(frontShadow, at(0, 251, shadow), stepsOut).inside(leaves),
  },
  { scripts: { 14: [stop, cue('velkaCame')] } },
);

// ---- all of it

export const Mc_VKseatfrstep1 = moodBook(
  'Mc_VKseatfrstep1',
  {
    comeAnim: part(VKcomrtodoorstp1, at(-3.2, -20.9)),
    ...each(symbols, onPage),
    endLaugh: onPage(VK_EndLaughFrheart),
    lookDress: onPage(VK_Norlookdress),
    blank: null,
  },
  {
    behind: { shadow: part(frontShadow, at(-2.4, 195.8, shadow)).on(1, 18) },
  },
);
