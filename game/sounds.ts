/** The sounds of the rules. Each is kept in its holder, and so ends with its level. */
import { type Holder, holderOf } from '../library/core';
import type { SoundId } from '../library/core/sounds';
import { page } from './page';

export function play(...ids: SoundId[]) {
  for (const id of ids) page.sounds.play(id, { in: holderOf(id) });
}

export const loop = (id: SoundId, holder = holderOf(id)) => page.sounds.play(id, { in: holder, loop: true });

export const hush = (...holders: Holder[]) => page.sounds.stop(...holders);
