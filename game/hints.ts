import type { Clip } from '../display';
import { G, type Side } from './state';

/** A side and what it waits for: `G.pickMe` is Grandpa who wants to be carried. */
export type Wish = `${Side}.${string}`;

/** What the hints need of a scene. */
export interface HintScene extends Clip {
  readonly hand1?: Clip;
  readonly bubbleH?: Bubble;
  readonly bubbleG?: Bubble;
  readonly bubbleU?: Bubble;
}

export interface Bubble extends Clip {
  readonly hint: Clip;
}

export const split = (wish: Wish) => [wish[0] as Side, wish.slice(2)] as const;

const DELAY = 30;

let scene: HintScene | undefined;

export function hintIn(next: HintScene | undefined) {
  scene = next;
}

const bubbleOf = (side: Side) => scene?.[`bubble${side}`];

/** Sends the pointing hand to one of its places; 0 hides it. */
export function point(place: number) {
  scene?.hand1?.stopAt(place);
}

/** From now on this side waits for this. No bubble tells it. */
export function await_(wish: Wish) {
  const [side, action] = split(wish);
  G[`nextAction${side}`] = action;
}

/** Lets a side wish for something: its bubble rises after a short while. */
export function raise(wish: Wish, bubble?: { x: number; y: number; mirror?: boolean }) {
  await_(wish);
  const [side] = split(wish);
  if (bubble) placeBubble(side, bubble);
  G[`showBubble${side}`] = true;
}

export function placeBubble(side: Side, { x, y, mirror }: { x: number; y: number; mirror?: boolean }) {
  const bubble = bubbleOf(side);
  if (bubble) Object.assign(bubble, { x, y, scaleX: Math.abs(bubble.scaleX) * (mirror ? -1 : 1) });
}

export const isAwaited = (wish: Wish) => G[`nextAction${split(wish)[0]}`] === split(wish)[1];

/** Whether the bubble with this wish is fully up. Only then can the wish be granted. */
export const isShown = (wish: Wish) => isAwaited(wish) && bubbleOf(split(wish)[0])?.label === 'canAct';

/** The side's wish has been taken up: bubble and hand go, nobody waits any more. */
export function reset(side: Side) {
  point(0);
  bubbleOf(side)?.stopAt(0);
  if (side === 'U') return;
  G[`isWaiting${side}`] = true;
  G[`waitingTime${side}`] = 0;
  G[`loopCnt${side}`] = 0;
}

/** One tick of the time between a wish and its bubble. It runs only while the last bubble is gone. */
export function bubbleTick(side: Side) {
  const bubble = bubbleOf(side);
  if (!G[`showBubble${side}`] || !bubble || bubble.frame !== 0) return;
  if (++G[`bubbleCnt${side}`] < DELAY) return;
  bubble.hint.stopAt(G[`nextAction${side}`]);
  bubble.playFrom(1);
  G[`showBubble${side}`] = false;
  G[`bubbleCnt${side}`] = 0;
}
