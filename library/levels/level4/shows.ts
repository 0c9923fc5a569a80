/** How the stalls show off. Each show ends with the cue `animDone`, and its first frame is the stall at rest. */
import {
  at,
  book,
  type Clip,
  centred,
  cue,
  hush,
  inStep,
  type Key,
  leaf,
  loop,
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
  type Sym,
  sendParent,
  shape,
  sound,
  still,
  stop,
} from '../../core';
import { mc_chair } from '../../widgets/fair';
import { brightGlow, flare, flash } from '../../widgets/glows';
import { inBox, mcpopcorn, mcpopcorn_2, mcpopcorn1 } from '../../widgets/popcorn';
import { mc_babywatch2, trainSmoke, waterBalloonBlast } from '../../widgets/props';

/**
 * Shared by the shows as the script of their last frame, which is the length less one: 11 of 12
 * for the dunk show, 47 of 48 for the popcorn. If a length changes, the frame that carries this
 * must change with it, or the cue comes early or not at all.
 */
const done = [stop, cue('animDone')];

// ---- balloons that burst

/** Whole on its first frame; then a small flash, and a large one that fades. */
const bursting = (name: string, balloon: Part, blast: Sym) =>
  motion(name, 10, {
    blast: part(blast, at(0, 0, 0.9))
      .as([1, inStep(0, 'once')])
      .keys([4, {}], [7, { scale: 0.7, alpha: 0 }])
      .on(1, 6),
    balloon: balloon.on(0),
  });

/** The water of a balloon, heavy end down: it stretches, frays, and from frame 6 on falls so far and fades. */
const water = (start: number, fall: number): Parts => {
  // The pieces take over from each other without a gap. With `start` 0 and `fall` 72, the whole
  // water shows on frame 1, the stretched on 2 and 3, the frayed from 4 to 11, passing y 43.2 on
  // frame 8. The key at 12 lies one frame beyond its last visible one, so it serves only as the
  // goal of the fade.
  const falling = (picture: PictureId, y: number) => centred(picture, at(0, y, 0.44, { turn: 180 }));
  return {
    water: falling('_351', -2).on(start + 1),
    stretched: falling('_352', 4).on(start + 2, start + 3),
    frayed: falling('_353', 10)
      .keys(
        [start + 4, {}],
        [start + 8, { y: fall * 0.6, scale: [0.54, 0.48] }],
        [start + 12, { y: fall, scale: [0.62, 0.5], alpha: 0 }],
      )
      .on(start + 4, start + 11),
  };
};

// ---- pitch-a-burst: the water comes down on the chair

const upsideDown = (picture: PictureId, y: number, scale: Spot['scale']) =>
  centred(picture, at(0, y, scale, { turn: 180 }));

/**
 * On frame 0 there is only the balloon, from frame 1 only the blast; the two are never seen
 * together.
 */
const waterBalloon = bursting(
  'mc_balloons_fillingwater_1copy3',
  upsideDown('_346', -2, [0.3, 0.26]),
  waterBalloonBlast,
);

/**
 * The splash is four pictures of one frame each, on 2 to 5, and each sits lower than the one
 * before (20, 26, 32, 42), so that together they read as one movement downwards. The falling water
 * runs beneath them from frame 1.
 */
const Bolloonburst = motion('Bolloonburst', 12, {
  balloon: part(waterBalloon, at(0, 0)).as(inStep(0, 'once')),
  spurt: upsideDown('_347', 20, 0.46).on(2),
  crown: upsideDown('_348', 26, 0.48).on(3),
  wideCrown: upsideDown('_349', 32, 0.52).on(4),
  drops: upsideDown('_350', 42, 0.44).on(5),
  ...water(0, 72),
});

/**
 * Show, burst and balloon all begin at their own frame 0, where the balloon is whole; this is what
 * lets the stall hold frame 0 as its resting picture. The burst is 12 frames long like the show,
 * so it is over when the cue is sent.
 */
export const dunkShow = motion(
  'mc_pitchburstminicopy',
  12,
  {
    valance: pic('_341', at(-74, -54)),
    pin: pic('_355', at(-40, -38)),
    cords: pic('_342', at(-58, -40)),
    net: pic('_354', at(-55, -21, [0.36, 0.42])),
    burst: part(Bolloonburst, at(-36.6, -14)).as(inStep(0, 'once')),
    chair: part(mc_chair, at(-36.3, 53.6, 0.46)),
    counter: pic('_344', at(-6, 64)),
    gun: pic('_340', at(-4, 40)),
    lever: pic('_339', at(-30, -18)),
    post: pic('_345', at(-6, -48)),
    cloth: pic('_338', at(-2, -48)),
    puddle: pic('Bitmap5', at(-76, 76)),
    wall: pic('_343', at(-70, -48)),
  },
  { scripts: { 0: sound('splash'), 11: done } },
);

// ---- popcorn: the box shakes, leaps, throws its popcorn out and fills again

const shaking = move(
  [0, 50],
  [3, { scale: [1, 0.92] }, -1],
  [6, { scale: 1, skew: [-5, 0] }, 1],
  [10, { skew: [0, 0] }],
  [13, { scale: [1, 0.92] }, 1],
  [16, { scale: 1, skew: [4, 0] }, -1],
  [21, { scale: [1.08, 0.93], skew: [0, 0] }, 1],
  [25, { y: -24, scale: [1.1, 1.2] }, -1],
  [30, { y: 0, scale: [1, 0.95] }, 1],
  [38, { scale: 1 }],
);

/** A piece, its size and turn, where it lies in the box and how far it is thrown. */
const PILE = [
  [mcpopcorn1, 0.648, 0, [-3, -33], [-12, -70]],
  [mcpopcorn, 0.213, -52, [17, -34], [62, -50]],
  [mcpopcorn, 0.213, -155, [-20, -34], [-60, -40]],
  [mcpopcorn, 0.213, 76, [13, -45], [36, -92]],
  [mcpopcorn, 0.213, -155, [-15, -47], [-44, -96]],
  [mcpopcorn, 0.213, -45, [0, -52], [4, -118]],
  [mcpopcorn_2, 0.213, 21, [6, -37], [30, -58]],
] as const;

/**
 * The pieces leave at 21, as the box gathers itself, and are furthest out at 25, when it is at its
 * highest. The first goes from (-3, -33) to (-12, -70), then falls through (-15.6, 10) and has
 * faded at y 56 on frame 33. The turn grows with `farX`, so a piece thrown further sideways spins
 * more, and towards the side it flies to. The 'cut' at 39 sets the unseen piece low in the box at
 * once; without it the piece would be seen gliding back.
 */
const thrown = PILE.map(([piece, size, turn, [x, y], [farX, farY]]) =>
  part<Clip>(piece, at(x, y, size, { turn })).keys(
    [21, {}],
    [25, { x: farX, y: farY, turn: turn + farX }],
    [30, { x: farX * 1.3, y: 10, turn: turn + 2 * farX }, -0.7],
    [33, { x: farX * 1.4, y: 56, alpha: 0 }],
    [39, { x: x / 2, y: 0, turn, alpha: 1 }, 'cut'],
    [46, { x, y }, 1],
  ),
);

/**
 * `shaking` moves the box and its pieces as one, so the throw of each piece is added to the leap
 * of the box. The box is at rest by 38 and the refilled pieces by 46, which leaves the last frame
 * looking like the first. The hush at 29 stops the sound begun at 0, under its name with `SND`
 * added, just before the box lands at 30.
 */
export const popcornShow = motion('mc_popcornboxcopy', 48, moved(inBox(numbered('piece', thrown)), shaking), {
  scripts: {
    0: sound('popcornComingOut'),
    22: sound('popcornComingOut1'),
    29: hush('popcornComingOutSND'),
    47: done,
  },
});

// ---- the joker: a balloon swells on his cap, and bursts over him

const YELLOW = { fill: '#FFDD3C', stroke: '#B9770E', width: 1.6 };
/**
 * Both outlines are drawn around the origin so that `growing` can enlarge them in place. The flash
 * alternates between points 16 to 18 away and notches 8 to 9 away.
 */
const FLASH = 'M0 -16L4 -7L14 -10L9 -1L17 6L6 7L4 17L-2 8L-13 12L-9 2L-17 -5L-6 -6Z';
const SCRAPS =
  'M-22 -18q8 -2 8 6q-8 2 -8 -6zM22 -18q2 8 -6 8q-2 -8 6 -8zM21 19q-8 2 -8 -6q8 -2 8 6zM-21 20q-2 -8 6 -8q2 8 -6 8z';

/**
 * One balloon serves both the swelling and the burst. That hides the change from one to the other,
 * since the swelling ends at full size and upright, just as the burst begins.
 */
const yellowBalloon = still('mc_balloons_fillingwater_1copy', { balloon: centred('_505', at(0, 2, 0.21)) });
/** It grows from its neck. */
const swelling = motion('Balloonndjdj', 11, {
  balloon: part(yellowBalloon, at(0, 21, 0.15, { turn: 50, pivot: [0, 21] })).keys(
    [4, { scale: [0.5, 0.62], turn: -10 }],
    [10, { scale: 1, turn: 0 }],
  ),
});
/**
 * The blast stays small through frame 2 and is 1.6 times as large on 3. Begun on frame 1 of
 * `bursting`, it reaches that size on frame 4, which is where `bursting` starts to fade it.
 */
const growing = move([0, 0], [2, {}], [3, { scale: 1.6, turn: -15 }]);
const yellowBlast = motion('balloonblastcopyY', 6, {
  flash: shape(FLASH, { ...YELLOW, fill: '#FFFDF6', stroke: '#FFD24A' }, at(0, 0), growing),
  scraps: shape(SCRAPS, YELLOW, at(0, 0), growing),
});
const jokersBalloon = bursting('mc_balloons_fillingwater_1copy2', part(yellowBalloon, at(0, 0)), yellowBlast);

const jokersFace = still('klklklk', { face: pic('_374', at(-42, -44)) });
const onCap = move([0, 0], [0, { y: -56 }]);

/**
 * At frame 0 only the face is there, as the resting picture requires. The balloon enters on 9, and
 * its 11 frames bring it to full size on 19; on 20 the bursting one replaces it at the same
 * height, 56 above the origin. The water starts from there too and falls 84, to 28 below the
 * origin, passing in front of the face because it is listed earlier.
 */
export const jokerShow = motion(
  'Jokface',
  35,
  {
    swelling: part(swelling, at(0, 0), onCap)
      .as([9, inStep(0, 'once')])
      .keys([9, { y: 5 }], [10, { y: 10 }], [14, { y: -1.5 }], [17, { y: 0 }])
      .on(9, 19),
    bursting: part(jokersBalloon, at(0, 0), onCap)
      .as([20, inStep(0, 'once')])
      .on(20, 34),
    drops: centred('_350', at(0, -14, 0.2), onCap)
      .keys([21, {}], [25, { scale: 0.34, alpha: 0.4 }])
      .on(21, 24),
    ...moved(water(20, 84), onCap),
    face: part(jokersFace, at(0, 0)).keys(
      [6, { y: -1.9, scale: [0.82, 1.11] }],
      [10, { y: 3.4, scale: [1.07, 0.83] }],
      [14, { y: -0.5, scale: [1, 1.03] }],
      [17, { y: 0, scale: 1 }],
    ),
  },
  { scripts: { 20: sound('ballonPop'), 23: sound('splash', 'jokerSplashSND'), 34: done } },
);

// ---- the wheel: it turns once, and six prizes fly from its hub, the origin, into the gift box

const disc = leaf('hjhjhhjh', '_359', at(0, 0));
/**
 * The same placed box is used at rest, while the wheel turns and while the prizes fly, so it does
 * not shift between them. The prizes end their flight at its x, 102; move the box and their path
 * must move too.
 */
const giftBox = part(still('boxahahd', { box: pic('_357', at(-24, -46)) }), at(102, 35));

/**
 * A full turn ends looking as it began, so the disc held at frame 0 on the next page shows no
 * jump. The last frame silences the loop started on the first and sends the parent to `giving`,
 * which must remain the name of a page in `wheelShow`.
 */
const turning = motion(
  'spinprizewufjnfj',
  15,
  { disc: part(disc, at(0, 0)).keys([14, { turn: 360 }]) },
  { scripts: { 0: loop('wheelRotate'), 14: [stop, hush('wheelRotateSND'), sendParent('giving')] } },
);

const watch = still('spinwheel2', { watch: part(mc_babywatch2, at(0, 0, 1.4)), shine: centred('Bitmap6', at(0, 0)) });

/** The prizes, and the frame at which each sets out. */
const PRIZES = [
  [watch, 0],
  [leaf('Spinwheel1', '_365', at(0, 0)), 15],
  [leaf('spinwheel6', '_366', at(0, 0)), 30],
  [leaf('spinwheel5', '_367', at(0, 0)), 45],
  [leaf('Spinwheel3', '_368', at(0, 0)), 60],
  [leaf('spinwheel4', '_369', at(0, 0)), 74],
] as const;

/**
 * A key leaves out what does not change: from `start + 22` on x stays at 102 while the prize bobs
 * up and drops into the box. The second prize, setting out at 15, is over the box at 37 and gone
 * by 49.
 */
const flying = PRIZES.map(([prize, start]) =>
  part<Clip>(prize, at(0, 0, 0.39, { alpha: 0.3 }))
    .keys(
      [start, {}],
      [start + 7, { x: 28, y: -8, scale: 0.8, alpha: 1 }],
      [start + 14, { x: 58, y: -44, scale: 1.1 }],
      [start + 18, { x: 84, y: -48, scale: 1.2 }],
      [start + 22, { x: 102, y: -18 }],
      [start + 30, { y: -28 }, 1],
      [start + 34, { y: 4, scale: 0.6, alpha: 0 }],
    )
    .on(start, start + 34),
);

/**
 * The box is largest at `start + 34`, exactly when the prize has faded. The empty key five frames
 * earlier keeps it still until then. These keys run on from prize to prize, 29, 34, 39, then 44,
 * so starts must lie more than 10 frames apart for them to stay in order.
 */
const swallowing = PRIZES.flatMap(([, start]): Key<Partial<Spot>>[] => [
  [start + 29, {}],
  [start + 34, { scale: 1.2 }],
  [start + 39, { scale: 1 }],
]);

/**
 * The order is reversed so that a later prize lies over an earlier one, as up to three are in the
 * air at once. The sounds are written out by hand at each start plus 18: 18, 33, 48, 63, 78, 92.
 * The last prize sets out at 74 and the box settles at 113, one frame before the cue; a new start
 * in `PRIZES` means changing these frames as well.
 */
const giving = motion(
  'Prizewheelabjappear',
  115,
  { ...numbered('prize', [...flying].reverse()), box: giftBox.keys(...swallowing) },
  {
    scripts: {
      18: sound('giftAdd1'),
      33: sound('giftAdd2'),
      48: sound('giftAdd3'),
      63: sound('giftAdd1'),
      78: sound('giftAdd2'),
      92: sound('giftAdd3'),
      114: done,
    },
  },
);

/**
 * Play passes from the first page to the second when `turning` sends for it, and `animDone` comes
 * from the clip inside `giving`, not from this book.
 */
export const wheelShow = book('mc_spinprizewheel', {
  turning: { box: giftBox, wheel1: part(turning, at(0, 0)) },
  giving: { gift: part(giving, at(0, 0)), wheel1: part(turning, at(0, 0)).held(0) },
});

/** The same with nothing that runs. */
export const wheelAtRest = still('wheelAtRest', { box: giftBox, disc: part(disc, at(0, 0)) });

// ---- the strength tester: the mallet comes down, the rail lights up to the bell

const rail = (picture: PictureId) => pic(picture, at(-11, -10));
/**
 * A window 76 high that starts below the rail and has risen 75 by frame 12; the lit rail shows
 * only through it. The striker show brings this in on 7, so the light reaches the top on 19, when
 * the sparkle appears.
 */
const lit = shape('M-12 66H0V142H-12Z', '#000').keys([12, { y: -75 }]);
const lighting = motion('FGFHGH', 20, { lit: rail('_328').inside(lit), rail: rail('_329') });

const mallet = still('Hammera', { mallet: pic('_325', at(-74, -17)) });
const blow = motion(
  'glow_Starmainsetdfsdf',
  14,
  flash(
    brightGlow,
    leaf('glow_Glow3dfdf', '_271', at(0, 0, 0.5)),
    leaf('glow_Glow3zorvi', '_272', at(0, 0, 0.729)),
    0.38,
  ),
);

/**
 * The mallet lands on 7, springs back a little, rests until 27 and is raised to 82 degrees again
 * on 35, so the end matches the start. On 7 the plain rail gives way to `lighting`, which contains
 * the same rail in the same place, and the exchange goes unseen.
 */
export const strikerShow = motion(
  'mc_hammerAcopy',
  36,
  {
    sparkle: part(flare('glow_Starmainsetdfsdfcopy', [0.19, 0.19]), at(-6, -2, 2.6)).on(19, 35),
    mallet: part(mallet, at(54, 58, 1, { turn: 82 })).keys(
      [7, { turn: 0 }, -1],
      [10, { turn: 8 }],
      [14, { turn: 0 }],
      [27, {}],
      [35, { turn: 82 }, 1],
    ),
    blow: part(blow, at(-6, 73, 1.8)).on(7, 35),
    bell: pic('_330', at(-16, -12)),
    rail: rail('_329').on(0, 6),
    lighting: part(lighting, at(0, 0)).on(7, 35),
  },
  { scripts: { 3: sound('hammerHit'), 35: done } },
);

// ---- the train: it hops, hoots and lets off steam

const train = still('Traindgdgdg', { train: pic('_375', at(-80, -76)) });

/** Out of the funnel at a frame, and away over the carriage. */
const puff = (start: number, x: number, y: number) =>
  centred('trainPuff', at(42, -72, 0.14))
    .keys(
      [start, {}],
      [start + 8, { x, y, scale: 0.5 }, 1],
      [start + 14, { x: x - 14, y: y - 5, scale: 0.6, alpha: 0 }],
    )
    .on(start, start + 13);

/**
 * The train squats on 5, is at the top of its hop on 8, lands on 13 and has settled by 19, when
 * the steam begins. A puff lasts 14 frames, so 26 is the latest start that fits: it is last seen
 * on 39, the final frame.
 */
export const trainShow = motion(
  'TrainsA',
  40,
  {
    firstPuff: puff(19, 0, -84),
    secondPuff: puff(22, 26, -92),
    thirdPuff: puff(26, 46, -90),
    smoke: part(trainSmoke, at(95, -96, 1.7))
      .as([19, inStep(0, 'once')])
      .on(19, 39),
    train: part(train, at(0, 0)).keys(
      [5, { scale: [1.06, 0.86] }],
      [8, { y: -7, scale: [0.9, 1.12], turn: -5 }],
      [13, { y: 0, scale: [1.05, 0.88], turn: 0 }],
      [19, { scale: 1 }],
    ),
  },
  { scripts: { 5: sound('trainHorn'), 19: sound('trainAirRelease'), 39: done } },
);
