/** What the screen before each of the first four levels tells the player; a paragraph a frame. */
import { at, type Parts, text } from '../core';

const PARAGRAPHS = [
  'Hurray! Grandpa is taking everyone to the Fesko Reza.\nCan you wake up Duro Velka and\nget her ready in time?',
  'Mealtime! Feed the children before the family leaves\nfor the Fesko Reza. Serve Velka and Matt healthy food.\nBring each of them what they ask for until\nboth are full.',
  'Welcome! The family is at the Fesko Reza.\nWhile Grandpa gets the entry tickets, can you take\ncare of Duro Velka and Matt and give each child\nwhat they need?',
  'Enjoy the fair! Take Duro Velka and Matt to the toy\ntrain, the snacks, the strength tester, the water gun\nand all the other fun of the Fesko Reza. Please grant\nevery wish of Velka, so that she stays\ncheerful all day long.',
];

const SIZE = 20.3;
const ROW = 26.9;
/** The middle of the panel, and of the first row. */
const [x, y] = [408, 224.9];

export const levelParagraphs: Parts = Object.fromEntries(
  PARAGRAPHS.map((words, level) => {
    const rows = words.split('\n').length;
    const look = { size: SIZE, leading: ROW / SIZE, colour: '#003333' };
    return [`paragraph${level + 1}`, text(words, look, at(x, y + (ROW * (rows - 1)) / 2)).on(level)];
  }),
);
