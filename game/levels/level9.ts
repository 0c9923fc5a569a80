import { blowFrame, Level9, puckFrame } from '../../library/levels/level9/scene';
import { allow, celebrate, countdown, endLevel, every, hush, play, rules, wait } from '../verbs';

const FULL_STRENGTH = 5;
/** The level that is the map of the fair. */
const MAP = 4;

/** The strength at a frame of the pointer: full in the middle, which it passes every 40 frames, and 1 at either end. */
const strengthAt = (frame: number) => FULL_STRENGTH - Math.floor(Math.min(frame % 40, 39 - (frame % 40)) / 4);

/** The strength tester: the pointer is stopped, the hammer strikes as hard, and full strength rings the bell. */
export const level9 = rules(Level9, (scene) => {
  const { hitForce, indicator, hammer, striker, toyMc, clock, tutMc, velka, grandpa, matt } = scene;

  let strength = 0;
  let isRising = false;
  let weakBlows = 0;
  let stopClock = () => {};
  let stopPrompt = () => {};

  /** Velka watches, and points at the button if nothing happens. */
  function prompt() {
    velka.stopAt('lookHammer');
    stopPrompt = wait(90, () => velka.stopAt('pointAnim'));
  }

  function ready() {
    striker.stopAt('idle');
    hammer.stopAt('idle');
    hammer.innerHammer.playFrom(1);
    indicator.pointerMc.playFrom(1);
    allow('H.strike');
    prompt();
  }

  function strike() {
    stopPrompt();
    velka.stopAt('lookHammer');
    indicator.pointerMc.stop();
    strength = strengthAt(indicator.pointerMc.frame);
    hammer.stopAt(blowFrame(strength));
  }

  function raisePuck() {
    striker.stopAt('struck');
    striker.mc.playFrom(1);
    play('meterUp');
    isRising = true;
  }

  function watchPuck() {
    if (!isRising || striker.mc.frame < puckFrame(strength)) return;
    isRising = false;
    striker.mc.stopAt(puckFrame(strength)); // behind the pause it may have gone further
    hush('meterUpSND');
    if (strength === FULL_STRENGTH) ringBell();
    else velka.stopAt(++weakBlows % 2 ? 'moreDiag' : 'concentrateDiag');
  }

  function ringBell() {
    stopClock();
    striker.bell.playFrom(1);
    play('ring');
    velka.stopAt('lookBell');
  }

  return {
    setUp() {
      matt.stopAt('view');
      wait(30, () => tutMc.playFrom(1));
    },
    steps: [{ wish: 'H.strike', press: hitForce, pressed: strike }],
    cues: {
      tutMcGone() {
        grandpa.stopAt('lookWheel');
        ready();
        // in each tick the puck is judged before the clock: a bell in the very last one wins
        const stopWatching = every(1, watchPuck);
        stopClock = countdown(clock, { ticks: 30, chimeFrom: 44 }, () => {
          stopWatching();
          endLevel(MAP);
        });
      },
      pointDone: prompt,
      hammerDone: raisePuck,
      tryDiagDone: ready,
      bellDone() {
        toyMc.playFrom(1);
        play('giftAppear');
      },
      catchToy: () => velka.stopAt('catchAnim'),
      endThisLevel() {
        velka.stopAt('endLaugh');
        grandpa.stopAt('laugh');
        matt.stopAt('laugh');
        celebrate(['velka', 'grandpa', 'matt'], endLevel);
      },
    },
  };
});
