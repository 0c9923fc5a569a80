/** What is served at breakfast. Each thing is one drawing, whether it stands on the table, is carried or is in a hand. */
import {
  at,
  book,
  type Clip,
  centred,
  halo,
  leaf,
  motion,
  type Part,
  part,
  pic,
  type Script,
  shape,
  sheet,
  still,
  stop,
  UNSEEN,
} from '../../core';

const shadow = (y: number, width: number, height: number) => centred('_20', at(2, y, [width / 214, height / 63]));

/** In each pass of a pose its part of that name shows one mouthful less; the last lasts as long as the eater has to wait. */
export const mouthfulOf =
  (name: string): Script =>
  (pose) => {
    const food: Clip = Reflect.get(pose, name);
    food.stopAt(Math.min(pose.passes + 1, food.symbol.frames - 1));
  };

// ---- Velka's sandwich

const SANDWICH = at(0, 0, 0.52);

export const Mc_Plate = still('Mc_Plate', { plate: centred('_175', at(0, 0, 0.5)), shadow: shadow(8, 150, 62) });
export const Mc_Sandwitch = still('Mc_Sandwitch', {
  sandwich: centred('_176', SANDWICH),
  shade: centred('_177', { ...SANDWICH, y: 28 }),
});
const carriedSandwich = leaf('Mc_SandwitchcopyP', '_176', SANDWICH);

/** In her hands: whole, and after each bite. What is left moves up a little, so that she still reaches it. */
export const bittenSandwich = sheet('Mc_Sandwitchcopy', 5, {
  whole: centred('_123', at(0, 4, 0.58)).on(0),
  bite1: centred('sandwichBite1', at(0, 2, 0.58)).on(1),
  bite2: centred('sandwichBite2', at(0, 0, 0.58)).on(2),
  bite3: centred('sandwichBite3', at(0, -2, 0.58)).on(3),
  bite4: centred('sandwichBite4', at(0, -4, 0.58)).on(4),
});

// ---- the two bottles

export const Waterbottle = leaf('Waterbottle', '_126', at(0, 0, 0.385));
const mc_waterbottle = still('mc_waterbottle', {
  bottle: part(Waterbottle, at(0, 0)),
  shadow: shadow(40, 54, 18),
});
export const babyBottle = leaf('Waterbottlecopy2zv', '_178', at(0, 0, 0.36));
const standingBabyBottle = still('mc_waterbottlezv', {
  bottle: part(babyBottle, at(0, 0)),
  shadow: shadow(38, 50, 17),
});

// ---- Matt's spoon and his puree

export const feedingSpoon = leaf('spoon_11copy', '_184');
const LYING = at(0, 0, 1, { turn: -20 });
export const spoonOnTable = still('gf21copy2', {
  spoon: part(feedingSpoon, LYING),
  shadow: centred('fnhj', { ...LYING, x: 2, y: 4, scale: 0.445 }),
});
const carriedSpoon = still('gf21copyGJJKJ', { spoon: part(feedingSpoon, LYING) });

/** The three layers of the bowl stand about the middle of its rim. */
export const bowlFront = leaf('Mc_EmptylargebowlAFRfsdg', '_138', at(0, 16, 0.445));
const bowlBack = leaf('Mc_EmptylargebowlABKdfg', '_140');
const mash = leaf('fdfg', '_139', at(0, -3.6, 0.445));
const LAST_OF_IT = at(0, 15, 0.64);

const inBowl = (contents: Record<string, Part>) => ({
  front: part(bowlFront, at(0, 0)),
  ...contents,
  back: part(bowlBack, at(0, 0)),
  shadow: shadow(32, 56, 16),
});

/** Full, and after each of three spoonfuls. */
export const pureeBowl = sheet(
  'food1',
  4,
  inBowl({ puree: part(mash, at(0, 0)).steps([1, at(0, 6, 0.92)], [2, at(0, 12, 0.78)], [3, LAST_OF_IT]) }),
);
export const emptiedBowl = still(
  'food1copy',
  inBowl({ puree: part(mash, LAST_OF_IT), spoon: part(feedingSpoon, at(16, -7, 0.7, { turn: -38 })) }),
);

// ---- Grandpa's juice. The glass is in the pixels of its pictures, about its middle.

const GLASS = at(-89.5, -232);
const layers = (surface: Part, juice: Part) => ({
  glass: pic('_161', GLASS),
  surface,
  juice,
  straw: pic('_164', GLASS),
  back: pic('_165', GLASS),
});
const [FULL, DRAINED] = [-54, 198];
const surface = centred('_162', at(0, FULL));
const belowSurface = shape('M-90 0H90V270H-90Z', '#000', at(0, FULL)).keys([49, { y: DRAINED }, -0.3]);

export const fullGlass = still('Takejuicecopy2', layers(surface, pic('_163', GLASS)));
export const drainingGlass = motion(
  'Takejuice',
  50,
  layers(surface.keys([49, { y: DRAINED, scale: 0.75 }, -0.3]), pic('_163', GLASS).inside(belowSurface)),
);

// ---- tissues

export const Mc_Tissuepaper = leaf('Mc_Tissuepaper', '_127');
export const tissuepaperbox = sheet('tissuepaperbox', 3, {
  full: centred('_182', at(0, 0, 0.52)).on(0),
  begun: centred('_183', at(0, 0, 0.52)).on(1, 2),
  shadow: centred('_181', at(3, 34, 0.22)),
});
export const kitchenPaper = still('MC_kITCHENPAPER', {
  roll: centred('_558', at(0, 0, 0.445)),
  stand: centred('_559', at(0, 0, 0.445)),
});

// ---- the glass of lemonade

const glassShadow = leaf('vzvxvzxvxzvxbnvbasczvcvbbvnxsz', '_20', at(0, 0, [0.413, 0.342]));

const lemonmlikshake = motion(
  'lemonmlikshake',
  2,
  {
    touch: shape('M-52 -113 H44 V107 H-52 Z', UNSEEN).on(0),
    full: pic('_179', at(-43.9, -109.7, 0.445)).on(0),
    empty: pic('_180', at(-43.9, -109.7, 0.445)).on(1),
    shadow: part(glassShadow, at(-0.5, 87.2, [1.305, 1.875], { mirror: true })),
  },
  { labels: { full: 0, empty: 1 }, scripts: { 0: stop } },
);

// ---- on the table, and on the pointer

const JUICE = 0.47;

export const drinks = {
  bottle1: part(mc_waterbottle, at(312, 410)).padded(312, 410, 120, 130),
  bottle2: part(standingBabyBottle, at(382, 414)).padded(382, 410, 120, 130),
  juice: part(lemonmlikshake, at(556, 408, JUICE)).padded(556, 410, 120, 130),
};

/** A thing hovers above the pointer, in a glow: it is seen to be picked up, and no finger covers it. */
const LIFT = -40;

export const carriedThing = book(
  'Dragobject_st2copy',
  {
    fr_sandwich: part(carriedSandwich, at(0, LIFT, 1, { turn: -8 })),
    fr_spoon: part(carriedSpoon, at(0, LIFT)),
    fr_bottle1: part(Waterbottle, at(0, LIFT, 1, { turn: -10 })),
    fr_bottle2: part(babyBottle, at(0, LIFT, 1, { turn: -10 })),
    fr_tissue: part(Mc_Tissuepaper, at(0, LIFT, 1.4, { turn: -10 })),
    fr_juice: centred('_179', at(0, LIFT, 0.445 * JUICE, { turn: -6 })),
  },
  { behind: { halo } },
);
