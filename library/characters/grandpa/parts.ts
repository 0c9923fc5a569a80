/**
 * The pieces Grandpa is put together from. Hands are sheets of pictures, of which a pose shows one; by
 * themselves they stand still. The mouth talks unless a pose holds it.
 */
import { at, centred, leaf, motion, type PictureId, part, pic, shape, sheet, still, UNSEEN } from '../../core';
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
export const laughingMouth = still('grandpaLaughingMouth', {
  picture: pic('grandpaLaughMouth', at(-20.1, -12.2, 0.445)),
});
export const sadMouth = leaf('lipsasascopy', '_416');
export const tenseMouth = leaf('lipsasascopy2', '_63');

// ---- the body

/** Standing and sitting, all in one. */
export const standingBody = leaf('Symbol30', 'z1', at(0, 0, 0.669));
export const seatedBody = leaf('Symbol33', 'z4', at(0, 0, 1 / 3));

export const standingLegs = leaf('gpleg', '_60');
export const danglingLegs = still('grandpaDanglingLegs', { picture: pic('grandpaDanglingLegs', at(-154, 0, 0.5)) });
export const vest = leaf('gjacket2tshcopy', '_59');
export const lap = still('pelvic', { picture: pic('_134', at(-90, -10, 0.6447)) });

/** Where a press reaches him, also between arm and body. */
export const hit = still('hit', { touch: shape('M-66.5 -117 H66.6 V117.1 H-66.5 Z', UNSEEN) });

// ---- the arms: every piece hangs straight down from its joint, which is its origin

const upperArm = (name: string, id: PictureId) => still(name, { picture: pic(id, at(-26.7, -26.7, 0.445)) });
const forearm = (name: string, id: PictureId) => still(name, { picture: pic(id, at(-28.08, -17, 0.52)) });
export const nearUpperArm = upperArm('armmtsh', '_58');
export const farUpperArm = upperArm('arm00tsha', '_62');
export const nearForearm = forearm('sasasa', '_57');
export const farForearm = forearm('hnad00001', '_61');

const hand = (id: PictureId, left = -33) => pic(id, at(left, -14, 0.56));

export const spreadHand = still('gphandcopy2', { picture: hand('_517') });
export const clappingHand = still('grandpaClappingHand', { picture: hand('_201') });
/** What closes over a held thing. */
export const graspingFingers = still('gphandcopy', { picture: hand('_159') });
export const pressingThumb = still('grandpaThumb', { picture: hand('_197') });

export const otherHand = sheet('_77777777y', 4, {
  hanging: hand('_56').on(0),
  flat: hand('_199').on(2),
  waving: hand('_549', -39.8).on(3),
});

export const gphand = sheet('gphand', 11, {
  hanging: hand('_56').on(0),
  emptySpoon: hand('_135').on(4),
  fullSpoon: hand('_137').on(5),
  cupped: hand('_160').on(6, 6, 9, 9),
  open: hand('_195').on(7),
  thumb: hand('_197').on(8, 8, 10, 10),
  ticket: part(mc_feskoticket1, at(14, 60, 1.75, { turn: -98 })).on(8),
  money: part(banknote, at(14, 62, [1, 1.1], { turn: 82, mirror: true })).on(10),
  fingers: hand('_198').on(8, 8, 10, 10),
});
export const bentFingers = still('grandpaBentFingers', { picture: hand('_198') });
