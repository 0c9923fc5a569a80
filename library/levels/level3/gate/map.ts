/** The map of the fair. */
import { at, centred, type Spot, shape, sheet, still, text } from '../../../core';

export const [HALF_OPEN, FOLDED] = [0, 1];

export const mc_feskomap = sheet('mc_feskomap', 2, {
  halfOpen: centred('_192', at(0, 0, 0.445)).on(HALF_OPEN),
  folded: centred('_191', at(0, 0, 0.445)).on(FOLDED),
});

const thumb = (spot: Spot) =>
  shape('M-4 -7C4 -8 15 -6 15 0C15 6 5 7 -3 6', { fill: '#FBD0AE', stroke: '#A9633F', width: 3 }, spot);

/** The open sheet, leaning towards us from Velka's chest, with her thumbs on its edges. */
export const openMap = still('bookpageanicopy', {
  leftThumb: thumb(at(-92, -8, 1, { turn: 12 })),
  rightThumb: thumb(at(92, -8, 1, { turn: -12, mirror: true })),
  title: text('Fesko Reza', { size: 24, colour: '#FFFDF6' }, at(0, 25)),
  print: centred('Feskomapbook', at(0, -13, [0.45, 0.22])).inside(
    shape('M-78 -40L-28 -35L28 -40L78 -35L89 14H-91Z', '#000'),
  ),
  paper: centred('_193', at(0, 0)),
});
