import type { Clip, Node } from '../display';

/** H is Velka's side, G Grandpa's, U a third person's. */
export type Side = 'H' | 'G' | 'U';

export function initialState() {
  return {
    /** 1 to 3 the story, 4 the fair's map, 5 to 10 its stalls. */
    currentLevel: 1,
    maxLevel: 10,
    stallArr: ['stall1', 'stall2', 'stall3', 'stall4', 'stall5', 'stall6'],
    diagFlag: false,
    soundCnt: 0,

    /** The level is over: its rules rest. */
    endGame: false,
    /** The level-up screen is up. */
    levelupDone: false,
    canPick: true,
    /** The hand that stands in for the mouse pointer may show. */
    showHand: true,
    /** The copy of a person or a thing that follows the pointer. */
    dragObject: undefined as Node | undefined,

    // What each side waits for, whether its bubble has been asked for, and for how long
    nextActionH: '',
    nextActionG: '',
    nextActionU: '',
    showBubbleH: false,
    showBubbleG: false,
    showBubbleU: false,
    bubbleCntH: 0,
    bubbleCntG: 0,
    bubbleCntU: 0,

    // Impatience: idle or counting
    isWaitingH: true,
    isWaitingG: true,
    waitingTimeH: 0,
    waitingTimeG: 0,
    /** The clips in which Velka and Grandpa wait; none while they are carried. */
    currentVelka: undefined as Clip | undefined,
    currentGrandpa: undefined as Clip | undefined,

    loopCntH: 0,
    loopCntG: 0,
  };
}

export type State = ReturnType<typeof initialState>;

export const G: State = initialState();

/** A new game. */
export function resetGame() {
  Object.assign(G, initialState());
}

/** The same level once more: what was reached on the way to it stays. */
export function resetScore() {
  const { currentLevel, diagFlag, stallArr } = G;
  Object.assign(G, initialState(), { currentLevel, diagFlag, stallArr });
}
