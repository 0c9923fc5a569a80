/** A balloon dog in one of Velka's hands. */
import type { Side } from '../../characters/velka/arms';
import { at, part } from '../../core';
import { dogballon, dogballonred } from '../../widgets/props';

const dogs = { red: dogballonred, yellow: dogballon };
const HIND_LEG = [15, 19] as const;

/** She holds it by a hind leg, and it looks away from her, so that it leaves her face free. */
export const heldDog = (colour: keyof typeof dogs, side: Side) =>
  part(dogs[colour], at(0, 0, 2, { pivot: HIND_LEG, mirror: side === 'right', turn: side === 'right' ? 8 : -8 }));
