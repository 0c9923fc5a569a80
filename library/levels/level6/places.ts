/** Where things stand on the stage: on the counter seen from afar, and in the close-up. */
import { at, type Spot } from '../../core';

export const afar = {
  honey: at(208, 432, 0.78),
  butter: at(498, 388, 0.88),
  spoon: at(512, 449, 1),
  stick: at(398, 442, 0.92),
  box: at(270, 334, 1),
  oil: at(614, 420, 0.88),
  corn: at(394, 388, 0.88),
  spoon1: at(714, 434, 1.1),
  salt: at(305, 432, 0.85),
  chocoCase: at(104, 340, 0.84),
  cornMachine: at(680, 270, 0.97),
  counter: at(400, 433.5, [1.054, 0.929]),
};

export const near = {
  honey: at(116, 340, 0.96),
  butter: at(516, 390, 1.01),
  spoon: at(452, 446, 1.12),
  stick: at(226, 438, 1.02),
  box: at(236, 298, 1.4),
  oil: at(622, 400, 1.02),
  corn: at(396, 390, 1.01),
  spoon1: at(716, 378, 1.3),
  salt: at(312, 376, 1.02),
  cornMachine: at(430, 200, 1.46),
};

/** The place of a tool in the close-up, in the units of the thing over which it was used: there it flies back. */
export function home(tool: keyof typeof near, usedOver: keyof typeof near, lying: Spot = at(0, 0)): Spot {
  const [to, from] = [near[tool], near[usedOver]];
  const [size, unit] = [Number(to.scale), Number(from.scale)];
  return at(
    (to.x + lying.x * size - from.x) / unit,
    (to.y + lying.y * size - from.y) / unit,
    (Number(lying.scale) * size) / unit,
    { turn: lying.turn ?? 0 },
  );
}
