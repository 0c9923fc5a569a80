/** Grandpa with Matt on his arm. */
import { at, type Clip, part, type Spot, type Sym } from '../../core';
import { Mc_Babywatch2S, Mc_MoneywalletS } from '../../widgets/props';
import {
  mattCrows,
  mattHeld,
  mattHeldWithLollipop,
  mattHeldWithRattle,
  mattHeldWithTeddy,
  mattnoreaticecream,
  mattplayrattle,
  mattplayteddy,
} from '../matt/held';
import { type Pose, standing, turning } from './figure';

interface Holding extends Omit<Pose, 'between'> {
  matt?: Sym<Clip>;
}

/** Matt sits on the far arm, his head beside Grandpa's; the near hand steadies his side, and both rock. */
export function withMatt(name: string, frames: number, { matt = mattHeld, ...pose }: Holding = {}) {
  const half = Math.floor((frames - 1) / 2);
  const beats = [half, half, frames - 1] as const;
  return standing(name, frames, {
    gaze: pose.face ? undefined : 'aside',
    nod: pose.talk ? undefined : turning(-2.9, beats),
    lean: turning(-1.3, beats),
    seat: true,
    near: { reach: [56, -62], wrist: 14, hand: 'flat' },
    inFront: 'near',
    far: { shoulder: 36, elbow: -120, wrist: -26, hand: 'flat', flip: true },
    between: ({ trunk }) => ({
      matt: part(matt, at(104, -96, 0.53, { turn: 95 }), ...trunk),
    }),
    ...pose,
  });
}

export const GPstandnorwithmatt = withMatt('GPstandnorwithmatt', 25);
export const GPstandtensewithmatt = withMatt('GPstandtensewithmatt', 25, { face: 'sad', gaze: 'tense' });
export const GPstandnorwithmattlaugh = withMatt('GPstandnorwithmattlaugh', 15, { face: 'laughing', matt: mattCrows });

// ---- with what he won for Matt: the one who plays and eats brings on the end of the stall, his twin only plays

const winning = (name: string, matt: Sym<Clip>, face: Pose['face'] = 'glad', pose?: Holding) =>
  withMatt(name, 25, { face, matt, ...pose });

/** The near hand lies lower, out of the way of the arm that shakes the rattle. */
const clearOfRattle: Holding = { near: { reach: [45, -40], wrist: 4, hand: 'flat' } };

export const withMattPlayingTeddy = winning('GPstandnorwithmattteddy', mattplayteddy);
export const withMattAndTeddy = winning('GPstandnorwithmattteddycopy', mattHeldWithTeddy, 'laughing');
export const withMattPlayingRattle = winning('GPstandnorwithmattrattlecopy', mattplayrattle, 'glad', clearOfRattle);
export const withMattAndRattle = winning('GPstandnorwithmattrattle', mattHeldWithRattle, 'laughing', clearOfRattle);
export const withMattEatingLolly = winning('GPstandnorwithmatteatlolly', mattHeldWithLollipop);
export const withMattEatingIceCream = winning('GPstandnorwithmatteatIcream', mattnoreaticecream);

/** What is no toy, Grandpa holds up for Matt to see. */
const showing = (name: string, thing: Sym<Clip>, spot: Spot) =>
  withMatt(name, 25, {
    face: 'laughing',
    matt: mattCrows,
    near: { shoulder: -5, elbow: 96, wrist: 14, hand: 'pinch', holds: { thing, spot, upright: true } },
  });

/** The watch, though its name says bag. */
export const withMattAndWatch = showing('GPstandnorwithmattbag', Mc_Babywatch2S, at(4, -34, 1.25, { turn: -6 }));
/** The wallet, though its name says watch. */
export const withMattAndWallet = showing('GPstandnorwithmattwatch', Mc_MoneywalletS, at(20, -24, 0.8, { turn: 6 }));
