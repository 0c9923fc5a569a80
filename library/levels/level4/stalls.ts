/** The six stalls of the map. Each is `still` or `playing` its show, and then has a glow behind it, if that is made visible. */
import {
  at,
  type Clip,
  leaf,
  motion,
  type Parts,
  type PictureId,
  part,
  pic,
  type Spot,
  type Sym,
  still,
  stop,
  text,
} from '../../core';
import { purpleBalloon, redBalloon, yellowBalloon } from '../../widgets/fair';
import { dunkShow, jokerShow, popcornShow, strikerShow, trainShow, wheelAtRest, wheelShow } from './shows';

/**
 * Two frames, not a running clip: the frame chooses which parts exist, and the show inside has its
 * own time. The stop holds the stall on `still`; without it play would run straight on into the
 * second frame.
 */
const stall = <P extends Parts>(name: string, parts: P) =>
  motion(name, 2, parts, { labels: { still: 0, playing: 1 }, scripts: { still: stop } });

/** A show: held at its first frame while the stall is still, so that nothing jumps when it begins. */
const show = <T extends Clip>(symbol: Sym<T>, spot: Spot) => ({
  atRest: part(symbol, spot).held(0).on(0),
  show: part(symbol, spot).on(1),
});

/**
 * It exists on the second frame only, so it has to be looked for once the stall is `playing`. Each
 * stall lists it last, behind its other parts, under a key with the stall's own number.
 */
const glow = (name: string, picture: PictureId, x: number, y: number) =>
  part(still(name, { halo: pic(picture, at(x, y)) }), at(0, 0)).on(1);

// ---- signs, poles and balloons

const words = (words: string, x: number, y: number) => text(words, { size: 17, colour: '#1E2A5A' }, at(x, y));

const mc_board = leaf('mc_board', '_320', at(0, 0));
/**
 * Words and board share one point, and the words come first to lie on top. The parts have fixed
 * names, as in `banner`, so a stall can spread only one sign: the `words` of a second would
 * replace those of the first.
 */
const board = (name: string, x: number, y: number) => ({ words: words(name, x, y), board: part(mc_board, at(x, y)) });
const banner = (name: string, x: number, y: number) => ({
  words: words(name, x, y - 1.5),
  banner: pic('_331', at(x - 72, y - 18)),
});

const mc_stand = still('mc_stand', { pole: pic('_323', at(-6, -6)) });
/**
 * `height` stretches a pole downwards from near its top, since its picture begins just above the
 * origin. At 0.66 the train's poles keep their tops at -80 and only their feet come up.
 */
const poles = (left: number, right: number, top: number, height = 1) => ({
  leftPole: part(mc_stand, at(left, top, [1, height])),
  rightPole: part(mc_stand, at(right, top, [1, height])),
});

/**
 * The balloons turn about one common point, where their strings would meet, so -36, 0 and 36
 * degrees spread them like a fan.
 */
const tied = (balloon: Sym, turn: number) => part(balloon, at(0, 0, 0.44, { turn, pivot: [20, 68] }));
const bunch = still('bunchOfThree', {
  red: tied(redBalloon, -36),
  yellow: tied(yellowBalloon, 36),
  purple: tied(purpleBalloon, 0),
});

const mc_bushes = still('mc_bushes', { bushes: pic('_324', at(-20, -17)) });

// ---- the score: as many stars as its frame says. No game gives any.

const popUp = motion('star_anime_01', 7, {
  star: part(leaf('star_01', '_314', at(0, 0)), at(0, 0, [0.4, 0.2], { turn: -20 }))
    .keys([1, {}], [3, { scale: 1.2, turn: 0 }], [6, { scale: 1 }])
    .on(1, 6),
});
/**
 * Star `n` appears on frame `n` and stays through 3, so frame 2 shows the first two. They stand in
 * a column at y -40.6, 0 and 40.6. Each is held at the last frame of `popUp`, where it is full
 * size; on frame 0 of that clip there is no star at all.
 */
const star = (n: number) =>
  part(popUp, at(0, (n - 2) * 40.6))
    .held(6)
    .on(n, 3);
/**
 * Four frames, for none to three stars; the stop on 0 keeps the score empty until a frame is
 * chosen.
 */
const stars = (name: string, spot: Spot) =>
  part(motion(name, 4, { first: star(1), second: star(2), third: star(3) }, { scripts: { 0: stop } }), spot);
const mirror = true;

// ---- the stalls

export const dunkStall = stall('Symbol4', {
  starMc: stars('Symbol23', at(60.9, 27, 1, { mirror })),
  ...banner('Pitch-a-burst', 2, -62),
  drop: pic('_334', at(-6, -96)),
  leftBunch: part(bunch, at(-60, -68)),
  rightBunch: part(bunch, at(64, -68)),
  ...show(dunkShow, at(0, 0)),
  ...poles(-70, 74, -66),
  shadow: pic('Bitmap4', at(-14, 78)),
  stall1glow: glow('Symbol71', 'cgjhjk', -92, -110),
});

export const foodstall = stall('foodstall', {
  starMc: stars('starMc_1', at(104.5, -35)),
  ...show(popcornShow, at(-62, 41, 0.7)),
  boxShadow: pic('_321', at(-92, 66)),
  ...board('Popcorn', 22, -62),
  cart: pic('_315', at(-94, -68)),
  stall2glow: glow('Symbol58', 'bnggjk', -106, -94),
});

export const jokerStall = stall('Symbol5', {
  starMc: stars('Symbol25', at(42, 14.3, 1, { mirror })),
  ...show(jokerShow, at(0, 14)),
  ...board('Hit the joker', 0, -67),
  booth: pic('_373', at(-86, -100)),
  stall3glow: glow('Symbol73', 'vfgbhgj', -98, -114),
});

/**
 * This stall does without `show`, because its show is a book of pages and not a single run of
 * frames. `wheelAtRest` stands at the same spot with the same box and disc, so the change to the
 * running wheel is not seen. The pointer is listed before both and so stays in front.
 */
export const wheelStall = stall('Symbol6', {
  starMc: stars('Symbol24', at(51.6, 7.9, 1, { mirror })),
  pointer: pic('_360', at(-59, -53, 0.5)),
  atRest: part(wheelAtRest, at(-52, 8)).on(0),
  wheel: part(wheelShow, at(-52, 8)).on(1),
  foot: pic('_362', at(-84, 68)),
  upright: pic('_361', at(-60, 50)),
  ...board('Spin the wheel', 44, -65),
  flag: pic('_358', at(42, -102)),
  booth: pic('_356', at(-18, -72)),
  stall4glow: glow('Symbol74', 'MJHKJL', -120, -116),
});

export const strikerStall = stall('Symbol7', {
  starMc: stars('Symbol22', at(46, -13.2)),
  ...show(strikerShow, at(0, 0)),
  tower: pic('_322', at(-62, -68)),
  ...banner('Strongest kid', 3, -78),
  leftBushes: part(mc_bushes, at(-58, 72)),
  rightBushes: part(mc_bushes, at(66, 72)),
  ...poles(-62, 68, -92),
  stall5glow: glow('Symbol62', 'hkkl', -94, -112),
});

export const trainStall = stall('Symbol8', {
  starMc: stars('Symbol26', at(45.2, -0.9, 1, { mirror })),
  ...show(trainShow, at(-40, 40)),
  round: pic('trainRound', at(-132, -12)),
  ...banner('Toy train', -22, -66),
  ...poles(-88, 44, -80, 0.66),
  stall6glow: glow('Symbol72', 'vhhjh', -146, -102),
});
