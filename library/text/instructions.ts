/** What the screen before each of the first four levels tells the player; a paragraph a frame. */
import { at, type Parts, text } from '../core';

/** The colours of whatever instructs the player. */
export const HEADING = '#993300';
export const WORDING = '#003333';

const PARAGRAPHS = [
  'Hurray! Grandpa is taking everyone to the\nFesko Reza. Can you wake up Duro Velka\nand get her ready in time?',
  'Mealtime! Feed the children before the family\nleaves for the Fesko Reza. Serve Velka and Matt\nhealthy food. Bring each of them what they\nask for until both are full.',
  'Welcome! The family is at the Fesko Reza.\nWhile Grandpa gets the entry tickets, can you take\ncare of Duro Velka and Matt and give each child\nwhat they need?',
  'Enjoy the fair! Take Duro Velka and Matt to the\ntoy train, the snacks, the strength tester, the\nwater gun and all the other fun of the Fesko Reza.\nPlease grant every wish of Velka, so that\nshe stays cheerful all day long.',
];

const SIZE = 20.3;
const ROW = 26.9;
/** The middle of the panel, and of the first row. */
const [x, y] = [408, 224.9];

export const levelParagraphs: Parts = Object.fromEntries(
  PARAGRAPHS.map((words, level) => {
    const rows = words.split('\n').length;
    const look = { size: SIZE, leading: ROW / SIZE, colour: WORDING };
    return [`paragraph${level + 1}`, text(words, look, at(x, y + (ROW * (rows - 1)) / 2)).on(level)];
  }),
);
