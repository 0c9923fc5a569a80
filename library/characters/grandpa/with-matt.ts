/** Grandpa with Matt on his arm. */
import { at, type Clip, part, type Spot, type Sym } from '../../core';
import { Mc_Babywatch2S, Mc_MoneywalletS } from '../../widgets/props';
import {
  mattnoreatcandycopy2,
  mattnoreaticecream,
  mattnormal1inGpcopy,
  mattplayrattle,
  mattplayrattlecopy,
  mattplayteddy,
  mattplayteddycopy,
} from '../matt/held';
import { mattnormal1 } from '../matt/seated';
import { type Pose, standing, turning } from './figure';

interface Holding extends Omit<Pose, 'between'> {
  matt?: Sym<Clip>;
  /** A thing that Matt has with him. */
  prize?: readonly [Sym<Clip>, Spot];
}

/** Matt sits on the far arm, his head beside Grandpa's; the near hand steadies him, and both rock. */
export function withMatt(name: string, frames: number, { matt = mattnormal1inGpcopy, prize, ...pose }: Holding = {}) {
  const half = Math.floor((frames - 1) / 2);
  const beats = [half, half, frames - 1] as const;
  return standing(name, frames, {
    gaze: pose.face ? undefined : 'aside',
    nod: pose.talk ? undefined : turning(-2.9, beats),
    lean: turning(-1.3, beats),
    inFront: 'near',
    seat: true,
    near: { reach: [50, -70], wrist: 16, hand: 'flat' },
    far: { shoulder: 36, elbow: -108, wrist: -26, hand: 'flat', flip: true },
    between: ({ trunk }) => ({
      ...(prize && { prize: part(...prize, ...trunk) }),
      matt: part(matt, at(101, -108, 0.595, { turn: 95 }), ...trunk),
    }),
    ...pose,
  });
}

export const GPstandnorwithmatt = withMatt('GPstandnorwithmatt', 25);
export const GPstandtensewithmatt = withMatt('GPstandtensewithmatt', 25, { face: 'sad', gaze: 'tense' });
export const GPstandnorwithmattlaugh = withMatt('GPstandnorwithmattlaugh', 15, { face: 'laughing' });

// ---- with what he won for Matt: the one who plays and eats brings on the end of the stall, his twin only plays

const winning = (name: string, matt: Sym<Clip>, prize?: Holding['prize']) =>
  withMatt(name, 25, { face: 'glad', matt, prize });

export const withMattPlayingTeddy = winning('GPstandnorwithmattteddy', mattplayteddy);
export const withMattAndTeddy = winning('GPstandnorwithmattteddycopy', mattplayteddycopy);
export const withMattPlayingRattle = winning('GPstandnorwithmattrattlecopy', mattplayrattle);
export const withMattAndRattle = winning('GPstandnorwithmattrattle', mattplayrattlecopy);
export const withMattEatingLolly = winning('GPstandnorwithmatteatlolly', mattnoreatcandycopy2);
export const withMattEatingIceCream = winning('GPstandnorwithmatteatIcream', mattnoreaticecream);

/** The watch, though its name says bag. */
export const withMattAndWatch = winning('GPstandnorwithmattbag', mattnormal1, [Mc_Babywatch2S, at(150, -70, 0.7)]);
/** The wallet, though its name says watch. */
export const withMattAndWallet = winning('GPstandnorwithmattwatch', mattnormal1, [Mc_MoneywalletS, at(150, -60, 0.7)]);
