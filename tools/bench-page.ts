/** Runs in the game's page for `npm run bench`, from before the game is loaded. */

performance.setResourceTimingBufferSize(10_000);

/** What had come over the line when the loading screen went. */
export let bytesBeforeWelcome = 0;
new MutationObserver(() => {
  if (!document.getElementById('preloader_velka')?.hidden) return;
  const files = performance.getEntries().filter((entry) => entry instanceof PerformanceResourceTiming);
  bytesBeforeWelcome ||= files.reduce((bytes, file) => bytes + file.encodedBodySize, 0);
}).observe(document, { subtree: true, attributeFilter: ['hidden'] });

export const bytesUnpacked = () =>
  [...window.joyloop.pictures.entries.values()].reduce((sum, { source }) => sum + source.width * source.height * 4, 0);

/** Counts and times what the stage does; the returned function ends that and tells. */
function watch(work: 'tick' | 'draw') {
  const { stage } = window.joyloop;
  const original = stage[work];
  const seen = { times: 0, milliseconds: 0 };
  stage[work] = () => {
    const start = performance.now();
    original.call(stage);
    seen.milliseconds += performance.now() - start;
    seen.times++;
  };
  return () => {
    stage[work] = original;
    return seen;
  };
}

let ticks: ReturnType<typeof watch>;

export function watchTicks() {
  ticks = watch('tick');
}

/** Milliseconds of a tick since `watchTicks`. */
export function meanTick() {
  const { times, milliseconds } = ticks();
  return milliseconds / times;
}

/** The pictures of the scene, and a drawing of nothing but them: no clips, shapes, masks, glows or lettering. */
function barePictures(ctx: CanvasRenderingContext2D) {
  const drawn: [DOMMatrix, number, Parameters<typeof ctx.drawImage>][] = [];
  const { drawImage } = ctx;
  ctx.drawImage = (...what: unknown[]) => drawn.push([ctx.getTransform().toJSON(), ctx.globalAlpha, what as never]);
  window.joyloop.stage.draw();
  ctx.drawImage = drawImage;
  const draw = () => {
    ctx.resetTransform();
    ctx.clearRect(0, 0, ctx.canvas.width, ctx.canvas.height);
    for (const [{ a, b, c, d, e, f }, alpha, what] of drawn) {
      ctx.globalAlpha = alpha;
      ctx.setTransform(a, b, c, d, e, f);
      ctx.drawImage(...what);
    }
  };
  return { pictures: drawn.length, draw };
}

/**
 * Milliseconds of a drawing of the scene as it stands, and of its bare pictures: the mean of the faster half of some
 * rounds. The best alone would not do: the clock counts tenths, and one lucky round would decide.
 */
export function weigh(rounds: number) {
  const { stage } = window.joyloop;
  const ctx = stage.canvas.getContext('2d')!;
  const time = (draw: () => void) => {
    const start = performance.now();
    draw();
    ctx.getImageData(0, 0, 1, 1); // so that nothing is put off
    return performance.now() - start;
  };
  const { pictures, draw } = barePictures(ctx);
  const times = Array.from({ length: rounds }, () => ({ bare: time(draw), drawing: time(() => stage.draw()) }));
  const calm = times.sort((one, other) => one.bare + one.drawing - other.bare - other.drawing).slice(0, rounds / 2);
  const mean = (of: 'bare' | 'drawing') => calm.reduce((sum, round) => sum + round[of], 0) / calm.length;
  return { pictures, drawing: mean('drawing'), bare: mean('bare') };
}

/** Lets the game run by itself for a while, and tells its ticks and drawings a second. */
export async function run(seconds: number) {
  const { stage } = window.joyloop;
  const frame = () => new Promise(requestAnimationFrame);
  const start = await frame();
  const [ticks, drawings] = [watch('tick'), watch('draw')];
  stage.manual = false;
  let passed = 0;
  while (passed < seconds) passed = ((await frame()) - start) / 1000;
  stage.manual = true;
  return { ticks: ticks().times / passed, drawings: drawings().times / passed };
}
