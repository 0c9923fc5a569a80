/**
 * Velka's head, seen from the front: eyes, mouths and face. `front-poses.ts` lays them over each other.
 *
 * Every eye clip is one recipe with another gaze, mood or clock; every mouth is a page of a sheet that poses hold.
 */
import { at, centred, leaf, type Move, motion, move, part, pic, type Spot, type Sym, shape, sheet } from '../../core';

// ---- what the eyes are made of

const frontEyeball = leaf('ytfuyiufyEyeBall', 'dtrdtreyty6', at(0, 0, 0.118));
const frontBrow = leaf('Ejugihgouyebrow', 'giui10', at(0, 0, 0.188));
const eyebrow = motion('eyebrow', 1, { worried: pic('_22', at(0, 0, 0.445)) });

const frontEyeOpen = leaf('Froy897uuintEyeBackPatch1', 'fyfyfuy7', at(0, 0, 0.236));
const frontEyeHalfShut = leaf('FrogjiuigiuntEyeBackPatch2', 'kjbbjgvjkb8', at(0, 0, 0.236));
const frontEyeShut = leaf('FroiuuituintEyeBackPatch3', 'iggihiu9', at(0, 0, 0.236));

/** In a laugh: lifted by her cheek, and squeezed shut. */
export const eyeSmiles = leaf('velkaEyeSmiles', 'velkaEyeSmiles', at(0, 0, 0.236));
export const eyeLaughs = leaf('velkaEyeLaughs', 'velkaEyeLaughs', at(0, 0, 0.236));

/** One picture for the viewer's left, its mirror image for the right. */
const bothEyes = (name: string, eye: Sym, apart: number) =>
  motion(name, 1, { left: part(eye, at(-apart, 0)), right: part(eye, at(apart, 0, 1, { mirror: true })) });

const bothOpen = bothEyes('Two8fggyEyes1', frontEyeOpen, 27.2);
const bothHalfShut = bothEyes('TwohouiuhEyes2', frontEyeHalfShut, 27.2);
const bothShut = bothEyes('TwobjiiupojEyes3', frontEyeShut, 27.2);
const bothSmiling = bothEyes('velkaEyesSmile', eyeSmiles, 27.2);
const bothLaughing = bothEyes('velkaEyesLaugh', eyeLaughs, 27.2);

const frontTear = leaf('eyedropshspe01', '_24');
/** A tear that wells up: it is squeezed and fills again. */
const teardrop = motion('teardrop', 13, {
  drop: part(frontTear, at(0, 9, 1, { pivot: [0, 9] })).keys([6, { scale: [1, 0.69] }], [12, { scale: 1 }]),
});
const VKteardrop = teardrop.copy('VKteardrop');

// ---- the eyes

/** The middle between her eyes, in the units of the eye clips. */
const MIDDLE = -3.3;

/** The same thing over both eyes, given for the viewer's left one. */
const pair = (symbol: Sym, spot: Spot, ...moves: Move[]) =>
  [part(symbol, spot, ...moves), part(symbol, { ...spot, x: 2 * MIDDLE - spot.x, mirror: true }, ...moves)] as const;

/** The opening of the eye, as the pictures have it; eyeballs show only inside. */
export const OPEN =
  'M-15 6C-15.5 -5 -9 -10.5 1 -10.5C11 -10.5 17 -5 17 6C17 16.2 11 21.4 1 21.4C-9 21.4 -14.5 16.2 -15 6Z';
export const HALF =
  'M-15 7.5C-13.5 -.8 -8 -3.6 1 -3.6C10 -3.6 15.3 -.8 17 7.5C16.5 16.7 11 21.4 1 21.4C-9 21.4 -14.5 16.7 -15 7.5Z';
export const SMILING =
  'M-15 6C-15.5 -5 -9 -10.5 1 -10.5C11 -10.5 17 -5 17 6C17 10 16.4 13 15.4 15.4C8 11.4 -6 11.4 -13.4 16C-14.4 13 -14.9 10 -15 6Z';
/** Of the 40 frames of a laughing eye, those on which it is squeezed shut and those on which it beams. */
export const LAUGH = { shut: [3, 26], open: [0, 2, 27, 39] } as const;
const opening = (outline: string, mirror: boolean) =>
  shape(outline, '#000', at(MIDDLE + (mirror ? 27.2 : -27.2), 4.1, 0.721, { mirror }));

/** Looks about: a little to the viewer's left, then to the right. */
const glance = move(
  [0, 0],
  [16, { x: -1.7 }, 'cut'],
  [19, { x: -4 }, 'cut'],
  [29, { x: -1.7 }, 'cut'],
  [32, { x: 0 }, 'cut'],
  [42, { x: 1.7 }, 'cut'],
  [46, { x: 4 }, 'cut'],
  [57, { x: 1.7 }, 'cut'],
  [60, { x: 0 }, 'cut'],
);

interface Eyes {
  frames?: number;
  /** Where she looks: how far the eyeballs are from looking ahead, to the viewer's right and down. */
  gaze?: readonly [x: number, y: number];
  /** How far the eyeballs sink further while the lids are half down. */
  sinks?: number;
  looksAbout?: boolean;
  worried?: boolean;
  tears?: boolean;
  /** How far the brows dip with the lids: half down, and down. */
  dips?: readonly [half: number, shut: number];
  /** The frames on which the lids are half down, down, and open again. */
  blink?: readonly [half: number, shut: number, open: number];
}

/** Both her eyes with their brows, blinking once in a round. Held at frame 0 they are open, at 8 shut. */
export const frontEyes = (name: string, eyes: Eyes = {}) => {
  const { frames = 40, gaze = [0, 0], sinks = 0, dips = [0, 0], blink = [4, 7, 10] } = eyes;
  const [half, shut, open] = blink;
  const awake = [0, half - 1, open, frames - 1];

  const dip = move([0, 0], [half, { y: dips[0] }, 'cut'], [shut, { y: dips[1] }, 'cut'], [open, { y: 0 }, 'cut']);
  const sink = move([0, 0], [half, { y: sinks }, 'cut'], [open, { y: 0 }, 'cut']);
  const look = move([0, 0], [0, { x: gaze[0], y: gaze[1] }]);

  const [leftTear, rightTear] = pair(VKteardrop, at(-30.1, 25.9, 0.57));
  const [leftBrow, rightBrow] = eyes.worried
    ? pair(eyebrow, at(-29.3, -19.6, 1, { pivot: [8, 5.8] }), dip)
    : pair(frontBrow, at(-29.4, -21.9), dip);
  const [leftBall, rightBall] = pair(frontEyeball, at(-28, 9.3), look, sink, ...(eyes.looksAbout ? [glance] : []));
  const seen = (ball: typeof leftBall, mirror: boolean) =>
    ball
      .on(0, shut - 1, open, frames - 1)
      .inside(opening(OPEN, mirror).on(...awake), opening(HALF, mirror).on(half, shut - 1));

  return motion(name, frames, {
    ...(eyes.tears ? { leftTear, rightTear } : {}),
    leftBrow,
    rightBrow,
    leftBall: seen(leftBall, false),
    rightBall: seen(rightBall, true),
    open: part(bothOpen, at(MIDDLE, 4.1)).on(...awake),
    half: part(bothHalfShut, at(MIDDLE, 4.1)).on(half, shut - 1),
    shut: part(bothShut, at(MIDDLE, 4.3)).on(shut, open - 1),
  });
};

export const VKeye = frontEyes('VKeye');
export const VKeyewatch = frontEyes('VKeyewatch', { frames: 73, looksAbout: true, dips: [0.3, 0.6] });
export const VKeyetense = frontEyes('VKeyetense', { frames: 73, looksAbout: true, worried: true, dips: [0.7, 0.8] });
export const VKeyesob = frontEyes('VKeyesob', { worried: true, tears: true, dips: [0.7, 0.8], blink: [3, 5, 8] });
export const VKeyethink = frontEyes('VKeyethink', { gaze: [3.2, -5.4] });
export const VKeyemattkiss = frontEyes('VKeyemattkiss', { gaze: [-3.6, 0.7] });
export const VKeyelookhoney = frontEyes('VKeyelookhoney', { gaze: [-3.5, 1] });
export const Eyefrontblinkgrandapa = frontEyes('Eyefrontblinkgrandapa', {
  gaze: [-0.4, -6.4],
  sinks: 3.2,
  dips: [1.7, 4.2],
});

const [leftBrow, rightBrow] = pair(frontBrow, at(-29.4, -22.6));
const [leftBall, rightBall] = pair(frontEyeball, at(-28, 7.3));
export const laughingEyes = motion('velkaLaughingEyes', 40, {
  leftBrow,
  rightBrow,
  leftBall: leftBall.on(...LAUGH.open).inside(opening(SMILING, false)),
  rightBall: rightBall.on(...LAUGH.open).inside(opening(SMILING, true)),
  open: part(bothSmiling, at(MIDDLE, 4.1)).on(...LAUGH.open),
  shut: part(bothLaughing, at(MIDDLE, 4.1)).on(...LAUGH.shut),
});

// ---- the mouths

const Lip1 = motion('Lip1', 1, { rest: pic('_10', at(-30.1, -12.6, 0.445)) });
const Lip3 = motion('Lip3', 1, { laugh: pic('_21', at(-41.8, -17.3, 0.445)) });

/** The pages of `VKlips`. */
export const mouth = { sad: 0, smile: 1, murmur: 2, wait: 3, speak: 4, sob: 5, laugh: 7, chew: 8, oh: 15 } as const;

export const VKlips = sheet('VKlips', 17, {
  sad: pic('_23', at(-22.1, -12.2, 0.445)).on(mouth.sad),
  smile: part(Lip1, at(0, 0)).on(mouth.smile),
  murmur: pic('_49', at(-26.1, -10.3, 0.445)).on(mouth.murmur),
  wait: pic('velkaWaits', at(-20, -15, 1 / 3)).on(mouth.wait),
  speak: pic('_48', at(-23.1, -12.4, 0.445)).on(mouth.speak),
  sob: pic('velkaSobs', at(-20, -15, 1 / 3)).on(mouth.sob),
  laugh: part(Lip3, at(0, 0)).on(mouth.laugh),
  chew: pic('_309', at(-19.7, -12.5, 0.306)).on(mouth.chew),
  oh: pic('_43', at(-8.4, -11.5, 0.445)).on(mouth.oh),
});

/** The mouths of the girl in bed. */
export const Babymouth01 = sheet('Babymouth01', 18, {
  sad: pic('_23', at(-22, -12.2, 0.445)).on(0),
  smile: pic('_10', at(-30.1, -12.6, 0.445)).on(1),
  wait: pic('velkaWaits', at(-20, -15, 1 / 3)).on(mouth.wait),
  sob: pic('velkaSobs', at(-20, -15, 1 / 3)).on(mouth.sob),
  yawn: pic('_42', at(-19.4, -12.7, 0.445)).on(6),
  laugh: part(Lip3, at(0, 0)).on(7),
  oh: pic('_43', at(-8.4, -11.5, 0.445)).on(16),
  waking: pic('_38', at(-15, -13.1, 0.445)).on(17),
});

/** She talks, from frame 1 on: in step with a pose that speaks a line. Held at frame 0 she is silent. */
export const VKlipsing = motion('VKlipsing', 17, {
  rest: pic('_10', at(-29, -12.1, 0.427)).on(0, 0, 13, 16),
  wide: pic('_46', at(-26.9, -11.9, 0.445)).on(1, 4),
  pursed: pic('_309', at(-19.6, -11.9, 0.297)).on(5, 8),
  round: pic('_47', at(-22.1, -10.5, 0.445)).on(9, 12),
});

/** She talks at length, from frame 1 on. */
export const longTalk = motion('lipsing1copy', 37, {
  rest: part(VKlips, at(0, 0))
    .held(mouth.smile)
    .on(0, 0, 11, 14, 31, 36)
    .steps([11, { x: 0.6, y: -0.6 }], [31, { x: 0, y: 0 }]),
  wide: pic('_46', at(-26.9, -11.9, 0.445)).on(1, 6),
  round: pic('_47', at(-22.1, -10.5, 0.445)).on(7, 10),
  open: pic('_48', at(-23.1, -12.4, 0.445)).on(15, 17),
  tall: centred('_47', at(1.3, 2.6, [0.396, 0.494])).on(18, 22, 26, 30),
  murmur: part(VKlips, at(0, 0)).held(mouth.murmur).on(23, 25),
});

// ---- the face

export const mc_earing = leaf('mc_earing', '_27', at(0, 0, 0.2));

const bareFace = pic('_11', at(-136.2, -106.9, 0.445));

/** Her face with all her hair. */
export const faceWithoutEarrings = motion('VKfacecopy2', 1, { face: bareFace });

/** 0 with earrings, 1 in the hood of her raincoat. */
export const dressedFace = sheet('VKfacecopy', 2, {
  left: part(mc_earing, at(-82.8, 73)).on(0),
  right: part(mc_earing, at(80.7, 73)).on(0),
  hood: pic('_379', at(-129.9, -122.7, 0.445)).on(1),
  face: bareFace.on(0),
  hoodedFace: pic('_378', at(-96.3, -70.9, 0.445)).on(1),
});

/** Never seen in play. */
export const eyesWithDippingBrows = frontEyes('Eyefrontblinkcopyghgj', { dips: [1.7, 4.2] });
