/** What the characters say: clips with a spoken line a page, in its bubble. A talking pose shows one of them with `says`. */
import { at, book, type Clip, type Page, part, pic, type Sym, still, text } from '../core';

export const textbox = still('textbox', {
  bubble: pic('_50', at(181.5, -102.9, [0.815, 0.837], { mirror: true, turn: -1.1 })),
});

type Size = readonly [width: number, height: number];

/** The largest lettering that a bubble of full size takes, by the number of rows. */
const LARGEST = [48, 41, 33];

/** A line and its bubble, which points down to the right. Rows are split by line breaks; they fill the bubble. */
const line = (words: string, [width, height]: Size = [0.62, 0.59], x = -112.5, y = -87.7): Page => {
  const rows = words.split('\n');
  const longest = Math.max(...rows.map((row) => row.length));
  const size = width * Math.min(LARGEST[rows.length - 1]!, 620 / longest);
  return {
    words: text(words, { size, colour: '#000033' }, at(x + 2.7 * width, y - 21 * height)),
    bubble: part(textbox, at(x, y, [width, height], { mirror: true, turn: -1 })),
  };
};
const tall: Size = [0.62, 0.72];

export const text_Velka = book('text_Velka', {
  goodMorning: line('Good morning\ngrandpa', [1.231, 1.187]),
  sandwich: line('Wow! My favorite\nsandwich'),
  thankYou: line('Thank you'),
  empty3: null,
  empty4: null,
  empty5: null,
  redBalloon: line('Give me red\nballoon'),
  interesting: line('This fesko seem to\nbe very interesting'),
  iWin: line('Yes I win'),
  niceTry: line('Nice try'),
  onceMore: line("Let's try once more"),
  yummy: line("It's yummy"),
  empty12: null,
  mattCome: line('Matt, you also come'),
  pitchABurst: line("Let's play\npitch-a-burst"),
  waterGun: line("Let's try popping\nballoon by filling water\nin it", tall),
  power: line('I show you\nmy power'),
  trainRide: line("Hurray! Let's enjoy\ntoy train ride"),
  popcorns: line('Please give\nme popcorns'),
  tasty: line("It's so\ntasty and crunchy"),
  thankYouGrandpa: line('Thank you grandpa.\nIt was fun being\nat Fesko fair', tall),
  ohNo: line('Oh no'),
  thoseBalloons: line('You want\nthose balloons'),
  twoBalloons: line('Give me two\nballoons'),
  iWon: line('Hurray! I won'),
  visitStalls: line("Hurray! Let's\nvisit the stalls"),
  selectStall: line('Select a stall\nof your choice'),
});

const medium: Size = [1, 0.96];
const wide: Size = [1.1, 1.06];
const small = (word: string) => line(word, [0.8, 0.77], -107.8, -76.7);

/** Grandpa's lines, and the balloon man's "Two". */
export const text157 = book('text157', {
  goodMorning: line('Good morning Velka', [1.231, 1.187]),
  getReady: line('Get ready quickly We\nare going to visit Fesko\nReza today', [1.48, 1.43]),
  good: line('Good', medium),
  meal: line("Let's have\nour meal", medium),
  empty4: null,
  letsGo: line("Let's go now", medium),
  comeOn: line('Come on', medium),
  empty7: null,
  yes: small('Yes'),
  letsEat: line("Let's eat\nsomething", wide, -109.5, -84.7),
  whatPrize: line("Let's see what\nprize you get", wide, -109.5, -84.7),
  welcome: line('Most welcome\ndear', wide, -109.5, -84.7),
  howMany: line('How many balloons did\nmy granddaughter buy?', wide, -109.5, -84.7),
  velkaLetsGo: line("Velka, let's go now", wide, -109.5, -84.7),
  two: small('Two'),
  explore: line("Let's explore\nFesko Reza", medium),
});

const trainQuestion = line('Matt, would you like\nto enjoy toy train ride?', [1, 1], -48.2, -63.5);
export const text164 = book('text164', { question: trainQuestion, again: trainQuestion });

export const text103 = still('text103', {
  words: text('Ok', { size: 40, colour: '#000033' }, at(13.8, -24)),
  bubble: part(textbox, at(15.8, -1.6, [0.789, 1.006])),
});

/** Velka's small bubble. */
const short = (word: string): Page => ({
  words: text(word, { size: 20, colour: '#000000' }, at(2.65, -3)),
  bubble: pic('_414', at(-106.6, -55.5, 0.445)),
});
export const textboxVelka = book('textboxVelka', {
  awesome: short('Awesome'),
  empty1: null,
  beautiful: short('Say beautiful'),
  ok: short('Ok'),
  ...(Object.fromEntries([4, 5, 6, 7, 8, 9, 10, 11, 12].map((n) => [`empty${n}`, null])) as Record<string, null>),
});

interface Saying {
  /** Where the line comes from and goes back to, beside the speaker's mouth, and where it stands. */
  from: readonly [x: number, y: number];
  to: readonly [x: number, y: number];
  /** Its size while it stands; it comes and goes at a fifth of that. */
  scale: number;
  /** The frames of the pose between which it grows, and between which it shrinks again. */
  grows: readonly [from: number, to: number];
  shrinks: readonly [from: number, to: number];
  mirror?: boolean;
}

/** A line for a talking pose: it pops up, stays while the voice is heard, and goes again. */
export const says = <L extends string>(
  lines: Sym<Clip<L>>,
  line: L,
  { from, to, scale, grows, shrinks, mirror = false }: Saying,
) => {
  const away = { x: from[0], y: from[1], scale: scale / 5, alpha: 0 };
  return part(lines, { ...away, mirror })
    .held(lines.labels.get(line)!)
    .keys([grows[0], {}], [grows[1], { x: to[0], y: to[1], scale, alpha: 1 }], [shrinks[0], {}], [shrinks[1], away]);
};
