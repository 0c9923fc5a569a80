/**
 * Plays a level without a browser and writes a film strip of it, for the eye.
 *
 *   npm run film -- LEVEL                          tells at which tick each wish comes and each sound starts
 *   npm run film -- LEVEL --ticks 200-260/4        a picture every 4 ticks; several runs and single ticks with commas
 *   npm run film -- LEVEL --do "wait 90; tap 75 300; wait 40; shot"     played by hand instead of by its answers
 *
 * --do      wait N, tap X Y, down X Y, move X Y, up, stroke X Y X Y ... (8 ticks from each point to the next), shot
 * --crop    x,y,width,height of the stage
 * --scale   size of the drawing, 1 if left out
 * --seed    another run of luck
 * --mouse   played with the mouse, not with a finger
 * --out     the file, film.png if left out
 */
import { writeFileSync } from 'node:fs';
import { parseArgs } from 'node:util';
import { answersOf, type Point } from '../tests/support/hands';
import { gameOnTable } from '../tests/support/table';
import { newCanvas } from './canvas';

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    ticks: { type: 'string' },
    do: { type: 'string' },
    crop: { type: 'string', default: '0,0,800,480' },
    scale: { type: 'string', default: '1' },
    seed: { type: 'string', default: '1' },
    mouse: { type: 'boolean', default: false },
    out: { type: 'string', default: 'film.png' },
  },
});

let luck = Number(values.seed) * 1_234_567;
Math.random = () => {
  luck = (luck * 16807) % 2147483647;
  return luck / 2147483647;
};

const level = Number(positionals[0]);
const scale = Number(values.scale);
const [left, top, width, height] = values.crop.split(',').map((n) => Number(n) * scale) as [
  number,
  number,
  number,
  number,
];
const wanted = new Set(
  values.ticks?.split(',').flatMap((run) => {
    const [from = 0, to = from, step = 1] = run.split(/[-/]/).map(Number);
    return Array.from({ length: Math.floor((to - from) / step) + 1 }, (_, i) => from + i * step);
  }),
);

const { hands, page, game, heard } = await gameOnTable(values.mouse ? 'mouse' : 'finger');
const shots: ReturnType<typeof newCanvas>[] = [];
let now = 0;
let wishes: string[] = [];

function shoot() {
  const shot = newCanvas(width, height);
  const ctx = shot.getContext('2d');
  page.stage.root.draw(ctx as never, scale, 0, 0, scale, -left, -top, 1);
  ctx.resetTransform();
  Object.assign(ctx, { globalAlpha: 1, font: '14px Fredoka', strokeStyle: '#fff', fillStyle: '#000', lineWidth: 3 });
  ctx.strokeText(`${now}`, 24, 14);
  ctx.fillText(`${now}`, 24, 14);
  shots.push(shot);
}

function tell() {
  const news = [...game.openWishes().filter((wish) => !wishes.includes(wish)), ...new Set(heard.splice(0))];
  wishes = game.openWishes();
  if (news.length) console.log(now, news.join(' '));
}

const tick = page.stage.tick.bind(page.stage);
page.stage.tick = () => {
  tick();
  if (wanted.has(++now)) shoot();
  if (!values.ticks && !values.do) tell();
};

/** From each corner to the next in even steps. */
const along = (corners: number[]) =>
  Array.from({ length: (corners.length / 2 - 1) * 8 + 1 }, (_, i): Point => {
    const [x0 = 0, y0 = 0, x1 = x0, y1 = y0] = corners.slice(Math.floor(i / 8) * 2);
    return [x0 + ((x1 - x0) * (i % 8)) / 8, y0 + ((y1 - y0) * (i % 8)) / 8];
  });

const deeds: Record<string, (...numbers: number[]) => unknown> = {
  wait: (ticks) => hands.wait(ticks),
  tap: (x, y) => hands.press([x, y]),
  down: (x, y) => hands.down([x, y]),
  move: (x, y) => hands.move([x, y]),
  up: () => hands.up(),
  stroke: (...corners) => hands.stroke(along(corners)),
  shot: shoot,
};

await hands.enter(level);
if (values.do)
  for (const [deed, ...numbers] of values.do.split(';').map((words) => words.trim().split(/\s+/))) {
    if (!deeds[deed!]) throw new Error(`--do doesn't know "${deed}"`);
    await deeds[deed!]!(...numbers.map(Number));
  }
else {
  await hands.playLevel(await answersOf(level)).catch((error: Error) => console.error(error.message));
  console.log(now, 'the end');
  await hands.wait(Math.max(0, ...[...wanted].map((tick) => tick - now)));
}

if (shots.length) {
  const columns = Math.min(shots.length, Math.max(1, Math.floor(2000 / width)));
  const strip = newCanvas(width * columns, height * Math.ceil(shots.length / columns));
  for (const [i, shot] of shots.entries())
    strip.getContext('2d').drawImage(shot, (i % columns) * width, Math.floor(i / columns) * height);
  writeFileSync(values.out, await strip.encode('png'));
  console.log(`${values.out}: ${shots.length} pictures`);
}
