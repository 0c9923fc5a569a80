/** Who wishes for what: the bubbles that tell it, and the hand that points. */
import type { Clip } from '../display';
import { G, type Side } from './state';

/** A side and what it waits for: `G.pickMe` is Grandpa who wants to be carried. */
export type Wish = `${Side}.${string}`;

export const sideOf = (wish: Wish) => wish[0] as Side;

interface Bubble extends Clip {
  readonly hint: Clip;
}

/** The wishes for which the bubbles of a scene have a picture. */
export type Pictured<S> = {
  [X in Side]: S extends Record<`bubble${X}`, { hint: Clip<infer L> }> ? `${X}.${L}` : never;
}[Side];

/** The places at which the hand of a scene can point. */
export type Pointed<S> = S extends { hand1: Clip<infer L> } ? L : never;

export interface Place {
  x: number;
  y: number;
  mirror?: boolean;
}

/** What the hints need of a scene. */
export interface HintScene extends Clip {
  readonly hand1?: Clip;
  readonly bubbleH?: Bubble;
  readonly bubbleG?: Bubble;
  readonly bubbleU?: Bubble;
}

const DELAY = 30;

let scene: HintScene;

export function hintIn(next: HintScene) {
  scene = next;
}

/** Sends the pointing hand to one of its places; without one it is hidden. */
export function point(place?: string) {
  scene.hand1?.stopAt(place ?? 0);
}

/** Lets a side wish for something: its bubble rises after a short while, where it last stood or at a new place. */
export function raise(wish: Wish, place?: Place) {
  const side = sideOf(wish);
  const bubble = scene[`bubble${side}`];
  if (bubble && place) {
    const { x, y, mirror } = place;
    Object.assign(bubble, { x, y, scaleX: Math.abs(bubble.scaleX) * (mirror ? -1 : 1) });
  }
  G[`nextAction${side}`] = wish.slice(2);
  G[`showBubble${side}`] = true;
}

/** One tick of the time between a wish and its bubble. It runs only while the last bubble is gone. */
export function bubbleTick(side: Side) {
  const bubble = scene[`bubble${side}`];
  if (!G[`showBubble${side}`] || bubble?.frame !== 0) return;
  if (++G[`bubbleCnt${side}`] < DELAY) return;
  bubble.hint.stopAt(G[`nextAction${side}`]);
  bubble.playFrom(1);
  G[`showBubble${side}`] = false;
  G[`bubbleCnt${side}`] = 0;
}

/** The side's wish has been taken up: bubble and hand go, nobody waits any more. */
export function reset(side: Side) {
  point();
  scene[`bubble${side}`]?.stopAt(0);
  G[`waitingTime${side}`] = undefined;
}
