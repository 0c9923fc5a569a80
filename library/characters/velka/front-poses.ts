import { at, leaf, motion, move, part } from '../../core';
import { VKeye, VKfacecopy, VKlips } from './front-face';

export const Symbol39 = leaf('Symbol39', 'z10', at(0, 0, 0.333));

const headSway = move([-2, 26], [12, { turn: 2.7 }], [24, { turn: 0 }]);
const breathe = move([0, 252], [12, { scale: [1, 1.01] }], [24, { scale: 1 }]);

export const idle = motion('VK_NormalFr', 25, {
  eyes: part(VKeye, at(4.3, -56.9, 1.387), headSway),
  mouth: part(VKlips, at(-1.9, -4.3, 0.966), headSway).held(1),
  face: part(VKfacecopy, at(0, -81.5, 0.966), headSway),
  body: part(Symbol39, at(-1.2, 126, 1), breathe),
});
