import type { Pointer } from '../../display';
import { Level7 } from '../../library/levels/level7/scene';
import { allow, celebrate, countdown, draw, endLevel, hush, loop, play, rules, settle, tween, wait } from '../verbs';

/** The gun slides between these two, and hits while the pointer is nearer than `MOUTH` to the middle of the face. */
const [LEFT, RIGHT] = [200, 550];
const MOUTH = 15;
/** So many hits fill the balloon by a step, and so many misses the puddle. */
const SHOTS_A_STEP = 10;

/** The water gun: whoever fills the joker's balloon before the clock is round wins a toy. */
export const level7 = rules(Level7, (scene) => {
  const { gun, joker, winToy, water, waterMc, clock, tutMc, velka, grandpa, matt } = scene;
  const flightStart = winToy.x;
  let hits = 0;
  let misses = 0;
  let toy: 'fish' | 'gun' | undefined;
  let stopClock = () => {};

  /** Every move of the pointer is one shot. */
  function handleGun({ x }: Pointer) {
    if (x > LEFT && x < RIGHT) gun.x = x;
    if (gun.water.frame === 0) {
      gun.water.playFrom(1);
      loop('waterSound');
    }
    const [mouth] = joker.face.onStage();
    if (Math.abs(x - mouth) < MOUTH) hit(mouth);
    else if (++misses % SHOTS_A_STEP === 0) waterMc.step();
  }

  function hit(mouth: number) {
    gun.water1.playFrom(1);
    play('splash1');
    if (++hits % SHOTS_A_STEP === 0) joker.balloon.step();
    if (joker.balloon.label !== 'end') return;
    ceaseFire();
    winToy.x = water.x = mouth;
    winToy.visible = true;
  }

  function ceaseFire() {
    settle('H.aim');
    stopClock();
    joker.stop();
    gun.water.stopAt(0);
    hush('waterSND');
  }

  return {
    setUp() {
      water.visible = winToy.visible = false;
      joker.stop();
      wait(18, () => tutMc.play());
    },
    steps: [{ wish: 'H.aim', moved: handleGun }],
    cues: {
      tutMcGone() {
        velka.stopAt('lookJoker');
        grandpa.stopAt('lookVelka');
        matt.stopAt('view');
        joker.play();
        allow('H.aim');
        stopClock = countdown(clock, { ticks: 15, chimeFrom: 45 }, () => {
          ceaseFire();
          velka.stopAt('tryDiag');
        });
      },

      // the balloon is full. That of the tutorial bursts too, but no toy has been drawn then.
      decideToy() {
        hush('clockSND', 'waterSND');
        toy = draw<'fish' | 'gun'>(['fish', 'gun']);
        winToy.stopAt(toy === 'fish' ? 'fr_1' : 'fr_2');
      },
      toyPlay() {
        if (!toy) return;
        (toy === 'fish' ? winToy.toy : winToy.toy_1).playFrom(1);
        // wherever the joker has stopped, the toy joins on its way the flight that ends at Velka
        tween(winToy).to({ x: flightStart }, 700).start();
        play('giftAppear');
      },
      visibleWater() {
        if (!toy) return;
        water.visible = true;
        water.playFrom(1);
      },
      velkaCatch: () => velka.stopAt(`${toy!}CatchAnim`),
      endThisLevel() {
        velka.stopAt(`${toy!}Laugh`);
        grandpa.stopAt('laugh');
        matt.stopAt('clap');
        celebrate(['velka', 'grandpa', 'clapping'], endLevel);
      },

      // the time is up
      tryDone() {
        velka.stopAt('endLaugh');
        grandpa.stopAt('clap');
        matt.stopAt('clap');
        celebrate(['velka', 'clapping'], endLevel);
      },
    },
  };
});
