/*
 * Tells the first level as a chain of wishes and cues. A step answers a wish with a press, a carry
 * or a rub and moves clips to new labels. Where an animation has to run out first, a cue takes the
 * story up again and raises the next wish; otherwise the step raises it at once. Velka and Grandpa
 * are each drawn by several clips in different spots, and G.currentVelka and G.currentGrandpa are
 * pointed at another clip as the play moves on. Grandpa's visit comes first, then the shower, then
 * dressing, whose last drop leads to the end of the level.
 */
import { Level1 } from '../../library/levels/level1/scene';
import { allow, celebrate, endLevel, G, hush, loop, play, rules, wait } from '../verbs';

/** Morning at home: Velka is woken, has her shower and is dressed. */
export const level1 = rules(Level1, (scene, raise) => {
  const { grandpa1, grandpa2, velka, velka1, velka2, velka3 } = scene;
  const { bathrobe, clock, door, door1, door3, knockMc, shoes } = scene;

  return {
    setUp() {
      G.currentVelka = velka;
      G.currentGrandpa = grandpa1;
      // These clips show the same two people in other spots, so they start blank to keep anyone
      // from being seen twice. Grandpa1 is blanked although he is already the current Grandpa: he
      // appears when the door is opened.
      for (const absent of [velka1, velka2, velka3, grandpa1, grandpa2]) absent.stopAt('blank');
      clock.visible = false;
      wait(60, () => knockMc.stopAt('knocking'));
      // Both waits count from the start, so the knocking has gone on for 30 when the door's wish
      // is let through at 90.
      wait(90, () => allow('G.openDoor'));
    },

    steps: [
      // Grandpa knocks, comes in and is carried to the bed
      {
        wish: 'G.openDoor',
        press: door,
        hand: 'door',
        pressed() {
          door.stopAt('open');
          play('doorOpen');
          knockMc.stopAt('silent');
          hush('nockSND');
          grandpa1.stopAt('comeAnim');
          play('appearSound');
        },
      },
      {
        wish: 'G.pickMe',
        press: grandpa1,
        lifts: grandpa1,
        carry: scene.Dgrandpa,
        to: scene.hitPlace,
        handTo: 'bedside',
        dropped() {
          // Grandpa2 is the clip at the bed and grandpa1 the one at the door. The current one
          // changes here and changes back when he is carried out, so grandpa1 plays both his
          // coming and his going.
          G.currentGrandpa = grandpa2;
          grandpa2.stopAt('normal');
          raise('G.wakeUpVelka', { x: 411, y: 110, mirror: true });
        },
      },
      {
        wish: 'G.wakeUpVelka',
        rub: scene.hitFace,
        times: 15,
        touched: () => grandpa2.stopAt('normal'),
        rubbed: () => velka.stopAt('eyeOpenAnim'),
      },
      // they chat and laugh, and he is carried out again
      {
        wish: 'G.pickMe1',
        press: grandpa2,
        lifts: grandpa2,
        carry: scene.Dgrandpa,
        to: scene.hitPlace1,
        handTo: 'doorway',
        dropped() {
          G.currentGrandpa = grandpa1;
          grandpa1.stopAt('goAnim');
          play('appearSound');
        },
      },

      // the shower
      {
        wish: 'H.openDoor',
        press: door1,
        hand: 'bathroomDoor',
        pressed() {
          velka.stopAt('normal');
          door1.stopAt('open');
          play('doorOpen');
          // Nothing has to run out here, so the next wish follows at once, unlike the bedroom
          // door, where it waits for grandpaCame.
          raise('H.pickMe');
        },
      },
      {
        wish: 'H.pickMe',
        press: scene.hitVelka,
        lifts: velka,
        carry: scene.Dvelka,
        to: scene.hitPlace2,
        handTo: 'bathroom',
        dropped() {
          velka1.playFrom(1);
          play('appearSound');
        },
      },
      {
        wish: 'H.pickMe1',
        press: velka3,
        lifts: velka3,
        carry: scene.Dvelka1,
        to: scene.hitPlace4,
        handTo: 'rug',
        dropped() {
          G.currentVelka = velka2;
          velka2.stopAt('normal');
          raise('H.removeBathrobe', { x: 500, y: 205 });
        },
      },

      // dressing: robe to its hook, dress and earrings from the cupboard, sandals from the floor
      {
        wish: 'H.removeBathrobe',
        press: velka2,
        hand: 'robe',
        carry: scene.Ddress,
        to: scene.hitPlace3,
        handTo: 'hanger',
        pressed: () => velka2.stopAt('normal1'),
        dropped() {
          bathrobe.stopAt('robe');
          velka2.stopAt('normal1');
          raise('H.openCupboard', { x: 298, y: 168, mirror: true });
        },
      },
      {
        wish: 'H.openCupboard',
        press: scene.hitDoor,
        pressed() {
          door3.stopAt('open');
          play('doorOpen');
          // No wish is raised here. The look at the dress has to end first, and dressSeen then
          // raises 'H.wantDress'.
          velka2.stopAt('lookDress');
        },
      },
      {
        wish: 'H.wantDress',
        press: scene.hitDress,
        hand: 'dress',
        carry: scene.Dfrok,
        to: velka2,
        // The labels of door3 hold what has been taken so far: open, dressTaken, drawerOpen,
        // earringsTaken, closed. Each one replaces the last, so the steps have to come in this
        // order or something already taken would show again.
        pressed: () => door3.stopAt('dressTaken'),
        dropped() {
          velka2.stopAt('normal2');
          raise('H.openDrawer');
        },
      },
      {
        wish: 'H.openDrawer',
        press: scene.hitDrawer,
        hand: 'drawer',
        pressed() {
          door3.stopAt('drawerOpen');
          play('drawerSound');
          velka2.stopAt('normal2');
          raise('H.wantEarings');
        },
      },
      {
        wish: 'H.wantEarings',
        press: scene.hitEarings,
        hand: 'earrings',
        carry: scene.Dearings,
        to: velka2,
        pressed: () => door3.stopAt('earringsTaken'),
        dropped() {
          velka2.stopAt('normal3');
          door3.stopAt('closed');
          play('doorClose');
          raise('H.wantShoes');
        },
      },
      {
        wish: 'H.wantShoes',
        press: shoes,
        carry: scene.Dshoes,
        to: scene.hitLeg,
        handTo: 'feet',
        pressed() {
          shoes.visible = false;
        },
        dropped() {
          velka2.stopAt('endLaugh');
          // Passing endLevel on as a callback leaves it to run after the laughing; calling it here
          // would cut that off.
          celebrate(['velka'], endLevel);
        },
      },
    ],

    cues: {
      grandpaCame() {
        grandpa1.stopAt('normal');
        raise('G.pickMe');
      },

      // the morning talk
      eyeOpened() {
        velka.stopAt('openEyeNormal');
        grandpa2.stopAt('morningDiag');
      },
      morningDiagDone() {
        // The talk passes from one to the other: each cue sets the speaker's next animation and
        // gives the listener a looking pose, and the speaker's end brings the next cue.
        velka.stopAt('yawnAnim'); // which ends with her own good morning
        grandpa2.stopAt('lookVelka');
      },
      velkaMorningDone() {
        velka.stopAt('lookGrandpa');
        grandpa2.stopAt('outingDiag');
      },
      outingDiagDone() {
        velka.stopAt('hurrayAnim');
        grandpa2.stopAt('lookVelka');
      },
      hurrayDone() {
        hush('hurraySND');
        velka.stopAt('laugh');
        grandpa2.stopAt('laugh');
        celebrate(['velka', 'grandpa'], () => {
          velka.stopAt('normal');
          grandpa2.stopAt('normal');
          raise('G.pickMe1');
        });
      },

      grandpaGone() {
        // He is blanked before the door closes, so that he isn't left standing in front of it.
        grandpa1.stopAt('blank');
        door.stopAt('closed');
        play('doorClose');
        raise('H.openDoor');
      },

      // the shower runs until its clock has come round
      velkaGone() {
        velka1.stopAt('blank');
        door1.stopAt('showering');
        play('doorClose');
        clock.visible = true;
        clock.clock1.play();
        // Both loops go on until clockDone hushes them, there under the names 'clockSND' and
        // 'showerSND'. A sound added to the shower has to be hushed there as well.
        loop('clockSound');
        loop('showerSound');
      },
      clockDone() {
        hush('clockSND', 'showerSND');
        play('clockTickinCompleted');
        clock.visible = false;
        door1.stopAt('open');
        // Until now the current Velka was still the clip from the bed. From here it is velka3, set
        // before she starts to come out.
        G.currentVelka = velka3;
        velka3.stopAt('comeAnim');
        play('appearSound');
      },
      velkaCame() {
        velka3.stopAt('normal');
        door1.stopAt('closed');
        play('doorClose');
        raise('H.pickMe1', { x: 510, y: 200, mirror: true });
      },

      dressSeen: () => raise('H.wantDress'),
    },
  };
});
