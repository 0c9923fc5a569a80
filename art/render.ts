/**
 * Renders the drawings in art/ to www/images/ and writes down what there is in library/core/pictures.ts.
 *
 *   npm run art              all sheets that changed since the last time
 *   npm run art -- matt      only sheets whose name contains "matt", even if unchanged
 *
 * A picture is a group `<g id="PICTURE" data-cut="x y w h" data-size="WxH">` of a sheet. `data-cut` is the part of the
 * group's own coordinates that becomes the file, `data-size` the size at which the game places it. `data-density="2"`
 * makes a file with twice as many pixels each way: enough for two or a little more to each stage pixel that it ever
 * covers. `data-file="name.png"` sends it elsewhere in www/ and out of the game's list.
 * A sheet may use the art of another: `<use href="grandpa.svg#a-torso"/>`.
 */
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { availableParallelism } from 'node:os';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { renderAsync } from '@resvg/resvg-js';
import sharp from 'sharp';

interface Picture {
  id: string;
  sheet: string;
  cut: number[];
  size: [number, number];
  density: number;
  file?: string;
}

/** What the pictures of a sheet are made of. */
interface Art {
  styles: string;
  elements: Map<string, string>;
}

const root = join(dirname(fileURLToPath(import.meta.url)), '..');
const images = join(root, 'www/images');
const listFile = join(root, 'library/core/pictures.ts');
const stampFile = join(images, '.stamps.json');
const fontFiles = [createRequire(import.meta.url).resolve('@expo-google-fonts/fredoka/700Bold/Fredoka_700Bold.ttf')];

const attribute = (tag: string, name: string) => new RegExp(`\\s${name}="([^"]*)"`).exec(tag)?.[1];

/** The text of a sheet, with the sheets whose art it uses. Their ids and classes get the sheet's name in front. */
function readSheet(file: string): string {
  const svg = readFileSync(join(root, 'art', file), 'utf8').replace(/<!--[\s\S]*?-->/g, '');
  const used = [...svg.matchAll(/href="([\w-]+)\.svg#([^"]+)"/g)];
  const lent = [...new Set(used.map(([, sheet]) => sheet!))].map((sheet) => {
    const ids = new Set(used.filter((use) => use[1] === sheet).map(([, , id]) => id));
    return readSheet(`${sheet}.svg`)
      .replace(/<g\s[^>]*>/g, (tag) => (ids.has(attribute(tag, 'id')) ? byItself(tag) : tag))
      .replace(/^[\s\S]*?<svg[^>]*>|<\/svg>\s*$|\sdata-\w+="[^"]*"/g, '')
      .replace(/\.(?=[a-z][\w-]*[\s,{.:>])(?=[^<>]*<\/style>)/gi, `.${sheet}-`)
      .replace(/\sclass="([^"]*)"/g, (_, names: string) => ` class="${names.replace(/[^\s]+/g, `${sheet}-$&`)}"`)
      .replace(/(\sid="|href="#|url\(#)/g, `$1${sheet}-`);
  });
  return svg
    .replace(/(href=")([\w-]+)\.svg#/g, '$1#$2-')
    .replace(/<svg[^>]*>/, (tag) => `${tag}<defs>${lent.join('')}</defs>`);
}

/** A group as it is outside the assembled figure: shown, and a picture in its own coordinates. */
const byItself = (tag: string) =>
  tag
    .replace(/\sdisplay="[^"]*"/, '')
    .replace(/\stransform="[^"]*"/, (place) => (tag.includes('data-cut') ? '' : place));

function picturesOf(sheet: string, svg: string): Picture[] {
  return [...svg.matchAll(/<g\s[^>]*data-cut="[^>]*>/g)].map(([tag]) => {
    const id = attribute(tag, 'id');
    const cut = (attribute(tag, 'data-cut') ?? '')
      .trim()
      .split(/[\s,]+/)
      .map(Number);
    const size = (attribute(tag, 'data-size') ?? '').split('x').map(Number);
    if (!id || cut.length !== 4 || size.length !== 2 || [...cut, ...size].some(Number.isNaN))
      throw new Error(`${sheet}: unclear picture ${tag}`);
    const density = Number(attribute(tag, 'data-density') ?? 1);
    const file = attribute(tag, 'data-file');
    return { id, sheet, cut, size: [size[0]!, size[1]!], density, file };
  });
}

/** The text of every element of a sheet that has an id. */
function elementsOf(svg: string): Map<string, string> {
  const elements = new Map<string, string>();
  const open: RegExpExecArray[] = [];
  for (const tag of svg.matchAll(/<[^>]*>/g)) {
    const closes = tag[0].startsWith('</');
    if (!closes) open.push(tag);
    if (!closes && !tag[0].endsWith('/>')) continue;
    const start = open.pop()!;
    const id = attribute(start[0], 'id');
    if (id && !elements.has(id)) elements.set(id, svg.slice(start.index, tag.index + tag[0].length));
  }
  return elements;
}

const usedBy = (svg = '') => [...svg.matchAll(/(?:href="|url\()#([^")]+)/g)].map(([, id]) => id!);

/** One picture of a sheet, where its cut begins, with only the art that it uses: the renderer reads all it is given. */
function cutOut({ styles, elements }: Art, { id, cut, size, density }: Picture): string {
  const needed = new Set([id, ...usedBy(styles)]);
  for (const name of needed) for (const used of usedBy(elements.get(name))) needed.add(used);
  const [own, ...used] = [...needed].map((name) => elements.get(name));
  return `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" width="${size[0] * density}" height="${size[1] * density}" viewBox="${cut.join(' ')}" preserveAspectRatio="none">${styles}<defs>${used.join('')}</defs>${own!.replace(/<g[^>]*>/, byItself)}</svg>`;
}

async function render(art: Art, picture: Picture) {
  const drawing = await renderAsync(cutOut(art, picture), {
    font: { fontFiles, loadSystemFonts: false, defaultFontFamily: 'Fredoka' },
  });
  const raw = { width: drawing.width, height: drawing.height, channels: 4 as const };
  const image = sharp(unpremultiplied(drawing.pixels), { raw });
  const file = join(root, 'www', picture.file ?? `images/${picture.id}.webp`);
  mkdirSync(dirname(file), { recursive: true });
  // Soft skies show every missing colour; in small pictures a palette is as good and takes the least room.
  if (picture.file ? file.endsWith('.webp') : picture.size[0] * picture.size[1] >= 800 * 480)
    return image.webp({ quality: 90, alphaQuality: 100, smartSubsample: true }).toFile(file);
  const inPalette = await image.png({ palette: true, quality: 95, effort: 7, dither: 0.6 }).toBuffer();
  return picture.file ? writeFileSync(file, inPalette) : sharp(inPalette).webp({ lossless: true }).toFile(file);
}

/** The renderer hands out colours multiplied by their opacity; image files want them plain. */
function unpremultiplied(pixels: Buffer): Buffer {
  for (let i = 0; i < pixels.length; i += 4) {
    const alpha = pixels[i + 3]!;
    if (alpha === 0 || alpha === 255) continue;
    for (let c = i; c < i + 3; c++) pixels[c] = Math.min(255, Math.round((pixels[c]! * 255) / alpha));
  }
  return pixels;
}

async function main() {
  const wanted = process.argv[2];
  mkdirSync(images, { recursive: true });
  const stamps: Record<string, string> = existsSync(stampFile) ? JSON.parse(readFileSync(stampFile, 'utf8')) : {};
  const self = readFileSync(fileURLToPath(import.meta.url), 'utf8');
  const all: Picture[] = [];
  const due: { art: Art; picture: Picture }[] = [];
  for (const sheet of readdirSync(join(root, 'art')).filter((name) => name.endsWith('.svg'))) {
    const svg = readSheet(sheet);
    const pictures = picturesOf(sheet, svg);
    all.push(...pictures);
    const stamp = createHash('sha1').update(self).update(svg).digest('hex');
    if (wanted ? !sheet.includes(wanted) : stamps[sheet] === stamp) continue;
    const art = { styles: svg.match(/<style[\s\S]*?<\/style>/g)?.join('') ?? '', elements: elementsOf(svg) };
    due.push(...pictures.map((picture) => ({ art, picture })));
    stamps[sheet] = stamp;
  }

  const seen = new Map<string, Picture>();
  for (const picture of all) {
    const other = seen.get(picture.id);
    if (other) throw new Error(`${picture.id} is drawn twice: in ${other.sheet} and in ${picture.sheet}`);
    seen.set(picture.id, picture);
  }

  if (due.length) console.log(`Rendering ${due.length} of ${all.length} pictures ...`);
  const queue = due.values();
  const workThrough = async () => {
    for (const { art, picture } of queue) await render(art, picture);
  };
  await Promise.all(Array.from({ length: availableParallelism() }, workThrough));

  const game = all.filter((picture) => !picture.file).sort((a, b) => (a.id < b.id ? -1 : 1));
  const files = new Set(game.map(({ id }) => `${id}.webp`));
  for (const file of readdirSync(images)) if (/^[^.]/.test(file) && !files.has(file)) rmSync(join(images, file));
  const list = game.map(({ id, size }) => `  ${/^[a-z_]\w*$/i.test(id) ? id : `'${id}'`}: [${size.join(', ')}],\n`);
  const text = `// Written by \`npm run art\`: every picture that is drawn, and the size at which the game places it.\nexport const PICTURES = {\n${list.join('')}} as const satisfies Record<string, readonly [number, number]>;\n\nexport type PictureId = keyof typeof PICTURES;\n`;
  if (!existsSync(listFile) || readFileSync(listFile, 'utf8') !== text) writeFileSync(listFile, text);
  writeFileSync(stampFile, JSON.stringify(stamps));
}

process.env.UV_THREADPOOL_SIZE ??= String(availableParallelism()); // before the first drawing starts the pool
await main();
