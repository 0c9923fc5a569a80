/** Lends the browser's drawing to Node: the engine then draws and hit-tests as it does on the page. */
import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join } from 'node:path';
import { Canvas, GlobalFonts, Image, Path2D } from '@napi-rs/canvas';
import { pictures } from '../display';
import { PICTURES } from '../library/core/pictures';

// Importing this module already sets the drawing globals and registers the font; the pictures come
// only once loadPictures is awaited. It fills the same pictures store that the page's display code
// uses.
Object.assign(globalThis, { Path2D, OffscreenCanvas: Canvas });

const require = createRequire(import.meta.url);
GlobalFonts.registerFromPath(require.resolve('@expo-google-fonts/fredoka/700Bold/Fredoka_700Bold.ttf'), 'Fredoka');

export async function loadPictures(folder = join(import.meta.dirname, '../www/images')) {
  await Promise.all(
    Object.entries(PICTURES).map(async ([id, [width, height]]) => {
      const image = new Image();
      image.src = readFileSync(join(folder, `${id}.webp`));
      // Decoding is awaited before the picture is added, so whoever awaits loadPictures can draw
      // at once. Width and height come from PICTURES, not from the file.
      await image.decode();
      pictures.add(id, image as unknown as HTMLImageElement, width, height);
    }),
  );
}

export const newCanvas = (width: number, height: number) => new Canvas(width, height);
