/*
 * Plays the same turn twice, once for each sitter in random order: onto the chair, into the
 * raincoat, one shot, out of the coat and back. stepsOf builds the dragging steps from the hers
 * and his records, while the gun steps are shared and the cues find the sitter through turn.
 * checkHit sets isHit, which decides the branch of cues that follows; both branches meet in
 * wantsCoatOff, and the last drop starts nextTurn or finale.
 */
import { GUN_WAITS, Level5, MARKER } from '../../library/levels/level5/scene';
import {
  allow,
  attachDragObject,
  celebrate,
  draw,
  endLevel,
  G,
  isMobile,
  loop,
  type Pointed,
  play,
  removeDragObject,
  rules,
  type Step,
  settle,
  wait,
} from '../verbs';

/** The gun's marker has to lie in here, edges included, when the ball arrives. */
const TARGET = { left: 420, right: 455, top: 270, bottom: 330 };

/** The water-balloon dunk: Velka and Grandpa each sit under the balloon in a raincoat, and the player has one shot. */
export const level5 = rules(Level5, (scene, raise) => {
  const { velka, velka1, grandpa, grandpa1, matt } = scene;
  const { ball1, balloon, Dobject, gun, gunMc, needle, tutMc, waterMc } = scene;

  // Both records need the same keys, because stepsOf and the shared cues read them without knowing
  // whose turn it is. The const assertion keeps side and waits as literal types, so that side 'H'
  // gives the exact wish 'H.pickMe'.
  const hers = {
    side: 'H',
    waits: 'currentVelka',
    standing: velka,
    seated: velka1,
    carried: scene.Dvelka,
    place: scene.hitVelka,
    stand: scene.stand1,
    atStand: scene.hitHdress,
    coat: 'fr_velka',
    hand: { stand: 'velkasStand', place: 'velkasPlace' },
    bubble: { x: 296, y: 178 },
    complains: () => velka1.stopAt('ohDiag'),
    isWatched: () => grandpa.stopAt('lookVelka'),
  } as const;
  const his = {
    side: 'G',
    waits: 'currentGrandpa',
    standing: grandpa,
    seated: grandpa1,
    carried: scene.Dgrandpa,
    place: scene.hitGrandpa,
    stand: scene.stand2,
    atStand: scene.hitGdress,
    coat: 'fr_grandpa',
    hand: { stand: 'grandpasStand', place: 'grandpasPlace' },
    bubble: { x: 286, y: 150 },
    complains: () => grandpa1.stopAt('comeDiag'),
    isWatched: () => velka.stopAt('lookGrandpa'),
  } as const;
  type Turn = typeof hers | typeof his;

  // Drawing takes a turn out, so the length tells how many are left: one after the first draw,
  // none after the second. The steps are built while both are still in it.
  const turns: Turn[] = [hers, his];
  let turn: Turn;
  let isHit = false;

  function nextTurn() {
    turn = draw(turns);
    for (const bystander of [velka, grandpa]) bystander.stopAt('normal');
    balloon.stopAt('whole');
    needle.stopAt('still');
    waterMc.stopAt(0);
    raise(`${turn.side}.pickMe`);
  }

  function wantsCoatOff() {
    turn.seated.stopAt('normal1');
    raise(`${turn.side}.removeDress`);
  }

  function laughOver() {
    (turn === hers ? grandpa : velka).stopAt('normal');
    matt.stopAt('normal');
    wantsCoatOff();
  }

  function finale() {
    velka.stopAt('endLaugh');
    grandpa.stopAt('laugh');
    matt.stopAt('clap');
    celebrate(['velka', 'grandpa', 'clapping'], endLevel);
  }

  /** To the chair and into the raincoat; after the shot, out of it and back. */
  const stepsOf = ({
    side,
    waits,
    standing,
    seated,
    carried,
    stand,
    coat,
    ...their
  }: Turn): Step<Pointed<typeof scene>>[] => [
    {
      wish: `${side}.pickMe`,
      press: standing,
      lifts: standing,
      carry: carried,
      to: scene.hitChair,
      handTo: 'chair',
      dropped() {
        // From now on the seated figure is the one G holds for this person, in place of the
        // standing one.
        G[waits] = seated;
        seated.stopAt('normal');
        their.isWatched();
        raise(`${side}.wantDress`, their.bubble);
      },
    },
    {
      wish: `${side}.wantDress`,
      press: their.atStand,
      pressed() {
        stand.stopAt('empty');
        Dobject.stopAt(coat);
      },
      carry: Dobject,
      to: seated,
      dropped() {
        seated.stopAt('normal1');
        gunMc.play();
      },
    },
    {
      wish: `${side}.removeDress`,
      press: scene.hitDress,
      pressed() {
        seated.stopAt('normal');
        // The coat has a second frame for the way back: 'fr_velka' goes to the chair, 'fr_velka1'
        // returns to the stand.
        Dobject.stopAt(`${coat}1`);
      },
      carry: Dobject,
      to: their.atStand,
      handTo: their.hand.stand,
      dropped() {
        seated.stopAt('normal');
        // isHit still holds this turn's shot, as the next checkHit belongs to the other turn.
        stand.stopAt(isHit ? 'wet' : 'dry');
        raise(`${side}.pickMe1`);
      },
    },
    {
      wish: `${side}.pickMe1`,
      press: seated,
      lifts: seated,
      carry: carried,
      to: their.place,
      handTo: their.hand.place,
      dropped: () => (turns.length ? nextTurn() : finale()),
    },
  ];

  return {
    setUp() {
      G.currentVelka = velka;
      G.currentGrandpa = grandpa;
      for (const absent of [velka1, grandpa1]) absent.stopAt('blank');
      wait(20, () => tutMc.play());
    },

    steps: [
      ...turns.flatMap(stepsOf),

      // the gun follows the pointer. A mouse fires it with a release; a finger leaves it aimed with one, and fires with the next
      {
        wish: 'H.takeGun',
        press: gunMc,
        hand: 'gunButton',
        pressed() {
          gunMc.play();
          play('clickSound');
          gun.stopAt('taken');
          attachDragObject(gun, GUN_WAITS);
        },
      },
      {
        wish: 'H.aim',
        released() {
          // Clearing the drag object leaves the gun where the finger let go. H.aim is settled and
          // H.fire allowed in its place, so that the next release counts as the shot.
          settle('H.aim');
          G.dragObject = undefined;
          allow('H.fire');
        },
      },
      {
        wish: 'H.fire',
        released() {
          settle('H.fire');
          gun.stopAt('firing');
        },
      },
    ],

    cues: {
      tutGone() {
        tutMc.stopAt(0);
        nextTurn();
      },

      // the shot
      gunAppeared: () => allow('H.takeGun'),
      gunGone() {
        // Back to frame 0, so that the play in the other turn's coat step runs it from the start.
        gunMc.stopAt(0);
        gun.stopAt('ready');
        allow(isMobile() ? 'H.aim' : 'H.fire');
      },
      checkHit() {
        // The marker sits at a fixed offset from the gun, so the sum gives its place. At (455,
        // 270) it is on a corner of the target and hits; at (456, 270) it misses.
        const [x, y] = [gun.x + MARKER.x, gun.y + MARKER.y];
        isHit = x >= TARGET.left && x <= TARGET.right && y >= TARGET.top && y <= TARGET.bottom;
        if (isHit) return needle.stopAt('hit');
        gun.stopAt('missed');
        Object.assign(ball1, { x, y });
        ball1.playFrom(1);
      },
      turnDone() {
        // After a miss the sitter's complaint leads through noDone or comeDone to taking the coat
        // off; after a hit nothing more is started here, as ringDone carries on.
        removeDragObject();
        gun.x = -500;
        if (!isHit) turn.complains();
      },

      // a miss
      noDone: wantsCoatOff,
      comeDone: wantsCoatOff,

      // a hit
      ringDone() {
        balloon.stopAt('gone');
        turn.seated.stopAt('waterAnim');
      },
      waterSpilt: () => waterMc.play(),
      velkaWaterDone() {
        velka1.stopAt('hurrayAnim');
        grandpa.stopAt('laugh');
        matt.stopAt('laugh');
      },
      hurrayDone() {
        velka1.stopAt('laugh');
        celebrate(['velka', 'grandpa', 'matt'], laughOver);
      },
      grandpaWaterDone() {
        grandpa1.stopAt('yeeAnim');
        velka.stopAt('clap1');
        matt.stopAt('clap');
        loop('clapSound');
      },
      yeeDone() {
        grandpa1.stopAt('laugh');
        celebrate(['grandpa'], laughOver);
      },
    },
  };
});
