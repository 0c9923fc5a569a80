/** Runs in the browser for `npm run bench`. */
import { loadImage } from '../boot/preload';
import { type Clip, Picture, pictures, Stage, still } from '../display';
import { VK_NormalFr } from '../library/characters/velka/front-poses';
import { PICTURES, type PictureId } from '../library/core/pictures';

const CLIPS = 300;
const ROUNDS = 200;

/** Milliseconds of one round. The last pixel is read so that nothing is put off. */
function time(ctx: CanvasRenderingContext2D, round: () => void) {
  const start = performance.now();
  for (let i = 0; i < ROUNDS; i++) {
    round();
    ctx.getImageData(0, 0, 1, 1);
  }
  return (performance.now() - start) / ROUNDS;
}

export async function measure() {
  const canvas = document.body.appendChild(document.createElement('canvas'));
  canvas.width = 1600;
  canvas.height = 960;
  const root = still('(bench)', {}).create();
  const stage = new Stage(canvas, root);
  const ctx = canvas.getContext('2d')!;
  const clips = () => [...root.all()].filter((node) => 'frame' in node).length;
  for (let i = 0; clips() < CLIPS; i++) {
    const girl = root.add(VK_NormalFr.create());
    girl.place({ x: 30 + ((i * 67) % 740), y: 60 + ((i * 41) % 300), scale: 0.4 });
    stage.tick();
    for (const node of (girl as Clip).all())
      if (node instanceof Picture && !pictures.entries.has(node.id)) {
        const [width, height, type] = PICTURES[node.id as PictureId];
        pictures.add(node.id, await loadImage(`images/${node.id}.${type}`), width, height);
      }
  }

  const drawn: [CanvasImageSource, number, number, DOMMatrix][] = [];
  const { drawImage } = ctx;
  ctx.drawImage = (image: CanvasImageSource, ...box: number[]) =>
    drawn.push([image, box[2]!, box[3]!, ctx.getTransform()]);
  stage.draw();
  ctx.drawImage = drawImage;
  const bare = () => {
    ctx.resetTransform();
    ctx.clearRect(0, 0, canvas.width, canvas.height);
    for (const [image, width, height, { a, b, c, d, e, f }] of drawn) {
      ctx.setTransform(a, b, c, d, e, f);
      ctx.drawImage(image, 0, 0, width, height);
    }
  };

  time(ctx, () => stage.tick()); // warm up
  time(ctx, bare);
  const tick = time(ctx, () => root.tick());
  const plain = time(ctx, bare);
  const frame = time(ctx, () => stage.draw());
  const ms = (value: number) => `${value.toFixed(2)} ms`;
  return `${clips()} clips, ${drawn.length} pictures: a tick ${ms(tick)}, a drawing ${ms(frame)}, the bare pictures ${ms(plain)} (${(frame / plain).toFixed(2)} times)`;
}
