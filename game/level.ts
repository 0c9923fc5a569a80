/**
 * What all levels share. A level is told as steps: whose wish, and what the player does to grant it. In between the
 * timelines of the scene play, and call back by the names under `cues`. The order of a level lies in what its cues and
 * steps raise and allow, not in the list.
 *
 * `raise` lets somebody wish for something, and the step of that wish is due once the bubble is fully up. `allow` makes
 * it due at once, without a bubble. What is not due takes no presses.
 *
 * Nothing is dragged with the button held: one press picks up, the next one puts down where it has to go.
 */
import type { Clip, Node, Pointer, Sym } from '../display';
import {
  bubbleTick,
  type HintScene,
  hintIn,
  type Pictured,
  type Place,
  type Pointed,
  point,
  raise,
  reset,
  sideOf,
  type Wish,
} from './hints';
import { GrandpaReaction, VelkaReaction } from './moods';
import { page } from './page';
import { Show } from './show';
import { G, resetLevel, type Side } from './state';

interface Granting<At = string> {
  /** Steps of the same wish are choices: they are due together, and the one that is taken settles them all. */
  wish: Wish;
  /** Where the pointing hand stands meanwhile. */
  hand?: At;
}

/** Something is pressed. */
interface Press<At = string> extends Granting<At> {
  press: Node;
  pressed(): void;
}

interface Bringing<At = string> extends Granting<At> {
  /** The copy that follows the pointer. It is hidden at other times: even off the stage it would take time to draw. */
  carry: Node;
  to: Node;
  /** Where the hand points on the way. */
  handTo?: At;
  dropped(): void;
}

/** Something is pressed, carried to its place and put down. */
interface Carry<At = string> extends Bringing<At> {
  press: Node;
  /** The person who is carried: gone from here, and waiting no more. */
  lifts?: Clip;
  pressed?(): void;
}

/** Something is put into the player's hand as soon as the step is due, and carried to its place. */
interface Handed<At = string> extends Bringing<At> {
  from: { x: number; y: number };
}

/** Something is rubbed or stroked: each move of the pointer on it counts, however fast they come. */
interface Rub<At = string> extends Granting<At> {
  rub: Node;
  times: number;
  /** At the first touch, which already ends the waiting. */
  touched(): void;
  rubbed(): void;
}

/** Aiming or tracing: the level judges the pointer itself, until it settles the wish. */
interface Gesture<At = string> extends Granting<At> {
  /** Where the stroke begins, if there is such a place. */
  startsOn?: Node;
  moved?(pointer: Pointer): void;
  released?(pointer: Pointer): void;
}

/** `At` are the places of the scene's pointing hand. */
export type Step<At = never> = Press<At> | Carry<At> | Handed<At> | Rub<At> | Gesture<At>;

interface Told<At = string> {
  /** Puts everybody in their first pose. */
  setUp(): void;
  steps: Step<At>[];
  /** What the timelines of the scene call. They only tell; whether it matters now is for the level to say. */
  cues: { [name: string]: (from: Clip) => void };
  /** Ticks until Velka's next mood; 120 if left out. */
  patience?: number;
}

interface Scene extends HintScene {
  /** Stands in for the mouse pointer. */
  readonly bigHand: Clip;
}

/** Makes a scene and tells its level, anew for every play. */
export type Rules = () => Told & { scene: Scene };

/** The rules of one level. What `tell` declares is the level's own state: a replay starts without it. */
export const rules =
  <S extends Scene>(
    symbol: Sym<S>,
    tell: (scene: S, raise: (wish: Pictured<S>, place?: Place) => void) => Told<Pointed<S>>,
  ): Rules =>
  () => {
    const scene = symbol.create();
    return { scene, ...tell(scene, raise) };
  };

/** What follows a level: the level-up screen, the win screen, or at once the level of that number. */
export type Next = 'levelUp' | 'win' | number;

interface Running extends Told {
  show: Show<Scene>;
  ended(next: Next): void;
  /** The steps that the player can take now. */
  due: Set<Step<string>>;
  /** The step whose thing is being carried. */
  carrying?: Carry | Handed;
  rubs: number;
  waits: Set<() => void>;
}

let running: Running | undefined;

// ---- the verbs of the rules

/** Does something every so many ticks, until the returned function is called. Ticks stand still during a pause. */
export function every(ticks: number, then: () => void): () => void {
  const { waits } = running!;
  let passed = 0;
  const count = () => ++passed % ticks === 0 && then();
  waits.add(count);
  return () => waits.delete(count);
}

/** The same, once. */
export function wait(ticks: number, then: () => void): () => void {
  const cancel = every(ticks, () => {
    cancel();
    then();
  });
  return cancel;
}

/** A tween that ends with the level. */
export const tween = <T extends object>(target: T) => running!.show.tween(target);

/** From now on the player can grant this wish. */
export function allow(wish: Wish) {
  const steps = running!.steps.filter((step) => step.wish === wish);
  if (!steps.length) throw new Error(`No step grants ${wish}`);
  for (const step of steps) {
    if ('from' in step) carry(step, step.from);
    else running!.due.add(step);
    if ('press' in step) step.press.pressable = true;
    if (step.hand) point(step.hand);
  }
}

/** Nothing can be done for this wish any more. */
export function settle(wish: Wish) {
  const { due } = running!;
  for (const step of due) {
    if (step.wish !== wish) continue;
    due.delete(step);
    if ('press' in step) step.press.pressable = false;
  }
}

/** The level is over: its rules rest, though its people go on moving. */
export function endLevel(next: Next = 'levelUp') {
  const end = () => {
    hideHand();
    page.showMouse();
    G.endGame = true;
    running?.ended(next);
  };
  // a scene makes way only when its timelines have had their tick, and never behind the pause
  if (next === 'levelUp') end();
  else wait(1, end);
}

// ---- the life of a level

/** Starts a level; `ended` is called when its people have had their last laugh. */
export function playLevel(rules: Rules, ended: (next: Next) => void) {
  resetLevel();
  page.flags.Paused = false;
  page.sharpen();
  const { scene, ...told } = rules();
  const show = new Show(scene);
  running = { ...told, show, ended, due: new Set(), rubs: 0, waits: new Set() };
  hintIn(scene);
  for (const step of told.steps) if ('carry' in step) step.carry.visible = false;
  told.setUp();
  show.on('press', onMouseDown);
  show.on('move', onMouseMove);
  show.on('release', onMouseUp);
  scene.onTick(update);
}

/** Takes the level down, and with it every sound that it has started. */
export function removeLevel() {
  if (!running) return;
  running.show.close();
  running = undefined;
  page.sounds.stopEffects();
}

export const isLevelRunning = () => running !== undefined && !G.endGame;

/** The hand that stands in for the mouse pointer goes. */
export function hideHand() {
  G.showHand = false;
  if (running) running.show.scene.bigHand.visible = false;
}

/** The steps that the player can take now; while something is carried, the one for which it is carried. */
export function openSteps(): Step<string>[] {
  if (!running) return [];
  const { carrying, due } = running;
  return carrying ? [carrying] : [...due];
}

export const openWishes = (): Wish[] => openSteps().map(({ wish }) => wish);

const BUBBLES: { [cue: string]: Side } = { actHintH: 'H', actHintG: 'G', actHintU: 'U' };

/** What a timeline calls. */
export function cue(name: string, from: Clip) {
  const side = BUBBLES[name];
  if (side && running) actHint(side);
  else running?.cues[name]?.(from);
}

/** A bubble is fully up: its wish can be granted now, and the waiting begins. */
function actHint(side: Side) {
  G[`waitingTime${side}`] = 0;
  allow(`${side}.${G[`nextAction${side}`]}`);
}

const isResting = () => G.endGame || page.flags.Paused || page.flags.lockGame;

function update() {
  if (!running || isResting()) return;
  const { waits, patience = 120 } = running;
  for (const side of ['H', 'G', 'U'] as const) bubbleTick(side);
  for (const count of [...waits]) if (waits === running?.waits && waits.has(count)) count();
  VelkaReaction(patience);
  GrandpaReaction();
}

// ---- pressing, carrying, rubbing and aiming

function onMouseDown(pointer: Pointer) {
  if (!running || isResting()) return;
  // a press that puts something down goes on if that very place is what has to be pressed next
  const pressed = G.dragObject ? drop(pointer) : pointer.target;
  for (const step of running.due) {
    if ('press' in step && step.press === pressed) return take(step, pointer);
    const stroked = 'rub' in step ? step.rub : 'startsOn' in step ? step.startsOn : undefined;
    if (stroked?.isAt(pointer.x, pointer.y)) pointer.isMeant = true;
  }
}

function take(step: Press | Carry, pointer: Pointer) {
  pointer.hasActed = true;
  const side = sideOf(step.wish);
  settle(step.wish);
  if ('carry' in step) {
    if (step.lifts) {
      reset(side);
      G[side === 'H' ? 'currentVelka' : 'currentGrandpa'] = undefined;
      step.lifts.stopAt('blank');
    }
    carry(step, pointer);
    page.sounds.play('clickSound');
  } else reset(side);
  step.pressed?.();
}

function carry(step: Carry | Handed, from: { x: number; y: number }) {
  running!.carrying = step;
  attachDragObject(step.carry, from);
  point(step.handTo);
}

/** Puts something on the pointer. */
export function attachDragObject(thing: Node, { x, y }: { x: number; y: number }) {
  G.dragObject = thing;
  Object.assign(thing, { x, y, visible: true });
  hideHand();
  page.hideMouse();
}

/** A press while something is carried: it is put down if that is the place. Returns the place. */
function drop(pointer: Pointer): Node | undefined {
  const { carrying } = running!;
  if (!carrying?.to.isAt(pointer.x, pointer.y)) return undefined;
  pointer.hasActed = true;
  running!.carrying = undefined;
  removeDragObject();
  reset(sideOf(carrying.wish));
  carrying.dropped();
  return carrying.to;
}

export function removeDragObject() {
  if (G.dragObject) Object.assign(G.dragObject, { x: -300, visible: false });
  G.dragObject = undefined;
  G.showHand = true;
  page.showMouse();
}

function onMouseMove(pointer: Pointer) {
  if (!running || isResting()) return;
  const { x, y } = pointer;
  if (!page.isMobile && G.showHand) {
    Object.assign(running.show.scene.bigHand, { x, y, visible: true });
    page.hideMouse();
  }
  if (G.dragObject) Object.assign(G.dragObject, { x, y });
  if (running.carrying) return;
  for (const step of [...running.due]) {
    if ('moved' in step) step.moved?.(pointer);
    else if ('rub' in step && step.rub.isAt(x, y)) rub(step);
    else continue;
    pointer.isMeant = true;
  }
}

function onMouseUp(pointer: Pointer) {
  if (!running || isResting()) return;
  for (const step of [...running.due]) if ('released' in step) step.released?.(pointer);
}

function rub(step: Rub) {
  const side = sideOf(step.wish);
  if (++running!.rubs === 1) {
    G[`waitingTime${side}`] = undefined;
    step.touched();
  }
  if (running!.rubs < step.times) return;
  running!.rubs = 0;
  settle(step.wish);
  reset(side);
  step.rubbed();
}
