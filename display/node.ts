import type { Clip } from './clip';
import { at, matrixOf, numbers, ROW, SCALE_X, SCALE_Y, SIDEWAYS, type Spot, UPRIGHT, X, Y } from './spot';

export type Context = CanvasRenderingContext2D | OffscreenCanvasRenderingContext2D;

/** Anything on the stage. */
export abstract class Node {
  parent: Clip | null = null;
  /** The name under which its parent holds it. */
  name = '';
  /** On display in the present frame of its parent. */
  present = false;
  visible = true;
  alpha = 1;
  /** Takes presses, on itself and all it holds. What is not pressable lets presses through. */
  pressable = false;
  /** Where it counts as being although it shows nothing there, in its own units. */
  unseen: ((x: number, y: number) => boolean) | undefined;
  /** Never shown mirrored, whatever its parents are: lettering has to run from left to right. */
  readable = false;

  a = 1;
  b = 0;
  c = 0;
  d = 1;
  e = 0;
  f = 0;
  private spot: number[] = numbers(at(0, 0));

  place(spot: Spot) {
    this.spot = numbers(spot);
    this.alpha = spot.alpha ?? 1;
    this.settle();
  }

  private settle() {
    [this.a, this.b, this.c, this.d, this.e, this.f] = matrixOf(this.spot);
  }

  private set(index: number, value: number) {
    this.spot[index] = value;
    this.settle();
  }

  get x() {
    return this.spot[X]!;
  }
  set x(value) {
    this.set(X, value);
  }
  get y() {
    return this.spot[Y]!;
  }
  set y(value) {
    this.set(Y, value);
  }
  get scaleX() {
    return this.spot[SCALE_X]!;
  }
  set scaleX(value) {
    this.set(SCALE_X, value);
  }
  get scaleY() {
    return this.spot[SCALE_Y]!;
  }
  set scaleY(value) {
    this.set(SCALE_Y, value);
  }
  get turn() {
    return this.spot[UPRIGHT]!;
  }
  set turn(value) {
    this.spot[UPRIGHT] = value;
    this.set(SIDEWAYS, value);
  }

  /** Places it as a baked table says: what moves on a timeline is placed by it alone. */
  placeFrom(table: Float32Array, frame: number) {
    const i = frame * ROW;
    this.a = table[i]!;
    this.b = table[i + 1]!;
    this.c = table[i + 2]!;
    this.d = table[i + 3]!;
    this.e = table[i + 4]!;
    this.f = table[i + 5]!;
    this.alpha = table[i + 6]!;
  }

  /** Draws it in a parent that has the given matrix and opacity on the canvas. */
  draw(ctx: Context, a: number, b: number, c: number, d: number, e: number, f: number, alpha: number) {
    const opacity = alpha * this.alpha;
    if (!this.visible || opacity <= 0) return;
    const { a: ka, b: kb, c: kc, d: kd, e: ke, f: kf } = this;
    let ma = a * ka + c * kb;
    let mb = b * ka + d * kb;
    const mc = a * kc + c * kd;
    const md = b * kc + d * kd;
    if (this.readable && ma * md < mb * mc) {
      ma = -ma;
      mb = -mb;
    }
    this.paint(ctx, ma, mb, mc, md, a * ke + c * kf + e, b * ke + d * kf + f, opacity);
  }

  /** Draws its content; the matrix is its own on the canvas. */
  abstract paint(ctx: Context, a: number, b: number, c: number, d: number, e: number, f: number, alpha: number): void;

  /** Whether the point, in its own units, lies on what it shows. */
  abstract covers(x: number, y: number): boolean;

  /** The same, its unseen pad included. */
  reaches(x: number, y: number): boolean {
    return this.unseen?.(x, y) || this.covers(x, y);
  }

  /** The same for a point in its parent's units. */
  isUnder(x: number, y: number): boolean {
    if (!this.visible || this.alpha <= 0) return false;
    const [px, py] = this.inside(x, y);
    return this.reaches(px, py);
  }

  /** A point of the parent in the node's own units. */
  inside(x: number, y: number): [x: number, y: number] {
    const { a, b, c, d, e, f } = this;
    const size = a * d - b * c;
    if (!size) return [Number.NaN, Number.NaN];
    return [(d * (x - e) - c * (y - f)) / size, (a * (y - f) - b * (x - e)) / size];
  }

  /** A point of the stage in the node's own units. */
  fromStage(x: number, y: number): [x: number, y: number] {
    return this.inside(...(this.parent ? this.parent.fromStage(x, y) : ([x, y] as [number, number])));
  }

  /** Where its origin is on the stage at present, also when a timeline moves it. */
  onStage(): [x: number, y: number] {
    let [x, y] = [0, 0];
    for (let node: Node | null = this; node; node = node.parent)
      [x, y] = [node.a * x + node.c * y + node.e, node.b * x + node.d * y + node.f];
    return [x, y];
  }

  /** Whether a point of the stage lies on what it shows: the exact test for a press or a drop. */
  isAt(x: number, y: number): boolean {
    return this.visible && this.reaches(...this.fromStage(x, y));
  }

  remove() {
    this.parent?.take(this);
  }
}
