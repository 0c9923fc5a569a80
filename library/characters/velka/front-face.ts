import { at, centred, leaf, motion, part, pic, shape, still, stop } from '../../core';

// ---- the face

export const mc_earing = leaf('mc_earing', '_27', at(0, 0, 0.2));

/** Her face with all her hair; the earrings only on the first page. */
export const VKfacecopy = motion(
  'VKfacecopy',
  1,
  {
    left: part(mc_earing, at(-73.5, 79.4)),
    right: part(mc_earing, at(70.9, 79.4)),
    face: pic('_11', at(-136.2, -106.9, 0.445)),
  },
  { scripts: { 0: stop } },
);

// ---- the mouths: every pose holds one of them

export const VKlips = motion('VKlips', 17, {
  sad: pic('_23', at(-22.1, -12.2, 0.445)).on(0),
  rest: pic('_10', at(-29.8, -12.9, 0.445)).on(1),
  laugh: pic('_21', at(-41.8, -18.5, 0.445)).on(7),
});

// ---- the eyes

const OPEN = 'M-18.5 -2 C-17 -15 -6 -19 2 -18 C12 -17 17 -9 16.5 1 C16 12 8 18 -1 18 C-11 18 -19 9 -18.5 -2Z';

const white = still('Two8fggyEyes1', {
  left: centred('fyfyfuy7', at(-27.2, 0, 0.236)),
  right: centred('fyfyfuy7', at(27.3, 0, 0.236, { mirror: true })),
});

/** Her eyes, with the eyeballs at a gaze. */
const opening = shape(OPEN, '#000', at(-30.5, 4.1));
export const VKeye = motion('VKeye', 40, {
  ball: centred('dtrdtreyty6', at(-28, 9.3, 0.118)).inside(opening).on(0, 6, 10, 39),
  white: part(white, at(-3.3, 4.1)),
});
