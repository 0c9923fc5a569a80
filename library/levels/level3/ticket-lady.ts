/** The lady in the ticket booth, who chats with Grandpa, takes his money and hands him the ticket. */
import {
  at,
  book,
  type Clip,
  centred,
  cue,
  motion,
  part,
  pic,
  type Sym,
  sendParent,
  sheet,
  still,
  stop,
  type Turns,
} from '../../core';
import { banknote, mc_feskoticket1 } from '../../widgets/props';
import { arm, type Bend, blinking, type Gesture, grip, type Hand, LIPS, turning } from './staff';

/**
 * The lids are half down in frames 5 to 7, shut from 8 to 11, half up in 12 and 13, and open for
 * the rest of the 40.
 */
const eyes = blinking(
  'mc_ladueyes',
  {
    near: { open: '_290', half: '_291', shut: '_292', eyeball: '_296', brow: '_297' },
    far: { open: '_293', half: '_294', shut: '_295', eyeball: '_296', brow: '_298' },
    blink: [5, 8, 12, 14],
    frames: 40,
  },
  [2.5, -0.5],
);

/**
 * Frame numbers in the sheet of lips below; a mouth shape is one of these frames, held.
 */
const [AJAR, ROUND, OPEN, SMILE] = [0, 1, 2, 3];
const lips = sheet('mc_ticketgiverlips', 4, {
  ajar: centred('_302', LIPS).on(AJAR),
  round: centred('_301', LIPS).on(ROUND),
  open: centred('_300', LIPS).on(OPEN),
  smile: centred('_299', LIPS).on(SMILE),
});
const bareHead = still('mc_ladyhead', { nose: centred('_304', at(16, 15)), face: centred('_303', at(0, 0)) });

/**
 * Both arms are at 0.8 of the size in staff, with the shoulders 42 to either side of her middle.
 */
const restingArm = arm([-42, -74], '_305', '_289', 0.8);
const servingArm = arm([42, -74], '_307', '_289', 0.8);
const ON_THE_COUNTER: Bend = [-16, 102, 2];
const LOWERED: Bend = [10, 4, 0];
/**
 * Worked out from where the grip must be: at 128, -46, with the fingers just above level, it comes
 * to about 11 degrees at the shoulder, 108 at the elbow and -24 at the wrist, which add up to the
 * 95 asked for.
 */
const SERVING = servingArm.to(128, -46, 95);
const CHATTING = servingArm.to(128, -84, 140);

interface Pose {
  /**
   * Degrees for the head by frame; the body follows with a third of them.
   */
  nod: Turns;
  /**
   * The first bend stands for frame 0 and has no frame number. Left out, the arm hangs lowered
   * throughout.
   */
  serves?: Gesture;
  /** From each of these frames on her mouth has that shape. */
  mouth?: [from: number, shape: number][];
  /** Her serving hand, and what is in it. */
  hand?: Hand;
}

/**
 * Called without a thing it gives the empty hand; with one, the thing goes between thumb and
 * fingers.
 */
const gripping = grip('_285', '_286');

function figure({ nod, serves = [LOWERED], mouth = [[0, SMILE]], hand = gripping() }: Pose) {
  // She leans from the base of her figure: a nod of 3 degrees turns the body by 1, and the head,
  // which has both turns, by 4 in all.
  const body = turning(
    [0, 0],
    nod.map(([frame, degrees]) => [frame, degrees / 3]),
  );
  // The neck's turn comes before the body's, from the inner joint to the outer, as in the arms.
  const head = [turning([0, -106], nod), body];
  const [resting, serving] = [restingArm.doing([ON_THE_COUNTER], body), servingArm.doing(serves, body)];
  // Front to back: the spectacles over the eyes, and the serving hand behind its forearm but
  // before its upper arm.
  return {
    spectacles: centred('_287', at(1, -161), ...head),
    eyes: part(eyes, at(1, -158), ...head),
    mouth: part(lips, at(1, -158), ...head).held(...mouth),
    head: part(bareHead, at(1, -158), ...head),
    restingForearm: resting.forearm,
    restingHand: resting.hand('_288'),
    restingUpperArm: resting.upperArm,
    blouse: centred('_306', at(0, -50), body),
    servingForearm: serving.forearm,
    ...hand(serving),
    servingUpperArm: serving.upperArm,
  };
}

/**
 * The nod is back at 0 on the last frame, so the clip repeats without a jump.
 */
const idle = motion(
  'mc_ticketcougirlnormal',
  25,
  figure({
    nod: [
      [12, 2],
      [24, 0],
    ],
  }),
);

/**
 * Arm and head are back at their starting pose on frame 64, where the book returns to normal.
 */
const talking = motion(
  'mc_ticketcountergirldialog',
  65,
  figure({
    nod: [
      [9, -4],
      [24, 1],
      [40, -4],
      [55, -2],
      [64, 0],
    ],
    serves: [LOWERED, [9, CHATTING], [24, SERVING], [40, CHATTING], [55, CHATTING], [64, LOWERED]],
    mouth: [
      [0, AJAR],
      [9, SMILE],
      [13, OPEN],
      [18, ROUND],
      [23, AJAR],
      [26, SMILE],
      [31, OPEN],
      [45, ROUND],
      [50, SMILE],
      [53, OPEN],
      [64, AJAR],
    ],
    // An open hand in place of the grip, since she holds nothing while she talks.
    hand: (arm) => ({ openHand: arm.hand('ladyOpenHand') }),
  }),
  { scripts: { 64: [stop, cue('ladyHasTalked'), sendParent('normal')] } },
);

/**
 * The ticket goes after frame 24, when Grandpa's clip takes it over, and her arm stays out until
 * 25, so it never sinks with the ticket still in it.
 */
const givingTicket = motion(
  'mc_ticketcountergirl1',
  30,
  figure({
    nod: [
      [12, -3],
      [22, 3],
      [29, 0],
    ],
    serves: [LOWERED, [12, CHATTING], [22, SERVING], [25, SERVING], [29, LOWERED]],
    hand: gripping((arm) => arm.holding(mc_feskoticket1, at(4, 22, 1.55, { turn: 90 })).on(0, 24)),
  }),
  { scripts: { 29: [stop, sendParent('normal')] } },
);

/**
 * The note appears at 18, while the arm is held out from 13 to 20. There is no return to normal
 * here: she keeps the note until the label is changed.
 */
const takingMoney = motion(
  'mc_ticketcougirl1takemoney',
  27,
  figure({
    nod: [
      [13, 3],
      [20, 3],
      [26, 0],
    ],
    serves: [LOWERED, [13, SERVING], [20, SERVING], [26, LOWERED]],
    hand: gripping((arm) => arm.holding(banknote, at(4, 22, 1, { turn: 90 })).on(18, 26)),
  }),
  { scripts: { 26: [stop, cue('moneyTaken')] } },
);

/** Down to her waist, for the bubble that asks for her: about 140 by 290, about its middle. */
export const ladyPortrait = still('ladyPortrait', { lady: part(idle, at(0, 120)).held(0) });

const posed = (pose: Sym<Clip>) => part(pose, at(-8, 0, 0.37));

/**
 * The counter and the booth lie before every pose and the wall behind. Two clips send the book to
 * normal, so that label must stay.
 */
export const ticketBooth = book(
  'mc_ticketcounter_1',
  {
    normal: posed(idle),
    talking: posed(talking),
    givingTicket: posed(givingTicket),
    takingMoney: posed(takingMoney),
  },
  {
    front: { counter: pic('_284', at(-132, -4)), booth: pic('_282', at(-138, -164)) },
    behind: { wall: pic('_283', at(-44, -112)) },
  },
);
