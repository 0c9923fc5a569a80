import type { Clip, Node } from '../display';

/** H is Velka's side, G Grandpa's, U a third person's. */
export type Side = 'H' | 'G' | 'U';

/** What lasts through the day. */
const newDay = () => ({
  /** 1 to 3 the story, 4 the fair's map, 5 to 10 its stalls. */
  currentLevel: 1,
  maxLevel: 10,
  /** The stalls that have not been visited yet. */
  stallArr: ['stall1', 'stall2', 'stall3', 'stall4', 'stall5', 'stall6'],
  /** The family has talked about where to go first. */
  diagFlag: false,
  /** Which piece of the stalls' music comes next. */
  soundCnt: 0,
});

/** What every level starts with. */
const newLevel = () => ({
  /** The level is over: its rules rest, and the level-up screen is up. */
  endGame: false,
  /** The hand that stands in for the mouse pointer may show. */
  showHand: true,
  /** The copy of a person or a thing that follows the pointer. */
  dragObject: undefined as Node | undefined,

  // What each side's bubble tells, whether it has been asked to rise, and the ticks since
  nextActionH: '',
  nextActionG: '',
  nextActionU: '',
  showBubbleH: false,
  showBubbleG: false,
  showBubbleU: false,
  bubbleCntH: 0,
  bubbleCntG: 0,
  bubbleCntU: 0,

  /** For how many ticks each side has been waiting for the player; nothing while it is at ease. */
  waitingTimeH: undefined as number | undefined,
  waitingTimeG: undefined as number | undefined,
  waitingTimeU: undefined as number | undefined,
  /** The clips in which Velka and Grandpa wait; none while they are carried. */
  currentVelka: undefined as Clip | undefined,
  currentGrandpa: undefined as Clip | undefined,
});

export const G = { ...newDay(), ...newLevel() };

export function resetGame() {
  Object.assign(G, newDay(), newLevel());
}

export function resetLevel() {
  Object.assign(G, newLevel());
}
