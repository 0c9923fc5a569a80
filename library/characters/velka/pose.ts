/** How a pose of Velka is told, and how it is put together: the same for both her rigs. README.md has examples. */
import {
  type Clip,
  cue,
  free,
  held,
  hush,
  inStep,
  type Key,
  loop,
  type Move,
  motion,
  move,
  moved,
  type Part,
  type Parts,
  type Point,
  type Script,
  type Spot,
  type Sym,
  sound,
  stop,
} from '../../core';
import { type Saying, says, text_Velka } from '../../text/lines';
import { HEARD, type Voice } from '../../text/voices';
import { arm, type Build, type Gesture, type Gestures, hanging, type Side } from './arms';

type Run = typeof free;

/** She moves out until one frame, may stay so until a second, and is back at the last. */
type Beat = readonly [out: number, back: number] | readonly [out: number, until: number, back: number];
/** How far a part of her has moved when she is out; or its own keys. */
type Sway = Partial<Spot> | readonly Key<Partial<Spot>>[];
/** One gesture throughout; or one at rest and one when she is out; or its own keys. */
type Arm = Gesture | readonly [rest: Gesture, out: Gesture] | Gestures;
type Mouth = number | 'talks';

export interface Pose<Eyes> {
  beat?: Beat;
  /** The length, where it is not that of the beat. */
  frames?: number;
  eyes?: Eyes;
  /** From a frame on other eyes, or the same ones run in another way. */
  looks?: readonly (readonly [from: number, eyes: Eyes, run?: Run])[];
  mouth?: Mouth | readonly (readonly [from: number, mouth: Mouth])[];
  /** The mouth moves about its middle, the head about the chin, and the body, with all else, about her feet. */
  lips?: Sway;
  head?: Sway;
  body?: Sway;
  /** The arms on the viewer's left and right; they hang if left out. */
  left?: Arm;
  right?: Arm;
  /** What a hand holds, placed about the middle of that hand. It stays upright unless it `turnsWithHand`. */
  leftHolds?: Parts;
  rightHolds?: Parts;
  turnsWithHand?: boolean;
  /** An arm that is all behind her body. */
  hides?: Side;
  /** What moves with her head, in front of her face. */
  onHead?: Parts;
  /** Moves of the whole figure. */
  moves?: readonly Move[];
}

/** What a pose has besides her. */
export interface Setting {
  front?: Parts;
  behind?: Parts;
  labels?: Record<string, number>;
  scripts?: Record<string | number, Script | Script[]>;
}

export interface Talk {
  beat: readonly [there: number, until: number, gone: number];
  line?: typeof text_Velka extends Sym<Clip<infer Line>> ? Line : never;
  /** The side of the pose on which the bubble stands, and whatever is to differ from its usual place and time. */
  bubble?: Partial<Saying> & { side?: Side };
  /** For as long as it is heard she talks. Her chatter, "velkaTalk", goes round until the line goes. */
  voice?: Voice | 'velkaTalk';
  /** When the voice begins, if that is not when the line is there. */
  speaksAt?: number;
  /** What she does once she has stopped on her last frame; a name is a cue. */
  done?: string | Script;
}

/** One of her rigs in one outfit. All parts are in their places, from front to back. */
export interface Rig<Eyes> {
  chin: Point;
  lips: Point;
  eyesAhead: Eyes;
  eyes(eyes: Eyes): Parts;
  smile: number;
  mouths: Part;
  talkingMouth: Part;
  head: Parts;
  body: Parts;
  /** The body in one piece with its hanging arms, where there is such a picture. */
  whole?: Part;
  arms: Record<Side, Build>;
  /** The pages of upper arm and forearm that have the right sleeves. */
  sleeves: readonly [upper: number, fore: number];
  /** The arm whose shoulder is behind her body. */
  far?: Side;
}

const FEET = [0, 252] as const;
const IDLE: Beat = [12, 24];
const AT_REST = { x: 0, y: 0, turn: 0, scale: 1 };

const isList = (value: unknown): value is readonly unknown[] => Array.isArray(value);

const swayOf = (pivot: Point, beat: Beat, sway: Sway | undefined): Move[] => {
  if (!sway) return [];
  if (isList(sway)) return [move(pivot, ...sway)];
  return [move(pivot, ...beat.map((frame, i) => [frame, i < beat.length - 1 ? sway : AT_REST] as const))];
};

function gesturesOf(beat: Beat, arm: Arm = hanging): Gestures {
  if (!isList(arm)) return [[0, arm]];
  if (arm.every(isList)) return arm as Gestures;
  const [rest, out] = arm as readonly [Gesture, Gesture];
  const [there, until, back] = [beat[0], beat.at(-2)!, beat.at(-1)!];
  const { page = hanging.page } = rest;
  // the hand changes halfway
  return [
    [0, rest],
    [Math.ceil(there / 2), { page: out.page ?? page }],
    [there, out],
    [until, {}],
    [Math.ceil((until + back) / 2), { page }],
    [back, { ...hanging, hand: rest.to ? undefined : (rest.fore ?? hanging.hand), ...rest, page }],
  ];
}

/** The frames of a pose on which some of a row of changes hold, as `on` wants them. */
const spans = <C extends readonly [number, ...unknown[]]>(changes: readonly C[], wanted: (change: C) => boolean) =>
  changes.flatMap((change, i) => (wanted(change) ? [change[0], (changes[i + 1]?.[0] ?? Infinity) - 1] : []));

function eyesOf<Eyes>(rig: Rig<Eyes>, { eyes = rig.eyesAhead, looks = [] }: Pose<Eyes>): Parts {
  const all = looks[0]?.[0] === 0 ? looks : [[0, eyes] as const, ...looks];
  const kinds = [...new Set(all.map(([, eyes]) => eyes))];
  const runs = all.map(([from, , run = free]): [number, Run] => [from, run]);
  return Object.fromEntries(
    kinds.flatMap((kind, i) =>
      Object.entries(rig.eyes(kind)).map(([name, eye]) => [
        i ? `${name}${i + 1}` : name,
        eye.as(...runs).on(...spans(all, ([, eyes]) => eyes === kind)),
      ]),
    ),
  );
}

function mouthOf<Eyes>(rig: Rig<Eyes>, { mouth = rig.smile }: Pose<Eyes>): Parts {
  const changes = isList(mouth) ? mouth : [[0, mouth] as const];
  const all = changes[0]?.[0] === 0 ? changes : [[0, rig.smile] as const, ...changes];
  const runs = all.map(([from, page]): [number, Run] => [from, page === 'talks' ? inStep(1) : held(page)]);
  const shown = (name: string, part: Part, frames: number[]) =>
    frames.length ? { [name]: part.as(...runs).on(...frames) } : {};
  const [silent, talking] = [false, true].map((talks) => spans(all, ([, page]) => (page === 'talks') === talks));
  return { ...shown('mouth', rig.mouths, silent!), ...shown('talkingMouth', rig.talkingMouth, talking!) };
}

/** All parts of her in a pose, from front to back. */
export function figure<Eyes>(rig: Rig<Eyes>, pose: Pose<Eyes>): Parts {
  const { beat = IDLE, moves = [] } = pose;
  const withBody = [...swayOf(FEET, beat, pose.body), ...moves];
  const mouth = moved(mouthOf(rig, pose), ...swayOf(rig.lips, beat, pose.lips));
  const head = moved(
    { ...pose.onHead, ...eyesOf(rig, pose), ...mouth, ...rig.head },
    ...swayOf(rig.chin, beat, pose.head),
  );
  if (rig.whole && !(pose.left ?? pose.right ?? pose.leftHolds ?? pose.rightHolds ?? pose.hides))
    return moved({ ...head, body: rig.whole }, ...withBody);

  const layers: Record<'hands' | 'things' | 'shoulders' | 'back', Parts> = {
    hands: {},
    things: {},
    shoulders: {},
    back: {},
  };
  for (const side of ['right', 'left'] as const) {
    const { hand, fore, upper, grip, turningGrip } = arm(rig.arms[side], gesturesOf(beat, pose[side]));
    const put = (layer: keyof typeof layers, parts: Parts) =>
      Object.assign(layers[pose.hides === side ? 'back' : layer], parts);
    put('hands', { [`${side}Hand`]: hand, [`${side}Forearm`]: fore.held(rig.sleeves[1]) });
    put('things', moved(pose[`${side}Holds`] ?? {}, pose.turnsWithHand ? turningGrip : grip));
    put(rig.far === side ? 'back' : 'shoulders', { [`${side}Arm`]: upper.held(rig.sleeves[0]) });
  }
  const { hands, things, shoulders, back } = layers;
  return moved({ ...hands, ...things, ...head, ...shoulders, ...rig.body, ...back }, ...withBody);
}

export const posed = <Eyes>(name: string, rig: Rig<Eyes>, pose: Pose<Eyes> & Setting) => {
  const { beat = IDLE, frames = beat.at(-1)! + 1, front, behind, labels, scripts } = pose;
  return motion(name, frames, { ...front, ...figure(rig, pose), ...behind }, { labels, scripts });
};

/** The pose in which she says a line: she leans into it, talks while it stands, and stops on her last frame. */
export function talking<Eyes>(name: string, rig: Rig<Eyes>, pose: Pose<Eyes> & Setting & Talk) {
  const { beat, line, voice, done, frames = beat[2] + 1, bubble: { side = 'right', ...bubble } = {} } = pose;
  const [there, until] = beat;
  const { speaksAt = there } = pose;
  const x = side === 'left' ? -1 : 1;
  const usual = {
    from: [x * 70, -60],
    to: [x * 84, -160],
    scale: 2.1,
    frames: beat,
    mirror: side === 'right',
  } as const;

  const scripts = { ...pose.scripts };
  const add = (frame: number, ...more: Script[]) => {
    scripts[frame] = [scripts[frame] ?? [], more].flat();
  };
  let silentAt = until;
  if (voice === 'velkaTalk') {
    add(speaksAt, loop(voice));
    add(until, hush('velkaTalkSND'));
  } else if (voice) {
    add(speaksAt, sound(voice));
    silentAt = speaksAt + HEARD[voice];
  }
  add(frames - 1, stop, ...(done ? [typeof done === 'string' ? cue(done) : done] : []));

  return posed(name, rig, {
    head: { turn: x * 3.5 },
    body: { scale: [1, 1.01] },
    mouth: [
      [speaksAt, 'talks'],
      [silentAt, rig.smile],
    ],
    ...pose,
    front: { ...(line ? { line: says(text_Velka, line, { ...usual, ...bubble }) } : {}), ...pose.front },
    scripts,
  });
}
