/** Small helps for writing tables of parts and pages. */
import { at, type Clip, type Move, type Part, type Parts, part, type Sym } from '../../display';

/** A symbol at the origin of what holds it. */
export const here = <T extends Clip>(symbol: Sym<T>) => part(symbol, at(0, 0));

/** The same names, with something made of each value. */
export const each = <T extends object, Made>(table: T, make: (value: T[keyof T], name: keyof T & string) => Made) =>
  Object.fromEntries(Object.entries(table).map(([name, value]) => [name, make(value, name as keyof T & string)])) as {
    [Name in keyof T]: Made;
  };

/** All these parts take part in further moves. */
export const moved = (parts: Parts, ...moves: Move[]): Parts => each(parts, (part) => part.moved(...moves));

/** Many of a kind, the first in front: `star0`, `star1` and so on. */
export const numbered = (name: string, parts: Part[]): Parts =>
  Object.fromEntries(parts.map((part, i) => [name + i, part]));

/** The degrees that a turn has reached at each of these frames. */
export type Turns = readonly (readonly [frame: number, degrees: number])[];

/** The keys of a part, or of a move, that only turns. */
export const turned = (turns: Turns) => turns.map(([frame, turn]) => [frame, { turn }] as const);
