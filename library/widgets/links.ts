/** The row of the maker's links that stands at the same places on every screen and in every level. */
import { at, leaf, motion, numbered, type Point, part, pic, shape, still, stop } from '../core';

const firstIcon = still('Symbol30copy', { icon: pic('fb', at(-30.5, -29.7, 0.401)) });
const secondIcon = still('Symbol9copy', { icon: pic('utube', at(-31.1, -30.3, 0.41)) });
const moreGames = still('moreGamescopyvelkaGames', {
  flower: pic('FlowerLogo', at(-65.5, -73.4, 0.462)),
});

const MC_FullScreen1 = leaf('MC_FullScreen1', 'FullScreen1', at(0, 0, 0.5));
const MC_FullScreen2 = leaf('MC_FullScreen2', 'FullScreen2', at(0, 0, 0.5));
const MC_fullScreenBtn = still('MC_fullScreenBtn', {
  fullScreen1: part(MC_FullScreen1, at(0.1, 0.2)),
  fullScreen2: part(MC_FullScreen2, at(-0.5, 0.3)),
});

// ---- the logo, which sparkles under the pointer

const sparks: [from: Point, to: Point][] = [
  [
    [-26.5, 13.2],
    [-52.6, -19.1],
  ],
  [
    [30.3, -29.9],
    [41.2, -36.4],
  ],
  [
    [3.2, -5.3],
    [-8, -45],
  ],
  [
    [7.5, 29.4],
    [-16.5, 5.1],
  ],
  [
    [42.2, -2.2],
    [94.2, 10.6],
  ],
  [
    [48.3, 41.1],
    [90, 87.1],
  ],
  [
    [-9.5, 61.8],
    [-34.9, 91.1],
  ],
  [
    [19.5, 54.7],
    [23.8, 89.4],
  ],
];
const spark = 'M0 -7Q1 -1 7 0Q1 1 0 7Q-1 1 -7 0Q-1 -1 0 -7Z';

const logoSparks = motion(
  'mcParticleInternal_linknwcopy',
  14,
  numbered(
    'spark',
    sparks.map(([[x, y], [toX, toY]]) => shape(spark, '#fff', at(x, y)).keys([13, { x: toX, y: toY }])),
  ),
);

/** Runs across the logo and back. */
const logoSparkle = motion('Mc_logoTotal_Linkcopy4', 57, {
  sparks: part(logoSparks, at(-127, -3.4, 0.618, { turn: 11.2, pivot: [-0.1, -0.1] })).keys(
    [26, { x: 173.8, y: -9.4 }],
    [56, { x: -127, y: -3.4 }],
  ),
});

/** Frame 0 at rest, 1 under the pointer, 2 pressed. */
const logoButton = motion(
  'Symbol1copy',
  4,
  {
    sparkle: part(logoSparkle, at(-56.3, -2, 1, { pivot: [-12, 5.9] })).on(1),
    bright: pic('lim2', at(-162, -37)).on(1),
    logo: pic('lim1', at(-161.5, -36.5)).on(0, 0, 2, 3),
  },
  { scripts: { 0: stop } },
);

/** To be spread into a screen, in front of everything else. */
export const links = {
  fullScreenBtn: part(MC_fullScreenBtn, at(190.3, 35)),
  BtnVKG: part(logoButton, at(650.1, 35.1, 0.9, { pivot: [0.1, 0.1] })),
  BtnYouTube: part(secondIcon, at(114.6, 35)),
  BtnFacebook: part(firstIcon, at(38.8, 35)),
  moreBtn: part(moreGames, at(48.8, 433.8, [0.741, 0.733])),
};
