/*
 * Leads the player through one long recipe in which a finished move grants the next wish, often
 * through a cue from an animation. The first part, from oil to salt, plays in the close-up zoomMc;
 * zoomOutDone then returns to the stall, where the lollipop and the popcorn are handed out and
 * mattSeen ends the level. A single Dobject stands for whatever is being carried, so steps and
 * cues change its frame as a tool is picked up, filled or emptied. Steps without a press start
 * with the tool already in hand, at a place in FROM.
 */
import { Level6 } from '../../library/levels/level6/scene';
import { allow, celebrate, endLevel, G, hush, loop, play, rules, wait } from '../verbs';

/** Where a tool comes back into the player's hand. */
const FROM = {
  glass: { x: 348, y: 228 },
  box: { x: 210, y: 184 },
  butter: { x: 520, y: 356 },
  honey: { x: 118, y: 260 },
};

/** Another way into the last laugh, which the chain doesn't take: they look at Matt first. */
export function seeMatt({ grandpa, velka }: ReturnType<typeof Level6.create>) {
  grandpa.stopAt('lookPot');
  velka.stopAt('lookMatt');
}

/** The popcorn stall: corn is popped, scooped and seasoned; Matt gets a lollipop, and Velka the popcorn. */
export const level6 = rules(Level6, (scene, raise) => {
  const { velka, grandpa, matt, chocoCase, zoomMc, clock, Dobject, hitPot, hitGlass, hitBag1 } = scene;
  // the close-up's own machine and props; those seen from afar are `scene.box` and so on
  const { cornMachine, oil, corn, spoon, spoon1, butter, stick, honey, salt, box } = zoomMc;

  let lookCnt = 0;

  // Shared by popcornReady, which calls it directly, and by the cue of the same name.
  const hurrayDone = () => allow('H.openCap');

  function mattSeen() {
    hush('lollipopSND');
    velka.stopAt('endLaugh');
    grandpa.stopAt('laugh');
    matt.stopAt('laugh');
    celebrate(['velka', 'grandpa', 'matt'], endLevel);
  }

  return {
    setUp() {
      G.currentVelka = velka;
      G.currentGrandpa = grandpa;
      // The far view's popcorn box stays hidden during the cooking; zoomOutDone shows it filled.
      scene.box.visible = false;
      wait(30, () => velka.stopAt('diagAnim'));
    },

    steps: [
      {
        wish: 'H.zoomMachine',
        press: scene.cornMachine,
        hand: 'machine',
        pressed() {
          grandpa.stopAt('normal1');
          velka.stopAt('fr_stat');
          matt.stopAt('fr_stat');
          scene.stopAt('closeUp');
          zoomMc.playFrom(1);
          play('swish');
        },
      },

      // cooking
      {
        wish: 'H.takeOil',
        press: oil,
        hand: 'oil',
        carry: Dobject,
        to: hitPot,
        handTo: 'pot',
        pressed() {
          Dobject.stopAt('fr_oil');
          oil.stopAt('taken');
        },
        dropped: () => cornMachine.stopAt('oil'),
      },
      {
        wish: 'H.dropCorn',
        press: corn,
        hand: 'corn',
        carry: Dobject,
        to: hitPot,
        handTo: 'pot',
        pressed() {
          Dobject.stopAt('fr_corn');
          corn.stopAt('empty');
        },
        dropped: () => allow('H.closeCap'), // which the same press grants
      },
      {
        wish: 'H.closeCap',
        press: hitPot,
        hand: 'pot',
        pressed() {
          cornMachine.stopAt('lidOn');
          play('doorClose');
          // Granted at once, without waiting for a cue, unlike H.openCap, which has to wait for
          // the popping to end.
          allow('H.closeGlass');
        },
      },
      {
        wish: 'H.closeGlass',
        press: hitGlass,
        hand: 'glass',
        pressed() {
          // The wait for the corn starts here: glassDroped sets the heating going, and
          // popcornReady allows H.openCap.
          cornMachine.stopAt('glass');
          play('glassUpAndDown');
        },
      },
      {
        wish: 'H.openCap',
        press: hitPot,
        hand: 'pot',
        pressed() {
          cornMachine.stopAt('open');
          play('doorClose');
          allow('H.wantSpoon');
        },
      },

      // two spoonfuls
      {
        wish: 'H.wantSpoon',
        press: spoon,
        hand: 'scoop',
        carry: Dobject,
        to: hitGlass,
        handTo: 'glass',
        pressed() {
          Dobject.stopAt('fr_spoon');
          // Dobject shows the spoon while it is carried, so the one at its place is hidden;
          // popcornDroped1 brings it back after the second load.
          spoon.visible = false;
        },
        dropped() {
          // The first scoop starts the inner machine from frame 1; the second, in H.takeCorn1,
          // uses play and so goes on from where this one halted.
          cornMachine.stopAt('scooping');
          cornMachine.innerMachine.playFrom(1);
        },
      },
      {
        wish: 'H.fillBag',
        from: FROM.glass,
        carry: Dobject,
        to: hitBag1,
        handTo: 'box',
        // This step runs twice, and the label tells which time it is. 'empty' gives
        // 'firstSpoonful', after which popcornDroped sends the player for more; then the label is
        // no longer 'empty', so the box goes to 'secondSpoonful' and popcornDroped1 moves on to
        // the butter.
        dropped: () => box.stopAt(box.label === 'empty' ? 'firstSpoonful' : 'secondSpoonful'),
      },
      {
        wish: 'H.takeCorn1',
        from: FROM.box,
        carry: Dobject,
        to: hitGlass,
        handTo: 'glass',
        // The popcornTaken cue serves both scoops, so H.fillBag comes round again.
        dropped: () => cornMachine.innerMachine.play(),
      },

      // butter, honey and salt: in `library/levels/level6/box.ts` they lie on the popcorn in this order
      {
        wish: 'H.wantSpoon1',
        press: spoon1,
        hand: 'spoonStand',
        carry: Dobject,
        to: scene.hitBowl,
        handTo: 'butter',
        pressed() {
          Dobject.stopAt('fr_spoon2');
          spoon1.stopAt('taken');
        },
        // The spoon stays in hand: butterTaken changes Dobject to its next frame and allows
        // H.dropButter, which starts from FROM.butter. The honey stick goes the same way.
        dropped: () => butter.stopAt('taking'),
      },
      {
        wish: 'H.dropButter',
        from: FROM.butter,
        carry: Dobject,
        to: hitBag1,
        handTo: 'box',
        dropped: () => box.stopAt('butter'),
      },
      {
        wish: 'H.wantStick',
        press: stick,
        hand: 'honeyStick',
        carry: Dobject,
        to: scene.hitHoney,
        handTo: 'honey',
        pressed() {
          Dobject.stopAt('fr_stick');
          stick.stopAt('taken');
        },
        dropped: () => honey.stopAt('taking'),
      },
      {
        wish: 'H.dropHoney',
        from: FROM.honey,
        carry: Dobject,
        to: hitBag1,
        handTo: 'box',
        dropped: () => box.stopAt('honey'),
      },
      {
        wish: 'H.putSalt',
        press: salt,
        hand: 'salt',
        carry: Dobject,
        to: hitBag1,
        handTo: 'box',
        pressed() {
          Dobject.stopAt('fr_salt');
          salt.visible = false;
        },
        dropped: () => box.stopAt('salt'),
      },

      // a lollipop for Matt, the popcorn for Velka
      {
        wish: 'H.openCase',
        press: chocoCase,
        pressed() {
          velka.stopAt('normal');
          chocoCase.stopAt('open');
          play('boxOpen');
          raise('H.wantCandy');
        },
      },
      {
        wish: 'H.wantCandy',
        press: scene.hitCandy,
        carry: Dobject,
        to: scene.hitMatt,
        handTo: 'matt',
        pressed() {
          Dobject.stopAt('fr_candy');
          chocoCase.stopAt('taken');
        },
        dropped() {
          velka.stopAt('normal');
          chocoCase.stopAt('shutAgain');
          matt.stopAt('eatAnim');
          raise('G.wantPopcorn');
        },
      },
      {
        wish: 'G.wantPopcorn',
        press: scene.box,
        carry: Dobject,
        to: velka.hit,
        handTo: 'velka',
        pressed() {
          Dobject.stopAt('fr_bag1');
          // Dobject is the box from here on, so the one at the stall is hidden.
          scene.box.visible = false;
        },
        dropped() {
          grandpa.stopAt('normal');
          velka.stopAt('eatAnim'); // which ends with her saying how good it is
        },
      },

      // nothing in the chain leads here
      {
        wish: 'H.dropBag',
        press: scene.bag,
        carry: Dobject,
        to: scene.hitBag,
        pressed() {
          Dobject.stopAt('fr_bag');
          scene.bag.step();
        },
        dropped() {
          velka.stopAt('lookBox');
          scene.box.visible = true;
        },
      },
    ],

    cues: {
      diagDone() {
        velka.stopAt('normal');
        allow('H.zoomMachine');
      },
      zoomInDone: () => allow('H.takeOil'),

      // cooking
      oilDroped() {
        oil.stopAt('poured');
        allow('H.dropCorn');
      },
      glassDroped() {
        cornMachine.stopAt('heating'); // which goes on to the popping
        clock.play();
        loop('clockSound');
      },
      popcornReady() {
        hush('popcornComingOut2SND', 'clockSND');
        play('clockTickinCompleted');
        clock.visible = false;
        cornMachine.stopAt('ready');
        hurrayDone();
      },

      // two spoonfuls
      popcornTaken() {
        // The loaded spoon; popcornDroped changes it back. The same Dobject goes between glass and
        // box without being pressed for again.
        Dobject.stopAt('fr_spoon1');
        allow('H.fillBag');
      },
      popcornDroped() {
        Dobject.stopAt('fr_spoon');
        allow('H.takeCorn1');
      },
      popcornDroped1() {
        spoon.visible = true;
        allow('H.wantSpoon1');
      },

      // butter, honey and salt
      butterTaken() {
        Dobject.stopAt('fr_spoon3');
        allow('H.dropButter');
      },
      butterDroped() {
        // The spoon's own clip leaves 'taken' only now that the butter is in the box and Dobject
        // is free for the honey stick.
        spoon1.stopAt('full');
        allow('H.wantStick');
      },
      honeyTaken() {
        honey.stopAt('rest');
        Dobject.stopAt('fr_stick1');
        allow('H.dropHoney');
      },
      honeyDroped() {
        stick.stopAt('full');
        allow('H.putSalt');
      },
      saltDroped() {
        salt.visible = true;
        box.stopAt('full');
        // Playing on takes the close-up to its zoom out and the zoomOutDone cue. The pause before
        // it leaves the finished box in view for a moment.
        wait(20, () => zoomMc.play());
      },

      // a lollipop for Matt, the popcorn for Velka
      zoomOutDone() {
        scene.stopAt('stall');
        // The far view has its own copies of the machine and props, so what was used in the
        // close-up is repeated on them; otherwise the stall would look untouched.
        scene.cornMachine.stopAt('used');
        scene.oil.stopAt('poured');
        scene.corn.stopAt('empty');
        scene.stick.stopAt('taken');
        scene.box.stopAt('full');
        scene.box.visible = true;
        // The lollipop has to wait for this: kissDone raises H.openCase.
        velka.stopAt('kissAnim');
      },
      kissDone() {
        velka.stopAt('normal');
        raise('H.openCase');
      },
      niceDone: mattSeen,

      // nothing in the chain leads here
      thumbShown() {
        velka.stopAt('normal');
        allow('H.closeGlass');
      },
      lookPotDone() {
        velka.stopAt('normal');
        // Counted before the test, so the first call makes it 1 and allows the spoon, while a
        // second makes it 2 and grants nothing.
        if (++lookCnt === 1) allow('H.wantSpoon');
      },
      hurrayDone,
      mattSeen,
    },
  };
});
