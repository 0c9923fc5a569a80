/*
 * Supplies the steps and cues for the close-up at the gate, for the third level to join to its
 * own. A call to zoomIn starts it, and zoomInDone then raises the first wish. The ticket check,
 * the handing over of the map and Velka's reading follow one another, each press or drop starting
 * an animation whose cue opens the next part, down to endLevel.
 */
import type { Level3 } from '../../library/levels/level3/scene';
import { celebrate, endLevel, G, loop, type Pictured, type Place, type Pointed, play, type Step } from '../verbs';

/**
 * Taken from what create returns, so the wishes and press targets are checked against the clips
 * the scene really has.
 */
type Scene = ReturnType<typeof Level3.create>;
type Raise = (wish: Pictured<Scene>, place?: Place) => void;

/** The end of the third level, at the gate: the ticket is checked, and Velka is given the map and reads it. */
export function atTheGate(scene: Scene, raise: Raise) {
  const { zoomMc, hitMap, Dobject } = scene;
  const { grandpa3: grandpa, matt2: matt, tMan: checker, velka3: velka } = zoomMc;

  /** The family has come to the gate, and the view closes in on it. */
  function zoomIn() {
    // Nobody is current while the view closes in; zoomInDone names the figures of the close-up
    // once they can be played with.
    G.currentVelka = undefined;
    G.currentGrandpa = undefined;
    // Matt and Velka exist twice under like names: these two stand in the wide view, while matt
    // and velka above belong to zoomMc. Both Matts get the same label.
    scene.velka3.stopAt('normal');
    scene.matt2.stopAt('yellowAnim');
    scene.stopAt('closeUp');
    zoomMc.playFrom(1);
    matt.stopAt('yellowAnim');
    play('swish');
  }

  const steps: Step<Pointed<Scene>>[] = [
    // the ticket
    {
      wish: 'U.wantTicket',
      press: grandpa,
      hand: 'grandpaAtGate',
      pressed() {
        grandpa.stopAt('giveTicketAnim');
        checker.stopAt('takeTicketAnim');
      },
    },

    // the map and the welcome
    { wish: 'U.clickMe', press: checker, hand: 'checker', pressed: () => checker.stopAt('giveMapAnim') },
    {
      wish: 'U.takeMap',
      press: hitMap,
      carry: Dobject,
      to: velka,
      handTo: 'velkaAtGate',
      pressed() {
        // Dobject is shared by the whole level and may still show a balloon, so its label is set
        // at each press.
        Dobject.stopAt('fr_map');
        checker.innerMan.playFrom('fr_cnt');
      },
      dropped() {
        velka.stopAt('lookMan');
        checker.stopAt('welcomeDiag');
        grandpa.stopAt('lookGirl');
      },
    },

    // Velka reads
    { wish: 'H.clickMe', press: velka, hand: 'velkaAtGate', pressed: () => velka.stopAt('openAnim') },
  ];

  const cues = {
    // the ticket
    zoomInDone() {
      G.currentVelka = velka;
      G.currentGrandpa = grandpa;
      raise('U.wantTicket', { x: 190, y: 170, mirror: true });
    },
    ticketChecked() {
      checker.stopAt('Normal');
      grandpa.stopAt('normal');
      raise('U.clickMe');
    },

    // the map and the welcome
    giveOrder: () => raise('U.takeMap'),
    welcomeDiagDone() {
      checker.stopAt('Normal');
      velka.stopAt('yeAnim');
      grandpa.stopAt('clap');
      loop('clapSound');
    },
    yeeDone() {
      velka.stopAt('laughMap');
      // The map isn't asked for until the laughing is over; the callback first brings both back to
      // rest.
      celebrate(['velka', 'clapping'], () => {
        velka.stopAt('normal1');
        grandpa.stopAt('normal');
        raise('H.clickMe', { x: 84, y: 218, mirror: true });
      });
    },

    // Velka reads
    mapSeen() {
      grandpa.stopAt('lookGirl');
      velka.stopAt('diagAnim');
    },
    mapPraised() {
      grandpa.stopAt('yesAnim');
      velka.stopAt('lookGrandpa');
    },
    yesDone() {
      velka.stopAt('endLaugh');
      grandpa.stopAt('laugh');
      matt.stopAt('endLaugh');
      celebrate(['velka', 'grandpa', 'matt'], endLevel);
    },
  };

  return { zoomIn, steps, cues };
}
