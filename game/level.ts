/**
 * What all levels share. A level is told as steps, in the order in which they come: whose wish, and what the player
 * does to grant it. In between the timelines of the scene play, and call back by the names under `cues`.
 *
 * `raise` lets somebody wish for something, and the step of that wish is due once the bubble is fully up. `expect` makes
 * it due at once, without a bubble. What is not due takes no presses.
 *
 * Nothing is dragged with the button held: one press picks up, the next one puts down where it has to go.
 */
import type { Clip, Node, Pointer, Sym } from '../display';
import { bubbleTick, type HintScene, hintIn, point, reset, sideOf, type Wish } from './hints';
import { GrandpaReaction, VelkaReaction } from './moods';
import { page } from './page';
import { Show } from './show';
import { G, resetLevel, type Side } from './state';

type Own<S> = { [K in keyof S]: S[K] extends Clip ? K : never }[keyof S] & string;

/** The names of the parts of a scene, and of their parts: 'zoomMc.pot' is the pot in its close-up. */
type PartOf<S> = Own<S> | { [K in Own<S>]: `${K}.${Own<S[K]>}` }[Own<S>];

interface Granting {
  wish: Wish;
  /** Where the pointing hand stands meanwhile. */
  hand?: number;
}

/** Something is pressed. */
interface Press<S> extends Granting {
  press: PartOf<S>;
  pressed(scene: S): void;
}

/** Something is pressed, carried to its place and put down. */
interface Carry<S> extends Granting {
  press: PartOf<S>;
  /** The person who is carried: gone from here, and waiting no more. */
  lifts?: PartOf<S>;
  /** The copy that follows the pointer. */
  carry: PartOf<S>;
  pressed?(scene: S): void;
  to: PartOf<S>;
  /** Where the hand points on the way. */
  handTo?: number;
  dropped(scene: S): void;
}

/** Something is rubbed or stroked: each move of the pointer on it counts, however fast they come. */
interface Rub<S> extends Granting {
  rub: PartOf<S>;
  times: number;
  /** At the first touch, which already ends the waiting. */
  touched(scene: S): void;
  rubbed(scene: S): void;
}

type Step<S> = Press<S> | Carry<S> | Rub<S>;

interface Told<S> {
  /** Puts everybody in their first pose. */
  setUp(scene: S): void;
  steps: Step<S>[];
  /** What the timelines of the scene call. */
  cues: { [name: string]: (scene: S) => void };
  /** Ticks until Velka's next mood; 120 if left out. */
  patience?: number;
}

interface Scene extends HintScene {
  /** Stands in for the mouse pointer. */
  readonly bigHand: Clip;
}

type AnyScene = Scene & { readonly [part: string]: Clip };

/** The rules of any level. */
export interface Rules extends Told<AnyScene> {
  scene: Sym<AnyScene>;
}

/** The rules of one level, checked against the parts of its scene. */
export const rules = <S extends Scene>(scene: Sym<S>, told: Told<S>) => ({ scene, ...told }) as unknown as Rules;

interface Running {
  show: Show<AnyScene>;
  rules: Rules;
  ended(): void;
  /** The steps that the player can take now. */
  due: Set<Step<AnyScene>>;
  /** The step whose thing is being carried. */
  carrying?: Carry<AnyScene>;
  rubs: number;
  /** Ticks since the mouse has last moved. */
  still: number;
  waits: { ticks: number; then: () => void }[];
}

let running: Running | undefined;

const part = (path: string) =>
  path.split('.').reduce<Clip>((clip, name) => (clip as AnyScene)[name]!, running!.show.scene);

// ---- the verbs of the rules

/** Does something after so many ticks of the level; they stand still while it is paused. */
export function wait(ticks: number, then: () => void) {
  running?.waits.push({ ticks, then });
}

/** Lets everybody be happy for a while. */
export const celebrate = (then: () => void) => wait(80, then);

/** From now on the player can grant this wish. */
export function expect(wish: Wish) {
  const { rules, due } = running!;
  for (const step of rules.steps) {
    if (step.wish !== wish) continue;
    due.add(step);
    if ('press' in step) part(step.press).pressable = true;
    if (step.hand) point(step.hand);
  }
}

/** The level is won: its rules rest, though its people go on moving. */
export function endLevel() {
  hideHand();
  page.showMouse();
  G.endGame = true;
  running?.ended();
}

// ---- the life of a level

/** Starts a level; `ended` is called when its people have had their last laugh. */
export function playLevel(rules: Rules, ended: () => void) {
  resetLevel();
  page.flags.Paused = false;
  const show = new Show(rules.scene.create());
  running = { show, rules, ended, due: new Set(), rubs: 0, still: 0, waits: [] };
  hintIn(show.scene);
  rules.setUp(show.scene);
  show.on('press', onMouseDown);
  show.on('move', onMouseMove);
  show.scene.onTick(update);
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

/** The wishes that the player can grant now; while something is carried, the one for which it is carried. */
export function openWishes(): Wish[] {
  if (!running) return [];
  const { carrying, due } = running;
  return carrying ? [carrying.wish] : [...due].map(({ wish }) => wish);
}

const BUBBLES: { [cue: string]: Side } = { actHintH: 'H', actHintG: 'G', actHintU: 'U' };

/** What a timeline calls. */
export function cue(name: string) {
  if (!running) return;
  const side = BUBBLES[name];
  if (side) actHint(side);
  else running.rules.cues[name]?.(running.show.scene);
}

/** A bubble is fully up: its wish can be granted now, and the waiting begins. */
function actHint(side: Side) {
  G[`waitingTime${side}`] = 0;
  expect(`${side}.${G[`nextAction${side}`]}`);
}

const isResting = () => G.endGame || page.flags.Paused || page.flags.lockGame;

/** When the mouse has rested for so long, its hand leaves: it would lie on Velka's face while she wakes up. */
const HAND_RESTS = 24;

function update() {
  if (!running || isResting()) return;
  const { rules, show, waits } = running;
  if (++running.still === HAND_RESTS) show.scene.bigHand.visible = false;
  for (const side of ['H', 'G', 'U'] as const) bubbleTick(side);
  for (const wait of waits) wait.ticks--;
  running.waits = waits.filter(({ ticks }) => ticks > 0);
  for (const { ticks, then } of waits) if (ticks <= 0) then();
  VelkaReaction(rules.patience ?? 120);
  GrandpaReaction();
}

// ---- pressing, carrying and rubbing

function onMouseDown(pointer: Pointer) {
  if (!running || isResting()) return;
  // a press that puts something down goes on if that very place is what has to be pressed next
  const pressed = G.dragObject ? drop(pointer) : pointer.target;
  if (!pressed) return;
  for (const step of running.due) if ('press' in step && part(step.press) === pressed) return take(step, pointer);
}

/** A wish is being granted: nothing else can be done for it any more. */
function settle(wish: Wish) {
  const { due } = running!;
  for (const step of due) {
    if (step.wish !== wish) continue;
    due.delete(step);
    if ('press' in step) part(step.press).pressable = false;
  }
}

function take(step: Press<AnyScene> | Carry<AnyScene>, pointer: Pointer) {
  const side = sideOf(step.wish);
  settle(step.wish);
  if ('carry' in step) {
    if (step.lifts) {
      reset(side);
      G[side === 'H' ? 'currentVelka' : 'currentGrandpa'] = undefined;
      part(step.lifts).stopAt('blank');
    }
    running!.carrying = step;
    attachDragObject(part(step.carry), pointer);
    point(step.handTo ?? 0);
  } else reset(side);
  step.pressed?.(running!.show.scene);
}

/** Puts a copy of something on the pointer. */
function attachDragObject(copy: Node, { x, y }: Pointer) {
  G.dragObject = copy;
  Object.assign(copy, { x, y });
  hideHand();
  page.hideMouse();
  page.sounds.play('clickSound');
}

/** A press while something is carried: it is put down if that is the place. Returns the place. */
function drop({ x, y }: Pointer): Node | undefined {
  const { carrying, show } = running!;
  if (!carrying || !part(carrying.to).isAt(x, y)) return undefined;
  running!.carrying = undefined;
  removeDragObject();
  reset(sideOf(carrying.wish));
  carrying.dropped(show.scene);
  return part(carrying.to);
}

function removeDragObject() {
  G.dragObject!.x = -300;
  G.dragObject = undefined;
  G.showHand = true;
  page.showMouse();
}

function onMouseMove({ x, y }: Pointer) {
  const { scene } = running!.show;
  running!.still = 0;
  if (!page.isMobile && G.showHand) {
    Object.assign(scene.bigHand, { x, y, visible: true });
    page.hideMouse();
  }
  if (G.dragObject) Object.assign(G.dragObject, { x, y });
  else for (const step of running!.due) if ('rub' in step && part(step.rub).isAt(x, y)) rub(step);
}

function rub(step: Rub<AnyScene>) {
  const { scene } = running!.show;
  const side = sideOf(step.wish);
  if (++running!.rubs === 1) {
    G[`waitingTime${side}`] = undefined;
    step.touched(scene);
  }
  if (running!.rubs < step.times) return;
  running!.rubs = 0;
  settle(step.wish);
  reset(side);
  step.rubbed(scene);
}
