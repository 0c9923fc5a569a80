/** Before a game of skill the stage darkens, and a panel drops in and shows how it is played. */
import {
  at,
  type Clip,
  cue,
  each,
  motion,
  type Parts,
  part,
  pic,
  type Script,
  type Spot,
  type Sym,
  shape,
  stop,
} from '../core';
import { behindATutorial } from './dimmers';

/** Just inside the frame of the panel: x -261 to 265, y -195 to 199. The horizon of its picture is at y 48. */
const opening = shape(
  'M-236 -195H240Q265 -195 265 -170V174Q265 199 240 199H-236Q-261 199 -261 174V-170Q-261 -195 -236 -195Z',
  '#000',
);

/** A ring runs out to the scale `size` from where the hand comes down at a frame. */
export const tapRing = (x: number, y: number, down: number, { width, size }: { width: number; size: number }) =>
  shape('M-20 0a20 20 0 1 0 40 0a20 20 0 1 0 -40 0Z', { stroke: '#FFFFFF', width }, at(x, y, 0.5))
    .on(down, down + 8)
    .keys([down, {}], [down + 9, { scale: size, alpha: 0 }]);

const sendAway: Script = (clip) => clip.parent?.play();

/** The panel with a play in it. `play` is cut to the panel's window; `front`, the hand, may reach over the frame. */
export const demonstration = (name: string, frames: number, front: Parts, play: Parts) =>
  motion(
    name,
    frames,
    {
      ...front,
      ...each(play, (part) => part.inside(opening)),
      panel: pic('_602', at(-288.5, -222.3)),
    },
    { scripts: { 0: stop, [frames - 1]: [stop, sendAway] } },
  );

/**
 * Waits above the stage until it is played. Then it drops its demonstration to `rest`, waits for the end of it, takes it
 * away and gives the cue `gone`. `dark` is how far the stage dims.
 */
export function tutorialPopup(name: string, demo: Sym, rest: Spot, gone: string, dark = 0.801) {
  const scale = typeof rest.scale === 'number' ? rest.scale : 1;
  const below = (distance: number) => ({ y: rest.y + distance * scale });
  const above = below(-518);
  const begin: Script = (popup) => (popup as Clip & { mc: Clip }).mc.play();
  return motion(
    name,
    28,
    {
      mc: part(demo, { ...rest, ...above }).keys(
        [1, {}],
        [9, below(14)],
        [13, below(0)],
        [14, {}],
        [18, below(34)],
        [26, above],
      ),
      veil: part(behindATutorial, at(0, -20, 1.3, { alpha: 0 }))
        .keys([1, {}], [9, { alpha: dark }], [18, {}], [26, { alpha: 0 }])
        .on(1, 26),
    },
    { labels: { down: 13, gone: 27 }, scripts: { 0: stop, down: [stop, begin], gone: [stop, cue(gone)] } },
  );
}
