/*
 * Plays the third level up to the gate and takes the rest from atTheGate, whose steps and cues are
 * spread into its own. Steps answer the player's press, carry or rub; cues follow when an
 * animation has run out, and between them they pass the story on by raising wishes. It goes from
 * Matt's longing for a balloon to Velka's errand, then the burst and the comforting, the ticket,
 * the payment and the walk to the gate. Velka and Grandpa have a clip for each spot, and the
 * current one is changed whenever they are carried to a new one.
 */
import { Level3 } from '../../library/levels/level3/scene';
import { allow, celebrate, G, hush, loop, play, rules, wait } from '../verbs';
import { atTheGate } from './level3-gate';

/** The entrance of the fair: Velka fetches balloons for Matt, Grandpa pays and buys the ticket, and all go to the gate. */
export const level3 = rules(Level3, (scene, raise) => {
  const { velka1, velka2, matt1, grandpa1, grandpa2, grandpa3, grandpa4 } = scene;
  const { bMan, tGirl, redBalloon, yellowBalloon, Dobject } = scene;
  // Built from the same scene and raise, so its wishes run on in the same chain. Its cues are
  // spread last below: one that shared a name with a cue here would replace it, so the names have
  // to stay distinct.
  const gate = atTheGate(scene, raise);

  /** Velka lets go of a dog for Matt. Her patience begins anew, but she waits until he has it. */
  function takeFromVelka(dog: 'fr_balloon' | 'fr_balloon1', pose: 'normal' | 'normal2') {
    // One clip serves for everything carried in this level but the people, so it has to be given
    // the right look at the moment of the press.
    Dobject.stopAt(dog);
    velka1.stopAt(pose);
    G.waitingTimeH = 0;
  }

  return {
    setUp() {
      G.currentVelka = velka1;
      G.currentGrandpa = grandpa1;
      for (const absent of [velka2, scene.velka3, scene.matt2, grandpa2, grandpa3, grandpa4]) absent.stopAt('blank');
      wait(30, () => raise('G.pickMe'));
    },

    steps: [
      // Grandpa goes for a chat, and Matt sees the balloons
      {
        wish: 'G.pickMe',
        press: grandpa1,
        lifts: grandpa1,
        carry: scene.Dgrandpa,
        to: scene.hitPlace,
        handTo: 'booth',
        dropped() {
          G.currentGrandpa = grandpa2;
          grandpa2.stopAt('talkAnim');
          // All four waits count from the drop, not from each other: Matt looks at 20 and marvels
          // 25 later, Velka turns to him at 100 and to the balloons 15 after that. The story then
          // goes on from balloonSeen.
          wait(20, () => matt1.stopAt('lookBalloon'));
          wait(45, () => matt1.stopAt('wowAnim'));
          wait(100, () => velka1.stopAt('lookMatt'));
          wait(115, () => velka1.stopAt('lookBalloon'));
        },
      },

      // Velka at the balloon man
      {
        wish: 'H.pickMe',
        press: velka1,
        lifts: velka1,
        carry: scene.Dvelka,
        to: scene.hitPlace1,
        handTo: 'velkasPlaceAtCart',
        dropped() {
          G.currentVelka = velka2;
          velka2.stopAt('wantBalloonDiag');
          matt1.stopAt('lookBalloon');
        },
      },
      { wish: 'H.clickRed', press: redBalloon, hand: 'redBalloon', pressed: () => bMan.stopAt('takingBalloon') },
      {
        wish: 'H.wantBalloon',
        press: scene.hitRed,
        carry: Dobject,
        to: velka2,
        pressed() {
          Dobject.stopAt('fr_balloon');
          bMan.stopAt('normal');
        },
        dropped() {
          velka2.stopAt('normalRed');
          raise('U.giveYellow');
        },
      },
      {
        wish: 'U.giveYellow',
        press: yellowBalloon,
        carry: Dobject,
        to: velka2,
        handTo: 'velkaAtCart',
        pressed() {
          Dobject.stopAt('fr_balloon1');
          // The yellow one is taken straight from the cart, so it is hidden at the press. The red
          // one is first fetched by the balloon man, and balloonTaken hides it when he has it.
          yellowBalloon.visible = false;
        },
        dropped: () => velka2.stopAt('thankDiag'),
      },

      // Matt gets the red dog, is comforted when it bursts, and gets the yellow one
      {
        wish: 'H.pickMe1',
        press: velka2,
        lifts: velka2,
        carry: scene.Dvelka1,
        to: scene.hitPlace2,
        handTo: 'besideStroller',
        dropped() {
          // Back to the clip she began with, now beside the stroller; velka2 was for the cart
          // alone.
          G.currentVelka = velka1;
          velka1.stopAt('seeMatt');
          matt1.stopAt('happyAnim');
          play('mattWow');
        },
      },
      {
        wish: 'H.giveRed',
        press: scene.hitBalloon,
        carry: Dobject,
        to: scene.hitMatt,
        handTo: 'matt',
        // The pose is what she is left with: 'normal2' after the red one has gone, which is also
        // her pose before she gives the yellow one, and 'normal' when both are gone.
        pressed: () => takeFromVelka('fr_balloon', 'normal2'),
        dropped() {
          velka1.stopAt('lookMattBallon');
          matt1.stopAt('playAnim');
          play('mattShortLaugh');
          wait(40, () => velka1.stopAt('kissAnim'));
        },
      },
      {
        wish: 'H.moveHand',
        rub: scene.hitMattFace,
        times: 30,
        touched: () => velka1.stopAt('normal3'),
        rubbed() {
          // Ends the loop that shockDone began; without it Matt would go on crying after being
          // comforted.
          hush('mattCrySND');
          matt1.stopAt('sad');
          velka1.stopAt('normal2');
          raise('H.giveYellow');
        },
      },
      {
        wish: 'H.giveYellow',
        press: scene.hitYellow,
        carry: Dobject,
        to: scene.hitMatt,
        handTo: 'matt',
        pressed: () => takeFromVelka('fr_balloon1', 'normal'),
        dropped() {
          velka1.stopAt('lookMatt');
          matt1.stopAt('playAnim1');
          play('mattShortLaugh');
          wait(50, () => {
            velka1.stopAt('laugh');
            // The rest of the level hangs on this callback: it brings Velka, Grandpa and the lady
            // to rest before the wish for the ticket, so Grandpa isn't still talking when he is to
            // be pressed.
            celebrate(['velka'], () => {
              velka1.stopAt('normal');
              grandpa2.stopAt('normal'); // which ends the chat, whoever's turn it is
              tGirl.stopAt('normal');
              raise('G.clickMe', { x: 348, y: 68 });
            });
          });
        },
      },

      // Grandpa buys the ticket
      {
        wish: 'G.clickMe',
        press: grandpa2,
        hand: 'grandpaAtBooth',
        pressed() {
          grandpa2.stopAt('moneyAnim');
          tGirl.stopAt('takingMoney');
        },
      },
      {
        wish: 'G.wantTicket',
        press: scene.hitGirl,
        hand: 'lady',
        pressed() {
          grandpa2.stopAt('takeTicketAnim');
          tGirl.stopAt('givingTicket');
        },
      },

      // he pays for the balloons
      {
        wish: 'G.pickMe1',
        press: grandpa2,
        lifts: grandpa2,
        carry: scene.Dgrandpa,
        to: scene.hitPlace5,
        handTo: 'grandpasPlaceAtCart',
        dropped() {
          // Grandpa4 stands at the cart, grandpa2 at the booth and grandpa3 at the gate. The
          // current one has to follow each drop.
          G.currentGrandpa = grandpa4;
          grandpa4.stopAt('howManyDiag');
        },
      },
      {
        wish: 'G.clickMe1',
        press: grandpa4,
        hand: 'grandpaAtCart',
        pressed() {
          grandpa4.stopAt('moneyAnim');
          bMan.stopAt('takingMoney');
        },
      },

      // to the gate
      {
        wish: 'G.pickMe2',
        press: grandpa4,
        lifts: grandpa4,
        carry: scene.Dgrandpa,
        to: scene.hitPlace3,
        handTo: 'grandpasPlaceAtGate',
        dropped() {
          G.currentGrandpa = grandpa3;
          grandpa3.stopAt('normal');
          raise('H.pickMe2');
        },
      },
      {
        wish: 'H.pickMe2',
        press: velka1,
        lifts: velka1,
        carry: scene.Dcombo,
        to: scene.hitPlace4,
        handTo: 'velkasPlaceAtGate',
        // Matt goes along with Velka, so his own clip is blanked as she is lifted. At the gate
        // zoomIn shows him again through matt2.
        pressed: () => matt1.stopAt('blank'),
        dropped: gate.zoomIn,
      },
      ...gate.steps,
    ],

    cues: {
      // Grandpa goes for a chat, and Matt sees the balloons
      grandpaHasTalked: () => tGirl.stopAt('talking'),
      // With grandpaHasTalked this makes an endless exchange, each speaker's end starting the
      // other. It runs on under the whole balloon story until both are set to 'normal'.
      ladyHasTalked: () => grandpa2.stopAt('talkAnim'),
      balloonSeen() {
        matt1.stopAt('lookVelka');
        velka1.stopAt('wantBalloonDiag');
      },
      balloonDiagDone() {
        velka1.stopAt('lookMatt');
        matt1.stopAt('moveHeadAnim');
        play('mattSmallTalk');
      },
      headMoved() {
        matt1.stopAt('lookVelka');
        velka1.stopAt('normal');
        raise('H.pickMe');
      },

      // Velka at the balloon man
      balloonAsked() {
        velka2.stopAt('normal');
        // Velka has asked for the balloon aloud, and the wish to press the red one is let through
        // by allow, not raised.
        allow('H.clickRed');
      },
      balloonTaken() {
        redBalloon.visible = false;
      },
      balloonReady: () => raise('H.wantBalloon', { x: 424, y: 134, mirror: true }),
      thankDone() {
        velka2.stopAt('laughBalloon');
        celebrate(['velka'], () => {
          velka2.stopAt('normal1');
          raise('H.pickMe1');
        });
      },

      // Matt gets the red dog, is comforted when it bursts, and gets the yellow one
      mattHappyDone() {
        velka1.stopAt('normal1');
        matt1.stopAt('lookVelka');
        raise('H.giveRed', { x: 498, y: 244 });
      },
      kissDone() {
        velka1.stopAt('playAnim');
        // Both waits count from the end of the kiss. The burst starts at 70 and Velka's sad look
        // comes at 140, so blastDone has to fall within the 70 between: any later, and its
        // 'startled' would replace the sad look.
        wait(70, () => matt1.stopAt('brustAnim'));
        wait(140, () => {
          velka1.stopAt('lookMattSad');
          play('tensedSound');
        });
      },
      blastDone() {
        velka1.stopAt('startled');
        matt1.stopAt('shockExp');
      },
      shockDone() {
        matt1.stopAt('crying');
        loop('mattCry');
      },
      askForMoveHand() {
        // The same pose that each touch sets during the rubbing, so she is already in it when the
        // wish appears.
        velka1.stopAt('normal3');
        raise('H.moveHand');
      },

      // Grandpa buys the ticket
      moneyTaken() {
        grandpa2.stopAt('normal');
        tGirl.stopAt('normal');
        raise('G.wantTicket');
      },
      // Grandpa's look at Velka has to end before he can be carried on; velkaSeen then raises the
      // wish.
      ticketTaken: () => grandpa2.stopAt('lookVelka'),
      velkaSeen: () => raise('G.pickMe1'),

      // he pays for the balloons
      howManyAsked: () => bMan.stopAt('answering'),
      answerGiven() {
        bMan.stopAt('normal');
        grandpa4.stopAt('normal');
        raise('G.clickMe1', { x: 422, y: 82, mirror: true });
      },
      moneyTaken1() {
        bMan.stopAt('normal');
        // His call to go is spoken before he can be lifted: goDiagDone brings him and Velka to
        // rest and raises 'G.pickMe2'. He goes to the gate first, and his drop there raises
        // Velka's wish to follow.
        grandpa4.stopAt('goDiag');
        velka1.stopAt('lookGrandpa');
      },

      // to the gate
      goDiagDone() {
        grandpa4.stopAt('normal');
        velka1.stopAt('normal');
        raise('G.pickMe2');
      },
      ...gate.cues,
    },
  };
});
