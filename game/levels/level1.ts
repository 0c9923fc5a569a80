import { Level1 } from '../../library/levels/level1/scene';
import { raise } from '../hints';
import { celebrate, endLevel, expect, rules, wait } from '../level';
import { page } from '../page';
import { G } from '../state';

/** Morning at home: Velka is woken, has her shower and is dressed. */
export const level1 = rules(Level1, {
  setUp({ velka, velka1, velka2, velka3, grandpa1, grandpa2, clock, knockMc }) {
    G.currentVelka = velka;
    G.currentGrandpa = grandpa1;
    for (const absent of [velka1, velka2, velka3, grandpa1, grandpa2]) absent.stopAt('blank');
    clock.visible = false;
    wait(60, () => knockMc.stopAt(1));
    wait(90, () => expect('G.openDoor'));
  },

  steps: [
    // Grandpa knocks, comes in and is carried to the bed
    {
      wish: 'G.openDoor',
      press: 'door',
      hand: 1,
      pressed({ door, knockMc, grandpa1 }) {
        door.stopAt(1);
        page.sounds.play('doorOpen', { in: 'doorOpenSND' });
        knockMc.stopAt(0);
        page.sounds.stop('nockSND');
        grandpa1.stopAt('comeAnim');
        page.sounds.play('appearSound', { in: 'appearSND' });
      },
    },
    {
      wish: 'G.pickMe',
      press: 'grandpa1',
      lifts: 'grandpa1',
      carry: 'Dgrandpa',
      to: 'hitPlace',
      handTo: 2,
      dropped({ grandpa2 }) {
        G.currentGrandpa = grandpa2;
        grandpa2.stopAt('normal');
        raise('G.wakeUpVelka', { x: 375, y: 100, mirror: true });
      },
    },
    {
      wish: 'G.wakeUpVelka',
      rub: 'hitFace',
      times: 15,
      touched: ({ grandpa2 }) => grandpa2.stopAt('normal'),
      rubbed: ({ velka }) => velka.stopAt('eyeOpenAnim'),
    },
    // they chat and laugh, and he is carried out again
    {
      wish: 'G.pickMe1',
      press: 'grandpa2',
      lifts: 'grandpa2',
      carry: 'Dgrandpa',
      to: 'hitPlace1',
      handTo: 3,
      dropped({ grandpa1 }) {
        G.currentGrandpa = grandpa1;
        grandpa1.stopAt('goAnim');
        page.sounds.play('appearSound', { in: 'appearSND' });
      },
    },

    // the shower
    {
      wish: 'H.openDoor',
      press: 'door1',
      hand: 5,
      pressed({ door1, velka }) {
        velka.stopAt('normal');
        door1.stopAt(2);
        page.sounds.play('doorOpen', { in: 'doorOpenSND' });
        raise('H.pickMe');
      },
    },
    {
      wish: 'H.pickMe',
      press: 'hitVelka',
      lifts: 'velka',
      carry: 'Dvelka',
      to: 'hitPlace2',
      handTo: 4,
      dropped({ velka1 }) {
        velka1.playFrom(1);
        page.sounds.play('appearSound', { in: 'appearSND' });
      },
    },
    {
      wish: 'H.pickMe1',
      press: 'velka3',
      lifts: 'velka3',
      carry: 'Dvelka1',
      to: 'hitPlace4',
      handTo: 10,
      dropped({ velka2 }) {
        G.currentVelka = velka2;
        velka2.stopAt('normal');
        raise('H.removeBathrobe', { x: 500, y: 205 });
      },
    },

    // dressing: robe to its hook, dress and earrings from the cupboard, sandals from the floor
    {
      wish: 'H.removeBathrobe',
      press: 'velka2',
      hand: 12,
      carry: 'Ddress',
      to: 'hitPlace3',
      handTo: 6,
      pressed: ({ velka2 }) => velka2.stopAt('normal1'),
      dropped({ bathrobe, velka2 }) {
        bathrobe.stopAt(1);
        velka2.stopAt('normal1');
        raise('H.openCupboard', { x: 220, y: 205, mirror: true });
      },
    },
    {
      wish: 'H.openCupboard',
      press: 'hitDoor',
      pressed({ door3, velka2 }) {
        door3.stopAt(1);
        page.sounds.play('doorOpen', { in: 'doorOpenSND' });
        velka2.stopAt('lookDress');
      },
    },
    {
      wish: 'H.wantDress',
      press: 'hitDress',
      hand: 7,
      carry: 'Dfrok',
      to: 'velka2',
      pressed: ({ door3 }) => door3.stopAt(2),
      dropped({ velka2 }) {
        velka2.stopAt('normal2');
        raise('H.openDrawer');
      },
    },
    {
      wish: 'H.openDrawer',
      press: 'hitDrawer',
      hand: 11,
      pressed({ door3, velka2 }) {
        door3.stopAt(3);
        page.sounds.play('drawerSound', { in: 'drawerSND' });
        velka2.stopAt('normal2');
        raise('H.wantEarings');
      },
    },
    {
      wish: 'H.wantEarings',
      press: 'hitEarings',
      hand: 8,
      carry: 'Dearings',
      to: 'velka2',
      pressed: ({ door3 }) => door3.stopAt(4),
      dropped({ velka2, door3 }) {
        velka2.stopAt('normal3');
        door3.stopAt(0);
        page.sounds.play('doorClose', { in: 'doorCloseSND' });
        raise('H.wantShoes');
      },
    },
    {
      wish: 'H.wantShoes',
      press: 'shoes',
      carry: 'Dshoes',
      to: 'hitLeg',
      handTo: 9,
      pressed({ shoes }) {
        shoes.visible = false;
      },
      dropped({ velka2 }) {
        velka2.stopAt('endLaugh');
        page.sounds.play('laughSound', { in: 'laughSND', loop: true });
        celebrate(() => {
          page.sounds.stop('laughSND');
          endLevel();
        });
      },
    },
  ],

  cues: {
    grandpaCame({ grandpa1 }) {
      grandpa1.stopAt('normal');
      raise('G.pickMe');
    },

    // the morning talk
    eyeOpened({ velka, grandpa2 }) {
      velka.stopAt('openEyeNormal');
      grandpa2.stopAt('morningDiag');
    },
    morningDiagDone({ velka, grandpa2 }) {
      velka.stopAt('yawnAnim'); // which ends with her own good morning
      grandpa2.stopAt('lookVelka');
    },
    velkaMorningDone({ velka, grandpa2 }) {
      velka.stopAt('lookGrandpa');
      grandpa2.stopAt('outingDiag');
    },
    outingDiagDone({ velka, grandpa2 }) {
      velka.stopAt('hurrayAnim');
      grandpa2.stopAt('lookVelka');
    },
    hurrayDone({ velka, grandpa2 }) {
      page.sounds.stop('hurraySND');
      velka.stopAt('laugh');
      grandpa2.stopAt('laugh');
      page.sounds.play('laughSound', { in: 'laughSND', loop: true });
      page.sounds.play('grandpaLaugh', { in: 'grandpaLaughSND' });
      celebrate(() => {
        page.sounds.stop('laughSND');
        velka.stopAt('normal');
        grandpa2.stopAt('normal');
        raise('G.pickMe1');
      });
    },

    grandpaGone({ grandpa1, door }) {
      grandpa1.stopAt('blank');
      door.stopAt(0);
      page.sounds.play('doorClose', { in: 'doorCloseSND' });
      raise('H.openDoor');
    },

    // the shower runs until its clock has come round
    velkaGone({ velka1, door1, clock }) {
      velka1.stopAt('blank');
      door1.stopAt(1);
      page.sounds.play('doorClose', { in: 'doorCloseSND' });
      clock.visible = true;
      clock.clock1.play();
      page.sounds.play('clockSound', { in: 'clockSND', loop: true });
      page.sounds.play('showerSound', { in: 'showerSND', loop: true });
    },
    clockDone({ clock, door1, velka3 }) {
      page.sounds.stop('clockSND', 'showerSND');
      page.sounds.play('clockTickinCompleted', { in: 'clockTickinCompletedSND' });
      clock.visible = false;
      door1.stopAt(2);
      G.currentVelka = velka3;
      velka3.stopAt('comeAnim');
      page.sounds.play('appearSound', { in: 'appearSND' });
    },
    velkaCame({ velka3, door1 }) {
      velka3.stopAt('normal');
      door1.stopAt(0);
      page.sounds.play('doorClose', { in: 'doorCloseSND' });
      raise('H.pickMe1', { x: 510, y: 200, mirror: true });
    },

    dressSeen: () => raise('H.wantDress'),
  },
});
