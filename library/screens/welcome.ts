import { at, motion, part, pic, shape, still } from '../core';
import { creditsButton, howToPlayButton, PlayButtons_01, settingsButton, soundButton } from '../widgets/buttons';
import { links } from '../widgets/links';

const SPARKLE = 'M0 -30Q4 -4 30 0Q4 4 0 30Q-4 4 -30 0Q-4 -4 0 -30Z';

const starring = still('starring', {
  halo: shape('M-10.5 0a10.5 10.5 0 1 0 21 0a10.5 10.5 0 1 0 -21 0', {
    fill: {
      along: [0, 0, 0, 0, 0, 10.5],
      stops: [
        [0, '#fff'],
        [1, '#fff0'],
      ],
    },
  }),
  rays: shape(SPARKLE, { fill: '#fff', stroke: '#F9A72B', width: 3.5 }),
});

/** A glint at the corner of the title that turns a quarter and back. Its golden edge keeps it apart from the cloud. */
const starwin = motion('starwin', 60, {
  star: part(starring, at(-1.6, 0.1, 0.489, { turn: 90 })).keys([29, { turn: 180 }], [59, { turn: 90 }]),
});

/** The settings button covers the others until it fans them out. */
const corner = at(724.7, 404.4, 1, { pivot: [72.2, 70] });

export const Welcome = still('Welcome', {
  ...links,
  glint: part(starwin, at(310, 92, 1.1)),
  title: pic('_561', at(35.9, 83.2, 0.445)),
  BtnPlay: part(PlayButtons_01, at(164.1, 399.7, 0.999, { turn: -18 })),
  BtnSetting: part(settingsButton, corner),
  BtnInstruction: part(howToPlayButton, corner),
  BtnCredit: part(creditsButton, corner),
  BtnSound: part(soundButton, corner),
  background: pic('hjhjhj', at(-8, -4.8, 1.02)),
});
