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

/** Makes the browser paint what it has put off. */
const flush = (ctx: CanvasRenderingContext2D) => ctx.getImageData(0, 0, 1, 1);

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
      // else the browser would not paint at all what lies under a second backdrop
      if (what !== drawn[0]![2] && what[3] >= ctx.canvas.width) flush(ctx);
      ctx.globalAlpha = alpha;
      ctx.setTransform(a, b, c, d, e, f);
      ctx.drawImage(...what);
    }
  };
  return { pictures: drawn.length, draw };
}

/** Milliseconds of a drawing of the scene as it stands, and of its bare pictures: the calmer of two rounds. */
function weigh() {
  const { stage } = window.joyloop;
  const ctx = stage.canvas.getContext('2d')!;
  const time = (draw: () => void) => {
    const start = performance.now();
    draw();
    flush(ctx);
    return performance.now() - start;
  };
  const { pictures, draw } = barePictures(ctx);
  const rounds = [1, 2].map(() => ({ pictures, bare: time(draw), drawing: time(() => stage.draw()) }));
  return rounds.sort((one, other) => one.bare + one.drawing - other.bare - other.drawing)[0]!;
}

let weights: { tick: number; pictures: number; drawing: number; bare: number }[] = [];

/** From now on every tick is timed, and the scene is weighed after it. */
export function weighTicks() {
  const { stage } = window.joyloop;
  const { tick } = stage;
  stage.tick = () => {
    const start = performance.now();
    tick.call(stage);
    if (stage.manual) weights.push({ tick: performance.now() - start, ...weigh() });
  };
}

/** The means since it was last asked. */
export function meanWeights() {
  const all = weights;
  weights = [];
  const mean = (of: keyof (typeof all)[0]) => all.reduce((sum, weight) => sum + weight[of], 0) / all.length;
  return { tick: mean('tick'), pictures: mean('pictures'), drawing: mean('drawing'), bare: mean('bare') };
}

/** Counts what the stage does; the returned function ends that and tells. */
function count(work: 'tick' | 'draw') {
  const { stage } = window.joyloop;
  const original = stage[work];
  let times = 0;
  stage[work] = () => {
    original.call(stage);
    times++;
  };
  return () => {
    stage[work] = original;
    return times;
  };
}

/** Lets the game run by itself for a while, and tells its ticks and drawings a second. */
export async function run(seconds: number) {
  const { stage } = window.joyloop;
  const frame = () => new Promise(requestAnimationFrame);
  const start = await frame();
  const [ticks, drawings] = [count('tick'), count('draw')];
  stage.manual = false;
  let passed = 0;
  while (passed < seconds) passed = ((await frame()) - start) / 1000;
  stage.manual = true;
  return { ticks: ticks() / passed, drawings: drawings() / passed };
}
