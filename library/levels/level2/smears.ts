/** What the meal leaves round the children's mouths, for the tissues to wipe away. 0 0 is the middle of the mouth. */
import { pureeSmears } from '../../characters/matt/parts';
import { at, book, motion, part, pic, stop } from '../../core';

/** They gather with her first two bites, where her bottle leaves her face free. */
export const sandwichSmears = motion(
  'sandwichSmears',
  60,
  {
    cheese: pic('cheeseSmear', at(-30, -15, 0.5)).on(9, 59),
    crumbs: pic('crumbsOnChin', at(-30, -15, 0.5)).on(59),
  },
  { scripts: { 59: stop } },
);

export const onVelkasMouth = part(sandwichSmears, at(-19, -6)).held(sandwichSmears.frames - 1);
const onMattsMouth = part(pureeSmears, at(15, -28)).held(pureeSmears.frames - 1);

const wipedOffMatt = motion(
  'wipedOffMatt',
  53,
  { smears: onMattsMouth.keys([17, {}], [52, { alpha: 0 }]) },
  { scripts: { 52: stop } },
);

/** These lie over a child from the end of its meal until it is wiped, whatever its pose. */
export const velkasMouth = book('velkasMouth', { clean: null, smeared: onVelkasMouth });
export const mattsMouth = book('mattsMouth', {
  clean: null,
  smeared: onMattsMouth,
  wiped: part(wipedOffMatt, at(0, 0)),
});
