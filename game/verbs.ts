/** All that the rules of a level are made of. */
import type { Clip } from '../display';
import { every, wait } from './level';
import { page } from './page';
import { hush, loop, play } from './sounds';

export type { Pictured, Place, Pointed } from './hints';
export {
  allow,
  attachDragObject,
  endLevel,
  every,
  removeDragObject,
  rules,
  type Step,
  settle,
  tween,
  wait,
} from './level';
export { G } from './state';
export { hush, loop, play };

/** Whether a finger plays, not a mouse. */
export const isMobile = () => page.isMobile;

/** Takes one out of the bag, each with the same chance. */
export const draw = <T>(bag: T[]): T => bag.splice(Math.floor(Math.random() * bag.length), 1)[0]!;

const JOY = {
  velka: () => loop('laughSound'),
  grandpa: () => play('grandpaLaugh'),
  matt: () => play('mattLaugh'),
  clapping: () => loop('clapSound'),
};

/** Lets those who are in their happy poses be heard for a while; then the laughing and clapping is over. */
export function celebrate(heard: (keyof typeof JOY)[], then: () => void, ticks = 80) {
  for (const one of heard) JOY[one]();
  wait(ticks, () => {
    hush('laughSND', 'clapSND');
    then();
  });
}

/** Runs the clock of a stall, a step every so many ticks, until the returned function is called. */
export function countdown(clock: Clip<'end'>, pace: { ticks: number; chimeFrom: number }, timeUp: () => void) {
  const stop = () => {
    stopStepping();
    hush('clockSND');
  };
  const stopStepping = every(pace.ticks, () => {
    clock.step();
    play(clock.frame >= pace.chimeFrom ? 'clockTickinCompleted' : 'tick');
    if (clock.label !== 'end') return;
    stop();
    timeUp();
  });
  loop('clockSound');
  return stop;
}
