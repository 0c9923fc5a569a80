/** What the characters say: clips with a spoken line a page, in its bubble. A talking pose shows one of them with `says`. */
import { at, book, type Clip, motion, type Page, part, pic, type Sym, still, stop, text } from '../core';

export const textbox = still('textbox', {
  bubble: pic('_50', at(181.5, -102.9, [0.815, 0.837], { mirror: true, turn: -1.1 })),
});

interface Bubble {
  width: number;
  height: number;
  x?: number;
  y?: number;
  ink?: string;
}

/** The largest lettering that a bubble of full size takes, by the number of rows. */
const LARGEST = [48, 41, 33];

/** How wide a row is, in letter heights. */
const widthOf = (row: string) => {
  const count = (letters: RegExp) => row.match(letters)?.length ?? 0;
  return 0.56 * (row.length + (count(/[mwMW]/g) - count(/[ .,!'fijlt-]/g)) / 2);
};

/** A line and its bubble, which points down to the right. The lettering fills the bubble. */
const line = (words: string, { width, height, x = -112.5, y = -87.7, ink = '#000033' }: Bubble): Page => {
  const rows = words.split('\n');
  const size = width * Math.min(LARGEST[rows.length - 1]!, 305 / Math.max(...rows.map(widthOf)));
  return {
    words: text(words, { size, colour: ink }, at(x + 2.7 * width, y - 21 * height)),
    bubble: part(textbox, at(x, y, [width, height], { mirror: true, turn: -1 })),
  };
};

const large = { width: 1.231, height: 1.187 };
const girls = (words: string) => line(words, { width: 0.62, height: 0.59, ink: '#000000' });
const girlsLong = (words: string) => line(words, { width: 0.62, height: 0.72, ink: '#000000' });

export const text_Velka = book('text_Velka', {
  goodMorning: line('Good morning\ngrandpa', large),
  sandwich: girls('Wow! My favorite\nsandwich'),
  thankYou: girls('Thank you'),
  empty3: null,
  empty4: null,
  empty5: null,
  redBalloon: girls('Give me red\nballoon'),
  interesting: girls('This fesko seem to\nbe very interesting'),
  iWin: girls('Yes I win'),
  niceTry: girls('Nice try'),
  onceMore: girls("Let's try once more"),
  yummy: girls("It's yummy"),
  empty12: null,
  mattCome: girls('Matt, you also come'),
  pitchABurst: girls("Let's play\npitch-a-burst"),
  waterGun: girlsLong("Let's try popping\nballoon by filling water\nin it"),
  power: girls('I show you\nmy power'),
  trainRide: girls("Hurray! Let's enjoy\ntoy train ride"),
  popcorns: girls('Please give\nme popcorns'),
  tasty: girls("It's so\ntasty and crunchy"),
  thankYouGrandpa: girlsLong('Thank you grandpa.\nIt was fun being\nat Fesko fair'),
  ohNo: girls('Oh no'),
  thoseBalloons: girls('You want\nthose balloons'),
  twoBalloons: girls('Give me two\nballoons'),
  iWon: girls('Hurray! I won'),
  visitStalls: girls("Hurray! Let's\nvisit the stalls"),
  selectStall: girls('Select a stall\nof your choice'),
});

const medium = { width: 1, height: 0.96 };
const wide = { width: 1.1, height: 1.06, x: -109.5, y: -84.7 };
const small = { width: 0.8, height: 0.77, x: -107.8, y: -76.7 };

/** Grandpa's lines, and the balloon man's "Two". */
export const grandpasLines = book('text157', {
  goodMorning: line('Good morning Velka', large),
  getReady: line('Get ready quickly\nWe are going to visit\nFesko Reza today', { width: 1.48, height: 1.43 }),
  good: line('Good', medium),
  meal: line("Let's have\nour meal", medium),
  empty4: null,
  letsGo: line("Let's go now", medium),
  comeOn: line('Come on', medium),
  empty7: null,
  yes: line('Yes', small),
  letsEat: line("Let's eat\nsomething", wide),
  whatPrize: line("Let's see what\nprize you get", wide),
  welcome: line('Most welcome\ndear', wide),
  howMany: line('How many balloons did\nmy granddaughter buy?', wide),
  velkaLetsGo: line("Velka, let's go now", wide),
  two: line('Two', small),
  explore: line("Let's explore\nFesko Reza", medium),
});

const trainQuestion = line('Matt, would you like\nto enjoy toy train ride?', {
  width: 1,
  height: 1,
  x: -48.2,
  y: -63.5,
});
export const trainQuestions = book('text164', { question: trainQuestion, again: trainQuestion });

export const okLine = still('text103', {
  words: text('Ok', { size: 40, colour: '#000033' }, at(13.8, -24)),
  bubble: part(textbox, at(15.8, -1.6, [0.789, 1.006])),
});

/** Velka's small bubble. */
const short = (word: string) => text(word, { size: 20, colour: '#000000' }, at(2.65, -3));
export const textboxVelka = motion(
  'textboxVelka',
  13,
  {
    awesome: short('Awesome').on(0),
    beautiful: short('Say beautiful').on(2),
    ok: short('Ok').on(3),
    bubble: pic('_414', at(-106.6, -55.5, 0.445)).on(0, 0, 2, 3),
  },
  { labels: { awesome: 0, beautiful: 2, ok: 3 }, scripts: { 0: stop } },
);

export interface Saying {
  /** Where the line comes from and goes back to, beside the speaker's mouth, and where it stands. */
  from: readonly [x: number, y: number];
  to: readonly [x: number, y: number];
  /** Its size while it stands; it comes and goes at a fifth of that. */
  scale: number;
  /** It grows until the first of these frames of the pose, stays so until the second and is gone at the third. */
  frames: readonly [there: number, until: number, gone: number];
  /** The frame at which it begins to grow. */
  start?: number;
  /** Mirrored, as it is unless told otherwise, the bubble stands to the right of its tail. */
  mirror?: boolean;
  turn?: number;
}

/** A line for a talking pose: it pops up, stays while the voice is heard, and goes again. */
export const says = <L extends string>(
  lines: Sym<Clip<L>>,
  line: L,
  { from, to, scale, frames: [there, until, gone], start = 0, mirror = true, turn = 0 }: Saying,
) => {
  const away = { x: from[0], y: from[1], scale: scale / 5, alpha: 0 };
  return part(lines, { ...away, mirror, turn })
    .held(lines.labels.get(line)!)
    .keys([start, {}], [there, { x: to[0], y: to[1], scale, alpha: 1 }], [until, {}], [gone, away]);
};
