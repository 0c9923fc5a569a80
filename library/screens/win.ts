import {
  babyhairR,
  lips,
  paw,
  standingArm,
  standingBodyWithoutArms,
  standingHead,
  vlkshadow,
} from '../characters/velka/standing';
import { Eyebkink001wheel, Eyeblink002wheel } from '../characters/velka/standing-eyes';
import { Mc_Babystndstp1laugh, Mc_Babystndstp1normal } from '../characters/velka/standing-poses';
import { at, book, held, inStep, motion, move, part, pic, sendParent, sound, still, stop } from '../core';
import { playAgainButton } from '../widgets/buttons';
import { links } from '../widgets/links';
import { Prizewheelmove, Prizewheelmovecopy2 } from '../widgets/prize-wheel';

/** The wheel's middle, seen from Velka. */
const hub = at(-254.5, -102.9, 1.706);

/** She draws the wheel back a little, and then gives it a good push. */
const tilt = move([0, 253], [6, { turn: 2.5 }], [13, { turn: -3 }], [21, { turn: 0 }]);
const head = standingHead({ eyes: [Eyebkink001wheel, Eyeblink002wheel], hair: babyhairR, mouth: lips.laugh }, tilt);
const closing = (eye: typeof head.leftEye) => eye.as([0, held(0)], [10, held(5)], [13, held(8)]);
const near = standingArm('near', {}, [], tilt);
const far = standingArm(
  'far',
  {},
  [
    [6, { upper: 118, fore: 128, hand: 128 }],
    [9, { upper: 88, fore: 84, hand: 74 }],
    [13, { upper: 36, fore: 30, hand: 20 }],
    [21, { upper: 12, fore: 32, hand: 12 }],
  ],
  tilt,
);

export const Mc_Babystndstp4Dmovewheelcopy = motion(
  'Mc_Babystndstp4Dmovewheelcopy',
  22,
  {
    ...head,
    leftEye: closing(head.leftEye),
    rightEye: closing(head.rightEye),
    nearHand: near.hand,
    nearFore: near.fore,
    nearArm: near.upper,
    body: part(standingBodyWithoutArms, at(-3, 124), tilt),
    farHand: far.hand.held([0, paw.farHangs], [4, paw.pulls], [14, paw.farHangs]),
    farFore: far.fore,
    farArm: far.upper,
    wheel: part(Prizewheelmove, hub)
      .keys([6, { turn: -5.9 }])
      .on(0, 6),
    spinning: part(Prizewheelmovecopy2, hub)
      .as([7, inStep(0, 'once')])
      .on(7, 21),
  },
  { scripts: { 21: [stop, sound('laughSound'), sendParent('laugh')] } },
);

const place = at(-2.4, -55.5);
const wheel = part(Prizewheelmove, { ...hub, x: hub.x + place.x, y: hub.y + place.y });

/** Velka beside the prize wheel: she spins it and laughs. */
export const Mc_BabyVelkayouwin = book(
  'Mc_BabyVelkayouwin',
  {
    normal: { velka: part(Mc_Babystndstp1normal, place), wheel },
    laugh: { velka: part(Mc_Babystndstp1laugh, place), wheel },
    moveAnim: part(Mc_Babystndstp4Dmovewheelcopy, place),
  },
  {
    front: { pointer: pic('_360', at(-277.9, -392, 1.5)) },
    behind: {
      stand: pic('_514', at(-312.4, -236, 0.75)),
      shadow: part(vlkshadow, at(-14.6, 176.1)),
    },
  },
);

export const YouWinScreen = still('YouWinScreen', {
  ...links,
  title: pic('you_winNew', at(21.7, 86.1, 0.487)),
  BtnPlayAgain: part(playAgainButton, at(684.2, 370.1)),
  velka: part(Mc_BabyVelkayouwin, at(513.2, 385, 0.698)),
  background: pic('hhffhfhgj', at(-7.9, -4.7, 1.02)),
});
