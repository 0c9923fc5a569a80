/*
 * Builds the credits screen from one large picture, with a mirrored start button as `BtnBack` and
 * a stretched touch area laid in front of it.
 */
import { at, part, pic, still } from '../core';
import { startButton } from '../widgets/buttons';
import { largeArea } from '../widgets/hands';
import { links } from '../widgets/links';

export const CreditScreen = still('CreditScreen', {
  ...links,
  BtnBack: part(startButton, at(732.9, 389.5, 1, { pivot: [57.3, 55.5], mirror: true })),
  orvoURL: part(largeArea, at(401.7, 240.5, [2.171, 0.712], { pivot: [0.1, 0.1] })),
  credits: pic('credit_screen800X480', at(-8, -5, 1.02)),
});
