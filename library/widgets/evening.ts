/** The evening behind a close-up: lamps light up the dark stall, and slow rays come from behind what stands large. */
import { at, centred, motion, type PictureId, part, pic, type Spot, still } from '../core';

/** After a twelfth of a turn they look the same again. */
const turningRays = motion('turningRays', 288, { rays: centred('slowRays', at(0, 0)).keys([288, { turn: 30 }]) });

/** It comes as the dark of the close-up deepens, up to frame 9, and is gone soon after. */
export const evening = (lamplight: PictureId, { x, y }: Spot) =>
  part(
    still(lamplight, { rays: part(turningRays, at(x, y, 1, { alpha: 0.2 })), lamplight: pic(lamplight, at(0, 0)) }),
    at(0, 0, 1, { alpha: 0 }),
  )
    .keys([4, {}], [9, { alpha: 1 }, -1], [14, { alpha: 0 }, 1])
    .on(5, 13);
