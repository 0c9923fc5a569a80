/** The prize wheel of the fair. */
import { at, inStep, leaf, motion, part, still } from '../core';

const mc_wheelplate = leaf('mc_wheelplate', '_506', at(0, 0, 0.296, { turn: 66 }));
export const Prizewheel = still('Prizewheel', { plate: part(mc_wheelplate, at(0, 0, 1, { turn: -65.7 })) });
export const Prizewheelmove = still('Prizewheelmove', { wheel: part(Prizewheel, at(0, 0)) });
/** Makes one turn. */
const wheelTurningOnce = motion('Prizewheelmovecopy2', 15, {
  wheel: part(Prizewheel, at(0, 0)).keys([14, { turn: 360 }]),
});

/** The wheel's middle, seen from Velka. */
export const hub = at(-254.5, -102.9, 1.706);

/** The parts of a pose of 22 frames, in which she draws the wheel back a little and sends it once round. */
export const pushedWheel = {
  wheel: part(Prizewheelmove, hub)
    .keys([6, { turn: -5.9 }])
    .on(0, 6),
  spinning: part(wheelTurningOnce, hub)
    .as([7, inStep(0, 'once')])
    .on(7, 21),
};
