/** How the figures walk: they rock from foot to foot and lift their legs in turn while they are moved along. */
import { at, type Key, motion, move, part, type Spot, type Sym, shape } from '../core';

/** Little hops to one side and the other over a number of frames; `ground` is how far below the origin the feet are. */
const strides = (ground: number, frames: number, count = 4) =>
  move(
    [0, ground],
    ...Array.from({ length: count }, (_, i): Key<Partial<Spot>>[] => [
      [Math.round(((i + 0.5) * frames) / count), { turn: i % 2 ? -2.5 : 2.5, y: -0.025 * ground }],
      [Math.round(((i + 1) * frames) / count), { turn: 0, y: 0 }],
    ]).flat(),
  );

/** Where a figure's legs are: the x between them, the y from which on nothing else is beside them, and that of the feet. */
interface Legs {
  between: number;
  top: number;
  ground: number;
  /** The way down between them, from `between` and `top` on, where it is not straight. */
  gap?: string;
}

/** A standing figure without a shadow takes four steps on the spot. Its legs are cut from it and drawn up in turn. */
export function walking(name: string, figure: Sym, { between, top, ground, gap = '' }: Legs, frames: number) {
  const rock = strides(ground, frames);
  const piece = (outline: string, ...lifts: number[]) => {
    const lift = move(
      [between, top],
      ...lifts.flatMap((step): Key<Partial<Spot>>[] => [
        [Math.round((step * frames) / 4), {}],
        [Math.round(((step + 0.5) * frames) / 4), { scale: [1, 0.72] }, 1],
        [Math.round(((step + 1) * frames) / 4), { scale: 1 }, -1],
      ]),
    );
    return part(figure, at(0, 0), lift, rock)
      .held(0)
      .inside(shape(outline, '#000', at(between, top), lift, rock));
  };
  return motion(name, frames + 1, {
    body: piece('M-400 2h800v-800h-800Z'),
    leftLeg: piece(`M0 -2${gap}V400H-400V-2Z`, 0, 2),
    rightLeg: piece(`M0 -2${gap}V400H400V-2Z`, 1, 3),
  });
}
