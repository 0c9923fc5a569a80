/**
 * `npm run bench [-- LEVEL ...]`: the figures of the published game, in Chromium at 800 by 480. Each level is played
 * with its answers and weighed at every tick; after each second that is its heaviest so far it runs by itself with the
 * processor slowed.
 */
import { mkdtempSync, rmSync, statSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { buildSync } from 'esbuild';
import { TICKS_A_SECOND } from '../display';
import { answersOf } from '../tests/support/hands';
import { Player } from '../tests/support/player';
import type * as Probe from './bench-page';
import { filesIn, serveFolder } from './bundle';
import { publish } from './publish';

/**
 * Lives in the page, not here: the bundled script hangs it on `window`, so it can be used just
 * inside functions given to `page.evaluate`.
 */
declare const probe: typeof Probe;

type Rates = Awaited<ReturnType<typeof Probe.run>>;

const SLOWED = 4;
const asked = process.argv.slice(2).map(Number);
const levels = asked.length ? asked : [1, 2, 3, 4, 5, 6, 7, 8, 9, 10];

const folder = mkdtempSync(join(tmpdir(), 'joyloop-'));
const bytes = await publish(folder);
const { url, stop } = await serveFolder(folder);
const [script] = buildSync({
  entryPoints: ['tools/bench-page.ts'],
  bundle: true,
  globalName: 'probe',
  footer: { js: 'window.probe = probe;' },
  write: false,
}).outputFiles;
/**
 * The probe goes in before the page loads, as it has to see the loading screen go to count the
 * bytes up to then. The address is passed because outside vitest there is none to inject.
 */
const player = await Player.sitDown('mouse', (page) => page.addInitScript(script!.text), url);
const { page } = player;
const device = await page.context().newCDPSession(page);

/**
 * Two seconds at the game's own pace with the processor slowed. The rate goes back to 1 before the
 * next second is weighed, or its milliseconds would be those of the slowed processor.
 */
async function runSlowed() {
  await device.send('Emulation.setCPUThrottlingRate', { rate: SLOWED });
  const rates = await page.evaluate(() => probe.run(2));
  await device.send('Emulation.setCPUThrottlingRate', { rate: 1 });
  return rates;
}

async function measure(level: number) {
  const answers = await answersOf(level);
  const isOn = async () => {
    const { scene, isOver } = await player.look();
    return scene === `Level${level}` && !isOver;
  };
  await player.enter(level);
  await page.waitForTimeout(500); // its music is unpacked, which holds the page up once
  let heaviest = { pictures: 0, drawing: 0, bare: 0 };
  const ticks: number[] = []; // the mean of each second
  const runs: Rates[] = [];
  while (await isOn()) {
    // About a second: `playOn` counts four ticks a round, while a press adds one more and a stroke
    // one for each point.
    await player.playOn(answers, TICKS_A_SECOND);
    const { tick, ...second } = await page.evaluate(() => probe.meanWeights());
    ticks.push(tick);
    // Seconds of 2, 3, 2.5 and 4 ms a drawing would give slowed runs after the first, second and
    // fourth.
    if (second.drawing > heaviest.drawing) {
      heaviest = second;
      const rates = await runSlowed();
      if (await isOn()) runs.push(rates); // not the rates of a change of scene
    }
    if (ticks.length > 600) throw new Error(`Level ${level} does not end`);
  }
  ticks.sort((a, b) => a - b);
  // The usual tick is the middle of the sorted means, the upper one when their number is even: of
  // four, index 2.
  return { level, usualTick: ticks[ticks.length >> 1]!, worstTick: ticks.at(-1)!, runs, ...heaviest };
}

const pace = (rates?: Rates) =>
  rates ? `${Math.round(rates.ticks)} ticks and ${Math.round(rates.drawings)} drawings a second` : 'not measured';
const ms = (value: number) => `${value.toFixed(2)} ms`;
const mb = (value: number) => `${(value / 1e6).toFixed(2)} MB`;

try {
  const onDisk = filesIn(join(folder, 'images')).reduce(
    (sum, file) => sum + statSync(join(folder, 'images', file)).size,
    0,
  );
  console.log(
    `${mb(await page.evaluate(() => probe.bytesBeforeWelcome))} before the welcome screen, ${mb(bytes)} in all`,
  );
  console.log(`Pictures: ${mb(onDisk)} on disk, ${mb(await page.evaluate(() => probe.bytesUnpacked()))} unpacked`);
  // Once for all levels, since each call wraps `stage.tick` again and a second one would weigh the
  // scene twice.
  await page.evaluate(() => probe.weighTicks());
  let most = { level: 0, drawing: 0 };
  for (const number of levels) {
    const { level, usualTick, worstTick, pictures, drawing, bare, runs } = await measure(number);
    // Sorts a copy, so that `runs.at(-1)` below is still the last run in time. With no runs
    // `lowest` is undefined, and `pace` tells that nothing was measured.
    const [lowest] = runs.toSorted((one, other) => one.drawings - other.drawings);
    console.log(`Level ${level}
  a tick: ${ms(usualTick)} in the usual second, ${ms(worstTick)} in the heaviest
  a drawing: ${ms(drawing)} in the heaviest second, ${(drawing / bare).toFixed(2)} times its ${Math.round(pictures)} bare pictures
  slowed ${SLOWED} times: ${pace(runs.at(-1))} in the last run; the lowest of ${runs.length}: ${pace(lowest)}`);
    if (drawing > most.drawing) most = { level, drawing };
  }
  console.log(`The heaviest scene is in level ${most.level}.`);
} finally {
  // The browser goes first, then the server it loads from, then the folder that is served, also
  // when a level throws.
  await player.standUp();
  await stop();
  rmSync(folder, { recursive: true });
}
