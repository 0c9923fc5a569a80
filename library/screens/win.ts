/*
 * Shows the winning screen, where Velka stands at the prize wheel, pushes it and laughs. She is a
 * book of three pages: `moveAnim` plays the push, and on its last frame, 21, it stops, sounds the
 * laugh and sends the book on to `laugh`. The pointer, stand, shadow and ground belong to the book
 * as a whole, not to one page.
 */
import { hanging } from '../characters/velka/arms';
import { lips, paw, vlkshadow } from '../characters/velka/standing';
import { gazes } from '../characters/velka/standing-eyes';
import { Mc_Babystndstp1laugh, Mc_Babystndstp1normal, standingPose } from '../characters/velka/standing-poses';
import { at, book, centred, held, part, pic, sendParent, shape, sound, still, stop } from '../core';
import { playAgainButton } from '../widgets/buttons';
import { links } from '../widgets/links';
import { hub, Prizewheelmove, pushedWheel } from '../widgets/prize-wheel';

/** She draws the wheel back a little, and then gives it a good push. */
const velkaPushesWheel = standingPose('Mc_Babystndstp4Dmovewheelcopy', {
  frames: 22,
  looks: [
    [0, gazes.atWheel, held(0)],
    [10, gazes.atWheel, held(5)],
    [13, gazes.laughing, held(8)],
  ],
  mouth: lips.laugh,
  body: [
    [6, { turn: 2.5 }],
    [13, { turn: -3 }],
    [21, { turn: 0 }],
  ],
  left: [
    [4, { page: paw.pulls }],
    [6, { upper: 108, fore: 120 }],
    [13, { upper: 44, fore: 40, page: paw.waves }],
    [21, hanging],
  ],
  behind: pushedWheel,
  scripts: { 21: [stop, sound('laughSound'), sendParent('laugh')] },
});

/**
 * Shared by all three poses, so that she does not jump when the page changes.
 */
const place = at(-2.4, -55.5);
/**
 * `hub` is counted from the origin of a pose, but here the wheel lies beside the pose, so `place`
 * is added. The `moveAnim` page leaves this wheel out because that pose brings its own,
 * `pushedWheel`, behind her.
 */
const wheel = part(Prizewheelmove, { ...hub, x: hub.x + place.x, y: hub.y + place.y });

/** Lies behind her dress. */
const lining = shape(
  'M-12 -12H12V12H-12Z',
  {
    fill: {
      along: [0, -12, 0, 12],
      stops: [
        [0, '#0C3D6B'],
        [1, '#011B33'],
      ],
    },
  },
  at(-14, 8),
);

/** Velka beside the prize wheel: she spins it and laughs. */
const Mc_BabyVelkayouwin = book(
  'Mc_BabyVelkayouwin',
  {
    normal: { velka: part(Mc_Babystndstp1normal, place), wheel },
    laugh: { velka: part(Mc_Babystndstp1laugh, place), wheel },
    moveAnim: { velka: part(velkaPushesWheel, place), lining },
  },
  {
    front: { pointer: pic('_360', at(-277.9, -392, 1.5)) },
    behind: {
      stand: pic('_514', at(-312.4, -236, 0.75)),
      shadow: part(vlkshadow, at(-4, 190)),
      ground: centred('_20', at(-257, 182, [0.9, 0.6])),
    },
  },
);

/**
 * Wheel, stand and pointer move and scale along with `velka`: the pointer, at -277.9 in the book,
 * lands at 534 - 277.9 * 0.63, about 359.
 */
export const YouWinScreen = still('YouWinScreen', {
  ...links,
  title: pic('you_winNew', at(21.7, 86.1, 0.487)),
  BtnPlayAgain: part(playAgainButton, at(684.2, 370.1)),
  velka: part(Mc_BabyVelkayouwin, at(534, 336, 0.63)),
  background: pic('hhffhfhgj', at(-7.9, -4.7, 1.02)),
});
