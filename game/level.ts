/**
 * What all levels share: a level is told as steps, each a wish and the press or the carrying that grants it.
 *
 * Nothing is dragged with the button held: one press picks up, the next one puts down where it has to go.
 */
import type { Clip, Node, Pointer, Sym } from '../display';
import {
  await_,
  bubbleTick,
  type HintScene,
  hintIn,
  isAwaited,
  isShown,
  point,
  reset,
  split,
  type Wish,
} from './hints';
import { GrandpaReaction, VelkaReaction } from './moods';
import { page } from './page';
import { Show } from './show';
import { G, type Side } from './state';

export interface Scene extends HintScene {
  /** Stands in for the mouse pointer. */
  readonly bigHand: Node;
}

/** The names of the parts of a scene. */
type Named<S> = { [K in keyof S]: S[K] extends Node ? K : never }[keyof S] & string;
type Poses<S> = { [K in keyof S]: S[K] extends Clip ? K : never }[keyof S] & string;

export interface Step<S> {
  /** The wish that it grants; its bubble must be up. */
  wish?: Wish;
  /** The same for what is awaited without a bubble. */
  awaits?: Wish;
  /** What has to be pressed. It takes presses only while it is due. */
  press: Named<S>;
  /** Where the pointing hand stands meanwhile. */
  hand?: number;
  /** What is then carried, where to, and where the hand points on the way. */
  carry?: Named<S>;
  to?: Named<S>;
  handTo?: number;
  /** The person who is carried: gone from here, and waiting no more. */
  lifts?: Poses<S>;
  pressed?(scene: S): void;
  dropped?(scene: S): void;
}

export interface Rules<S extends Scene> {
  scene: Sym<S>;
  setUp(scene: S): void;
  /** On the first tick, when all parts have come on display: the first poses. */
  firstTick(scene: S): void;
  steps: Step<S>[];
  /** What the timelines of the scene call. */
  cues: { [name: string]: (scene: S) => void };
  /** More that happens when the bubble with a wish is up. */
  shown?: { [wish: Wish]: (scene: S) => void };
  move?(scene: S, pointer: Pointer): void;
  /** Ticks until Velka's next mood; 120 if left out. */
  patience?: number;
}

/** The rules of a level, checked against the parts of its scene. */
export const rules = <S extends Scene>(scene: Sym<S>, told: Omit<Rules<S>, 'scene'>): Rules<S> => ({ scene, ...told });

interface Running {
  show: Show<Scene>;
  rules: Rules<Scene>;
  ended: () => void;
  /** The step whose thing is being carried. */
  carrying?: Step<Record<string, Clip>>;
  waits: { ticks: number; then: () => void }[];
}

let running: Running | undefined;

const parts = () => running!.show.scene as unknown as Record<string, Clip>;
const steps = () => running!.rules.steps as unknown as Step<Record<string, Clip>>[];

// ---- the verbs of the rules

/** Does something after so many ticks of the level; they stand still while it is paused. */
export function wait(ticks: number, then: () => void) {
  running?.waits.push({ ticks, then });
}

const LAUGH = 80;

/** Lets everybody be happy for a while. */
export const celebrate = (then: () => void) => wait(LAUGH, then);

/** Waits for something that only the hand points out. */
export function expect(wish: Wish) {
  await_(wish);
  for (const step of steps()) if (step.awaits === wish) makeDue(step);
}

function makeDue(step: Step<Record<string, Clip>>) {
  parts()[step.press]!.pressable = true;
  if (step.hand) point(step.hand);
}

// ---- the life of a level

/** Starts a level; `ended` is called when its people have had their last laugh. */
export function playLevel<S extends Scene>(rules: Rules<S>, ended: () => void) {
  removeLevel();
  const show = new Show<S>(rules.scene.create());
  running = { show, rules, ended, waits: [] } as unknown as Running;
  const { scene } = show;
  hintIn(scene);
  Object.assign(G, { endGame: false, levelupDone: false, canPick: true, showHand: true, dragObject: undefined });
  page.flags.Paused = false;
  rules.setUp(scene);
  page.links.dress(scene);
  show.on('press', onMouseDown);
  show.on('move', onMouseMove);
  show.onTick(update);
  show.onFirstTick(() => {
    page.links.dress(scene);
    rules.firstTick(scene);
  });
}

/** Takes the level down, and with it every sound that it has started. */
export function removeLevel() {
  if (!running) return;
  running.show.close();
  running = undefined;
  hintIn(undefined);
  page.sounds.stopEffects();
}

export const isLevelRunning = () => running !== undefined;

/** The level is won or lost: its rules rest, though its people go on moving. */
export function endLevel() {
  releaseHand();
  G.endGame = true;
  G.isWaitingH = G.isWaitingG = true;
  running?.ended();
}

/** The page shows its own pointer again, and the hand that stands in for it goes. */
export function releaseHand() {
  G.showHand = false;
  if (running) running.show.scene.bigHand.visible = false;
  page.showMouse();
}

/** What a timeline calls. */
export function cue(name: string) {
  if (!running) return;
  const side = /^actHint([HGU])$/.exec(name)?.[1] as Side | undefined;
  if (side) actHint(side);
  else running.rules.cues[name]?.(running.show.scene);
}

/** A bubble is fully up: its wish can be granted now, and the waiting begins. */
function actHint(side: Side) {
  if (side !== 'U') {
    G[`isWaiting${side}`] = false;
    G[`waitingTime${side}`] = 0;
  }
  const wish: Wish = `${side}.${G[`nextAction${side}`]}`;
  for (const step of steps()) if (step.wish === wish) makeDue(step);
  running!.rules.shown?.[wish]?.(running!.show.scene);
}

/** The wishes that the player can grant now; while something is carried, the one for which it is carried. */
export function openWishes(): Wish[] {
  if (!running || G.endGame) return [];
  const { carrying } = running;
  if (carrying) return [(carrying.wish ?? carrying.awaits)!];
  return (['H', 'G', 'U'] as const)
    .map((side): Wish => `${side}.${G[`nextAction${side}`]}`)
    .filter((wish) => isShown(wish) || steps().some(({ awaits }) => awaits === wish));
}

function update() {
  const { rules, show, waits } = running!;
  const { bigHand } = show.scene;
  if (G.endGame || page.flags.lockGame || page.flags.Paused || G.levelupDone) return;
  if (G.dragObject) {
    bigHand.visible = false;
    G.showHand = false;
  }
  bubbleTick('H');
  bubbleTick('G');
  for (const wait of waits) wait.ticks--;
  const due = waits.filter(({ ticks }) => ticks <= 0);
  running!.waits = waits.filter(({ ticks }) => ticks > 0);
  for (const { then } of due) then();
  bubbleTick('U');
  if (!G.isWaitingH) VelkaReaction(rules.patience ?? 120);
  if (!G.isWaitingG) GrandpaReaction();
}

// ---- pressing and carrying

const isDue = (step: Step<Record<string, Clip>>) =>
  step.wish ? isShown(step.wish) : step.awaits ? isAwaited(step.awaits) : true;

const sideOf = (step: Step<Record<string, Clip>>) => split((step.wish ?? step.awaits)!)[0];

function onMouseDown(pointer: Pointer) {
  if (G.endGame || page.flags.Paused || page.flags.lockGame) return;
  const dropped = G.dragObject && drop(pointer);
  const name = pointer.target?.name;
  if (G.dragObject || !G.canPick || !name) return;
  const step = steps().find((step) => step.press === name && step !== dropped && isDue(step));
  if (step) take(step, pointer);
}

function take(step: Step<Record<string, Clip>>, pointer: Pointer) {
  const scene = parts();
  const side = sideOf(step);
  scene[step.press]!.pressable = false;
  if (!step.carry || step.lifts) reset(side);
  if (step.awaits) G[`nextAction${side}`] = '';
  if (step.lifts) {
    G[side === 'H' ? 'currentVelka' : 'currentGrandpa'] = undefined;
    scene[step.lifts]!.stopAt('blank');
  }
  if (step.carry) {
    running!.carrying = step;
    attachDragObject(scene[step.carry]!, pointer);
  }
  point(step.handTo ?? 0);
  step.pressed?.(scene);
}

/** Puts a copy of something on the pointer. */
export function attachDragObject(copy: Node, { x, y }: { x: number; y: number }) {
  if (G.dragObject || G.endGame || !G.canPick) return;
  G.dragObject = copy;
  Object.assign(copy, { x, y });
  running!.show.scene.bigHand.visible = false;
  page.hideMouse();
  page.sounds.play('clickSound');
}

/** A press while something is carried: it is put down if that is the place. */
function drop({ x, y }: Pointer): Step<Record<string, Clip>> | undefined {
  const step = running!.carrying;
  if (!step || !parts()[step.to!]!.isAt(x, y)) return undefined;
  running!.carrying = undefined;
  removeDragObject();
  reset(sideOf(step));
  step.dropped?.(parts());
  return step;
}

export function removeDragObject() {
  if (G.dragObject) G.dragObject.x = -300;
  G.dragObject = undefined;
  if (G.levelupDone) return;
  page.showMouse();
  G.showHand = true;
}

function onMouseMove(pointer: Pointer) {
  const { rules, show } = running!;
  const { x, y } = pointer;
  if (!page.isMobile && G.showHand) {
    Object.assign(show.scene.bigHand, { x, y, visible: true });
    page.hideMouse();
  }
  if (G.dragObject) Object.assign(G.dragObject, { x, y });
  rules.move?.(show.scene, pointer);
}
