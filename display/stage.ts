import { Group, Tween } from '@tweenjs/tween.js';
import { type Clip, welcomeArrivals } from './clip';
import { Fingers } from './fingers';
import type { Node } from './node';

export const WIDTH = 800;
export const HEIGHT = 480;
export const TICKS_A_SECOND = 24;
const TICK = 1000 / TICKS_A_SECOND;
/** After a long break the game goes on where it stood, it does not hurry after the clock. */
const MOST_TICKS_AT_ONCE = 12;
/** Two presses within so many milliseconds, and as near to each other on the stage, are a double tap. */
const DOUBLE_TAP = 333;
const SAME_SPOT = 60;

export class Pointer {
  /** Set by whoever did something with it. A double tap does one thing: its second half counts for nothing then. */
  hasActed = false;
  /** Set by what waits for more than a press: a button that is held, a thing to stroke. */
  isMeant = false;
  private found: Node | undefined | null = null;

  constructor(
    readonly x: number,
    readonly y: number,
    private readonly root: Clip,
  ) {}

  /** The topmost pressable thing there, as it was when first asked. */
  get target(): Node | undefined {
    if (this.found === null) this.found = this.root.pressed(this.x, this.y);
    return this.found;
  }
}

type PointerEvents = 'press' | 'move' | 'release';

/** The picture area of the page: it keeps the time, draws, and says what is pressed. */
export class Stage {
  /** Milliseconds that have passed on the stage. */
  time = 0;
  private lag = 0;
  private last: number | undefined;
  private stale = true;
  private readonly tweens = new Group();
  private readonly listeners = { press: new Set<Listener>(), move: new Set<Listener>(), release: new Set<Listener>() };
  private readonly ctx: CanvasRenderingContext2D;
  private readonly fingers = new Fingers();
  /** Where and when the pointer last did something. */
  private deed = { x: 0, y: 0, time: -Infinity };
  /** Whether the last press was the rest of a double tap, of which the first had already done something there. */
  private isDouble = false;

  constructor(
    readonly canvas: HTMLCanvasElement,
    readonly root: Clip,
  ) {
    this.ctx = canvas.getContext('2d')!;
    root.present = true;
    canvas.addEventListener('pointerdown', (event) => this.point('press', event));
    canvas.addEventListener('pointermove', (event) => this.point('move', event));
    canvas.addEventListener('pointerup', (event) => this.point('release', event));
    canvas.addEventListener('pointercancel', ({ pointerId }) => this.fingers.cancel(pointerId));
  }

  private point(kind: PointerEvents, event: PointerEvent) {
    if (event.pointerType === 'touch' && !this.fingers[kind](event)) return;
    const box = this.canvas.getBoundingClientRect();
    const x = ((event.clientX - box.left) / box.width) * WIDTH;
    const y = ((event.clientY - box.top) / box.height) * HEIGHT;
    this.stale = true;
    const { deed, time } = this;
    if (kind === 'press')
      this.isDouble = time - deed.time < DOUBLE_TAP && Math.hypot(x - deed.x, y - deed.y) < SAME_SPOT;
    if (kind !== 'move' && this.isDouble) return;
    const pointer = new Pointer(x, y, this.root);
    for (const listener of [...this.listeners[kind]]) listener(pointer);
    if (pointer.hasActed) this.deed = { x, y, time };
    if (pointer.hasActed || pointer.isMeant) this.fingers.finds(event);
  }

  /** Listens until the returned function is called. */
  on(kind: PointerEvents, listener: Listener): () => void {
    this.listeners[kind].add(listener);
    return () => this.listeners[kind].delete(listener);
  }

  /** A tween on the stage's own time. */
  tween<T extends object>(target: T): Tween<T> {
    const tween = new Tween(target);
    const start = tween.start.bind(tween);
    tween.start = (time = this.time, override) => {
      this.tweens.add(tween);
      return start(time, override);
    };
    return tween;
  }

  private pass(milliseconds: number) {
    this.time += milliseconds;
    const moving = this.tweens.getAll();
    if (moving.length) {
      this.tweens.update(this.time);
      this.tweens.remove(...moving.filter((tween) => !tween.isPlaying()));
      this.stale = true;
    }
  }

  /** One tick of all timelines. */
  tick() {
    this.root.tick();
    welcomeArrivals();
    this.stale = true;
  }

  /** Lets the time of so many ticks go by at once, for tests. */
  step(ticks = 1) {
    for (let i = 0; i < ticks; i++) {
      this.pass(TICK);
      this.tick();
    }
    this.draw();
  }

  /** Runs with the display: as many ticks as are due, then one drawing. */
  start() {
    const frame = (now: number) => {
      requestAnimationFrame(frame);
      const passed = Math.min(now - (this.last ?? now), MOST_TICKS_AT_ONCE * TICK);
      this.last = now;
      this.onFrame?.(passed);
      if (this.manual) return;
      this.lag += passed;
      this.pass(passed);
      while (this.lag >= TICK) {
        this.lag -= TICK;
        this.tick();
      }
      if (this.stale) this.draw();
    };
    requestAnimationFrame(frame);
  }

  /** Told the time between two drawings of the display. */
  onFrame: ((milliseconds: number) => void) | undefined;

  /** Time stands still but for `step`. */
  manual = false;

  resize(width: number, height: number) {
    this.canvas.width = width;
    this.canvas.height = height;
    this.draw();
  }

  draw() {
    welcomeArrivals(); // a press may have brought them on display since the last tick
    const { ctx, canvas } = this;
    ctx.resetTransform();
    ctx.clearRect(0, 0, canvas.width, canvas.height);
    this.root.draw(ctx, canvas.width / WIDTH, 0, 0, canvas.height / HEIGHT, 0, 0, 1);
    this.stale = false;
  }
}

type Listener = (pointer: Pointer) => void;
