/** The prize wheel of the fair. */
import { at, leaf, motion, part, still } from '../core';

const mc_wheelplate = leaf('mc_wheelplate', '_506', at(0, 0, 0.296, { turn: 66 }));
export const Prizewheel = still('Prizewheel', { plate: part(mc_wheelplate, at(0, 0, 1, { turn: -65.7 })) });
export const Prizewheelmove = still('Prizewheelmove', { wheel: part(Prizewheel, at(0, 0)) });
/** Makes one turn. */
export const Prizewheelmovecopy2 = motion('Prizewheelmovecopy2', 15, {
  wheel: part(Prizewheel, at(0, 0)).keys([14, { turn: 360 }]),
});
