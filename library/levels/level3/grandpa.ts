/** Grandpa at the entrance: at the booth, at the balloon cart and at the gate. */
import { type Beats, type Pose, posed, standing, turning } from '../../characters/grandpa/figure';
import {
  GPstandlaughstep1,
  GPstandnorlookgirl,
  GPstandnormalstep1,
  GPstandnorstep3entrytctense,
  GPstandtensestep1,
  grandpaClaps,
} from '../../characters/grandpa/standing';
import { at, book, cue, inPass, part, sendParent, still, stop } from '../../core';
import { grandpasLines, says } from '../../text/lines';

/** Where his hand is when a thing passes between him and the lady or the balloon man. */
const ACROSS = [178, -68] as const;

/**
 * Degrees for the two ends of one stroke. The elbow does most of it, 26 degrees against 4 at the
 * shoulder, so the forearm beats while the upper arm nearly stays put.
 */
const [UP, DOWN] = [
  { shoulder: 34, elbow: 84, wrist: 6 },
  { shoulder: 30, elbow: 58, wrist: 0 },
];

/** His open hand goes up and down with his words. */
function explaining(beats: Beats): Pose {
  // The beats must rise, with the first after frame 5, where the hand opens, and the second before
  // the last minus 4, where it closes. The five strokes are spread evenly from the first beat to
  // the second: for 9, 75, 84 they fall on frames 9, 26, 42, 59 and 75.
  const [there, until, home] = beats;
  const strokes = [UP, DOWN, UP, DOWN, UP].map(
    (pose, i) => [Math.round(there + (i * (until - there)) / 4), pose] as const,
  );
  // Only lean and arm are given, for spreading into a pose. The caller must pass the same beats to
  // its talk, or arm and words drift apart.
  return {
    lean: turning(1.5, beats),
    far: [[5, { hand: 'open' }], ...strokes, [home - 4, { hand: 'hanging' }], [home, 'rest']],
  };
}

// ---- at the booth

const CHAT = [9, 75, 84] as const;
/**
 * The last beat, 84, is also the last of the 85 frames, so the arm is at rest when the script
 * fires and the book goes on to lookGirl.
 */
const chats = standing('GPstandtalktovelkastep1A', 85, {
  gaze: 'atVelka',
  talk: { beats: CHAT, turn: 5.7 },
  ...explaining(CHAT),
  scripts: { 84: [stop, cue('grandpaHasTalked'), sendParent('lookGirl')] },
});

/**
 * The hand opens at frame 18, the frame from which the lady's takingMoney shows the banknote, and
 * both clips have 27 frames. Started together, they make the note change hands. Only her clip
 * gives the cue, moneyTaken; this one just stops.
 */
const pays = standing('GPstandstep3rupee', 27, {
  gaze: 'acrossTheTable',
  nod: [
    [5, 3.7],
    [12, 0.7],
    [17, 0.7],
    [26, 0],
  ],
  far: [
    [5, { shoulder: 4, elbow: 0 }],
    [6, { hand: 'money' }],
    [12, { reach: ACROSS }],
    [17, {}],
    [18, { hand: 'open' }],
    [22, { hand: 'hanging' }],
    [26, 'rest'],
  ],
  scripts: { 26: stop },
});

/**
 * The ticket is in his hand from frame 25, and the lady's givingTicket shows it up to 24, so the
 * two clips must start together or the ticket is seen twice or not at all. His arm reaches her at
 * 24, just before the exchange.
 */
const takesTicket = standing('GPstandlaughlookgirl', 51, {
  gaze: 'atVelka',
  nod: [
    [15, 0],
    [24, -4],
    [32, 0],
  ],
  far: [
    [15, {}],
    [19, { hand: 'open' }],
    [24, { reach: ACROSS }],
    [25, { hand: 'ticket' }],
    [32, { reach: [150, -75] }],
    [38, { shoulder: -8, elbow: -8, wrist: 0 }],
    [39, { hand: 'hanging' }],
    [44, 'rest'],
  ],
  scripts: { 50: [stop, cue('ticketTaken')] },
});

/**
 * The script waits for the second pass, so he looks down at her for 50 frames before the book goes
 * back to normal.
 */
const looksAtVelka = standing('GPstandnorstep3lookvelka', 25, {
  gaze: 'downAtVelka',
  scripts: { 24: inPass(2, stop, cue('velkaSeen'), sendParent('normal')) },
});

// ---- at the cart

const QUESTION = [9, 96, 105] as const;
/**
 * The longer question stretches the same gesture: strokes at 9, 31, 53, 74 and 96, and the arm at
 * rest on 105, where the script fires.
 */
const asksHowMany = standing('GPstandtalktovelkastep1Acopy', 106, {
  gaze: 'atVelka',
  talk: {
    beats: QUESTION,
    turn: 5.7,
    voice: 'grandpaHowmanyballons',
    speaksAt: 15,
    // A function, because the length of the line in frames comes from the talk that calls it.
    line: (frames) =>
      says(grandpasLines, 'howMany', { from: [-64, -252], to: [23, -314], scale: 2.55, frames, mirror: false }),
  },
  ...explaining(QUESTION),
  scripts: { 105: [stop, cue('howManyAsked'), sendParent('lookGirl')] },
});

/**
 * He beckons by bending the elbow from 52 to 104 degrees and back, three times between frames 10
 * and 44.
 */
const [COME, HERE] = [
  { shoulder: 52, elbow: 52, wrist: 0 },
  { shoulder: 48, elbow: 104, wrist: 20 },
];
/** He turns round to her for this, and beckons. */
const callsVelka = standing('GPstandnorstep3callvelka', 55, {
  gaze: 'downAtVelka',
  talk: {
    beats: [10, 44, 54],
    turn: -3,
    voice: 'grandpaLetsGoNow',
    speaksAt: 11,
    // These places belong to a clip that goDiag shows mirrored, so left and right are exchanged
    // within the book.
    line: (frames) => says(grandpasLines, 'velkaLetsGo', { from: [76, -245], to: [-24, -290], scale: 2.55, frames }),
  },
  far: [
    [4, { hand: 'open' }],
    [10, COME],
    [15, HERE],
    [20, COME],
    [25, HERE],
    [30, COME],
    [35, HERE],
    [44, COME],
    [50, { hand: 'hanging' }],
    [54, 'rest'],
  ],
  scripts: { 54: [stop, cue('goDiagDone')] },
});

// ---- at the gate

const givesTicket = standing('GPstandstep3entrytccopy', 28, {
  gaze: 'acrossTheTable',
  nod: [
    [4, 0],
    [12, 2.5],
    [18, 2.5],
    [27, 0],
  ],
  far: [
    [4, { shoulder: 4, elbow: 0 }],
    [5, { hand: 'ticket' }],
    [12, { reach: [160, -56] }],
    [16, { hand: 'open' }],
    [18, {}],
    [23, { hand: 'hanging' }],
    [27, 'rest'],
  ],
  scripts: { 27: [stop, sendParent('lookGirl')] },
});

/**
 * No arm keys, as the answer is short. It stops on its last frame with a cue and no change of
 * label, so the book stays at yesAnim until told otherwise.
 */
const agrees = standing('GPstandtalktovelkastep1copy3', 38, {
  gaze: 'atVelka',
  talk: {
    beats: [9, 28, 37],
    turn: 7,
    voice: 'grandpaYes',
    speaksAt: 14,
    line: (frames) =>
      says(grandpasLines, 'yes', { from: [-60, -250], to: [-50, -282], scale: 2.05, frames, mirror: false }),
  },
  scripts: { 37: [stop, cue('yesDone')] },
});

/**
 * The keys are the labels that sendParent names, so normal and lookGirl must keep their spelling.
 * The scene places this one book four times, and a change here shows at the booth, the cart and
 * the gate. In goDiag a still lies between callsVelka and the book, and that clip works by its cue
 * alone.
 */
export const grandpaAtTheEntrance = book('Mc_Grandpainstp3', {
  normal: posed(GPstandnormalstep1),
  tense: posed(GPstandtensestep1),
  laugh: posed(GPstandlaughstep1),
  yesAnim: posed(agrees),
  lookGirl: posed(GPstandnorlookgirl),
  takeTicketAnim: posed(takesTicket),
  normal1: posed(standing('GPstandnorstep3entrytc', 25)),
  tense1: posed(GPstandnorstep3entrytctense),
  giveTicketAnim: posed(givesTicket),
  clap: posed(grandpaClaps),
  talkAnim: posed(chats),
  moneyAnim: posed(pays),
  lookVelka: posed(looksAtVelka),
  howManyDiag: posed(asksHowMany),
  goDiag: posed(still('grandpaTurnedRound', { grandpa: part(callsVelka, at(0, 0, 1, { mirror: true })) })),
  blank: null,
});
