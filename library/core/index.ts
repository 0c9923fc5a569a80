/** All that a symbol is made of: `import { at, motion, part, pic, still } from '../core'`. */
import { type Move, motion, type Part, type Parts, type Picture, picture, type Spot, still } from '../../display';
import { stop } from './cues';
import { PICTURES, type PictureId } from './pictures';

export {
  at,
  book,
  type Clip,
  free,
  halo,
  held,
  inStep,
  type Key,
  type Move,
  motion,
  move,
  type Page,
  type Part,
  type Parts,
  part,
  type Run,
  type Script,
  type Spot,
  type Sym,
  shape,
  still,
  text,
  tinted,
} from '../../display';
export * from './cues';
export type { PictureId } from './pictures';
export * from './tables';

export type Point = readonly [x: number, y: number];

/** A picture, placed by its top left corner. */
export const pic = (id: PictureId, spot: Spot, ...moves: Move[]): Part<Picture> => picture(id, spot, ...moves);

/** A picture placed by its middle. */
export const centred = (id: PictureId, spot: Spot, ...moves: Move[]): Part<Picture> => {
  const [width, height] = PICTURES[id];
  return picture(id, { ...spot, pivot: [width / 2, height / 2] }, ...moves);
};

/** A symbol that is one picture about its origin, at the usual 0.445 of its pixels unless told otherwise. */
export const leaf = (name: string, id: PictureId, spot: Spot = { x: 0, y: 0, scale: 0.445 }) =>
  still(name, { picture: centred(id, spot) });

/** Alternatives, of which a pose shows one; by itself a sheet stands still. */
export const sheet = <P extends Parts>(name: string, frames: number, pictures: P) =>
  motion(name, frames, pictures, { scripts: { 0: stop } });

/** The look of a shape that only takes presses and drops: it costs nothing to draw. */
export const UNSEEN = {};
