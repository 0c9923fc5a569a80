/** The six prizes, and their way from the keeper's hands over the pointer to Velka. */
import {
  at,
  book,
  centred,
  cue,
  here,
  leaf,
  motion,
  type Page,
  part,
  pic,
  type Spot,
  type Sym,
  still,
  stop,
} from '../../core';
import { lifted } from '../../widgets/carried';
import {
  Mc_Babywatch2S,
  Mc_IcecreamS,
  Mc_MoneywalletS,
  Mc_RattletoyS,
  Mc_TeddybearsofttoyS,
} from '../../widgets/props';

/** A prize goes by the label of its field on the wheel. */
export const TEDDY = 'fr_1';
export const WALLET = 'fr_3';
export const ICE_CREAM = 'fr_4';
export const WATCH = 'fr_5';
export const RATTLE = 'fr_7';
export const LOLLIPOP = 'fr_8';

export const PRIZES = [TEDDY, WALLET, ICE_CREAM, RATTLE, LOLLIPOP, WATCH] as const;
export type Prize = (typeof PRIZES)[number];

const Mc_CandyS = leaf('Mc_CandyS', '_215', at(0, 0, 0.314));
export const prizeLollipopStick = leaf('Mc_CandyScopy', '_217', at(0, 0, 0.314));

/** Each upright about its middle and nearly 100 high, as on the wheel. */
export const shown: Record<Prize, Sym> = {
  [TEDDY]: still('Symbol18', { toy12: part(Mc_TeddybearsofttoyS, at(0, 0)) }),
  [WALLET]: still('wonWallet', { wallet: part(Mc_MoneywalletS, at(1.5, 0, 1.15)) }),
  [ICE_CREAM]: still('wonIceCream', { iceCream: part(Mc_IcecreamS, at(0, 0, 1.36)) }),
  [RATTLE]: still('wonRattle', { rattle: part(Mc_RattletoyS, at(2.6, 0, 1.16, { turn: 58 })) }),
  [LOLLIPOP]: still('wonLollipop', { lollipop: part(Mc_CandyS, at(0, 0, 1.04)) }),
  [WATCH]: still('wonWatch', { watch: part(Mc_Babywatch2S, at(2, 2, 1.9)) }),
};

/** A page for each prize. */
export const prizePages = <P extends Page>(page: (prize: Sym, label: Prize) => P) =>
  Object.fromEntries(PRIZES.map((label) => [label, page(shown[label], label)])) as Record<Prize, P>;

// ---- the keeper holds it out from below the stage, on a cushion

const givingHand = still('MC_HAND_GIVINGOBJECT', { hand: pic('_509', at(-32, -72)) });

const Handobject = book(
  'Handobject',
  { ...prizePages((prize) => part(prize, at(0, -92, 1.05))), blank: null },
  {
    behind: {
      left: part(givingHand, at(-54, 17, 0.8, { turn: 14 })),
      right: part(givingHand, at(54, 17, 0.8, { turn: -14, mirror: true })),
      cushion: centred('prizeCushion', at(0, -34)),
    },
  },
);

const below = 210;

export const Mc_HandobjectA = motion(
  'Mc_HandobjectA',
  21,
  {
    mc: part(Handobject, at(0, below)).keys([10, { y: 0 }, 1], [20, { y: below }, -1]),
    rosette: centred('prizeRosette', at(0, below - 94))
      .keys([10, { y: -94 }, 1], [14, { y: -50, scale: 0.4, alpha: 0 }])
      .on(1, 13),
  },
  { labels: { rise: 1, sink: 11 }, scripts: { 0: stop, 10: [stop, cue('handCame')], 20: (clip) => clip.stopAt(0) } },
);

// ---- on the pointer

export const Dragobject_st4D = book(
  'Dragobject_st4D',
  prizePages((prize, label) => here(lifted(`carried_${label}`, { prize: part(prize, at(0, 0, 0.9)) }))),
);

// ---- in Velka's hands: one pose serves two prizes, and asks the level which of them is hers

/** Where each lies, from the middle of her near hand. */
export const inHerHand = {
  [TEDDY]: at(-26, -24, 1.3),
  [WALLET]: at(-27, -38, 1.1),
  [WATCH]: at(3, -38, 1, { turn: 8 }),
  [RATTLE]: at(1, -26, 1.1, { turn: 4 }),
} satisfies Partial<Record<Prize, Spot>>;
export type Toy = keyof typeof inHerHand;

const either = (name: string, ...toys: [Toy, Toy]) =>
  book(name, Object.fromEntries(toys.map((toy) => [toy, part(shown[toy], inHerHand[toy])])), {
    scripts: { [toys[0]]: cue('whichToy') },
  });

export const teddyOrWallet = either('Symbol16', TEDDY, WALLET);
export const teddyOrWalletAtTheEnd = teddyOrWallet.copy('Symbol75');
export const watchOrRattle = either('Symbol17', WATCH, RATTLE);
