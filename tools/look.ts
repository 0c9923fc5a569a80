/**
 * Writes a PNG of a symbol, for the eye.
 *
 *   npm run look -- SYMBOL [--label L] [--frame N[,N...]] [--scale S] [--part a.b=LABEL] [--stage] [--out FILE]
 *
 * --frame   how many ticks later (after the label was entered); several are laid side by side
 * --scale   size of the drawing, 2 if left out
 * --part    sends a named part inside to a label or frame first, e.g. --part velka2=normal1 (may be repeated)
 * --stage   cuts to the stage, 800 by 480, for scenes and screens
 */
import { writeFileSync } from 'node:fs';
import { parseArgs } from 'node:util';
import { type Clip, still, symbols, welcomeArrivals } from '../display';
import { loadPictures, newCanvas } from './canvas';
import { loadLibrary } from './library';

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    label: { type: 'string' },
    frame: { type: 'string', default: '0' },
    scale: { type: 'string', default: '2' },
    part: { type: 'string', multiple: true, default: [] },
    stage: { type: 'boolean', default: false },
    out: { type: 'string' },
  },
});

const name = positionals[0];
const [broken] = await Promise.all([loadLibrary(), loadPictures()]);
const symbol = symbols.get(name ?? '');
if (!symbol) {
  for (const line of broken) console.error(line);
  const near = [...symbols.keys()].filter((key) => key.toLowerCase().includes((name ?? '').toLowerCase()));
  console.error(`No symbol is called ${name}. There are: ${near.slice(0, 40).join(', ')}`);
  process.exit(1);
}

const scale = Number(values.scale);
const frames = values.frame.split(',').map(Number);
const side = 1000;
const root = still('(look)', {}).create();
root.present = true;
const clip = root.add(symbol.create());
const tick = () => {
  root.tick();
  welcomeArrivals();
};
const target = (key: string) => (Number.isNaN(Number(key)) ? key : Number(key));
tick();
if (values.label) clip.stopAt(target(values.label));
for (const wish of values.part) {
  const [path, label] = wish.split('=') as [string, string];
  const part = path.split('.').reduce((at, key) => (at as unknown as Record<string, Clip>)[key]!, clip);
  part.stopAt(target(label));
}
welcomeArrivals();

const shots: ReturnType<typeof newCanvas>[] = [];
for (let now = 0; shots.length < frames.length; now++) {
  if (frames.includes(now)) {
    const canvas = values.stage ? newCanvas(800 * scale, 480 * scale) : newCanvas(side * scale, side * scale);
    const origin = values.stage ? 0 : (side / 2) * scale;
    root.draw(canvas.getContext('2d') as never, scale, 0, 0, scale, origin, origin, 1);
    shots.push(canvas);
  }
  tick();
}

/** What is drawn in any of the shots, so that all are cut alike. */
function drawnBox() {
  const { width, height } = shots[0]!;
  if (values.stage) return { left: 0, top: 0, right: width, bottom: height };
  const box = { left: width, top: height, right: 0, bottom: 0 };
  for (const shot of shots) {
    const { data } = shot.getContext('2d').getImageData(0, 0, width, height);
    for (let i = 3; i < data.length; i += 4) {
      if (data[i]! < 3) continue;
      const x = ((i - 3) / 4) % width;
      const y = Math.floor(i / 4 / width);
      box.left = Math.min(box.left, x);
      box.right = Math.max(box.right, x + 1);
      box.top = Math.min(box.top, y);
      box.bottom = Math.max(box.bottom, y + 1);
    }
  }
  if (box.right <= box.left) throw new Error(`${name} shows nothing here`);
  return box;
}

const { left, top, right, bottom } = drawnBox();
const margin = values.stage ? 0 : 10;
const width = right - left + 2 * margin;
const height = bottom - top + 2 * margin;
const columns = Math.min(frames.length, Math.max(1, Math.floor(2000 / width)));
const picture = newCanvas(width * columns, height * Math.ceil(frames.length / columns));
const ctx = picture.getContext('2d');
ctx.fillStyle = '#dcefe6';
ctx.fillRect(0, 0, picture.width, picture.height);
shots.forEach((shot, i) => {
  const x = (i % columns) * width + margin;
  const y = Math.floor(i / columns) * height + margin;
  ctx.drawImage(shot, left, top, right - left, bottom - top, x, y, right - left, bottom - top);
});
const out = values.out ?? `${name}.png`;
writeFileSync(out, await picture.encode('png'));
const origin = values.stage
  ? ''
  : `, origin at ${Math.round((side / 2) * scale - left + margin)}, ${Math.round((side / 2) * scale - top + margin)}`;
console.log(
  `${out}: ${picture.width} x ${picture.height}${origin}; labels: ${[...symbol.labels.keys()].join(', ') || 'none'}; ${symbol.frames} frames`,
);
for (const line of broken) console.error(`(does not load: ${line})`);
