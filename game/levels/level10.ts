/*
 * Runs two train rides through one shared wish, 'H.startTrain'. The label of the train tells which
 * ride is on: it is set before the wish is allowed, and is read both when the train is started and
 * when it comes back. The first return leads to Matt's change of mind and to the family getting
 * in, the second to the celebration that ends the level. Each ride has its own inner clip with its
 * own riders.
 */
import { Level10 } from '../../library/levels/level10/scene';
import { allow, celebrate, endLevel, G, hush, play, rules, wait } from '../verbs';

/** The toy train: Velka rides alone, for Matt doesn't dare; then he wants to after all, and the whole family rides. */
export const level10 = rules(Level10, (scene, raise) => {
  const { velka, matt, grandpa, train, textMc } = scene;
  const { velka2 } = train.innerTrain.trainMc;
  const { velka1, matt1, grandpa1 } = train.innerTrain1.trainMc1;

  // At 'withVelka' this is true and the first ride is meant; at 'withFamily' it is false. A new
  // label for the train during the first ride would send trainCame down the family's branch.
  const ridesAlone = () => train.label === 'withVelka';

  function velkaLeaves() {
    velka2.stopAt('byeAnim');
    grandpa.stopAt('laugh');
    play('grandpaLaugh');
    play('byeSound');
    train.innerTrain.play();
  }

  function velkaIsBack() {
    velka2.stopAt('lookMatt');
    grandpa.stopAt('normal');
    matt.stopAt('lookVelka');
    wait(30, () => {
      matt.stopAt('goAnim');
      play('mattMoving');
    });
    // Both waits count from the train's return. Matt sets off at 30 and his sound is hushed at
    // 100, so he has 70 to move before Grandpa speaks.
    wait(100, () => {
      hush('mattMovingSND');
      grandpa.stopAt('diagAnim');
    });
  }

  function familyLeaves() {
    for (const rider of [velka1, matt1, grandpa1]) rider.stopAt('byeAnim');
    train.innerTrain1.playFrom(1);
  }

  return {
    setUp() {
      G.currentVelka = velka;
      G.currentGrandpa = grandpa;
      wait(30, () => raise('H.pickMe'));
    },

    steps: [
      // Velka gets in
      {
        wish: 'H.pickMe',
        press: velka,
        lifts: velka,
        carry: scene.Dvelka,
        to: scene.hitPlace,
        handTo: 'cab',
        dropped() {
          train.stopAt('velkaCalls');
          textMc.playFrom(1);
          grandpa.stopAt('lookVelka');
          matt.stopAt('lookVelka');
        },
      },

      // either ride
      {
        wish: 'H.startTrain',
        press: scene.hitTrain,
        hand: 'boiler',
        pressed: () => (ridesAlone() ? velkaLeaves() : familyLeaves()),
      },

      // Matt and Grandpa get in
      {
        wish: 'G.wantMatt',
        press: scene.hitMatt,
        carry: scene.Dmatt,
        to: grandpa,
        handTo: 'grandpasArms',
        pressed: () => matt.stopAt('blank'),
        dropped() {
          grandpa.stopAt('normal1');
          // Matt has to be in Grandpa's arms before Grandpa can be lifted, since the two are
          // carried to the train as one.
          raise('G.pickMe');
        },
      },
      {
        wish: 'G.pickMe',
        press: grandpa,
        lifts: grandpa,
        carry: scene.Dgrandpa,
        to: scene.hitTrain1,
        handTo: 'carriage',
        dropped() {
          train.stopAt('withFamily');
          wait(1, () => allow('H.startTrain')); // a ride started before it is on display would begin anew, and stand
        },
      },
    ],

    cues: {
      // Velka gets in
      comeDiagDone() {
        train.stopAt('velkaWaits');
        grandpa.stopAt('lookMatt');
        matt.stopAt('noAnim');
        play('mattShocked');
      },
      mattNoDone() {
        matt.stopAt('normal');
        grandpa.stopAt('normal');
        // The label comes before the wish, because a press on the boiler reads it to choose the
        // ride.
        train.stopAt('withVelka');
        allow('H.startTrain');
      },

      // either ride
      trainCame: () => (ridesAlone() ? velkaIsBack() : velka1.stopAt('hurrayAnim')),

      // Matt and Grandpa get in
      diagDone() {
        grandpa.stopAt('lookMatt');
        matt.stopAt('mamaAnim');
        play('mattExpression');
      },
      mamaDone() {
        matt.stopAt('normal');
        grandpa.stopAt('normal');
        raise('G.wantMatt');
      },

      // all are back
      hurrayDone() {
        // These riders are the ones inside the second train; velka and grandpa from the platform
        // play no part in this ending.
        velka1.stopAt('endLaugh');
        grandpa1.stopAt('laugh');
        matt1.stopAt('clap');
        play('clapSound');
        celebrate(['velka', 'grandpa'], endLevel);
      },
    },
  };
});
