/** The popcorn machine in its ten stages, and the clock that runs while it cooks. */
import {
  at,
  book,
  centred,
  cue,
  held,
  hush,
  inStep,
  motion,
  move,
  moved,
  numbered,
  type Part,
  type Parts,
  type PictureId,
  part,
  pic,
  type Spot,
  sendParent,
  shape,
  sound,
  still,
  stop,
} from '../../core';
import { clockFace, mc_needle_timer } from '../../widgets/clock';
import { area } from '../../widgets/hands';
import { puff1, puff2, puff3 } from '../../widgets/props';
import { fullHeap, growingHeap, heapAfterOneScoop, heapAfterTwoScoops, hopping, spilling, strays } from './heap';
import { home } from './places';
import { cornInPaper, handfulOfCorn, kernel, POUR, paleKernel, pouringBottle, scoop, twinkle } from './props';

const origin = at(0, 0);
/**
 * Annotated on the callbacks below, so that what they return is checked as a frame and its change.
 */
type Step = [frame: number, change: Partial<Spot>];

// ---- the parts that move

const slidingPane = motion(
  'fiob',
  9,
  { pane: centred('_466', at(0, 64, 0.445)).keys([8, { y: 0 }]) },
  { scripts: { 8: [stop, cue('glassDroped')] } },
);
/**
 * Frame 0 has the pane 64 units down, with the front open, and frame 8 has it shut. Stages hold it
 * at one of these; only the `glass` page lets it run, and its last frame sends the cue.
 */
const pane = part(slidingPane, at(-46.3, -37.2));

/** One turn, seen from the side of its axle: the knob goes up, comes near and goes down, clear of the pot. */
const ROUND = Array.from({ length: 19 }, (_, frame) => {
  // Dividing by 19 and not 18 keeps the last frame one step short of the first, so the loop does
  // not pause. Frame 0 gives an angle of 0.6, hence x 10.2, y -25.6 and size 1.09.
  const angle = 0.6 + (frame / 19) * 2 * Math.PI;
  return { x: 4 + 11 * Math.sin(angle), y: -31 * Math.cos(angle), size: 1 + 0.16 * Math.sin(angle) };
});
/**
 * The arm is turned and stretched from the hub to reach the knob of the same frame. At frame 0 the
 * knob is 27.6 away, so the arm leans 21.8 degrees and its height scale is 27.6 / 111, about 0.25.
 * Change the path in `ROUND` and the arm follows.
 */
const turningCrank = motion('popcornmhandlecopy', 19, {
  knob: centred('crankKnob', origin).steps(...ROUND.map(({ x, y, size }, n): Step => [n, at(x, y, size / 3)])),
  hub: centred('crankHub', at(0, 0, 1 / 3)),
  arm: pic('crankArm', at(0, 0, 1 / 3, { pivot: [15, 126] })).steps(
    ...ROUND.map(
      ({ x, y }, n): Step => [n, { turn: (Math.atan2(x, -y) * 180) / Math.PI, scale: [1 / 3, Math.hypot(x, y) / 111] }],
    ),
  ),
});
const crank = part(turningCrank, at(51, 0));

const face = (id: PictureId) => pic(id, at(-24, -8, 0.25));
/**
 * The faces share one place and are swapped by frame ranges. In a clip those ranges must adjoin,
 * as 0 to 39 and 40 to 107 do in `heating`, or the pot shows two faces or none.
 */
const [smiles, strains, laughs] = [face('potSmiles'), face('potStrains'), face('potLaughs')];

/** The lamps of the roof are out at frame 0; from there on a light runs along them. */
const roofLamps = motion(
  'roofLamps',
  10,
  Object.fromEntries(
    [-71, -55, -38.5, -18, 6, 30, 53.5, 75].flatMap((x, n) => {
      // The two lamps furthest to the left hang 2.5 units higher than the others.
      const spot = at(x, x < -50 ? -74 : -71.5, 1 / 3);
      // Lamps light in three groups, from frame 1, 4 or 7, for three frames each. Together they
      // fill frames 1 to 9, and the script at 9 jumps back to 1, so the dark frame 0 is skipped
      // while the light runs.
      const lit = 1 + (n % 3) * 3;
      return [
        [`lit${n}`, centred('lampLit', spot).on(lit, lit + 2)],
        [`out${n}`, centred('lampOut', spot)],
      ];
    }),
  ),
  { scripts: { 9: (lamps) => lamps.playFrom(1) } },
);
const lamps = part(roofLamps, origin);

/**
 * The picture is set off from the origin, so the lid tilts about that point when `rattlingLid`
 * turns it.
 */
const mc_potlid = still('mc_potlid', { lid: pic('_463', at(-34.5, -9.5, 0.445)) });
/**
 * The lid lies flat again from frame 18, so the loop closes without a jerk.
 */
const rattlingLid = motion('mc_potlidcopy', 20, {
  lid: part(mc_potlid, origin).steps(
    [2, { y: -3.6, turn: -4 }],
    [4, { y: -4, turn: 2.3 }],
    [6, { turn: -2.4 }],
    [8, { y: -6.4, turn: 4 }],
    [10, { turn: -2.4 }],
    [12, { y: -4.4, turn: 4 }],
    [14, { y: -6.4, turn: -2.4 }],
    [16, { turn: 4 }],
    [18, { y: 0, turn: 0 }],
  ),
});
/**
 * Where the lid rests. The clips that drop it or let it rattle use this same spot, so the lid does
 * not shift between them.
 */
const ON_THE_POT = at(6.5, -24);
const shutLid = part(mc_potlid, ON_THE_POT);
/**
 * This height, -52.5, is also the one to which `opened` lifts the lid; change both together or the
 * lid jumps when the scooping begins.
 */
const raisedLid = part(mc_potlid, at(6.5, -52.5));

/** Puffs that slip out on both sides of the lid. */
const steaming = motion(
  'steam',
  24,
  numbered(
    'puff',
    [puff1, puff2, puff3, puff2].map((puff, n) => {
      const life = Array.from({ length: 24 }, (_, frame): [number, Spot] => {
        // The puffs are six frames apart in a loop of 24, so they are spread evenly over it. Puff
        // 1 is at age 0 in frame 18, where its alpha is 0, which hides its leap from the top back
        // to the lid.
        const age = ((frame + n * 6) % 24) / 24;
        // Odd puffs go right and even ones left. The root makes them drift outwards quickly at
        // first and slowly later, from 28 to nearly 48 units off the middle.
        const x = 6.5 + (n % 2 ? 1 : -1) * (28 + 20 * Math.sqrt(age));
        return [frame, at(x, -22 - 38 * age, 0.12 + 0.34 * age, { alpha: Math.sin(age * Math.PI) * 0.9 })];
      });
      return part(puff, origin).steps(...life);
    }),
  ),
);

/** The warm light round the hot pot. */
const heat = shape(
  'M-62-70H78V70H-62Z',
  {
    along: [6.5, 2, 20, 6.5, 2, 68],
    stops: [
      [0, 'rgba(255,150,40,1)'],
      [0.4, 'rgba(255,205,90,0.75)'],
      [1, 'rgba(255,235,150,0)'],
    ],
  },
  origin,
);

// ---- the machine, of which each stage changes a few layers

interface Stage {
  /** What is poured from before the machine. */
  front?: Parts;
  /**
   * Sets the lamps running; otherwise they are held dark at frame 0. The glow is not tied to it
   * and must be given as `heat`.
   */
  cooking?: boolean;
  /**
   * Left out, the crank rests at its first frame.
   */
  crank?: Part;
  /**
   * Replaces the smile altogether, so a stage that changes faces must list the smile too if it
   * still wants it. `overPot` replaces the shut lid in the same way.
   */
  faces?: Parts;
  /** The lid, and what else is in front of the pot. */
  overPot?: Parts;
  /** What is in the pot, behind it or on the floor. */
  inside?: Parts;
  /**
   * Left out, the pane is shut.
   */
  pane?: Part;
  /**
   * Glows behind the pot but before the floor and the back wall.
   */
  heat?: Part;
  /**
   * Lies between the front and the back of the pot, so that it looks poured in.
   */
  oil?: Part;
  /**
   * Drawn behind the back wall, so it shows only where it comes out past the machine.
   */
  behind?: Parts;
}

/**
 * The order of the keys is the depth, from front to back, so moving a line changes what covers
 * what. A missing `oil` or `heat` spreads nothing and leaves no layer. Stages should not reuse a
 * layer name from here, since the later entry would replace the earlier one while keeping its
 * place.
 */
const machine = (stage: Stage): Parts => ({
  ...stage.front,
  lamps: stage.cooking ? lamps : lamps.held(0),
  crank: stage.crank ?? crank.held(0),
  roof: pic('_461', at(-80.1, -112, 0.445)),
  base: pic('_462', at(-70, -64.5, 0.445)),
  ...(stage.overPot ?? { shutLid }),
  ...(stage.faces ?? { smiles }),
  potFront: pic('_464', at(-27.8, -21.6, 0.445)),
  pane: stage.pane ?? pane.held(8),
  sideWall: pic('_465', at(-68, -80, 0.445)),
  ...stage.inside,
  ...(stage.oil && { oilInPot: stage.oil }),
  potBack: pic('_468', at(-27.8, -72, 0.445)),
  ...(stage.heat && { heat: stage.heat }),
  floor: pic('_467', at(-66.8, 68, 0.445)),
  backWall: pic('_469', at(-66.7, -97.8, 0.445)),
  ...stage.behind,
});

const oil = pic('oilInPot', at(-24, -24, 1 / 3));
/**
 * The open front, used by the stages before the pane is shut.
 */
const lowered = pane.held(0);
/**
 * Hops behind the pot's front while the machine cooks; `popcorn` holds it still afterwards.
 */
const inPot = part(hopping, at(6.5, -16));
/**
 * What lies inside once the popping is over; just the heap differs from stage to stage.
 */
const popcorn = (heap: typeof fullHeap) => ({ inPot: inPot.held(0), heap: part(heap, origin) });

const idle = still('mc_popcornmachine', machine({ overPot: { raisedLid }, pane: lowered }));

/**
 * Placed at y -33, the stream reaches down 19 units to y -14, which is the level at which the oil
 * in the pot first appears.
 */
const STREAM = 'M0-4C10-4 15 5 15.5 19H8.5C8 9 6 4-1 3Z';
/**
 * The bottle's own place as seen from the machine, so that it flies back to where it is taken
 * from.
 */
const bottlesPlace = home('oil', 'cornMachine');
/**
 * The bottle's path lies in `move` and its tilt in the keys from `POUR`, so either can be timed
 * alone. The stream runs from frame 4 to 15, the oil rises from 6 to 15 and the pot laughs from 7.
 * The sound starts with the stream and is hushed at 16, just after it.
 */
const pouringOil = motion(
  'mc_popcornmachinecopy',
  25,
  machine({
    front: {
      bottle: part(
        pouringBottle,
        at(0, 0, 0.7),
        move(
          [0, 0],
          [0, { x: -64, y: -26 }],
          [4, { x: -57, y: -36 }],
          [15, { x: -56, y: -40 }],
          [19, { x: 70, y: -20 }, -0.5],
          [24, { x: bottlesPlace.x, y: bottlesPlace.y }],
        ),
      )
        .as(inStep(0, 'once'))
        .on(0, 23)
        .keys(...POUR.map(([frame, turn]) => [frame, { turn }] as const)),
    },
    overPot: { raisedLid },
    faces: { smiles: smiles.on(0, 6), laughs: laughs.on(7, 24) },
    inside: {
      stream: shape(STREAM, { fill: '#EBD22E', stroke: '#A8860C', width: 0.7 }, at(-17, -33))
        .on(4, 15)
        .keys([4, { scale: [0.5, 0.3] }], [6, { scale: 1 }], [13, {}], [15, { scale: [0.5, 1] }]),
    },
    oil: oil.on(6, 24).keys([6, { y: -14 }], [15, { y: -24 }]),
    pane: lowered,
  }),
  { scripts: { 4: sound('liquidDrop'), 16: hush('liquidDropSND'), 24: [stop, cue('oilDroped')] } },
);

/** The kernels leap from their paper into the pot, and the lid comes down on them while its sound is heard. */
const rainingCorn = numbered(
  'kernel',
  Array.from({ length: 24 }, (_, n) => {
    // The sine scatters the landing places up to 22 units to either side of the pot's middle. Odd
    // kernels start a frame later: kernel 0 lands at x 6.5 in frame 2, kernel 1 at about x 21.4 in
    // frame 3.
    const [x, start] = [6.5 + 22 * Math.sin(n * 2.4), n % 2];
    // The halfway point bends the leap over the rim. The last kernels are gone after frame 3,
    // before the lid of `lidOn` comes down at 4.
    return part(n % 2 ? kernel : paleKernel, at(-34 + (n % 4) * 3, -48 + (n % 5) * 4, 0.3, { turn: n * 137 }))
      .on(start, start + 2)
      .keys([start, {}], [start + 1, { x: x / 2 - 12, y: -36 }], [start + 2, { x, y: -16, turn: n * 137 + 90 }]);
  }),
);
/**
 * The lid falls from frame 1 to 4, bounces 4 units up and settles at 8, while the paper fades
 * away. This clip stops without a cue, unlike the pouring before it.
 */
const lidOn = motion(
  'mc_popcornmachinecopy2',
  11,
  machine({
    front: {
      paper: part(cornInPaper, at(-54, -44, 0.69, { turn: 44 }))
        .held([0, 0], [2, 1])
        .on(0, 9)
        .keys([2, { x: -50, y: -48, turn: 62 }], [3, {}], [10, { x: -110, y: -30, turn: -20, alpha: 0 }]),
    },
    overPot: { lid: raisedLid.keys([1, {}], [4, ON_THE_POT, -1], [6, { y: -28 }, 1], [8, ON_THE_POT, -1]) },
    inside: {
      ...rainingCorn,
      corn: part(handfulOfCorn, at(6.5, -2, 0.56))
        .on(1, 3)
        .keys([1, {}], [3, { y: -13 }]),
    },
    oil,
    pane: lowered,
  }),
  { scripts: { 10: stop } },
);

/** Three turns of the crank; then the lid begins to rattle. */
const heating = motion(
  'mc_popcornmachinecopy3',
  108,
  machine({
    cooking: true,
    faces: {
      smiles: smiles.on(0, 39),
      strains: strains
        .on(40, 107)
        .steps(...Array.from({ length: 25 }, (_, n): Step => [58 + n * 2, { x: n % 2 ? -24.7 : -23.3 }])),
    },
    crank: crank.as([0, inStep()], [57, held(0)]),
    overPot: {
      steam: part(steaming, at(0, 0, 1, { alpha: 0 })).keys([30, {}], [58, { alpha: 1 }]),
      shutLid: shutLid.on(0, 57),
      rattlingLid: part(rattlingLid, ON_THE_POT).on(58, 107),
    },
    inside: { inPot: inPot.on(59, 107) },
    heat: heat.keys([0, { alpha: 0 }], [70, { alpha: 1 }]),
  }),
  { scripts: { 107: [stop, sendParent('popping')] } },
);

/** The whole machine bobs on its foot with the bangs. */
const bobbing = move(
  [6, 101],
  ...Array.from({ length: 24 }, (_, beat) => [beat * 3 + 3, { scale: [1, beat % 2 ? 1 : 1.016] }] as const),
);
/**
 * Gives the layers one common movement about one point, so the machine stretches as a whole. The
 * beats come at every third frame from 3 to 72, and the last brings the height back to 1.
 */
const shaken = (parts: Parts) => moved(parts, bobbing);

/** A star flashes at every fourth frame, now here, now there. */
const bangs = numbered(
  'bang',
  Array.from({ length: 16 }, (_, n) =>
    twinkle(4 + n * 4, 6, 18 + 48 * Math.sin(n * 2.4), -18 + 36 * Math.cos(n * 1.7)),
  ),
);

/** The popcorn lifts the lid and leaps out, piece by piece, until the heap is full. */
const popping = motion(
  'mc_popcornmachinecopy4',
  79,
  shaken(
    machine({
      cooking: true,
      faces: { strains: strains.on(0, 5), laughs: laughs.on(6, 78) },
      overPot: {
        ...bangs,
        spilling: part(spilling, origin).on(21, 69),
        steam: part(steaming, origin).keys([12, { alpha: 0 }]),
        rattlingLid: part(rattlingLid, ON_THE_POT).keys([4, {}], [9, { y: -46 }, 1], [62, {}], [72, { y: -24 }, -1]),
      },
      inside: { inPot, ...growingHeap },
      behind: strays,
      heat: heat.keys([60, {}], [78, { alpha: 0 }]),
    }),
  ),
  { scripts: { 0: sound('popcornComingOut1'), 36: sound('popcornComingOut2'), 78: [stop, cue('popcornReady')] } },
);

/**
 * Matches the end of `popping`: the heap is full, the lid is down again and the pot still laughs,
 * so the change of page is not seen.
 */
const ready = still('mc_popcornmachinecopyffg', machine({ faces: { laughs }, inside: popcorn(fullHeap) }));
/**
 * The lid is up by frame 6, and the steam thins out from 10 until the clip stops at 29.
 */
const opened = motion(
  'mc_popcornmachinecopyframe8',
  30,
  machine({
    overPot: {
      steam: part(steaming, origin).keys([10, {}], [29, { alpha: 0 }]),
      lid: shutLid.keys([6, { y: -52.5 }, 1]),
    },
    inside: popcorn(fullHeap),
  }),
  { scripts: { 29: stop } },
);

/** The scoop comes in below the pane, twice; after each time the clip waits. */
const outside = { x: -98, y: -4, turn: 19.4 };
/**
 * Two trips, from frame 0 to 19 and from 20 to 39, with a stop at 0, 19 and 39. The scoop turns to
 * its full page at 9 and 29, the very frames at which the heap shrinks from 62 pieces to 51 and
 * then to 23; shift one and the other must follow. Both trips send the same cue, so the listener
 * has to count them.
 */
const scooping = motion(
  'mc_popcornmachinecopy5',
  40,
  machine({
    overPot: {
      raisedLid,
      scoop: part(scoop, at(0, 0, 0.721))
        .held([0, 0], [9, 1], [20, 0], [29, 1])
        .on(0, 18, 20, 38)
        .keys(
          [0, outside],
          [8, { x: -52, y: 30, turn: 34.7 }],
          [9, { turn: 19.2 }],
          [18, { x: -80, y: 16, turn: 5.7 }],
          [20, outside],
          [28, { x: -26, y: 42, turn: 34.7 }],
          [29, { turn: 19.2 }],
          [38, { x: -80, y: 16, turn: 5.7 }],
        ),
    },
    inside: {
      inPot: inPot.held(0),
      fullHeap: part(fullHeap, origin).on(0, 8),
      afterOne: part(heapAfterOneScoop, origin).on(9, 28),
      afterTwo: part(heapAfterTwoScoops, origin).on(29, 39),
    },
  }),
  { scripts: { 0: stop, 19: [stop, cue('popcornTaken')], 39: [stop, cue('popcornTaken')] } },
);

/**
 * The pages follow the order of the cooking. `heating` goes on to `popping` by that name without
 * outside help, while other stages stop and send a cue or simply wait. `used` repeats the last
 * picture of `scooping`. Pad and shadow lie behind the whole book and so serve every page.
 */
export const Mc_PopcornmachineA = book(
  'Mc_PopcornmachineA',
  {
    idle: part(idle, origin),
    oil: part(pouringOil, origin),
    lidOn: part(lidOn, origin),
    glass: part(still('closingGlass', machine({ pane })), origin),
    heating: part(heating, origin),
    popping: part(popping, origin),
    ready: part(ready, origin),
    open: part(opened, origin),
    scooping: { innerMachine: part(scooping, origin) },
    used: part(still('usedMachine', machine({ overPot: { raisedLid }, inside: popcorn(heapAfterTwoScoops) })), origin),
  },
  { behind: { pad: area(4, -4, 180, 224), shadow: pic('_477', at(-84, 88, 0.554)) } },
);

// ---- the clock, on a ribbon from the awning

const ribbon = shape('M-5-330H5V-80H-5Z', { fill: '#FFD24A', stroke: '#B5761A', width: 2.4 });
/**
 * Both the start of `letDown` and the end of `pulledUp`, so the clock hangs equally high before
 * and after.
 */
const OUT_OF_SIGHT = { y: -370 };

/** Is let down while the machine comes near. */
const letDown = (name: string, parts: Parts) =>
  motion(
    name,
    16,
    {
      whole: part(still(`${name}Parts`, parts), origin).keys(
        [0, OUT_OF_SIGHT],
        [3, {}],
        [11, { y: 12 }, 1],
        [15, { y: 0 }],
      ),
    },
    { scripts: { 15: stop } },
  );
/**
 * Passed to needle and face alike, which keeps them together. The clock hangs still until frame
 * 175, dips 14 units and is up by 185, before `cookingClock` stops at 189.
 */
const pulledUp = move([0, 0], [175, {}], [179, { y: 14 }, 1], [185, OUT_OF_SIGHT, -1]);

/** Goes once round while the machine heats and pops. */
export const cookingClock = motion(
  'mc_timer',
  190,
  {
    needle: part(
      letDown('timerNeedle', { needle: part(mc_needle_timer, at(0, -18.2)) }),
      at(-1.3, -0.6),
      pulledUp,
    ).keys([189, { turn: 360 }]),
    face: part(letDown('timerFace', { ...clockFace, ribbon }), origin, pulledUp),
  },
  { scripts: { 0: stop, 189: stop } },
);
