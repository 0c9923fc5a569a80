/*
 * Lets two sides of a table be served in turns without a fixed first. Steps made by serve take a
 * thing from the table, and the letter before the dot in the wish picks the receiver:
 * 'H.wantBottle' goes to hitVelka, 'G.wantSpoon' to hitGrandpa. The steps note in servedLast who
 * was served, and the cues at the end of an eating or drinking pass read it to go on or to ask for
 * the next thing. When both faces have been wiped the two strands meet again, all laugh, and
 * Grandpa is carried off for the closing talk.
 */
import type { Clip } from '../../display';
import { Level2 } from '../../library/levels/level2/scene';
import { celebrate, draw, endLevel, G, hush, loop, play, rules, type Step, wait } from '../verbs';

/** Breakfast: Velka and Grandpa's side are served in turns; each goes on eating until the other has had something. */
export const level2 = rules(Level2, (scene, raise) => {
  const { velka1, velka2, grandpa1, grandpa2, matt, Dobject, hitVelka, hitGrandpa } = scene;
  const { table, puree, puree1, sandwich, spoon, bottle1, bottle2, juice, tissue, velkasMouth, mattsMouth } = scene;
  const atTable = [velka2, grandpa1, matt];

  /** The first wish of each side. One is drawn to begin; the other comes when that has been served. */
  const firstWishes = [() => raise('H.wantSandwich'), () => raise('G.wantSpoon')];
  // Undefined until the first thing is served. With the sandwich first it is 'H', and sandwichDone
  // returns each time; the spoon makes it 'G', and the next sandwichDone raises 'H.wantBottle'.
  // Meanwhile pureeEatDone waits for the 'H' which that bottle brings.
  let servedLast: 'H' | 'G' | undefined;
  // Counts the wiped faces, Velka's and Matt's. Either may be first, so both cues add to it and
  // the one that reaches 2 starts the laughing.
  let cleanFaces = 0;

  /** Something is taken from the table and brought to the side that wants it. */
  const serve = (
    wish: Step['wish'],
    thing: Clip,
    label: NonNullable<typeof Dobject.label>,
    dropped: () => void,
  ): Step => ({
    wish,
    press: thing,
    carry: Dobject,
    to: wish[0] === 'H' ? hitVelka : hitGrandpa,
    dropped,
    // The tissue is wanted by both sides, so it moves on a step and stays in sight; anything else
    // is hidden while Dobject shows it. The bottles and the juice are made visible again by the
    // cues that end their drinking.
    pressed() {
      Dobject.stopAt(label);
      if (thing === tissue) tissue.step();
      else thing.visible = false;
    },
  });

  function makeAllLaugh() {
    for (const one of atTable) one.stopAt('laugh');
    celebrate(['velka', 'grandpa', 'matt'], () => {
      for (const one of atTable) one.stopAt('normal');
      raise('G.pickMe');
    });
  }

  return {
    setUp() {
      G.currentGrandpa = grandpa1;
      for (const absent of [velka1, velka2, grandpa2]) absent.stopAt('blank');
      puree1.visible = false;
      wait(30, () => {
        velka1.stopAt('comeAnim');
        play('appearSound');
      });
    },

    steps: [
      // Velka is carried to her chair
      {
        wish: 'H.pickMe',
        press: velka1,
        lifts: velka1,
        carry: scene.Dvelka,
        to: scene.hitPlace,
        handTo: 'chair',
        dropped() {
          G.currentVelka = velka2;
          velka2.stopAt('lookGrandpa');
          matt.stopAt('viewGrandpa');
          grandpa1.stopAt('mealDiag');
        },
      },

      // her side
      serve('H.wantSandwich', sandwich, 'fr_sandwich', () => {
        servedLast = 'H';
        velka2.stopAt('eatAnim');
        // Whichever side is served first finds the other's wish still in the list and raises it.
        // When the second side is served the list is empty, pop gives undefined, and nothing is
        // called.
        firstWishes.pop()?.();
      }),
      serve('H.wantBottle', bottle1, 'fr_bottle1', () => {
        servedLast = 'H';
        velka2.stopAt('drinkAnim');
        // The second argument is the name velkaDrinkDone hushes. It keeps her drinking apart from
        // 'waterSND', which juiceDone hushes, as both may be going at once.
        loop('waterSound', 'drinkSND');
      }),
      serve('H.wantTissue', tissue, 'fr_tissue', () => {
        servedLast = 'H';
        velka2.stopAt('cleanAnim');
        velkasMouth.stopAt('clean');
      }),

      // Grandpa's side; Matt's bottle and the juice are one turn
      serve('G.wantSpoon', spoon, 'fr_spoon', () => {
        servedLast = 'G';
        grandpa1.stopAt('eatAnim');
        matt.stopAt('blank');
        // Matt, the table and the puree go out of sight while Grandpa feeds him. Then pureeEatDone
        // brings Matt and the table back, with puree1 in place of the full puree.
        table.visible = puree.visible = false;
        firstWishes.pop()?.();
      }),
      serve('G.wantBottle', bottle2, 'fr_bottle2', () => {
        // Leaves servedLast alone, because the turn isn't over until the juice is served. Setting
        // 'G' here would let Velka ask for her next thing too early.
        grandpa1.stopAt('bottleAnim');
        matt.stopAt('takeAnim');
      }),
      serve('G.wantJuice', juice, 'fr_juice', () => {
        servedLast = 'G';
        grandpa1.stopAt('juiceAnim');
      }),
      serve('G.wantTissue', tissue, 'fr_tissue', () => {
        servedLast = 'G';
        grandpa1.stopAt('tissueAnim');
        matt.stopAt('cleanAnim');
        mattsMouth.stopAt('wiped');
      }),

      // time to go
      {
        wish: 'G.pickMe',
        press: hitGrandpa,
        lifts: grandpa1,
        carry: scene.Dgrandpa,
        to: scene.hitPlace1,
        handTo: 'besideTable',
        dropped() {
          velka2.stopAt('lookGrandpa');
          matt.stopAt('lookGrandpa');
          grandpa2.stopAt('goDiag');
        },
      },
    ],

    cues: {
      // Velka comes to the table
      velkaCame() {
        G.currentVelka = velka1;
        velka1.stopAt('normal');
        hush('appearSND');
        grandpa1.stopAt('lookVelka');
        raise('H.pickMe');
      },
      mealDiagDone() {
        grandpa1.stopAt('lookVelka');
        velka2.stopAt('awesomeDiag');
        matt.stopAt('viewVelka');
      },
      awesomeDiagDone() {
        for (const one of atTable) one.stopAt('normal');
        // Her later wishes are raised without a place of their own, so the bubble is moved to her
        // chair once, before the first of them can come.
        Object.assign(scene.bubbleH, { x: 296, y: 120 });
        draw(firstWishes)();
      },

      // her side: eating and drinking ask after each pass, and go on until the other side has been served
      sandwichDone() {
        // Returning without a new label is what keeps her eating: the cue comes again after the
        // next pass and checks anew.
        if (servedLast !== 'G') return;
        velka2.stopAt('normal');
        velkasMouth.stopAt('smeared');
        raise('H.wantBottle');
      },
      velkaDrinkDone() {
        if (servedLast !== 'G') return;
        bottle1.visible = true;
        velka2.stopAt('normal');
        hush('drinkSND');
        raise('H.wantTissue');
      },
      velkaCleanDone() {
        velka2.stopAt('normal');
        if (++cleanFaces === 2) makeAllLaugh();
      },

      // Grandpa's side: feeding and Matt's drinking wait in the same way
      pureeEatDone() {
        if (servedLast !== 'H') return;
        grandpa1.stopAt('normal');
        matt.stopAt('normal');
        mattsMouth.stopAt('smeared');
        table.visible = puree1.visible = true;
        raise('G.wantBottle');
      },
      bottleGiven() {
        grandpa1.stopAt('normal');
        raise('G.wantJuice');
      },
      juiceDone() {
        grandpa1.stopAt('lookVelka1');
        hush('waterSND');
        juice.visible = true;
        juice.stopAt('empty');
      },
      mattDrinkDone() {
        if (servedLast !== 'H') return;
        hush('mattDrinkingMilkSND');
        grandpa1.stopAt('normal');
        matt.stopAt('normal');
        bottle2.visible = true;
        raise('G.wantTissue');
      },
      mattCleanDone() {
        grandpa1.stopAt('normal');
        matt.stopAt('normal');
        if (++cleanFaces === 2) makeAllLaugh();
      },

      // time to go
      goDiagDone() {
        velka2.stopAt('hurrayAnim');
        matt.stopAt('happyAnim');
        play('mattWow');
      },
      hurrayDone() {
        hush('hurraySND');
        velka2.stopAt('endLaugh');
        grandpa2.stopAt('laugh');
        matt.stopAt('laugh');
        celebrate(['velka', 'grandpa', 'matt'], endLevel);
      },
    },
  };
});
