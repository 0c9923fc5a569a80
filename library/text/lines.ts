/** What the characters say: clips with a spoken line a page, in its bubble. A talking pose shows one of them with `says`. */
import { at, book, type Clip, motion, part, pic, type Sym, still, stop, text } from '../core';

export const textbox = still('textbox', {
  bubble: pic('_50', at(181.5, -102.9, [0.815, 0.837], { mirror: true, turn: -1.1 })),
});

/** All lines have letters of this size, and a pose scales its line so that they are about as large on the stage. */
const LETTER = 19;
/** Of the `textbox`: the size of its body, and where the middle of that lies, seen from the tip of the tail. */
const BODY = { width: 360, height: 151, x: -166, y: -104 };
const TIP = [-166, 91] as const;

/** How wide a row is, in letter heights. */
const widthOf = (row: string) => {
  const count = (letters: RegExp) => row.match(letters)?.length ?? 0;
  return 0.54 * (row.length + (count(/[mwMW]/g) - count(/[ .,!'fijlt-]/g)) / 2);
};

const INK = '#000033';

/** A line in a bubble that is cut to fit it. The origin is the tip of the tail, which points down to the right. */
export const line = (words: string) => {
  const rows = words.split('\n');
  const width = (LETTER * (Math.max(3.4, ...rows.map(widthOf)) + 2.6)) / BODY.width;
  const height = (LETTER * (rows.length + 2)) / BODY.height;
  return {
    words: text(words, { size: LETTER, colour: INK }, at(BODY.x * width, BODY.y * height)),
    bubble: part(textbox, at(0, 0, [width, height], { mirror: true, pivot: TIP })),
  };
};

export const text_Velka = book('text_Velka', {
  goodMorning: line('Good morning\ngrandpa'),
  sandwich: line('Wow! My favorite\nsandwich'),
  thankYou: line('Thank you'),
  empty3: null,
  empty4: null,
  empty5: null,
  redBalloon: line('Give me red\nballoon'),
  interesting: line('This fesko\nseem to be very\ninteresting'),
  iWin: line('Yes I win'),
  niceTry: line('Nice try'),
  onceMore: line("Let's try\nonce more"),
  yummy: line("It's yummy"),
  empty12: null,
  mattCome: line('Matt, you\nalso come'),
  pitchABurst: line("Let's play\npitch-a-burst"),
  waterGun: line("Let's try popping\nballoon by filling\nwater in it"),
  power: line('I show you\nmy power'),
  trainRide: line("Hurray! Let's enjoy\ntoy train ride"),
  popcorns: line('Please give\nme popcorns'),
  tasty: line("It's so tasty\nand crunchy"),
  thankYouGrandpa: line('Thank you grandpa.\nIt was fun being\nat Fesko fair'),
  ohNo: line('Oh no'),
  thoseBalloons: line('You want\nthose balloons'),
  twoBalloons: line('Give me two\nballoons'),
  iWon: line('Hurray! I won'),
  visitStalls: line("Hurray! Let's\nvisit the stalls"),
  selectStall: line('Select a stall\nof your choice'),
});

/** Grandpa's lines, and the balloon man's "Two". */
export const grandpasLines = book('text157', {
  goodMorning: line('Good morning\nVelka'),
  getReady: line('Get ready quickly\nWe are going to visit\nFesko Reza today'),
  good: line('Good'),
  meal: line("Let's have\nour meal"),
  empty4: null,
  letsGo: line("Let's go now"),
  comeOn: line('Come on'),
  empty7: null,
  yes: line('Yes'),
  letsEat: line("Let's eat\nsomething"),
  whatPrize: line("Let's see what\nprize you get"),
  welcome: line('Most welcome\ndear'),
  howMany: line('How many balloons did\nmy granddaughter buy?'),
  velkaLetsGo: line("Velka,\nlet's go now"),
  two: line('Two'),
  explore: line("Let's explore\nFesko Reza"),
});

const trainQuestion = line('Matt, would you like\nto enjoy toy train ride?');
export const trainQuestions = book('text164', { question: trainQuestion, again: trainQuestion });

export const okLine = still('text103', {
  words: text('Ok', { size: 40, colour: INK }, at(13.8, -24)),
  bubble: part(textbox, at(15.8, -1.6, [0.789, 1.006])),
});

/** Velka's small bubble. */
const short = (word: string) => text(word, { size: 20, colour: INK }, at(2.65, -3));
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
  /** Where the tip of the tail comes from and goes back to, beside the speaker's mouth, and where it stands. */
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
