/** The man at the gate, who checks the ticket, hands out the map and welcomes the family. */
import {
  at,
  book,
  type Clip,
  centred,
  cue,
  type Move,
  motion,
  move,
  numbered,
  part,
  pic,
  type Sym,
  sendParent,
  sheet,
  sound,
  still,
  stop,
  type Turns,
} from '../../../core';
import { line } from '../../../text/lines';
import { mouthSaying, type Voice } from '../../../text/voices';
import { mc_feskoticket1 } from '../../../widgets/props';
import { arm, type Bend, blinking, type Eyes, type Gesture, grip, type Hand, talking, turning } from '../staff';
import { FOLDED, mc_feskomap } from './map';

const EYES: Eyes = {
  near: { open: '_237', half: '_238', shut: '_239', eyeball: '_243', brow: '_245' },
  far: { open: '_240', half: '_241', shut: '_242', eyeball: '_244', brow: '_246' },
  blink: [5, 8, 12, 14],
  frames: 35,
};
const ahead = blinking('mc_ticketcheckereyes', EYES, [0.5, -0.5]);
const atGrandpa = blinking('mc_ticketcheckereyescopy', EYES, [3.5, 0]);
const atTicket = blinking('mc_ticketcheckereyescopy2', EYES, [2, 4]);
const atVelka = blinking('mc_ticketcheckereyescopy3', EYES, [4, 4.5]); // with his head turned round
const mouth = talking('mc_ticketcheckermouth', '_222', '_223', '_224', '_225');

const farHand = sheet('mc_ticketcheckerpalm', 2, {
  resting: centred('_235', at(0, 0, 1, { mirror: true })).on(0),
  greeting: centred('_247', at(0, 0)).on(1),
});

const nearArm = arm([-54, -118], '_229', '_228');
const farArm = arm([52, -124], '_236', '_228');
const NEAR_REST: Bend = [-20, 26, 0];
const FAR_REST: Bend = [17, -2, 0];
const ABOVE_THE_BAG = nearArm.to(-26, -24, 30);
const IN_THE_BAG = nearArm.to(-40, 14, 5);

const gripping = grip('_168', '_227');

interface Pose {
  nod: Turns;
  /** The frames from and to which his head is turned round, to Velka. */
  turnsRound?: readonly [from: number, to: number];
  /** Where he looks, and on which frames. */
  gazes: [eyes: Sym<Clip>, ...frames: number[]][];
  near?: Gesture;
  far?: Gesture;
  /** What he says, and from which frame on. */
  says?: readonly [voice: Voice, from: number];
  /** The frames from and to which his far hand is open in greeting. */
  greets?: readonly [from: number, to: number];
  /** His near hand, and what is in it. */
  hand?: Hand;
  /** The frames from and to which his hand is in the bag. */
  inBag?: readonly [from: number, to: number];
}

/** Keys that show the other side of a thing, from one frame to another. */
const flipped = (from: number, to: number): Move['keys'] => [
  [from, { mirror: true }, 'cut'],
  [to + 1, { mirror: false }, 'cut'],
];

function figure(pose: Pose) {
  const { nod, turnsRound, gazes, near = [NEAR_REST], far = [FAR_REST], hand = gripping(), inBag } = pose;
  const { says, greets } = pose;
  const breath: Move = { pivot: [0, 0], keys: nod.map(([frame, degrees]) => [frame, { y: -Math.abs(degrees) / 4 }]) };
  const head = [turning([0, -156], nod), move([4, 0], ...(turnsRound ? flipped(...turnsRound) : [])), breath];
  const [front, back] = [nearArm.doing(near, breath), farArm.doing(far, breath)];
  const lips = part(mouth, at(2, -208), ...head);
  return {
    ...(inBag && { bag: centred('checkerBag', at(-40, 30)).on(...inBag) }),
    nearForearm: front.forearm,
    ...hand(front),
    mouth: says ? lips.as(...mouthSaying(...says)) : lips.held(0),
    ...numbered(
      'eyes',
      gazes.map(([eyes, ...frames]) => part(eyes, at(2, -208), ...head).on(...frames)),
    ),
    head: centred('_226', at(2, -208), ...head),
    nearUpperArm: front.upperArm,
    body: centred('z13', at(0, 50)),
    farForearm: back.forearm,
    farHand: greets ? back.hand(farHand).held([0, 0], [greets[0], 1], [greets[1] + 1, 0]) : back.hand(farHand),
    farUpperArm: back.upperArm,
    shadow: pic('_20', at(-128, 238, [1.35, 0.95])),
  };
}

const idle = motion(
  'mc_ticketcheckerman',
  23,
  figure({
    nod: [
      [11, -1.7],
      [22, 0],
    ],
    gazes: [[ahead, 0, 22]],
  }),
);

const RECEIVING = nearArm.to(66, -54, 90);
const READING = nearArm.to(52, -84, 125);

const takingTicket = motion(
  'mc_ticketcheckerman1',
  54,
  figure({
    nod: [
      [9, -1.7],
      [16, -1.7],
      [22, 7],
      [40, 7],
      [48, 0],
    ],
    gazes: [
      [atGrandpa, 0, 21, 48, 53],
      [atTicket, 22, 47],
    ],
    near: [
      NEAR_REST,
      [9, RECEIVING],
      [16, RECEIVING],
      [22, READING],
      [40, READING],
      [47, ABOVE_THE_BAG],
      [51, IN_THE_BAG],
      [53, NEAR_REST],
    ],
    hand: gripping((arm) => arm.holding(mc_feskoticket1, at(4, 18, 1.65, { turn: 90 })).on(16, 51)),
    inBag: [47, 51],
  }),
  { scripts: { 53: [stop, cue('ticketChecked')] } },
);

const OFFERING: Bend = [-20, -54, -12];

/** He turns to Velka, and holds the map out to her for as long as nobody takes it. */
const offeringMap = motion(
  'mc_ticketcheckerman1map',
  39,
  figure({
    nod: [
      [5, 0],
      [13, 12],
      [21, 9],
      [29, 12],
      [30, 12],
      [38, 0],
    ],
    turnsRound: [0, 37],
    gazes: [
      [atVelka, 0, 37],
      [atGrandpa, 38],
    ],
    near: [NEAR_REST, [2, IN_THE_BAG], [6, ABOVE_THE_BAG], [13, OFFERING], [30, OFFERING], [38, NEAR_REST]],
    // in the bag he turns his hand over, so that the thumb is on top when he holds it out
    hand: (arm) => ({
      thumb: arm.hand('_168').keys(...flipped(2, 35)),
      map: arm
        .holding(mc_feskomap, at(0, 8, 0.8, { turn: -20 }))
        .held(FOLDED)
        .on(2, 29)
        .keys([6, { scale: 1.2 }], [13, { x: -88, y: 72, scale: 2.2, turn: -93 }]),
      fingers: arm.hand('_227').keys(...flipped(2, 35)),
    }),
    inBag: [2, 6],
  }),
  {
    labels: { fr_loop: 13, fr_cnt: 30 },
    scripts: { 12: cue('giveOrder'), 29: (clip) => clip.playFrom('fr_loop'), 38: [stop, sendParent('Normal')] },
  },
);

const welcome = still('Tcpopup', line('Welcome to\nFesko Reza'));
const away = { x: -70, y: -230, scale: 0.4, alpha: 0 };
const GREETING: Bend = [42, 96, 10];
const WAVING: Bend = [42, 112, 20];

const welcoming = motion(
  'mc_ticketcheckerman1dialog',
  66,
  {
    line: part(welcome, away).keys([9, { x: -76, y: -270, scale: 2.1, alpha: 1 }], [57, {}], [65, away]),
    ...figure({
      nod: [
        [9, -2.9],
        [57, -2.9],
        [65, 0],
      ],
      gazes: [[atGrandpa, 0, 65]],
      far: [FAR_REST, [9, GREETING], [21, WAVING], [33, GREETING], [45, WAVING], [57, GREETING], [65, FAR_REST]],
      says: ['guardWelcomeToFesko', 12],
      greets: [4, 61],
    }),
  },
  { scripts: { 12: sound('guardWelcomeToFesko'), 65: [stop, cue('welcomeDiagDone')] } },
);

/** At full length, for the bubble that asks for him: about 220 by 590, about its middle. */
export const checkerPortrait = still('checkerPortrait', { checker: part(idle, at(0, 14)).held(0) });

const STANDING = at(0, 0, 0.281);

export const ticketChecker = book('Mc_Tcman', {
  Normal: part(idle, STANDING),
  takeTicketAnim: part(takingTicket, STANDING),
  giveMapAnim: { innerMan: part(offeringMap, STANDING) },
  welcomeDiag: part(welcoming, STANDING),
});
