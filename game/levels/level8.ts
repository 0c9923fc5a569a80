/*
 * Runs the same spin for two winners, with turn telling whose it is. The result is drawn first and
 * kept in winObj; the zoom, the traced arrow and the turning disc only lead up to it, and
 * fieldCame stops the disc when that field arrives. Velka may draw a blank and go again, whereas
 * Grandpa draws from prizes alone. A prize is offered in the keeper's hands, dragged to its winner
 * by the matching handOver step and enjoyed, until velkaIsHappy opens the second turn or
 * mattIsHappy ends the level.
 */
import {
  ICE_CREAM,
  LOLLIPOP,
  PRIZES,
  type Prize,
  RATTLE,
  TEDDY,
  WALLET,
  WATCH,
} from '../../library/levels/level8/prizes';
import { Level8 } from '../../library/levels/level8/scene';
import type { Field } from '../../library/levels/level8/wheel';
import { allow, celebrate, draw, endLevel, G, hush, loop, play, rules, type Step, settle, wait } from '../verbs';

const TRY_AGAIN = ['fr_2', 'fr_6'] as const;
/**
 * Tells a win from a blank and narrows the type, so that winObj can be stored as herPrize. The
 * cast is there because includes wants a Prize.
 */
const isPrize = (field: Field): field is Prize => PRIZES.includes(field as Prize);
const isEaten = (prize: Prize) => prize === ICE_CREAM || prize === LOLLIPOP;
/** Nobody eats these or plays with them. */
const isOnlyHeld = (prize: Prize) => prize === WALLET || prize === WATCH;

/** Velka's poses during Grandpa's turn, by her own prize. */
const emptyHanded = { waits: 'normal', watches: 'fr_view3', laughs: 'endLaugh' } as const;
const armsFull = { waits: 'normal1', watches: 'fr_view1', laughs: 'endLaugh2' } as const;
const handsFull = { waits: 'normal2', watches: 'fr_view2', laughs: 'endLaugh1' } as const;
/**
 * Read only once her prize is known. With the teddy, for example, she waits in 'normal1', watches
 * in 'fr_view1' and laughs in 'endLaugh2'.
 */
const WITH = {
  [ICE_CREAM]: emptyHanded,
  [LOLLIPOP]: emptyHanded,
  [TEDDY]: armsFull,
  [WALLET]: armsFull,
  [WATCH]: handsFull,
  [RATTLE]: handsFull,
};

/** The prize wheel: Velka spins until she wins; then Grandpa takes Matt on his arm and spins for him. */
export const level8 = rules(Level8, (scene, raise) => {
  const { grandpa, grandpa1, handMc, matt, prizeWheel, velka, zoomMc } = scene;
  const arrow = zoomMc.arr1;

  /** The fields that can still come for Velka. */
  const fields: Field[] = [...PRIZES, ...TRY_AGAIN];
  let turn: 'H' | 'G' = 'H';
  /** Where the wheel is going to stop. */
  let winObj: Field;
  let herPrize: Prize;
  let hisPrize: Prize;
  /** The spots of the arrow that the pointer has not been on yet. */
  let untraced: (typeof arrow.hitA1)[] = [];

  function zoomIn(field: Field) {
    // Kept for the cues: fieldCame looks for this field, wheelSeen judges it and zoomOutDone shows
    // it on the far wheel.
    winObj = field;
    prizeWheel.visible = false;
    zoomMc.playFrom('zoomIn');
    play('swish');
  }

  function offer(prize: Prize) {
    handMc.mc.stopAt(prize);
    handMc.playFrom('rise');
  }

  /** A prize is taken from the keeper's hands and brought to its winner. */
  const handOver = (side: 'H' | 'G', prize: Prize, to: typeof velka | typeof grandpa1, dropped: () => void): Step => ({
    wish: `${side}.${prize}`,
    press: scene.hitObject,
    pressed() {
      // Dobject takes on the prize in the same press that blanks the keeper's hands, so it isn't
      // seen twice.
      scene.Dobject.stopAt(prize);
      handMc.mc.stopAt('blank');
      handMc.playFrom('sink');
    },
    carry: scene.Dobject,
    to,
    dropped,
  });

  function velkaIsHappy() {
    velka.stopAt(isEaten(herPrize) ? 'laugh' : `${herPrize}Laugh`);
    grandpa.stopAt('laugh');
    matt.stopAt('laugh');
    celebrate(['velka', 'grandpa', 'matt'], () => {
      // The turn changes only after the celebration; from then on zoomOutDone and handCame work
      // for Grandpa.
      turn = 'G';
      velka.stopAt(WITH[herPrize].waits);
      grandpa.stopAt('normal');
      matt.stopAt('normal');
      if (herPrize !== TEDDY) prizeWheel.innerMc.play(); // on to its rest, which is the teddy's field
      raise('G.pickMe');
    });
  }

  function mattIsHappy() {
    grandpa1.stopAt(isEaten(hisPrize) ? 'laugh1' : `${hisPrize}Laugh`);
    velka.stopAt(WITH[herPrize].laughs);
    celebrate(['velka', 'grandpa', 'matt'], endLevel);
  }

  return {
    patience: 150,

    setUp() {
      G.currentVelka = velka;
      G.currentGrandpa = grandpa;
      grandpa1.stopAt('blank');
      matt.stopAt('view');
      arrow.visible = false;
      wait(30, () => raise('H.clickMe'));
    },

    steps: [
      // Velka's turn
      {
        wish: 'H.clickMe',
        press: scene.hitWheel,
        hand: 'wheelForVelka',
        pressed() {
          velka.stopAt('normal');
          // A drawn field leaves the list, so neither blank can come twice: after two of them the
          // third spin is sure to win.
          zoomIn(draw(fields));
        },
      },
      ...PRIZES.map((prize) =>
        handOver('H', prize, velka, () => (isOnlyHeld(prize) ? velkaIsHappy() : velka.stopAt(`${prize}Anim`))),
      ),

      // the spin, in either turn
      {
        wish: 'U.trace',
        startsOn: arrow.hitA1,
        moved({ x, y }) {
          untraced = untraced.filter((spot) => !spot.isAt(x, y));
        },
        released() {
          // Letting go too early loses nothing: the spots already passed stay ticked off, and the
          // next stroke has only the rest to cover.
          if (untraced.length) return;
          settle('U.trace');
          arrow.visible = false;
          zoomMc.prizeWheel.stopAt('turned');
          loop('wheelRotate');
        },
      },

      // Grandpa's turn
      {
        wish: 'G.pickMe',
        press: grandpa,
        lifts: grandpa,
        carry: scene.Dgrandpa,
        to: scene.hitGrandpa,
        handTo: 'besideStroller',
        dropped() {
          G.currentGrandpa = grandpa1;
          grandpa1.stopAt('normal');
          velka.stopAt(WITH[herPrize].watches);
          raise('G.wantMatt', { x: 204, y: 66 });
        },
      },
      {
        wish: 'G.wantMatt',
        press: scene.hitMatt,
        pressed: () => matt.stopAt('blank'),
        carry: scene.Dmatt,
        to: scene.hitGrandpa,
        handTo: 'grandpasArms',
        dropped() {
          grandpa1.stopAt('normal1');
          raise('G.clickMe');
        },
      },
      {
        wish: 'G.clickMe',
        press: scene.hitWheel,
        hand: 'wheelForGrandpa',
        pressed() {
          grandpa1.stopAt('normal1');
          // Drawn from a copy, since draw takes its pick out and PRIZES has to stay whole for
          // isPrize. Velka's prize can come up again.
          hisPrize = draw([...PRIZES]);
          zoomIn(hisPrize);
        },
      },
      ...PRIZES.map((prize) =>
        handOver('G', prize, grandpa1, () => (isOnlyHeld(prize) ? mattIsHappy() : grandpa1.stopAt(`${prize}Anim`))),
      ),
    ],

    cues: {
      // Velka's turn
      wheelSeen() {
        if (!isPrize(winObj)) return velka.stopAt('tryDiag');
        herPrize = winObj;
        velka.stopAt('yeeeAnim');
      },
      tryDiagDone() {
        velka.stopAt('normal');
        raise('H.clickMe');
      },
      yeeDone() {
        velka.stopAt('normal');
        offer(herPrize);
      },
      yummyDone: velkaIsHappy,
      velkaAnimDone: velkaIsHappy,

      // the spin, in either turn
      zoomInDone: () =>
        wait(20, () => {
          // Filled afresh for the coming spin, as tracing empties the list.
          untraced = [arrow.hitA1, arrow.hitA2, arrow.hitA3];
          arrow.visible = true;
          arrow.playFrom(0);
          allow('U.trace');
        }),
      fieldCame(disc) {
        // Fields other than the drawn one are let pass, and the disc goes on turning.
        if (disc.label !== winObj) return;
        disc.stop();
        zoomMc.prizeWheel.innerMc.disc.playFrom('settle');
        if (isPrize(winObj)) {
          zoomMc.won.prize.stopAt(winObj);
          zoomMc.won.playFrom('leap');
        }
        hush('wheelRotateSND');
        play('clockTickinCompleted');
        wait(20, () => zoomMc.playFrom('zoomOut'));
      },
      zoomOutDone() {
        zoomMc.stopAt(0);
        prizeWheel.visible = true;
        prizeWheel.stopAt('turned');
        prizeWheel.innerMc.stopAt(winObj);
        // Velka looks first, and wheelSeen then tells prize from blank; Grandpa's result is sure
        // to be a prize, so it is offered at once.
        if (turn === 'H') velka.stopAt('lookWheel');
        else offer(hisPrize);
      },
      // The wish is raised only when the hand has come, so the prize can't be taken earlier. Its
      // name must match the one handOver built from side and prize.
      handCame: () => raise(turn === 'H' ? `H.${herPrize}` : `G.${hisPrize}`),

      // Grandpa's turn
      whichToy: (toy) => toy.stopAt(herPrize),
      endThisLevel: mattIsHappy,
    },
  };
});
