/** Grandpa standing alone: idle, in his moods and talking. He faces right; his containers show him mirrored. */
import { at, centred, cue, type Move, motion, move, type Part, part, type Script, sound, stop } from '../../core';
import { grandpasLines, okLine, says, trainQuestions } from '../../text/lines';
import {
  ahead,
  aside,
  atMatt,
  atVelka,
  type Face,
  type Gaze,
  headOf,
  nod,
  onePiece,
  sad,
  shadow,
  sink,
  tense,
  up,
} from './figure';
import { sadMouth, tenseMouth } from './parts';

// ---- idle and in his moods

/** He sways: the head tips over half of the time and comes back. What else moves him moves all of him. */
const swaying = (name: string, face: Face, turn = 2.5, [half, last] = [12, 24], ...more: Move[]) =>
  motion(name, last + 1, {
    ...headOf(face, nod(turn, [half, half, last], turn > 0 ? 1.01 : 1), ...more),
    ...onePiece(sink([half, half, last]), ...more),
    ...shadow,
  });

const squashed = { scale: [1.012, 0.982] } as const;
/** Ho, ho: it shakes him from head to foot. */
const chuckle = move([0, 279], [3, squashed], [6, { scale: 1 }], [10, squashed], [13, { scale: 1 }]);

export const GPstandnormalstep1 = swaying('GPstandnormalstep1', { gaze: ahead, mouth: 14 });
export const grandpaLooksAtVelka = swaying('GPstandnormalstep1copy', { gaze: atVelka, mouth: 0 });
export const GPstandnorlookgirl = grandpaLooksAtVelka.copy('GPstandnorlookgirl');
export const grandpaLooksAtMatt = swaying('GPstandnorlookgirlcopy', { gaze: atMatt, mouth: 0 });
export const GPstandtensestep1 = swaying('GPstandtensestep1', { gaze: tense, mouth: tenseMouth });
export const GPstandnorstep3entrytctense = GPstandtensestep1.copy('GPstandnorstep3entrytctense');
export const GPstandsad = swaying('GPstandsad', { gaze: sad, mouth: sadMouth });
export const GPstandlaughstep1 = swaying('GPstandlaughstep1', { gaze: ahead, mouth: 0 }, -1.8, [6, 13], chuckle);

// ---- talking

type Nod = readonly [there: number, until: number, home: number];

interface Talk {
  gaze: Gaze;
  /** The head turns by so much until the first frame, stays so until the second and is back at the third, the last. */
  turn: number;
  nods: Nod;
  wider?: number;
  stillBody?: boolean;
  /** When his mouth begins to move, if that is not when his head has turned. It stops before he turns back. */
  speaksAt?: number;
  /** The bubble, which comes and goes with the nod. */
  line(frames: Nod): Part;
  scripts?: Record<number, Script | Script[]>;
}

/** He turns his head, says his line, turns back and stays there. */
export const talking = (
  name: string,
  { gaze, turn, nods, wider, stillBody, speaksAt = nods[0], line, scripts }: Talk,
) =>
  motion(
    name,
    nods[2] + 1,
    {
      line: line(nods),
      ...headOf({ gaze, mouth: 0, talks: [speaksAt, nods[1] - 1] }, nod(turn, nods, wider)),
      ...onePiece(...(stillBody ? [] : [sink(nods)])),
      ...shadow,
    },
    { scripts: { [nods[2]]: stop, ...scripts } },
  );

export const grandpaSaysGoodMorning = talking('GPstandtalktovelkastep1', {
  gaze: atVelka,
  turn: 7.5,
  nods: [9, 76, 85],
  line: (frames) => says(grandpasLines, 'goodMorning', { from: [61, -223.2], to: [142, -228], scale: 0.79, frames }),
  scripts: {
    13: sound('grandpaGoodMorning'),
    85: [stop, cue('morningDiagDone')],
  },
});

export const grandpaAsksMatt = talking('GPstandnorstep4lookmatt', {
  gaze: atMatt,
  turn: 7.9,
  wider: 1.01,
  stillBody: true,
  nods: [10, 54, 64],
  speaksAt: 13,
  line: (frames) =>
    says(trainQuestions, 'question', { from: [92.6, -187.3], to: [204.5, -162.2], scale: 0.99, frames }),
  scripts: { 64: [stop, cue('diagDone')] },
});

// never seen in play

export const grandpaSaysGood = talking('GPstandtalktovelka01copy', {
  gaze: aside,
  turn: 5.7,
  stillBody: true,
  nods: [10, 34, 44],
  line: (frames) => says(grandpasLines, 'good', { from: [68.6, -192.2], to: [123, -193.3], scale: 0.99, frames }),
});

export const grandpaSaysOk = talking('GPstandtalktovelka01ok', {
  gaze: aside,
  turn: 5.7,
  nods: [9, 29, 39],
  line: () =>
    part(okLine, at(-74.8, -239.5, 0.198, { mirror: true, turn: -1, alpha: 0 }))
      .keys([13, { x: -172, y: -276, scale: 1.19, alpha: 1 }])
      .on(0, 38),
});

export const grandpaAsksAgain = talking('GPstandnormalstep03Dandelionsflower', {
  gaze: ahead,
  turn: 7.9,
  wider: 1.01,
  stillBody: true,
  nods: [11, 79, 91],
  speaksAt: 14,
  line: () =>
    part(trainQuestions, at(-64.2, -264.7, 0.198, { turn: 1, alpha: 0 }))
      .keys([4, {}], [14, { x: -159, y: -241.4, scale: 0.99, alpha: 1 }])
      .on(4, 78),
});

// ---- carried: he hangs at the pointer, quite still but for his eyes

export const carriedGrandpa = motion(
  'GPstandnormalstep1p',
  2,
  {
    ...headOf({ gaze: up, mouth: 12 }),
    body: onePiece().body.on(0),
    otherBody: centred('z12', at(-2.9, 44.5, 0.5)).on(1),
  },
  { scripts: { 0: stop } },
);
