/** The ingredients and tools on the counter, and how they are taken. */
import { at, book, centred, cue, leaf, motion, type Part, part, pic, shape, sheet, still, stop } from '../../core';
import { area } from '../../widgets/hands';
import { mcpopcorn, mcpopcorn_2, pieces } from '../../widgets/popcorn';
import { mc_candy } from '../../widgets/props';

/** A shadow on the counter, by its middle and its width. */
export const shadow = (x: number, y: number, width: number) => centred('_20', at(x, y, [width / 214, width / 240]));

/** Something thick that runs down from the origin, 40 long at its full size. */
export const strand = (fill: string, stroke: string, x: number, y: number) =>
  shape('M-5 0C-1 6-2 22-3.5 36C-4 42 4 42 3.5 36C2 22 1 6 5 0Z', { fill, stroke, width: 0.8 }, at(x, y, [1, 0.1]));
/**
 * The strand starts squashed to a tenth, so about 4 of its 40 long, and the keys of whoever uses
 * it stretch it. Its top stays at the given point, since it is scaled from the origin.
 */
export const honeyStrand = (x: number, y: number) => strand('#FFA81F', '#B5620A', x, y);

const STAR = 'M0-10Q1.5-1.5 10 0Q1.5 1.5 0 10Q-1.5 1.5-10 0Q-1.5-1.5 0-10Z';

/** A star that flashes up at a frame, and is gone so many frames later. */
export const twinkle = (start: number, frames: number, x: number, y: number) =>
  shape(STAR, { fill: '#FFF3A0', stroke: '#FFC93A', width: 0.8 }, at(x, y, 0.2))
    .on(start, start + frames)
    .keys([start, {}], [start + 2, { scale: 1.1, turn: 20 }], [start + frames, { scale: 0.1, turn: 60 }]);

// ---- oil

const bottleFront = pic('_446', at(-40, -60, 0.445));
const bottleBack = pic('_450', at(-42, -63.1, 0.445));
/**
 * `allOil` and `lessOil` lie between the two glass pictures. The surface of `lessOil` begins 24
 * lower, at 8.1 instead of -16.
 */
const allOil = pic('_448', at(-39.3, -16, 0.445));
const lessOil = pic('_449', at(-40.2, 8.1, 0.445));
/**
 * Parts are listed from front to back, so the oil shows between the front and the back of the
 * glass. The two pages built here differ in the oil alone, so turning from one to the other moves
 * nothing else.
 */
const capped = (oil: typeof allOil) => ({
  pad: area(-5, -3, 130, 150),
  cap: pic('_447', at(-20.6, -68, 0.445)),
  bottleFront,
  oil,
  bottleBack,
  shadow: shadow(-5, 54, 92),
});

/**
 * Once the bottle is taken, its cap lies on the counter, at y 28.7 instead of -68, over a narrower
 * shadow. That page has no pad, so the pressing area goes away with the bottle.
 */
export const Mc_Oilbottle = book('Mc_Oilbottle', {
  full: capped(allOil),
  poured: capped(lessOil),
  taken: { cap: pic('_447', at(-15.3, 28.7, 0.445)), shadow: shadow(0, 50, 40) },
});
export const openBottle = still('openBottle', { bottleFront, allOil, bottleBack });

/** How far the bottle is tipped while it pours, and how far below its middle the oil then stands. */
export const POUR = [
  [0, 69, -12],
  [4, 98, -12],
  [15, 104, 4],
  [22, 0, 9],
] as const;
/**
 * A mask whose upper edge is the surface of the oil. Turning it by minus the tilt cancels the turn
 * of the holder, and the pivot puts the edge `level` below the middle. At frame 15 the tilt is 104
 * and the level 4, so the mask turns by -104 and its edge runs 4 below the middle. The last level,
 * 9, is close to the top of `lessOil`, which takes over at that frame, 22.
 */
const belowTheSurface = shape('M-99 0H99V99H-99Z', '#000').keys(
  ...POUR.map(([frame, tilt, level]) => [frame, { turn: -tilt, pivot: [0, -level] }] as const),
);

/** Stands upright; the oil in it lies level when its holder tips it as in `POUR`. */
export const pouringBottle = motion('Mc_Oilbottlecopy', 23, {
  bottleFront,
  oil: pic('_470', at(-39.3, -56, 0.445))
    .inside(belowTheSurface)
    .on(0, 21),
  lessOil: lessOil.on(22),
  bottleBack,
});

// ---- bowls and corn

const bowlFront = pic('_436', at(-52.3, -11, 0.445));
const bowlBack = pic('_435', at(-52.3, -28.8, 0.445));
/**
 * Shared by the bowls of corn, butter and honey stick. What a page holds is drawn between `front`
 * and `behind`, so it looks sunk into the bowl. The pad belongs to the bowl and stays when the
 * page is empty.
 */
const bowl = { front: { pad: area(0, -8, 134, 124), bowlFront }, behind: { bowlBack, shadow: shadow(0, 22, 104) } };

export const kernel = leaf('mc_popcorncurnel', '_451', at(0, 0, 0.72));
export const paleKernel = leaf('mc_popcorncurnl2', '_452', at(0, 0, 0.72));
const MC_CornA = still(
  'MC_CornA',
  pieces(0.42, [
    [kernel, 0, 4, -160],
    [paleKernel, -9, 3, -125],
    [paleKernel, 9, 3, 140],
    [kernel, -6, -3, 30],
    [paleKernel, 0, -6, -180],
    [kernel, 7, -4, -50],
  ]),
);
/**
 * Nine clusters of six kernels. The lower ones come first and so lie in front, and the different
 * turns hide that it is one cluster repeated.
 */
export const handfulOfCorn = still(
  'handfulOfCorn',
  pieces(1, [
    [MC_CornA, -10, 4, 0],
    [MC_CornA, 13, 4, 170],
    [MC_CornA, -29, -4, 15],
    [MC_CornA, 30, -4, -15],
    [MC_CornA, 1, -7, 190],
    [MC_CornA, -18, -12, -20],
    [MC_CornA, 19, -12, 20],
    [MC_CornA, -7, -20, 160],
    [MC_CornA, 8, -20, 10],
  ]),
);
/** The corn lies in a paper, with which it is lifted out of its bowl. */
export const cornInPaper = book(
  'cornInPaper',
  { full: part(handfulOfCorn, at(0, -6)), empty: null },
  { front: { paper: pic('cornPaper', at(-48, -12, 0.445)) } },
);
/**
 * Paper and corn leave together here. `cornInPaper` has an empty page of its own, on which the
 * paper stays without the corn.
 */
export const Mc_BowlwithCorn = book('Mc_BowlwithCorn', { full: part(cornInPaper, at(0, -7)), empty: null }, bowl);

// ---- the scoop

const emptyScoop = still('spoon_11', { scoop: pic('_438', at(-50, -22.5, 0.445)) });
export const mc_spoon = still('mc_spoon', {
  pad: area(0, -18, 140, 100),
  scoop: part(emptyScoop, at(0, 0)),
  shadow: pic('_439', at(-50.3, -3, 0.467)),
});

/** Three rows of popcorn, the lowest in front. */
const scoopful = still(
  'scoopful',
  pieces(
    0.17,
    [5, 4, 3].flatMap((count, row) =>
      Array.from({ length: count }, (_, i) => {
        // The second kind comes twice among the twelve: at `i` 1 in the lowest row and at `i` 0 in
        // the middle one. Each row is centred on its own count, so the five of the lowest run from
        // x 2 to 42 and the three of the top one from 8 to 28. Odd pieces sit 2 higher, and the
        // turns differ so that no row looks regular.
        const kind = (i + row) % 4 === 1 ? mcpopcorn_2 : mcpopcorn;
        return [
          kind,
          22 - row * 2 + (i - (count - 1) / 2) * 10,
          -3 - (i % 2) * 2 - row * 9,
          i * 137 + row * 70,
        ] as const;
      }),
    ),
  ),
);
/**
 * The heap lies between the side of the scoop and the scoop itself, so its lower edge is covered.
 */
export const scoop = book(
  'mc_spooncopy',
  { empty: null, heaped: part(scoopful, at(0, 0)) },
  { front: { side: pic('scoopSide', at(-10, -14, 0.445)) }, behind: { scoop: part(emptyScoop, at(0, 0)) } },
);

// ---- butter and its spoon

const Mc_Meltedbutter = still('Mc_Meltedbutter', { butter: pic('_434', at(-46, -24, 0.445)) });
export const butterSpoon = still('mc_spooncopy6', { spoon: pic('_437', at(-50.9, -17, 0.445)) });

/** Full at its first frame, bare at its last. */
export const spoonOfButter = motion('mc_spooncopy5', 13, {
  butter: part(Mc_Meltedbutter, at(41, -4, [0.36, 0.6]))
    .on(0, 11)
    .keys([11, { x: 53.8, y: -2, scale: [0.09, 0.12] }]),
  spoon: part(butterSpoon, at(0, 0)),
});

const allButter = part(Mc_Meltedbutter, at(0, -7, 0.98));
/**
 * The butter that is left is smaller and sits 3 lower. Both parts serve the pages of the bowl as
 * well as the animation, so the two cannot drift apart.
 */
const lessButter = part(Mc_Meltedbutter, at(0, -4, 0.88));
/**
 * The bare spoon goes in until frame 6. At frame 7 the buttered spoon takes its place and the
 * butter sinks, both at once, so that the exchange passes for scooping. `spoonOfButter` is held at
 * its frame 1, or its butter would run off on the way up. Frame 14 shows no spoon, and there the
 * cue is given.
 */
const takingButter = motion(
  'Mc_Bowlwithmeltbuttercopy',
  15,
  {
    dipping: part(butterSpoon, at(-52, -58, 0.809, { turn: 28.5 }))
      .on(0, 6)
      .keys([6, { x: -36, y: -19 }]),
    rising: part(spoonOfButter, at(-36, -15, 0.809, { turn: 19 }))
      .held(1)
      .on(7, 13)
      .keys([7, {}], [13, { x: -29.2, y: -32, turn: 0 }]),
    allButter: allButter.on(0, 6),
    lessButter: lessButter.on(7, 14),
  },
  { scripts: { 14: [stop, cue('butterTaken')] } },
);
/**
 * `taking` ends on the same `lessButter` that the page `less` shows, so turning the page after the
 * cue changes nothing to the eye.
 */
export const Mc_BowlwithbutterA = book(
  'Mc_BowlwithbutterA',
  { full: allButter, taking: part(takingButter, at(0, 0)), less: lessButter },
  bowl,
);

/**
 * In the units of the stand, as `home` expects its `lying`. For the stand's spoon used over the
 * butter in the close-up, x becomes (716 - 3 * 1.3 - 516) / 1.01, about 194, and the scale 0.78 *
 * 1.3 / 1.01, about 1.
 */
export const IN_THE_STAND = at(-3, -18, 0.78, { turn: -98 });
/**
 * Only the butter spoon can leave. The other utensils are in `behind` and stay on both pages, with
 * their lower ends covered by the front of the cup.
 */
export const mc_spoonstand = book(
  'mc_spoonstand',
  { full: part(butterSpoon, IN_THE_STAND), taken: null },
  {
    front: { pad: area(0, -14, 104, 116), cupFront: pic('_453', at(-23, -9, 0.445)) },
    behind: {
      thinSpoon: part(leaf('spoon', '_458'), at(15, -12, 0.75, { turn: 16 })),
      soupSpoon: part(leaf('soupspoon', '_456'), at(-15, -13, 0.9, { turn: -16 })),
      knife: centred('_457', at(12, -22, 0.445, { turn: 12 })),
      spatula: centred('_459', at(5, -26, 0.445, { turn: 7 })),
      cupBack: pic('_454', at(-23, -16, 0.445)),
      shadow: pic('_455', at(-26, 22, 0.583)),
    },
  },
);

// ---- honey and its stick

export const honeystick = still('honeystick', { stick: pic('_432', at(-13.6, -64, 0.445)) });
const stick = part(honeystick, at(0, 0));
const coat = pic('_433', at(-15.6, -11.8, 0.445));
/**
 * Frame 0 is the bare stick and frame 1 the coated one; `takingHoney` switches between them by
 * holding one or the other.
 */
const dippedStick = sheet('mc_honeystickcopy', 2, { coat: coat.on(1), stick });

/** Bare at frame 0, coated at frame 1; from there on the honey runs off. */
export const drippingStick = motion('mc_honeystickcopy2', 25, {
  coat: coat
    .inside(
      shape('M-30 0a30 30 0 1 0 60 0a30 30 0 1 0-60 0', '#000', at(4.5, 10.3)).keys([1, {}], [23, { x: 29, y: 45 }]),
    )
    .on(1, 23),
  stick: stick.on(0, 23),
});

export const IN_THE_BOWL = at(-12, -9, 1, { turn: 71.6 });
/**
 * The shade belongs to the stick and goes with it, while the bowl stays.
 */
export const mc_honeystick = book(
  'mc_honeystick',
  {
    full: { stick: part(honeystick, IN_THE_BOWL), shade: pic('_440', at(-30, -17, 0.445)) },
    taken: null,
  },
  bowl,
);

const potFront = pic('_430', at(-58.7, -50, 0.445));
const potBack = pic('_431', at(-45.5, -60.2, 0.445));
/**
 * The stick sinks to y -28.6 by frame 7 and becomes coated at frame 8, at its lowest, where the
 * front of the pot covers the change. It is out again at 15. From 16 the thread grows to 0.75 of
 * its length, about 30, holds until 31 and shrinks to about 10 before the cue at 41.
 */
const takingHoney = motion(
  'mc_honeypotcopy',
  42,
  {
    stick: part(dippedStick, at(12.1, -94.6, 1, { turn: 68.9 }))
      .held([0, 0], [8, 1])
      .keys([7, { x: 2.1, y: -28.6, turn: 36.8 }], [8, { y: -30.1 }], [15, { x: 8.1, y: -88, turn: 80.2 }]),
    thread: honeyStrand(1, -72)
      .on(16, 41)
      .keys([16, {}], [23, { scale: [1, 0.75] }], [31, {}], [41, { scale: [0.6, 0.25] }]),
  },
  { scripts: { 41: [stop, cue('honeyTaken')] } },
);
export const mc_honeypotA = book(
  'mc_honeypotA',
  { rest: null, taking: part(takingHoney, at(0, 0)) },
  { front: { potFront }, behind: { potBack, shadow: shadow(1, 46, 124) } },
);

// ---- salt

const SHAKER = at(-18.7, -33.1, 0.445);
export const saltShaker = still('saltbotlecopy', { shaker: pic('_445', SHAKER) });
/**
 * Glass and salt are separate pictures at the same spot as the whole shaker, so putting this one
 * in its place causes no jump.
 */
export const shakenShaker = still('saltbotlecopy2', { glass: pic('_443', SHAKER), salt: pic('_444', SHAKER) });
export const saltbotle = still('saltbotle', {
  pad: area(0, 2, 124, 128),
  shaker: part(saltShaker, at(0, 0)),
  shadow: shadow(0, 39, 50),
});

// ---- the chocolate case and the paper bags

const round = leaf('mc_roundedchocolate', '_474');
const square = leaf('mc_squarechocolate', '_475');
/**
 * The front row leaves a gap between x -10 and 62, where the lollipops stand at 10 and 42.
 */
const chocolates = still(
  'chocolates',
  pieces(0.95, [
    [round, -68, 7, 0],
    [square, -39, 9, 0],
    [round, -10, 8, 0],
    [square, 62, 9, 0],
    [round, -60, -16, 0],
    [round, -31, -15, 0],
  ]),
);
const lollipop = (x: number, turn: number) => part(mc_candy, at(x, -16, 0.56, { turn }));
const [left, right] = [lollipop(10, -8), lollipop(42, 20)];
const caseFront = pic('_473', at(-100, 16, 0.445));

/** The lid is seen from outside or from inside; either way it stands on its hinge and is squeezed as it swings. */
const lidTop = pic('_471', at(0, -42, 0.445, { pivot: [231.5, 13.5] }));
/**
 * Pivots are in the picture's own units, before scaling. This one is near the bottom of the
 * picture, so the lining rises about 89 above the hinge, while the outside, held near its top,
 * hangs down from it.
 */
const lidLining = pic('_472', at(0, -39, 0.445, { pivot: [202, 200] }));
/**
 * Only the height is squeezed: a share of 0.2 gives 0.445 by 0.089.
 */
const squeezed = (share: number) => ({ scale: [0.445, 0.445 * share] }) as const;
const lying = { y: 0, scale: [0.5, 0.2] } as const;
/**
 * The same height and size as in `lollipop`, so a risen lollipop matches the one on the page
 * `taken`.
 */
const upright = { y: -16, scale: 0.56 };
/**
 * It lies flat until frame 4, when the lining appears, then shoots a little too high by 8 and
 * settles at 10.
 */
const rising = (lollipop: Part) =>
  lollipop.on(2, 10).keys([2, lying], [4, {}], [8, { y: -24, scale: 0.6 }, 1], [10, upright]);

/**
 * The outside is squeezed to 0.2 by frame 3 and the lining starts from 0.2 at frame 4, so the two
 * pictures read as one lid swinging over.
 */
const opening = motion(
  'caseOpens',
  11,
  {
    lid: lidTop.on(0, 3).keys([3, squeezed(0.2), -1]),
    caseFront,
    right: rising(right),
    left: rising(left),
    lining: lidLining.on(4, 10).keys([4, squeezed(0.2)], [8, squeezed(1.08), 1], [10, squeezed(1)]),
  },
  { scripts: { 10: stop } },
);
/**
 * Only the left lollipop is here, since the right one has been taken. It lies flat by frame 4 and
 * is gone after 5, under the closing lid.
 */
const shutting = motion(
  'caseShuts',
  8,
  {
    lid: lidTop.on(4, 7).keys([4, squeezed(0.3)], [7, squeezed(1)]),
    caseFront,
    left: left.on(0, 5).keys([4, lying]),
    lining: lidLining.on(0, 3).keys([3, squeezed(0.25), -1]),
  },
  { scripts: { 7: stop } },
);

/**
 * Each page begins as the one before it ended, but for the right lollipop, which is missing from
 * `taken` on. The chocolates lie behind all four pages and are covered by the lid when it is shut.
 */
export const mc_chocolatecase = book(
  'mc_chocolatecase',
  {
    shut: { lidTop, caseFront },
    open: part(opening, at(0, 0)),
    taken: { caseFront, left, lidLining },
    shutAgain: part(shutting, at(0, 0)),
  },
  {
    behind: {
      chocolates: part(chocolates, at(0, 0)),
      caseBack: pic('_476', at(-100, -42, 0.445)),
      shadow: shadow(-3, 44, 220),
    },
  },
);

export const mc_paperbag = leaf('mc_paperbag', '_483');
export const paperBags = sheet('Symbol10', 2, {
  near: part(mc_paperbag, at(3, 3.4, 1, { turn: 5.5 })),
  far: part(mc_paperbag, at(-2, -3.3, 1, { turn: -4 })),
});
/**
 * Kept apart from the back of the holder so that the bags can stand between the two, as they do in
 * `onThePost`.
 */
export const bagHolderFront = leaf('Symbol11', '_482');
