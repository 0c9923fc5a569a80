/*
 * Builds a screen of four frames, each introducing one level with its title, its paragraph and a
 * dimmed still of its scene. The frame is the level counted from 0, and the same index picks the
 * still, the title and the paragraph. The button, panel and dark sheet are tied to no frame, and
 * the stills come last so that they lie behind them.
 */
import { at, motion, type Part, type Parts, part, pic, shape, text } from '../core';
import { drinks } from '../levels/level2/food';
import { backChairs, diningRoom, furniture, tray } from '../levels/level2/table';
import { wheelStall } from '../levels/level4/stalls';
import { HEADING, levelParagraphs } from '../text/instructions';
import { startButton } from '../widgets/buttons';
import { links } from '../widgets/links';

/** Where each of the first four levels will play: a still of its scene, without the family. */
const stills: Parts[] = [
  { clock: pic('jkjhkj', at(121.6, 62.3, 0.22)), bedroom: pic('GJHKJU', at(0, 0)) },
  { ...drinks, ...furniture, tray, ...backChairs, diningRoom },
  {
    tub: pic('_206', at(209.9, 345.9, 0.393)),
    hood: pic('_204', at(187.2, 261.3, 0.393)),
    shadow: pic('_205', at(191.8, 420.4, 0.393)),
    entrance: pic('vghfhg', at(-8, -4.8, 1.02)),
  },
  {
    smallTub: pic('_312', at(141.5, 403.3, 0.355)),
    smallHood: pic('_311', at(130.6, 359.9, 0.355)),
    smallShadow: pic('_205', at(134.5, 439.3, 0.179)),
    hedges: pic('Bitmap43', at(-12, 157.4)),
    wheelStall: part(wheelStall, at(654, 358, 0.866)).held(0),
    map: pic('cbnhj', at(-7.9, -4.7, 1.02)),
  },
];

/**
 * Ties the parts of one still to its level's frame: index 1 shows on frame 1, beside the title
 * "Level 2". The pairs of all the stills end in one object, where a repeated name would replace
 * the earlier part, so names such as `tub` and `smallTub` have to differ.
 */
const onPage = (level: number, parts: Parts) =>
  Object.entries(parts).map(([name, part]): [string, Part] => [name, part.on(level)]);

/** One page a level. */
export const LevelInstruction = motion('LevelInstruction', 4, {
  ...links,
  BtnStart: part(startButton, at(707.2, 398.2, 1, { pivot: [57.3, 55.5] })),
  ...(Object.fromEntries(
    stills.map((_, level) => [
      `title${level + 1}`,
      text(`Level ${level + 1}`, { size: 36, colour: HEADING }, at(408, 175)).on(level),
    ]),
  ) as Parts),
  ...levelParagraphs,
  panel: pic('Bitmap255555', at(106.5, 84.1, 0.918)),
  patch: shape('M-20 -60H20V60H-20Z', '#F0D2AB', at(651.9, 228.5)),
  dark: shape('M-20 -18H820V498H-20Z', '#000', at(0, 0, 1, { alpha: 0.447 })),
  ...(Object.fromEntries(stills.flatMap((still, level) => onPage(level, still))) as Parts),
});
