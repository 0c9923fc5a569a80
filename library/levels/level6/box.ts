/** The paper box, and the five things that go into it. */
import {
  at,
  book,
  cue,
  held,
  inStep,
  leaf,
  motion,
  move,
  numbered,
  type Part,
  type Parts,
  type PictureId,
  part,
  pic,
  type Script,
  type Spot,
  shape,
  sound,
  still,
  stop,
} from '../../core';
import { area } from '../../widgets/hands';
import { fullPile, inBox, mcpopcorn, mcpopcorn_2, pieces } from '../../widgets/popcorn';
import { home } from './places';
import {
  drippingStick,
  honeyStrand,
  IN_THE_BOWL,
  IN_THE_STAND,
  scoop,
  shadow,
  shakenShaker,
  spoonOfButter,
  strand,
  twinkle,
} from './props';

/** A tool that flies home passes in front of the box. */
const standing = (content: Parts, front: Parts = {}) => ({ ...front, ...inBox(content), shadow: shadow(-0.7, 47, 72) });
/**
 * The complete pile, which the second spoonful lifts into place and the topping clips then keep
 * still under what is poured.
 */
const full = part(fullPile, at(0, 0));
/**
 * One corner and one scale serve the three toppings, so their pictures must share a frame to line
 * up on the pile.
 */
const topping = (id: PictureId) => pic(id, at(-34, -66, 1 / 3));
const [butter, honey, salt] = [topping('butterOnTop'), topping('honeyOnTop'), topping('saltOnTop')];
/** The last to be poured lies in front. `game/levels/level6.ts` has them poured in the same order. */
const seasoned = { salt, honey, butter, full };
/** A topping comes to lie on the popcorn between two frames. */
const spreading = (topping: Part, from: number, to: number) =>
  topping.keys([0, { alpha: 0 }], [from, {}], [to, { alpha: 1 }]);

/**
 * Rows give kind, x, y and turn. The first clip ends on this pile and the second begins with it,
 * so both must use the same one.
 */
const half = part(
  still(
    'firstSpoonful',
    pieces(0.213, [
      [mcpopcorn, -17, -27, 21],
      [mcpopcorn, 0, -26, -40],
      [mcpopcorn, 17, -27, 60],
      [mcpopcorn_2, -8, -32, 110],
      [mcpopcorn, 8, -34, 170],
    ]),
  ),
  at(0, 0),
);

/** Plays once, and tells the game at its last frame. */
const filling = (name: string, frames: number, done: string, parts: Parts, scripts: Record<number, Script> = {}) =>
  motion(name, frames, parts, { scripts: { ...scripts, [frames - 1]: [stop, cue(done)] } });

/**
 * The scoop turns from its full page 1 to its empty page 0 at frame 7, just when the pieces of
 * `tumbling` appear. It is shown up to frame 15, so the pose in `then`, keyed at 16, is where it
 * is heading when it vanishes.
 */
const tipping = (then: Partial<Spot>) =>
  part(scoop, at(-50, -94, 0.8))
    .held([0, 1], [7, 0])
    .on(0, 15)
    .keys([6, { x: -32, y: -98, turn: 38 }], [10, { turn: 50 }], [16, then, -0.3]);

/** What slides off the scoop. */
const tumbling = numbered(
  'falling',
  Array.from({ length: 8 }, (_, n) => {
    // Pieces start in three columns, higher by 3 for each number, and land in pairs from frame 9
    // to 12. Piece 7 starts at x -12, y -95 and lands at frame 12.
    const [x, y, end] = [-22 + (n % 3) * 10, -74 - n * 3, 9 + (n >> 1)];
    return part(n % 3 ? mcpopcorn : mcpopcorn_2, at(x, y, 0.17, { turn: n * 137 }))
      .on(7, end)
      .keys([7, {}], [end, { x: 16 * Math.sin(n * 2.4), y: -36, turn: n * 137 + 120 }, -0.5]);
  }),
);

/** The pile rises in the box as the pieces come down. */
const landing = (pile: typeof full) => pile.on(9, 16).keys([9, { y: 16 }], [13, { y: -2 }], [15, { y: 0 }]);

/**
 * The scoop ends close over the box instead of flying home, since a second spoonful is still to
 * come.
 */
const firstSpoonful = filling(
  'mc_popcornboxcopy7',
  17,
  'popcornDroped',
  standing({ ...tumbling, half: landing(half) }, { scoop: tipping({ x: -36, y: -82, turn: 0 }) }),
);
/**
 * The small pile stays to frame 11 while the full one rises from frame 9. Without these three
 * shared frames the box would look empty or the change would show as a jump.
 */
const secondSpoonful = filling(
  'mc_popcornbox',
  17,
  'popcornDroped1',
  standing({ ...tumbling, half: half.on(0, 11), full: landing(full) }, { scoop: tipping(home('spoon', 'box')) }),
);

/**
 * The spoon waits on its frame 0 until it is tilted at frame 7, when the strand starts too. The
 * butter spreads from 9 to 16, inside the strand's time from 7 to 17, and only after that does the
 * spoon leave. It is gone at frame 27, the one that sends the cue.
 */
const buttering = filling(
  'mc_popcornboxcopy4',
  28,
  'butterDroped',
  standing(
    { butter: spreading(butter, 9, 16), full },
    {
      spoon: part(spoonOfButter, at(-56, -108, 0.8, { turn: 5.7 }))
        .as([0, held(0)], [7, inStep(0, 'once')])
        .on(0, 26)
        .keys(
          [7, { x: -40, y: -114, turn: 33.8 }],
          [18, {}],
          [23, { x: 190, y: -70, turn: -40 }, -0.5],
          [27, home('spoon1', 'box', IN_THE_STAND), 0.5],
        ),
      running: strand('#FFE14D', '#D9A81E', -2, -92)
        .on(7, 17)
        .keys([7, {}], [10, { scale: [1.4, 0.9] }], [15, {}], [17, { scale: [0.4, 0.9] }]),
    },
  ),
);

/** The stick goes to and fro, and the honey with it. */
const drizzling = move([0, 0], [9, {}], [14, { x: -14 }], [23, { x: 15 }], [29, { x: 0 }]);
/**
 * The honey is uncovered from left to right by a moving window. Its right edge goes from x -30 at
 * frame 12 to x 26 at frame 24, while the picture itself begins at x -34. Stick and strand both
 * follow `drizzling`; give one a path of its own and the honey parts from the stick.
 */
const sweetening = filling(
  'mc_popcornboxcopy5',
  39,
  'honeyDroped',
  standing(
    {
      honey: honey.inside(shape('M-99-70H0V0H-99Z', '#000', at(-30, 0)).keys([12, {}], [24, { x: 26 }])),
      butter,
      full,
    },
    {
      stick: part(drippingStick, at(8, -112, 0.8, { turn: 80.2 }), drizzling)
        .as([0, held(1)], [7, inStep(1, 'once')], [30, held(0)])
        .on(0, 37)
        .keys([7, { x: 3, y: -102, turn: 36.8 }], [30, {}], [38, home('stick', 'box', IN_THE_BOWL), -0.3]),
      running: honeyStrand(-1, -88)
        .moved(drizzling)
        .on(7, 29)
        .keys([7, {}], [13, { scale: 0.9 }], [24, {}], [29, { scale: [0.5, 0.3] }]),
    },
  ),
);

/**
 * The frames at which the three shakes begin. Shaker, pinches and sounds are timed from these: a
 * shake that begins at 11 sounds at 14, lets its pinches go at 14 and 16, and is up again at 22,
 * where the next begins.
 */
const SHAKES = [0, 11, 22];
const raised = at(40, -132, 0.76, { turn: -138.2 });
const lowered = at(26, -114, 0.76, { turn: -142.8 });
const pinch = leaf('powder00', '_442', at(0, 0, 0.297));
/**
 * A pinch leaves the shaker at one point and drifts to `x`, which also sets its tilt. It is half
 * faded at its last frame, seven after `start`.
 */
const falling = (start: number, x: number) =>
  part(pinch, at(13, -92, 0.5, { turn: 31 }))
    .on(start, start + 7)
    .keys([start, {}], [start + 6, { x, y: -56, turn: -x, scale: 1.1 }], [start + 7, { y: -50, alpha: 0.5 }]);
/**
 * Replacing `salt` after the spread keeps its first place among the keys, so it still lies in
 * front of honey and butter. The pinch names come from the start of the shake plus 0 or 1, which
 * stay distinct because the shakes lie 11 frames apart.
 */
const salting = filling(
  'mc_popcornboxcopy6',
  42,
  'saltDroped',
  standing(
    { ...seasoned, salt: spreading(salt, 6, 29) },
    {
      shaker: part(shakenShaker, raised)
        .on(0, 40)
        .keys(...SHAKES.flatMap((start) => [[start + 4, lowered, -1] as const, [start + 11, raised] as const]), [
          41,
          home('salt', 'box'),
          -0.3,
        ]),
      ...Object.fromEntries(
        SHAKES.flatMap((start) => [-12, 10].map((x, n) => [`pinch${start + n}`, falling(start + 3 + 2 * n, x)])),
      ),
    },
  ),
  Object.fromEntries(SHAKES.map((start) => [start + 3, sound('saltDrop')])),
);

/** Stars twinkle round the finished popcorn, once. */
const finished = motion(
  'finishedBox',
  20,
  standing(
    seasoned,
    numbered(
      'star',
      [-40, 34, -18, 44, 12, -46].map((x, n) => twinkle(n * 2, 8, x, -84 + Math.abs(x) * 0.9)),
    ),
  ),
  { scripts: { 19: stop } },
);

const origin = at(0, 0);
/**
 * A page for each step of the filling. The five clips between `empty` and `full` stop on their
 * last frame and send their cue from there, so whoever turns the page can wait for it. Only the
 * finished box has a pad.
 */
export const Mc_Popcornpaperbox = book('Mc_Popcornpaperbox', {
  empty: part(still('mc_popcornboxcopy2', standing({})), origin),
  firstSpoonful: part(firstSpoonful, origin),
  secondSpoonful: part(secondSpoonful, origin),
  butter: part(buttering, origin),
  honey: part(sweetening, origin),
  salt: part(salting, origin),
  full: { pad: area(1.5, -4, 140, 150), box: part(finished, origin) },
});

/** The finished popcorn, for Velka's hands, the player's and Grandpa's wish. */
export const Mc_Popcornboxvelka = motion('Mc_Popcornboxvelka', 1, inBox(seasoned), { labels: { Popcorn: 0 } });
