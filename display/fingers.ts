/** Who has found what the game waits for keeps the others out for so many milliseconds. */
const BUSY = 500;
/** A finger strokes when it goes twice as far as the one that plays, and so many pixels of the page more. */
const STROKE = 10;

interface Finger {
  x: number;
  y: number;
  /** How far it has gone since the last one came down. */
  way: number;
  /** When it was last on something that the game waits for. */
  found?: number;
}

/**
 * Which finger plays? A small child rests the heel of the hand on the glass, pats it with the whole hand, and holds the
 * device by it.
 *
 * - The one that has found what the game waits for. While none has, the one that came down last.
 * - Or one that strokes while the others rest.
 * - When it lifts, whatever is still down only holds the device, until it lifts too.
 */
export class Fingers {
  /** All that are down, but for those that only hold the device. */
  private readonly down = new Map<number, Finger>();
  private player: Finger | undefined;

  /** Whether the press counts. So with the next two. */
  press({ pointerId, clientX: x, clientY: y, timeStamp }: PointerEvent): boolean {
    for (const finger of this.down.values()) finger.way = 0;
    const finger = { x, y, way: 0 };
    this.down.set(pointerId, finger);
    // beside one that has found something it has to find something itself, and not at once
    if (this.player?.found !== undefined) return timeStamp - this.player.found >= BUSY;
    this.player = finger;
    return true;
  }

  move({ pointerId, clientX: x, clientY: y }: PointerEvent): boolean {
    const finger = this.down.get(pointerId);
    if (!finger) return false;
    // asked before this step is added: of two that go together, one is always told of first
    if (!this.player || finger.way > 2 * this.player.way + STROKE) this.player = finger;
    finger.way += Math.hypot(x - finger.x, y - finger.y);
    Object.assign(finger, { x, y });
    return finger === this.player;
  }

  /** A button hears the finger that holds it, even if another part of the hand has taken over. */
  release({ pointerId }: PointerEvent): boolean {
    const finger = this.down.get(pointerId);
    if (!finger) return false;
    const plays = finger === this.player;
    this.cancel(pointerId);
    if (plays) this.down.clear();
    return plays || finger.found !== undefined;
  }

  /** The device takes a touch back: it was a palm. */
  cancel(pointerId: number) {
    if (this.down.get(pointerId) === this.player) this.player = undefined;
    this.down.delete(pointerId);
  }

  /** What this finger did was what the game waits for. */
  finds({ pointerId, timeStamp }: PointerEvent) {
    const finger = this.down.get(pointerId);
    if (!finger) return;
    finger.found = timeStamp;
    this.player = finger;
  }
}
