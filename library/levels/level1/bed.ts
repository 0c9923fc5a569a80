/**
 * Velka in bed, in her nightdress. All bodies are her front rig under the same covers, at the same places, so that
 * nothing jumps when one follows the other. The scene shows the bed mirrored, hence her face is mirrored here.
 */
import { arm, type Bend } from '../../characters/velka/arms';
import { frontArms, hand, sleeve } from '../../characters/velka/front-body';
import {
  Babymouth01,
  Eyefrontblinkgrandapa,
  frontEyes,
  laughingEyes,
  longTalk,
  mouth,
  VKeyetense,
} from '../../characters/velka/front-face';
import { frontGestures } from '../../characters/velka/front-poses';
import { moodBook, onPage } from '../../characters/velka/moods';
import {
  at,
  cue,
  type Key,
  leaf,
  type Move,
  motion,
  move,
  part,
  pic,
  type Spot,
  type Sym,
  sendParent,
  sound,
  still,
  stop,
} from '../../core';
import { flyingUp, hurrayCheer } from '../../text/cheers';
import { says, text_Velka } from '../../text/lines';
import { mouthSaying } from '../../text/voices';

// ---- what she is made of, and the covers

const Babyface1 = still('Babyface1', { face: pic('_11', at(136.2, -106.9, 0.445, { mirror: true })) });
const nightdressBody = leaf('Symbol32', 'z3_', at(0, 0, [0.382, 0.372]));
const sittingBody = still('Symbol31', { body: part(nightdressBody, at(0, 0, [1, 1.01])) });

/** Where the origin of her figure is on the stage while she sits, and her size there. */
const SEAT = { x: 366, y: 268, scale: 0.38 };
export const bedPlace = at(SEAT.x, SEAT.y, SEAT.scale, { mirror: true, pivot: [-2.4, -55.2] });

/** The covers are drawn with the bed, in the units of the stage. */
const onBed = (x: number, y: number, scale: number) =>
  at((SEAT.x - x) / SEAT.scale, (y - SEAT.y) / SEAT.scale, scale / SEAT.scale, { mirror: true });
const quilt = still('vcbcvb', { quilt: pic('_33', onBed(186.2, 299.7, 248.9 / 1948)) });
const sheetFold = still('dfgdfg', { fold: pic('_32', onBed(130, 273.5, 360 / 1573)) });

const Eyefrontblink = frontEyes('Eyefrontblink', { dips: [1.7, 4.2] });
const Eyefrontblinklgrandpa = frontEyes('Eyefrontblinklgrandpa', { gaze: [-4, -3.3], dips: [1.7, 4.2] });
const Babyst4happy = frontEyes('Babyst4happy', { frames: 73, looksAbout: true, dips: [0.3, 0.6] });
const Babyst4tense = VKeyetense.copy('Babyst4tense');
const Babycrysobing = frontEyes('Babycrysobing', {
  frames: 25,
  worried: true,
  tears: true,
  dips: [0.7, 0.7],
  blink: [3, 5, 8],
});

const eyesOf = (eyes: Sym, ...moves: Move[]) => part(eyes, at(4.3, -56.9, 1.387), ...moves);
const mouthOf = (lips: Sym, ...moves: Move[]) => part(lips, at(2.1, -4.3, 0.966), ...moves);
const faceOf = (...moves: Move[]) => part(Babyface1, at(0, -81.5, 0.966), ...moves);
const trunkOf = (...moves: Move[]) => part(sittingBody, at(0, 69), ...moves);

/** An arm in its sleeve, a little larger than elsewhere: her fist has to get to her eye with the elbow bent. */
function armOf(side: 'left' | 'right', path: Key<Bend>[], ...moves: Move[]) {
  const { hand, fore, upper } = arm({ ...frontArms[side], size: 1.1 }, path);
  return {
    palm: hand.moved(...moves),
    fore: fore.moved(...moves),
    upper: upper.held(sleeve.nightdress).moved(...moves),
  };
}

const blanket = part(quilt, at(0, 0));
/** The covers over her body: up to her chest while she lies, flatter over her lap when she sits. */
const fold = part(sheetFold, at(0, 202.6, 1, { pivot: [0, 202.6] }));
const flat = { scale: [1, 0.8], skew: [0, 0] } as const;

// ---- lying

/** How the upright figure is laid down on the pillow. */
const onPillow = { x: -122, y: 74, turn: -56.2 };
const lying = move([0, -60], [0, onPillow]);

/** Both arms lie on the covers, one hand on the other. */
const onCovers = { right: { upper: 8, fore: -56, hand: -60 }, left: { upper: 28, fore: -35, hand: -44 } };

const letterZ = leaf('zzzzzzz', '_29');
const snoring = motion('zzzzzzzz', 50, {
  first: part(letterZ, at(0, 0, [1.195, 1], { skew: [10.6, 0] })).keys([49, { x: 34, y: -80, alpha: 0 }]),
  second: part(letterZ, at(6.6, -22.4, 1, { alpha: 0.39 })).keys(
    [29, { x: 31.8, y: -91.5, alpha: 0 }],
    [30, { x: 0, y: 0, alpha: 1 }, 'cut'],
    [49, { x: 11.5, y: -31, alpha: 0.39 }],
  ),
});

const breath = move([0, 60], [13, { turn: 0.7, y: -1.2 }], [26, { turn: 0, y: 0 }]);
const [restingRight, restingLeft] = [
  armOf('right', [[0, onCovers.right]], breath, lying),
  armOf('left', [[0, onCovers.left]], breath, lying),
];
const resting = {
  mouth: mouthOf(Babymouth01, breath, lying).held(1),
  face: faceOf(breath, lying),
  rightPalm: restingRight.palm,
  leftPalm: restingLeft.palm,
  rightFore: restingRight.fore,
  leftFore: restingLeft.fore,
  rightUpper: restingRight.upper,
  leftUpper: restingLeft.upper,
  fold: fold.keys([13, { skew: [2.9, 0] }], [26, { skew: [0, 0] }]),
  blanket,
  trunk: trunkOf(breath, lying),
};

const bodyBabysliping = motion('bodyBabysliping', 27, {
  sleep: part(snoring, at(10, -55, 2.4, { turn: 17.8, mirror: true })),
  eyes: eyesOf(Eyefrontblink, breath, lying).held(7),
  ...resting,
});
const liesAwake = motion('bodyBabyslipingcopy', 27, {
  eyes: eyesOf(Eyefrontblinkgrandapa, breath, lying),
  ...resting,
});

/** She stirs, comes up from the pillow, rubs an eye and yawns, and lies down again with her eyes open. */
const stirring = move([0, 100], [9, { x: 3 }], [18, { x: 0, turn: 9 }], [63, {}], [70, { turn: 0 }]);
const nuzzling = move(
  [0, 20],
  [9, {}],
  [18, { turn: 9 }],
  [29, { turn: 13 }],
  [38, { turn: 9 }],
  [50, { turn: 13 }],
  [59, { turn: 9 }],
  [63, {}],
  [70, { turn: 0 }],
);
const headLifted = [nuzzling, stirring, lying];
const toEye = { upper: 86, fore: -168, hand: -146 };
const rubbed = { upper: 92, fore: -162, hand: -158 };
const rubbing = armOf(
  'right',
  [
    [0, onCovers.right],
    [9, onCovers.right],
    [18, toEye],
    [29, rubbed],
    [38, toEye],
    [50, rubbed],
    [59, toEye],
    [63, toEye],
    [70, onCovers.right],
  ],
  stirring,
  lying,
);
const idle = armOf('left', [[0, onCovers.left]], stirring, lying);
const bodyBabyeyeopenlookgrandapa = motion(
  'bodyBabyeyeopenlookgrandapa',
  71,
  {
    rightPalm: rubbing.palm.held([0, hand.rest], [14, hand.fist], [66, hand.rest]),
    rightFore: rubbing.fore,
    eyes: eyesOf(Eyefrontblinkgrandapa, ...headLifted).held([0, 7], [66, 4], [70, 0]),
    mouth: mouthOf(Babymouth01, ...headLifted).held([0, 1], [18, 17], [59, 1]),
    face: faceOf(...headLifted),
    leftPalm: idle.palm,
    leftFore: idle.fore,
    rightUpper: rubbing.upper,
    leftUpper: idle.upper,
    fold: fold.keys([9, { skew: [2.9, 0] }], [18, { skew: [0, 0] }]),
    blanket,
    trunk: trunkOf(stirring, lying),
  },
  { scripts: { 18: sound('yawnSound'), 70: [stop, cue('eyeOpened')] } },
);

// ---- sitting up

const inLap = { upper: 22, fore: -16, hand: -24 };
const stretched = { upper: 108, fore: 132, hand: 140 };

/** From lying to sitting, then a long stretch with a yawn. */
const rising = move([0, -60], [0, onPillow], [8, { x: -60, y: 40, turn: -29.8 }], [18, { x: 0, y: 0, turn: 0 }]);
const stretching = move([0, 144], [18, {}], [38, { scale: [1, 1.06] }], [55, { scale: [1, 1.03] }], [64, { scale: 1 }]);
const tilting = move([0, 20], [18, {}], [38, { turn: 10 }], [55, { turn: -6 }], [64, { turn: 0 }]);
const headUp = [tilting, stretching, rising];
const gaping = move([0, -8], [24, {}], [34, { scale: 1.8 }], [44, {}], [54, { scale: 1 }]);
const reach = (from: Required<Bend>): Key<Required<Bend>>[] => [
  [0, from],
  [18, inLap],
  [24, inLap],
  [38, stretched],
  [52, stretched],
  [64, inLap],
];
const [yawnRight, yawnLeft] = [
  armOf('right', reach(onCovers.right), stretching, rising),
  armOf('left', reach(onCovers.left), stretching, rising),
];

const bodyBabyyawning = motion(
  'bodyBabyyawning',
  65,
  {
    rightPalm: yawnRight.palm.held([0, hand.rest], [30, hand.fist], [58, hand.rest]),
    leftPalm: yawnLeft.palm.held([0, hand.rest], [30, hand.fist], [58, hand.rest]),
    rightFore: yawnRight.fore,
    leftFore: yawnLeft.fore,
    eyes: eyesOf(Eyefrontblinkgrandapa, ...headUp).held([0, 0], [18, 4], [24, 7], [46, 4], [55, 7], [64, 0]),
    mouth: mouthOf(Babymouth01, gaping, ...headUp).held([0, 1], [18, 6], [24, 16], [55, 1]),
    face: faceOf(...headUp),
    rightUpper: yawnRight.upper,
    leftUpper: yawnLeft.upper,
    fold: fold.keys([4, {}], [18, flat]),
    blanket,
    trunk: trunkOf(stretching, rising),
  },
  { scripts: { 24: sound('yawnSound'), 64: [stop, sendParent('morningDiag')] } },
);

interface Mood {
  frames: number;
  /** The frame at which she is farthest from rest. */
  out: number;
  eyes: Sym;
  lips: number;
  /** What her head does on the way there, and how far her arms rise. */
  head: Partial<Spot>;
  arms: number;
  /** How tall the mouth is at rest and farthest from it. */
  mouth?: readonly [rest: number, far: number];
}

/** Out, back, and one frame of rest. */
const sway = (pivot: Move['pivot'], { frames, out }: Pick<Mood, 'frames' | 'out'>, far: Partial<Spot>) =>
  move(pivot, [out, far], [frames - 2, { x: 0, y: 0, turn: 0, scale: 1 }]);

const neck = [0, 20] as const;

/** Her body from the arms down, as she sits; hands and head lie over the covers. */
const seated = (trunk: Move[], arms: Move[]) => {
  const [left, right] = [armOf('left', [[0, inLap]], ...arms), armOf('right', [[0, inLap]], ...arms)];
  return {
    rightPalm: right.palm,
    leftPalm: left.palm,
    rightFore: right.fore,
    leftFore: left.fore,
    fold: fold.keys([0, flat]),
    blanket,
    rightUpper: right.upper,
    leftUpper: left.upper,
    trunk: trunkOf(...trunk),
  };
};

const sitting = (name: string, mood: Mood) => {
  const { frames, out, eyes, lips, head, arms, mouth: [rest, far] = [1, 1] } = mood;
  const nod = sway(neck, mood, head);
  const speak = move(
    [0, -10],
    [0, { scale: [1, rest] }],
    [out, { scale: [1, far] }],
    [frames - 2, { scale: [1, rest] }],
  );
  return motion(name, frames, {
    eyes: eyesOf(eyes, nod),
    mouth: mouthOf(Babymouth01, speak, nod).held(lips),
    face: faceOf(nod),
    ...seated([sway([0, 144], mood, { scale: [1, 1.01] })], [sway([0, 0], mood, { y: -arms })]),
  });
};

const calm = { frames: 25, out: 12, lips: 1, head: { turn: -1.4, y: -1 }, arms: 1 };
const bodyBabynormalsit = sitting('bodyBabynormalsit', { ...calm, eyes: Eyefrontblink });
const sitsLookingAtGrandpa = sitting('bodyBabynormalsitcopy', { ...calm, eyes: Eyefrontblinklgrandpa });
const bodyBabylaughsit = sitting('bodyBabylaughsit', {
  frames: 11,
  out: 5,
  eyes: laughingEyes,
  lips: 7,
  head: { turn: 1.5, y: -3 },
  arms: 1.2,
  mouth: [0.94, 1.04],
});
const bodyBabyhappysit = sitting('bodyBabyhappysit', {
  frames: 24,
  out: 11,
  eyes: Babyst4happy,
  lips: mouth.wait,
  head: { turn: 1, y: -2 },
  arms: 1.4,
});
const bodyBabywatchtensesit = sitting('bodyBabywatchtensesit', {
  frames: 25,
  out: 12,
  eyes: Babyst4tense,
  lips: 0,
  head: { y: -1.2 },
  arms: 1.2,
});
const bodyBabysobbingsit = sitting('bodyBabysobbingsit', {
  frames: 19,
  out: 9,
  eyes: Babycrysobing,
  lips: 5,
  head: { x: -2, y: -4.7 },
  arms: 2.4,
  mouth: [1.04, 0.87],
});

/** "Good morning grandpa": she leans to her bubble while she says it. */
const leaning = move(neck, [10, { x: 1.7, turn: 3.9 }], [47, {}], [57, { x: 0, turn: 0 }]);
const bodyBabynordailog = motion(
  'bodyBabynordailog',
  58,
  {
    line: says(text_Velka, 'goodMorning', {
      from: [136, -148.8],
      to: [116, -150],
      scale: 2.6,
      frames: [10, 47, 57],
    }),
    eyes: eyesOf(Eyefrontblinklgrandpa, leaning),
    mouth: mouthOf(longTalk, leaning).as(...mouthSaying('hGoodMorning', 14)),
    face: faceOf(leaning),
    ...seated([], []),
  },
  { scripts: { 14: sound('hGoodMorning'), 57: [stop, cue('velkaMorningDone')] } },
);

/** Hurray: up go both arms, and down again. */
const cheering = { frames: 31, out: 13 };
const bounce = sway(neck, cheering, { turn: 4.1, y: -4 });
const grow = sway([0, 144], cheering, { scale: [1, 1.02] });
const [up, higher] = frontGestures.cheering;
const cheer = (side: 'left' | 'right') =>
  armOf(
    side,
    [
      [0, inLap],
      [5, up],
      [13, higher],
      [24, up],
      [30, inLap],
    ],
    grow,
  );
const [cheerLeft, cheerRight] = [cheer('left'), cheer('right')];
const bodyBabyHurray = motion(
  'bodyBabyHurray',
  31,
  {
    word: flyingUp(hurrayCheer, {
      frames: [1, 13, 22, 29],
      way: [
        [0, -150],
        [150, -250],
        [170, -265],
        [185, -275],
      ],
      scale: 1.5,
    }),
    rightPalm: cheerRight.palm.held([0, hand.rest], [3, hand.wave], [27, hand.rest]),
    leftPalm: cheerLeft.palm.held([0, hand.rest], [3, hand.wave], [27, hand.rest]),
    rightFore: cheerRight.fore,
    leftFore: cheerLeft.fore,
    eyes: eyesOf(laughingEyes, bounce),
    mouth: mouthOf(Babymouth01, bounce).held([0, 7], [6, 16], [13, 7]),
    face: faceOf(bounce),
    fold: fold.keys([0, flat]),
    blanket,
    rightUpper: cheerRight.upper,
    leftUpper: cheerLeft.upper,
    trunk: trunkOf(grow),
  },
  { scripts: { 0: sound('hurraySound'), 30: [stop, cue('hurrayDone')] } },
);

// ---- all of them

const gettingUp = motion('Tween7', 12, {
  fold: fold.keys([0, flat], [10, { alpha: 0 }]).on(0, 10),
  blanket,
});

export const Mc_Babysittingnightdress = moodBook('Mc_Babysittingnightdress', {
  sleepAnim: onPage(bodyBabysliping),
  openEyeNormal: onPage(liesAwake),
  eyeOpenAnim: onPage(bodyBabyeyeopenlookgrandapa),
  yawnAnim: onPage(bodyBabyyawning),
  normal: onPage(bodyBabynormalsit),
  lookGrandpa: onPage(sitsLookingAtGrandpa),
  laugh: onPage(bodyBabylaughsit),
  watch: onPage(bodyBabyhappysit),
  tense: onPage(bodyBabywatchtensesit),
  sobbing: onPage(bodyBabysobbingsit),
  hurrayAnim: onPage(bodyBabyHurray),
  morningDiag: onPage(bodyBabynordailog),
  blank: onPage(gettingUp).held(11),
});
