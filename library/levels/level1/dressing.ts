/**
 * Velka after her shower: she comes out of the bathroom in her robe and is dressed piece by piece, and grows impatient
 * when she has to wait. Her poses are one figure, in four stages of dress and four moods.
 */
import { Heart001 } from '../../characters/velka/effects';
import {
  type Bend,
  frontArm,
  frontShadow,
  hand,
  Velk_legscopy,
  Velk_legscopy2,
  Velk_legscopy3,
  VKdressbathrobe,
  VKdresscopy,
  VKdressseat,
  VKdresswoutbathrobe,
} from '../../characters/velka/front-body';
import {
  frontHead,
  mouth,
  VKeye,
  VKeyesob,
  VKeyetense,
  VKeyewatch,
  VKfacecopy,
  VKfacecopy2,
} from '../../characters/velka/front-face';
import { eyesLookUp, headLooksUp, headSways, stretches, sway } from '../../characters/velka/front-poses';
import { onlySound } from '../../characters/velka/moods';
import { strides } from '../../characters/walk';
import {
  at,
  book,
  cue,
  type Move,
  motion,
  move,
  type Page,
  part,
  pic,
  type Sym,
  sendParent,
  shape,
  still,
  stop,
} from '../../core';

// ---- the figure

interface Clothes {
  face: Sym;
  body: Sym;
  legs: Sym;
  /** How her arms are bent and what her hands do, where they don't hang. */
  arms?: Bend;
  hands?: number;
}

const robe: Clothes = { face: VKfacecopy2, body: VKdressbathrobe, legs: Velk_legscopy2 };
const undressed: Clothes = { face: VKfacecopy2, body: VKdresswoutbathrobe, legs: Velk_legscopy3 };
const dressed: Clothes = { face: VKfacecopy2, body: VKdressseat, legs: Velk_legscopy2 };
const withEarrings: Clothes = { ...dressed, face: VKfacecopy };
const complete: Clothes = { face: VKfacecopy, body: VKdresscopy, legs: Velk_legscopy };

/** Velka below her head: what lies in front of it, and what behind. All but the legs moves with her breath. */
const figure = ({ body, legs, arms, hands = hand.rest }: Clothes, ...breath: Move[]) => {
  const left = frontArm('left', hands, arms, [], ...breath);
  const right = frontArm('right', hands, arms, [], ...breath);
  return {
    forearms: { leftPalm: left.palm, rightPalm: right.palm, leftForearm: left.fore, rightForearm: right.fore },
    body: {
      body: part(body, at(-4.1, 41.4, [1.172, 1.051]), ...breath),
      leftArm: left.upper,
      rightArm: right.upper,
      legs: part(legs, at(0, 201.9)).held(0),
    },
  };
};

// ---- her moods while she is dressed

interface Mood {
  frames: number;
  eyes: Sym;
  lips: number;
  head: Move;
  breath: Move;
  stretch?: { mouth: Move };
  /** What keeps the sound that goes with it. */
  sound?: Parameters<typeof onlySound>[0];
}

const rises = (units: number, far = 12, back = 24) => sway([0, 0], far, back, { y: -units });

const normal: Mood = { frames: 25, eyes: VKeye, lips: mouth.smile, head: headSways.normal, breath: rises(1) };
const watch: Mood = {
  frames: 25,
  eyes: VKeyewatch,
  lips: mouth.laugh,
  head: headSways.watch,
  breath: rises(1.6),
  sound: 'watchSND',
};
const tense: Mood = {
  frames: 25,
  eyes: VKeyetense,
  lips: mouth.sad,
  head: headSways.watch,
  breath: rises(2.5),
  sound: 'tensedSND',
};
const sobbing: Mood = {
  frames: 20,
  eyes: VKeyesob,
  lips: mouth.sad,
  head: headSways.sob,
  breath: rises(2.6, 9, 19),
  stretch: stretches.sob,
  sound: 'sobbingSND',
};
/** With her earrings on she stretches up, full of expectation, also while she is content. */
const expectant: Mood = { ...normal, head: watch.head, breath: watch.breath };

type Row = readonly [name: string, clothes: Clothes, mood: Mood];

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

/** The same labels with something made of each value. */
const each = <K extends string, A, B>(table: Record<K, A>, make: (value: A) => B) =>
  Object.fromEntries(Object.entries<A>(table).map(([label, value]) => [label, make(value)])) as Record<K, B>;

const symbols = each(poses, ([name, clothes, { frames, breath, head, ...face }]: Row) => {
  const { forearms, body } = figure(clothes, breath);
  return motion(name, frames, { ...forearms, ...frontHead({ ...face, face: clothes.face }, head), ...body });
});

/** In her robe, at rest: as the player carries her, and with arms stretched out to be carried. */
const inRobe = (pose: Partial<Clothes> = {}) => {
  const { forearms, body } = figure({ ...robe, ...pose });
  return { ...forearms, ...frontHead({ eyes: VKeye, lips: mouth.smile, face: robe.face }), ...body };
};
export const robedVelka = still('robedVelka', inRobe());
export const robedVelkaArmsUp = still(
  'robedVelkaArmsUp',
  inRobe({ arms: { upper: 40, fore: 158, hand: 165 }, hands: hand.wave }),
);

// ---- she sees the dress, and then asks for it

const seeing = figure(undressed, move([0, 0], [6, { y: 4 }], [10, { y: -1 }], [25, { y: -1 }], [34, { y: 0 }]));
const { mouth: smile, face } = frontHead({ eyes: VKeye, lips: mouth.smile, face: undressed.face }, headLooksUp);
export const VK_Norlookdress = motion(
  'VK_Norlookdress',
  35,
  { ...seeing.forearms, ...eyesLookUp(VKeye), smile, face, ...seeing.body },
  { scripts: { 34: [stop, sendParent('normal1'), cue('dressSeen')] } },
);

// ---- dressed at last, she laughs

const laughing = figure(complete, rises(2, 5, 10));
export const VK_EndLaughFrheart = motion('VK_EndLaughFrheart', 11, {
  ...frontHead({ eyes: VKeye, lips: mouth.laugh, stretch: stretches.laugh }, headSways.laugh),
  ...laughing.forearms,
  ...laughing.body,
  // hearts rise from behind her head
  heart1: part(Heart001, at(-70, -84, 1)),
  heart2: part(Heart001, at(70, -84, 1, { mirror: true })),
  heart3: part(Heart001, at(-36, -140, 0.8, { turn: 32 })),
  heart4: part(Heart001, at(36, -140, 0.8, { mirror: true, turn: -32 })),
});

// ---- into the bathroom and out of it. The right side of the doorway hides her; on the left she passes in front of it.

export const shadow000 = still('shadow000', { shadow: pic('_20', at(-70.6, -15.2, [0.664, 0.482])) });
/** From behind, in her nightdress. */
export const Babybacknormal = still('Babybacknormal', {
  velka: pic('z2', at(-54.6, -62.4, 0.5)),
  shadow: part(shadow000, at(-0.5, 122.8, [0.421, 0.546])),
});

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
    velka: part(Babybacknormal, at(0, 0, 1, { mirror: true }), strides(122, 16), goesIn)
      .on(0, 16)
      .inside(enters),
  },
  { labels: { blank: 17 }, scripts: { 0: stop, 16: [stop, cue('velkaGone')] } },
);

const shadow = [2.2, 1.5] as const;
const leaves = shape('M199 -600H-1200V600H199Z', '#000').on(0, 10);
const stepsOut = move([0, 0], [0, { x: 298.3, y: -110.8, scale: 0.729 }], [14, { x: 0.8, y: -34.2, scale: 1 }]);
export const VKcomrtodoorstp1 = motion(
  'VKcomrtodoorstp1',
  15,
  {
    velka: part(symbols.normal, at(0, 0), strides(252, 14), stepsOut).held(0).inside(leaves),
    shadow: part(frontShadow, at(0, 251, shadow), stepsOut).inside(leaves),
  },
  { scripts: { 14: [stop, cue('velkaCame')] } },
);

// ---- all of it

const here = (symbol: Sym): Page => part(symbol, at(-2.4, -55.2));

export const Mc_VKseatfrstep1 = book(
  'Mc_VKseatfrstep1',
  {
    comeAnim: part(VKcomrtodoorstp1, at(-3.2, -20.9)),
    ...each(symbols, here),
    endLaugh: here(VK_EndLaughFrheart),
    lookDress: here(VK_Norlookdress),
    blank: null,
  },
  {
    behind: { shadow: part(frontShadow, at(-2.4, 195.8, shadow)).on(1, 18) },
    scripts: {
      comeAnim: onlySound(),
      ...each(poses, ([, , { sound }]: Row) => onlySound(sound)),
      endLaugh: onlySound('laughSND'),
      lookDress: onlySound(),
    },
  },
);
