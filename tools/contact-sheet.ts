/** `npm run contact-sheet -- OUT.png ID...` puts rendered pictures side by side, for the eye; a sheet's name stands for all its pictures. */
import { readdirSync, readFileSync } from 'node:fs';
import sharp from 'sharp';

/**
 * Turns the names into picture ids, shrinks the pictures to fit square cells and writes the grid
 * as one PNG. Tiles and captions are placed by the same index into ids, which keeps them together.
 */
const [out = 'contact-sheet.png', ...wanted] = process.argv.slice(2);
/**
 * A sheet gives the ids of its groups that carry data-cut after the id; any other name is taken as
 * an id itself.
 */
const ids = wanted.flatMap((name) =>
  readdirSync('art').includes(`${name}.svg`)
    ? [...readFileSync(`art/${name}.svg`, 'utf8').matchAll(/<g\s[^>]*id="([^"]*)"[^>]*data-cut/g)].map((m) => m[1]!)
    : [name],
);
const cell = 200;
const columns = Math.min(8, ids.length);
/**
 * With ten ids, the last (i = 9) lands in column 1, row 1, at 205, 205. The 26 pixels spared in
 * height leave room for the caption.
 */
const tiles = await Promise.all(
  ids.map(async (id, i) => ({
    input: await sharp(`www/images/${id}.webp`)
      .resize(cell - 10, cell - 26, { fit: 'inside', withoutEnlargement: true })
      .toBuffer(),
    left: (i % columns) * cell + 5,
    top: Math.floor(i / columns) * cell + 5,
  })),
);
const names = ids
  .map(
    (id, i) =>
      `<text x="${(i % columns) * cell + 5}" y="${Math.floor(i / columns) * cell + cell - 8}" font-size="13">${id}</text>`,
  )
  .join('');
const size = { width: columns * cell, height: Math.ceil(ids.length / columns) * cell };
await sharp({ create: { ...size, channels: 4, background: '#cfe6dc' } })
  .composite([
    ...tiles,
    {
      input: Buffer.from(
        `<svg xmlns="http://www.w3.org/2000/svg" width="${size.width}" height="${size.height}">${names}</svg>`,
      ),
      left: 0,
      top: 0,
    },
  ])
  .png()
  .toFile(out);
