/*
 * Draws an L-shaped thing with a halo on a real canvas and reads single pixels back to measure how
 * far the halo reaches.
 */
import { expect, test } from 'vitest';
import { at, halo, part, shape, still } from '../../display';
import { newCanvas } from '../../tools/canvas';
import { shown } from '../support/shown';

test('a halo follows the outline of a thing closely, and all behind it stays clear', () => {
  const corner = still('corner', { thing: shape('M-40 -40h80v20h-60v60h-20z', '#000'), halo });
  const { clip } = shown(still('scene', { corner: part(corner, at(100, 100)) }).create());
  const ctx = newCanvas(200, 200).getContext('2d');
  clip.draw(ctx as never, 1, 0, 0, 1, 0, 0, 1);
  const across = (x: number) => ctx.getImageData(x, 120, 1, 1).data[3]! / 255;
  // At y 120 the upright leg covers x 60 to 80; these points lie 3 outside it, the next two 12.
  for (const beside of [57, 83]) expect(across(beside)).toBeGreaterThan(0.5);
  for (const further of [48, 92]) expect(across(further)).toBe(0);
});
