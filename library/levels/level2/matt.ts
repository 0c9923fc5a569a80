/** Matt in his chair at the breakfast table. */
import { bro_side_baby_eyeballoon, CHEERING, headOnly, mattEyes, sitting, swing } from '../../characters/matt';
import * as matt from '../../characters/matt/seated';
import { book, here } from '../../core';

/**
 * Gathers Matt's poses into one book, a page each; two are built here and the rest come from his
 * shared seated set.
 */
const looksAtVelka = headOnly('mattnormal1lookvlk', 25, {
  eyes: mattEyes('bro_side_baby_eyevelkacopy', { looks: [0, 5] }),
  nods: swing(25, -2, 0),
});

/**
 * The length 19 stands in the pose, both swings and `CHEERING`, so change it in all four to keep
 * head, trunk and cheering in step.
 */
const bounces = sitting('mattnormal1happy', 19, {
  eyes: bro_side_baby_eyeballoon,
  mouth: 2,
  nods: swing(19, -6, 0),
  trunk: swing(19, { x: -6, turn: -2 }, { x: 0, turn: 0 }),
  ...CHEERING(19),
});

export const mattAtTable = book('Mc_BabybroStp2', {
  normal: here(matt.mattnormal1),
  laugh: here(matt.mattlaugh),
  clap: here(matt.mattclap),
  takeAnim: here(matt.mattTakewater),
  drinkAnim: here(matt.mattdrinkwater),
  cleanAnim: here(matt.mattnormal1cleanface),
  lookGrandpa: here(matt.mattnormal1lookballoon),
  viewVelka: here(looksAtVelka),
  viewGrandpa: here(matt.mattLooksAcross),
  happyAnim: here(bounces),
  blank: null,
});
