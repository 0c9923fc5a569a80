/**
 * The eyes of Velka standing. She is seen in three-quarter view, so each eye is a clip of its own: a pose places one on the
 * viewer's left and one, mirrored, on the right. All of them are one eye with another gaze, mood or clock.
 */
import { at, centred, type Key, leaf, motion, move, type PictureId, part, type Sym, shape } from '../../core';
import { eyeLaughs, eyeSmiles, HALF, LAUGH, OPEN, SMILING } from './front-face';

// ---- what an eye is made of

const leftEyeball = leaf('iball3_4hfghfgg', '_12fgfdgfd5', at(0, 0, 0.339));
const leftOpen = leaf('BackPatch1fhhggf', '_12hghgf6', at(0, 0, 0.349));
const leftHalfShut = leaf('BackPatch2gfhfhg', '_12fghhg7', at(0, 0, 0.349));
const leftShut = leaf('BackPatch3hfghfg', '_12fghgfhgf8', at(0, 0, 0.349));

const rightEyeball = leaf('iball3_4uioiu', '_125tyutyu', at(0, 0, 0.339));
const rightOpen = leaf('BackPatch4truytyu', '_12tyuty2', at(0, 0, 0.372));
const rightHalfShut = leaf('BackPatch5tyutyu', '_1ytytuty23', at(0, 0, 0.372));
const rightShut = leaf('BackPatch6rtyuyt', '_12tyutytyu4', at(0, 0, 0.372));

const standingTear = leaf('eyedropshspe01copy2', '_17pngcopy', at(0, 0, 0.303));
/** A tear that wells up. */
const sobingdrop = motion('sobingdrop', 13, {
  drop: part(standingTear, at(0.9, 3.2, [0.944, 1.135], { pivot: [0, -8] })).keys(
    [6, { scale: [0.944, 1.3] }],
    [12, { scale: [0.944, 1.135] }],
  ),
});

interface Side {
  opening: ReturnType<typeof at>;
  ball: readonly [Sym, x: number, y: number];
  lids: readonly [open: Sym, half: Sym, shut: Sym];
  brow: PictureId;
  /** The viewer's right: its pose mirrors it. */
  mirrored: boolean;
}

const left: Side = {
  opening: at(3.7, 1, 1, { turn: 5 }),
  ball: [leftEyeball, 5, 8.65],
  lids: [leftOpen, leftHalfShut, leftShut],
  brow: '_1hggf0',
  mirrored: false,
};
const right: Side = {
  opening: at(0.6, 1.1),
  ball: [rightEyeball, 3.9, 8.7],
  lids: [rightOpen, rightHalfShut, rightShut],
  brow: '_1tyuytu0',
  mirrored: true,
};

// ---- the eye

type Gaze = readonly [x: number, y: number];

interface Look {
  /** Where she looks: how far the eyeballs are from looking ahead, to the viewer's right and down. */
  gaze?: Gaze;
  /** Where the eyeballs go from there, and when. */
  roams?: Key<Gaze>[];
  frames?: number;
  worried?: boolean;
  tears?: boolean;
  blinks?: boolean;
}

/** An eye that blinks once in a round: half shut on frames 4 to 6, shut on 7 to 9. */
const eye = (name: string, side: Side, look: Look) => {
  const { gaze = [0, 0], roams = [], frames = 40, worried = false, tears = false, blinks = true } = look;
  const awake = blinks ? [0, 3, 10, frames - 1] : [0, frames - 1];

  const shift = ([x, y]: Gaze) => ({ x: side.mirrored ? -x : x, y });
  const looks = shift(gaze);
  const sinks = move([0, 0], [4, { y: blinks ? -gaze[1] / 2 : 0 }, 'cut'], [10, { y: 0 }, 'cut']);
  const goes = move([0, 0], ...roams.map(([frame, to, pace]) => [frame, shift(to), pace] as const));
  const dips = move([0, 0], [4, { y: 1.2 }, 'cut'], [7, { y: 4 }, 'cut'], [10, { y: 0 }, 'cut']);

  const [ball, x, y] = side.ball;
  const [open, half, shut] = side.lids;
  return motion(name, frames, {
    ...(tears ? { tear: part(sobingdrop, at(side.opening.x + 1, side.opening.y + 17, 0.95)) } : {}),
    brow: worried
      ? centred(side.brow, at(4, -33, [0.274, -0.274], { turn: -12 }), dips)
      : centred(side.brow, at(3.1, -38.5, 0.274), ...(blinks ? [dips] : [])),
    ball: part(ball, at(x + looks.x, y + looks.y), sinks, goes)
      .on(...(blinks ? [0, 6, 10, frames - 1] : awake))
      .inside(shape(OPEN, '#000', side.opening).on(...awake), shape(HALF, '#000', side.opening).on(4, 6)),
    open: part(open, at(0.4, -1.6)).on(...awake),
    ...(blinks ? { half: part(half, at(0.4, -1.6)).on(4, 6), shut: part(shut, at(0.4, -1.6)).on(7, 9) } : {}),
  });
};

/** The front rig's laughing eye. */
const laughingEye = (name: string, { opening, brow, ball: [ball, x, y] }: Side) => {
  const lids = { ...opening, scale: 1.387 };
  return motion(name, 40, {
    brow: centred(brow, at(3.1, -38.5, 0.274)),
    ball: part(ball, at(x, y - 2.8))
      .on(...LAUGH.open)
      .inside(shape(SMILING, '#000', opening)),
    open: part(eyeSmiles, lids).on(...LAUGH.open),
    shut: part(eyeLaughs, lids).on(...LAUGH.shut),
  });
};

export type EyePair = readonly [left: Sym, right: Sym];

/** Both eyes, under the names of the one on the viewer's left and the one on the right. */
export const standingEyes = (leftName: string, rightName: string, look: Look = {}): EyePair => [
  eye(leftName, left, look),
  eye(rightName, right, look),
];

/** Ahead, to the viewer's left, ahead, to the right, ahead. */
const glances = (far: number): Key<Gaze>[] =>
  [
    [10, -1],
    [16, -far / 2],
    [19, -far],
    [29, -far / 2],
    [32, -1],
    [42, far / 4],
    [46, far * 0.85],
    [57, far / 4],
    [60, -1],
  ].map(([frame, x]) => [frame!, [x!, -0.5], 'cut']);

const [leftAhead, rightAhead] = standingEyes('Eyebkink001', 'Eyeblink002wel');

/** The pairs, by what she does with them. */
export const gazes = {
  ahead: [leftAhead, rightAhead.copy('Eyeblink002')],
  welcoming: [eye('Eyebkink001wel', left, { roams: [[4, [0.7, -0.5], 'cut']] }), rightAhead],
  atWheel: standingEyes('Eyebkink001wheel', 'Eyeblink002wheel', { gaze: [-3.9, -9] }),
  thinking: standingEyes('Eyebkink001think', 'Eyeblink002think', { gaze: [4.4, -8] }),
  atBoard: standingEyes('Eyebkink001lookcbaord', 'Eyeblink002lookcboard', { gaze: [-5.8, -5] }),
  atBalloon: standingEyes('Eyebkink001lookballoon', 'Eyeblink002lookballoon', { gaze: [-3.9, -8.5] }),
  down: standingEyes('Eyebkink001glamp', 'Eyeblink002glamp', { gaze: [-1.5, 4] }),
  searching: standingEyes('Eyebkink001copybooksearch', 'Eyeblink002copybooksearch', {
    gaze: [-4.1, -8],
    roams: [
      [12, [2.6, 11]],
      [15, [2.6, 11]],
      [28, [0, 0]],
    ],
    frames: 51,
    blinks: false,
  }),
  watching: standingEyes('Eyebkinkwatch', 'Eyeblinkwacth1', { roams: glances(7.4), frames: 75 }),
  tense: standingEyes('Eyebkinkwatchtense', 'Eyeblinkwacthtense1', { roams: glances(6), frames: 75, worried: true }),
  sobbing: standingEyes('Eyebkinksobbing', 'Eyeblinksobbing1', { worried: true, tears: true }),
  laughing: [laughingEye('velkaLaughingLeftEye', left), laughingEye('velkaLaughingRightEye', right)],
} satisfies Record<string, EyePair>;
