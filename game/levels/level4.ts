/*
 * Runs the fair's map as a loop that a press breaks into. Once startAct has allowed 'H.choose',
 * the unvisited stalls grow, play and shrink in turn through highlightSoon, resize and the
 * animDone cue. Pressing a stall cancels that loop and records its level in G; animDone then has
 * it announced, and diagDone_step4 ends the level with the recorded number. G.stallArr carries the
 * names of the stalls still to visit.
 */
import { Easing } from '@tweenjs/tween.js';
import { Level4 } from '../../library/levels/level4/scene';
import { allow, celebrate, draw, endLevel, G, hush, rules, type Step, tween, wait } from '../verbs';

/** The map of the fair: the stalls show off in turn until one is chosen, and when all have been, the day may end. */
export const level4 = rules(Level4, (scene) => {
  const { stall1, stall2, stall3, stall4, stall5, stall6, velka, grandpa, matt, btnFinish } = scene;

  // The size is taken before anything grows, so resize scales from a fixed base: a stall of size
  // 0.8 goes to 0.96 at factor 1.2 and back to 0.8 at factor 1.
  const stalls = [
    { clip: stall1, glow: stall1.stall1glow, level: 5, announce: () => velkaSays('fr_stall1') },
    { clip: stall2, glow: stall2.stall2glow, level: 6, announce: () => grandpaSays('fr_stall2') },
    { clip: stall3, glow: stall3.stall3glow, level: 7, announce: () => velkaSays('fr_stall3') },
    { clip: stall4, glow: stall4.stall4glow, level: 8, announce: () => grandpaSays('fr_stall4') },
    { clip: stall5, glow: stall5.stall5glow, level: 9, announce: () => velkaSays('fr_stall5') },
    { clip: stall6, glow: stall6.stall6glow, level: 10, announce: () => velkaSays('fr_stall6') },
  ].map((stall) => ({ ...stall, size: stall.clip.scaleX }));
  type Stall = (typeof stalls)[number];

  // Worked out once, before a choice shortens G.stallArr. An empty list turns the show off and
  // brings in the finish button and its step.
  const unvisited = stalls.filter(({ clip }) => G.stallArr.includes(clip.name));
  const mayFinish = unvisited.length === 0;

  /** The stalls that have not shown off yet in this round. */
  let waiting: Stall[] = [];
  let highlighted: Stall | undefined;
  let chosen: Stall | undefined;
  /** Calls off what the highlight is about to do. */
  let callOff: (() => void) | undefined;

  // ---- the talk

  function velkaSays(line: NonNullable<typeof velka.label>) {
    velka.stopAt(line);
    grandpa.stopAt('lookVelka');
  }

  function grandpaSays(line: NonNullable<typeof grandpa.label>) {
    grandpa.stopAt(line);
    velka.stopAt('lookGrandpa');
  }

  function atEase() {
    for (const person of [velka, grandpa, matt]) person.stopAt('normal');
  }

  const openings = [() => velkaSays('selectDiag'), () => grandpaSays('goDiag'), () => velkaSays('letsDiag')];

  function startAct() {
    atEase();
    allow('H.choose');
    if (!mayFinish) highlightSoon();
  }

  // ---- the stalls show off

  function resize({ clip, size }: Stall, factor: number, then?: () => void) {
    const resizing = tween(clip).to({ scaleX: size * factor, scaleY: size * factor }, 100);
    if (factor === 1) resizing.easing(Easing.Back.Out);
    resizing.onComplete(then).start();
    callOff = () => resizing.stop();
  }

  function highlightSoon() {
    callOff = wait(50, () => {
      // Refilled only when it has run out, so the unvisited stalls all get their go before one
      // comes round again. The copy keeps unvisited whole.
      if (!waiting.length) waiting = [...unvisited];
      const stall = draw(waiting);
      highlighted = stall;
      resize(stall, 1.2, () => stall.clip.stopAt('playing'));
    });
  }

  // ---- the choice

  function choose(stall: Stall) {
    // This has to come before the shrinking: a pending wait could still raise another stall, and a
    // growing tween would pull against the one that shrinks.
    callOff?.();
    if (highlighted) resize(highlighted, 1);
    for (const { clip } of stalls) clip.stopAt('still');
    hush('wheelRotateSND', 'trainHornSND', 'trainAirReleaseSND', 'splashSND', 'popcornComingOutSND');

    chosen = stall;
    G.stallArr = G.stallArr.filter((name) => name !== stall.clip.name);
    G.currentLevel = stall.level;
    stall.glow.visible = true;
    stall.clip.stopAt('playing');
    if (stall.clip !== stall4) return;
    stall4.wheel.stopAt('giving');
    stall4.wheel.gift.playFrom(1);
  }

  // ---- the end of the day

  const finish: Step = {
    wish: 'H.choose',
    press: btnFinish,
    pressed() {
      btnFinish.visible = false;
      velka.stopAt('enjoyDiag');
    },
  };

  function rejoice() {
    velka.stopAt('endLaugh');
    grandpa.stopAt('laugh');
    matt.stopAt('clap');
    celebrate(['velka', 'grandpa', 'clapping'], () => endLevel('win'), 60);
  }

  return {
    setUp() {
      for (const { glow } of stalls) glow.visible = false;
      btnFinish.visible = mayFinish;
      // The flag in G outlives this scene, so the opening talk is skipped once it has been set.
      if (G.diagFlag) wait(1, startAct);
      else wait(15, draw(openings));
      G.diagFlag = true;
    },

    steps: [
      ...stalls.map((stall): Step => ({ wish: 'H.choose', press: stall.clip, pressed: () => choose(stall) })),
      ...(mayFinish ? [finish] : []),
    ],

    cues: {
      startAct,
      animDone() {
        // A choice doesn't clear highlighted, so chosen is asked first; otherwise the loop would
        // start again instead of the announcement.
        (chosen ?? highlighted)?.clip.stopAt('still');
        if (chosen) chosen.announce();
        else if (highlighted) resize(highlighted, 1, highlightSoon);
      },
      diagDone_step4() {
        atEase();
        endLevel(G.currentLevel);
      },
      diagDone1: rejoice,
      diagDone2: rejoice,
    },
  };
});
