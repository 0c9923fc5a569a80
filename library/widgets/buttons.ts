/** The round buttons. All but the two big green ones are one disc with a sign on it. */
import { at, centred, type PictureId, part, pic, type Spot, still } from '../core';

/** A disc and its sign, both about one middle; the disc is turned a little, so that no two look alike. */
const disc = (
  name: string,
  [x, y]: readonly [number, number],
  scale: number,
  turn: number,
  sign: PictureId,
  size: Spot['scale'],
) => still(name, { sign: centred(sign, at(x, y, size)), disc: centred('_585', at(x, y, scale, { turn })) });

const MIDDLE = [72.2, 70] as const;

// ---- the settings fan

export const settingsButton = disc('Symbol27dgfhdfgcdf', MIDDLE, 0.382, 11.5, '_586', 0.281);
export const howToPlayButton = disc('Symbol27gdfgdfgd', MIDDLE, 0.382, 11.5, '_587', 0.275);
export const creditsButton = disc('Symbol27dfggf3', MIDDLE, 0.382, 11.5, '_588', 0.138);

const soundOn = disc('Symbol28', [0, 0], 0.382, 11.5, '_590', 0.196);
const soundOff = disc('Symbol29', [0, 0], 0.382, 11.5, '_589', 0.196);
/** The sound switch: on, and beneath it off. */
export const soundButton = still('Symbol27fgdgdf', {
  s1: part(soundOn, at(...MIDDLE)),
  s2: part(soundOff, at(...MIDDLE)),
});

// ---- onward, back, home, again

export const startButton = disc('Symbol27bt', [72, 70.1], 0.385, -10.7, '_591', [0.411, 0.476]);
export const backButton = disc('Symbol27btback', [61.9, 61.5], 0.328, -37.9, '_592', 0.182);
export const homeButton = disc('dfgdfgdfg', [59.1, 57.3], 0.376, 9.7, '_595', 0.49);
export const replayButton = disc('Symbol27fgdfgdfg', [51.1, 49], 0.369, -0.7, '_594', 0.49);
export const nextButton = disc('Symbol27dsdffds', [57, 55.1], 0.369, -8.2, '_591', 0.45);

// ---- the big green ones

export const PlayButtons_01 = still('PlayButtons_01', { button: pic('Bitmap14', at(-66.9, -75.8, 0.588)) });
export const playAgainButton = still('Symbol65', { button: pic('cxvfgghj', at(-30.9, -41.7, 0.49)) });
