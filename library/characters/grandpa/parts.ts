/**
 * The pieces Grandpa is put together from. Forearms and hands are sheets of pictures, of which a pose shows one; by
 * themselves they stand still. The mouth talks unless a pose holds it.
 */
import { at, centred, leaf, motion, type PictureId, part, pic, shape, sheet, still } from '../../core';
import { banknote, mc_feskoticket1 } from '../../widgets/props';

// ---- the head

export const nose = leaf('dwdww', '_51', at(0, -5.6, 0.445));
export const bareFace = leaf('faceeeee', '_55');

/** His mouth talks in a cycle of 30 frames. */
export const talkingMouth = motion('lipsasas', 30, {
  wide: centred('_52', at(0, 0, 0.445)).on(0, 6, 17, 21),
  half: centred('_53', at(0, 0, 0.445)).on(7, 11),
  smile: centred('_54', at(0, 0, 0.445)).on(12, 16),
  crookedSmile: centred('_54', at(0, 0.7, 0.445, { turn: -1.4 })).on(22, 29),
});
export const sadMouth = leaf('lipsasascopy', '_416');
export const tenseMouth = leaf('lipsasascopy2', '_63');

// ---- the body

/** Standing and sitting, all in one. */
export const standingBody = leaf('Symbol30', 'z1', at(0, 0, 0.669));
export const seatedBody = leaf('Symbol33', 'z4', at(0, 0, 1 / 3));

export const standingLegs = leaf('gpleg', '_60');
export const vest = leaf('gjacket2tshcopy', '_59');
export const nearSleeve = leaf('armmtsh', '_58', at(3.8, -0.8, 0.445));
export const farSleeve = leaf('arm00tsha', '_62');

/** Seated legs in pieces: hips, two thighs, two shins, and a shoe for either foot. */
export const hips = leaf('pelvic', '_134');
export const leg02 = leaf('leg02', '_129');
export const leg01 = leaf('leg01', '_130');
export const leg03 = leaf('leg03', '_132');
export const leg4 = leaf('leg4', '_131');
export const shoe01 = leaf('shoe01', '_133');

/** Where a press reaches him, also between arm and body. */
export const hit = still('hit', { touch: shape('M-66.5 -117 H66.6 V117.1 H-66.5 Z', 'rgba(69,69,69,0.008)') });

// ---- the forearms, near and far

export const nearForearm = leaf('sasasa', '_57');
export const nearForearmOut = leaf('sasasacopy3', '_200');
export const farForearmHolding = leaf('hnad00001copyG', '_516');
export const farForearmOut = leaf('hnad00001copy', '_201');
export const farForearm = sheet('hnad00001', 4, {
  hanging: centred('_61', at(0, 0, 0.445)).on(0, 1),
  raised: pic('_136', at(-26.1, -51.1, 0.445)).on(2),
  bent: pic('_167', at(-24, -51.9, 0.445)).on(3),
});

// ---- the hands, near and far; all of them join the arm at the same point

const wrist = [-13.7, -23.5] as const;
const hand = (id: PictureId, x: number, y: number) => pic(id, at(wrist[0] + x, wrist[1] + y, 0.445));

export const holdingHand = leaf('gphandcopy2', '_517');
export const otherHand = sheet('_77777777y', 4, {
  hanging: centred('_56', at(0, 0, 0.445)).on(0),
  flat: hand('_199', -10.5, -30.2).on(2),
  waving: hand('_549', -30, -63.5).on(3),
});

const fingers = hand('_197', 21, -20);
const palm = hand('_198', -7, -28);
export const gphand = sheet('gphand', 11, {
  hanging: centred('_56', at(0, 0, 0.445)).on(0),
  emptySpoon: hand('_135', -7, -60).on(4),
  fullSpoon: hand('_137', -7, -60).on(5),
  roundBottle: hand('_160', -40.7, -8).on(6),
  open: hand('_195', -11.9, -33.4).on(7),
  roundGlass: hand('_166', -7, -21).on(9),
  fingers: fingers.on(8, 8, 10, 10),
  ticket: part(mc_feskoticket1, at(17, -2, 1.75, { turn: -121.6 })).on(8),
  money: part(banknote, at(17, -2, [1.15, 1.27], { turn: 90, mirror: true })).on(10),
  palm: palm.on(8, 8, 10, 10),
});
