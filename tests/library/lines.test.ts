/*
 * Draws text onto a canvas and judges it by its pixels: mirrored lettering must match plain
 * lettering, and each spoken line must keep its distance from the edge of its bubble.
 */
import { expect, test } from 'vitest';
import { at, type Part, part, still, symbols, text } from '../../display';
import '../../library/text/lines';
import { loadPictures, newCanvas } from '../../tools/canvas';
import { shown } from '../support/shown';

const SIZE = 600;

function drawn(thing: Part) {
  // Every drawing makes a symbol of this name anew, so the former one is taken out first.
  symbols.delete('sheet');
  const { clip: sheet } = shown(still('sheet', { thing }).create());
  const ctx = newCanvas(SIZE, SIZE).getContext('2d');
  sheet.draw(ctx as never, 1, 0, 0, 1, 0, 0, 1);
  return ctx.getImageData(0, 0, SIZE, SIZE).data;
}

test('lettering reads the same in a mirror', () => {
  const word = still('word', { word: text('Let us go', { size: 60 }, at(0, 0)) });
  const [plain, mirrored] = [false, true].map((mirror) => drawn(part(word, at(300, 300, 1, { mirror }))));
  expect(mirrored!.every((value, i) => value === plain![i])).toBe(true);
});

test('every spoken line fits its bubble', async () => {
  await loadPictures();
  const tight: string[] = [];
  for (const name of ['text_Velka', 'text157', 'text164', 'text103', 'textboxVelka']) {
    const lines = symbols.get(name)!;
    for (let frame = 0; frame < lines.frames; frame++) {
      const pixels = drawn(part(lines, at(400, 300)).held(frame));
      for (let y = 0; y < SIZE; y += 5) {
        const row = Array.from({ length: SIZE }, (_, x) => {
          const i = (y * SIZE + x) * 4;
          // Nearly opaque pixels belong to the bubble, and those with little blue among them count
          // as ink.
          return pixels[i + 3]! < 200 ? 'outside' : pixels[i + 2]! < 110 ? 'ink' : 'bubble';
        });
        const [first, last] = [row.indexOf('ink'), row.lastIndexOf('ink')];
        // The narrower side counts: a bubble from 100 to 300 with ink from 130 to 295 has a margin
        // of 5.
        const margin = Math.min(
          first - row.findIndex((x) => x !== 'outside'),
          row.findLastIndex((x) => x !== 'outside') - last,
        );
        // A row without ink has first at -1 and must not be judged by its margin.
        if (first >= 0 && margin < 8) {
          tight.push(`${name} ${frame}: ${margin}`);
          break;
        }
      }
    }
  }
  expect(tight).toEqual([]);
});
