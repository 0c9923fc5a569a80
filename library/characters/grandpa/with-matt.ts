/** Grandpa with Matt in his arms, and clapping: the poses in which his arms lie before his body. */
import { at, type Clip, inStep, motion, move, type Parts, part, type Spot, type Sym } from '../../core';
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
import { ahead, type Face, headOf, nod, rest, shadow, tense } from './figure';
import {
  farForearmHolding,
  farForearmOut,
  farSleeve,
  gphand,
  holdingHand,
  nearForearmOut,
  nearSleeve,
  otherHand,
  sadMouth,
  standingLegs,
  vest,
} from './parts';

// ---- with Matt: both forearms before the baby, the upper arms behind him

const hips = [0, 30] as const;
const chest = [-10, -100] as const;
const elbow = [-119.9, -62.5] as const;

interface Holding extends Face {
  matt: Sym<Clip>;
  prize?: Parts;
  /** How far head, trunk and arms rock, and when they have turned and are back. */
  rocks?: readonly [head: number, trunk: number, arms: number, half: number, last: number];
}

const holding = (name: string, { matt, prize, rocks = [-4.2, -1.3, -1.2, 12, 24], ...look }: Holding) => {
  const [head, trunk, arms, half, last] = rocks;
  const rock = (pivot: typeof hips | typeof chest, turn: number) => move(pivot, [half, { turn }], [last, { turn: 0 }]);
  const withArms = rock(hips, arms);
  const raised = move(elbow, [0, { turn: -60 }]);
  const { nose, mouth, ...face } = headOf(look, rock(chest, head));
  return motion(name, last + 1, {
    nose,
    farHand: part(holdingHand, at(26.4, -3.9, 0.921, { mirror: true, turn: 66, pivot: [-4.3, -25.8] }), withArms),
    farForearm: part(
      farForearmHolding,
      at(98, -30, [0.921, 1.189], { mirror: true, turn: 66, pivot: [-4.1, -29.4] }),
      withArms,
    ),
    mouth,
    nearHand: part(otherHand, rest.nearHand, raised, withArms).held(0),
    nearForearm: part(nearForearmOut, rest.nearForearm, raised, withArms),
    ...prize,
    matt: part(matt, at(27, -62, 0.595, { turn: 71.4 }), withArms),
    ...face,
    nearUpperArm: part(nearSleeve, rest.nearUpperArm, withArms),
    torso: part(vest, rest.torso, rock(hips, trunk)),
    farUpperArm: part(farSleeve, at(72, -80, 0.921, { turn: -8 }), withArms),
    legs: part(standingLegs, rest.legs),
    ...shadow,
  });
};

const calm = { gaze: ahead, mouth: 0 };

export const GPstandnorwithmatt = holding('GPstandnorwithmatt', { gaze: ahead, mouth: 8, matt: mattnormal1inGpcopy });
export const GPstandtensewithmatt = holding('GPstandtensewithmatt', {
  gaze: tense,
  mouth: sadMouth,
  matt: mattnormal1inGpcopy,
});
export const GPstandnorwithmattlaugh = holding('GPstandnorwithmattlaugh', {
  ...calm,
  matt: mattnormal1inGpcopy,
  rocks: [-3.8, -0.8, -0.8, 7, 14],
});

// ---- with what he won for Matt: the one who plays and eats brings on the end of the stall, his twin only plays

const winning = (name: string, matt: Sym<Clip>, prize?: Parts) => holding(name, { ...calm, matt, prize });

export const withMattPlayingTeddy = winning('GPstandnorwithmattteddy', mattplayteddy);
export const withMattAndTeddy = winning('GPstandnorwithmattteddycopy', mattplayteddycopy);
export const withMattPlayingRattle = winning('GPstandnorwithmattrattlecopy', mattplayrattle);
export const withMattAndRattle = winning('GPstandnorwithmattrattle', mattplayrattlecopy);
export const withMattEatingLolly = winning('GPstandnorwithmatteatlolly', mattnoreatcandycopy2);
export const withMattEatingIceCream = winning('GPstandnorwithmatteatIcream', mattnoreaticecream);

/** The watch, though its name says bag. */
export const withMattAndWatch = winning('GPstandnorwithmattbag', mattnormal1, {
  watch: part(Mc_Babywatch2S, at(32, -50, 1, { turn: -74.5 }))
    .keys([12, { x: 30.3, y: -50.1 }], [24, { x: 32, y: -50 }])
    .as([0, inStep()]),
});
/** The wallet, though its name says watch. */
export const withMattAndWallet = winning('GPstandnorwithmattwatch', mattnormal1, {
  wallet: part(Mc_MoneywalletS, at(36, -45, 1.008, { mirror: true, turn: 7.2 })).keys(
    [12, { x: 34.4, turn: 6.2 }],
    [24, { x: 36, turn: 7.2 }],
  ),
});

// ---- clapping: the near hand swings against the far one

const clap = (piece: Sym<Clip>, open: Spot, closed: Partial<Spot>) => part(piece, open).keys([9, closed], [18, open]);
const wrist = [-13.7, -23.5] as const;

export const grandpaClaps = motion('GPstandnormalstepcalp', 19, {
  ...headOf(calm, nod(2.5, [9, 9, 18], 1.01)),
  nearHand: clap(otherHand, at(-28.4, -75.9, 1, { turn: -96, pivot: wrist }), {
    x: -7,
    y: -72.2,
    turn: -73.8,
  }).held(2),
  nearForearm: clap(
    nearForearmOut,
    { ...rest.nearForearm, x: -109.3, y: -59.1, turn: -98 },
    { x: -102, y: -58, scale: [1, 1.39], turn: -95.5 },
  ),
  farHand: clap(gphand, at(46, -58, 0.921, { mirror: true, turn: 84, pivot: wrist }), { x: 38, turn: 73.2 }).held(7),
  farForearm: clap(farForearmOut, at(92, -48, [0.921, 1.25], { mirror: true, turn: 101, pivot: [0, -10.5] }), {
    x: 85,
    turn: 102,
  }),
  nearUpperArm: clap(nearSleeve, { ...rest.nearUpperArm, turn: -8 }, { turn: -12.2 }),
  torso: clap(vest, rest.torso, { scale: [1.01, 1] }),
  legs: part(standingLegs, rest.legs),
  farUpperArm: clap(farSleeve, { ...rest.farUpperArm, turn: -12 }, { turn: -11 }),
  ...shadow,
});
