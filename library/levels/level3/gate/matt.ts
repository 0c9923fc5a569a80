/** Matt at the gate, in his stroller with the yellow balloon dog. */
import {
  balloonDog,
  bro_side_baby_eye_blink,
  HOLDING_UP,
  sitting,
  swing,
  withStroller,
} from '../../../characters/matt';
import * as matt from '../../../characters/matt/seated';
import { dogballon } from '../../../widgets/props';

/**
 * The length 15 is given three times, for the clip, the nodding and the raised arms, and has to
 * stay the same in all three.
 */
const laughs = sitting('mattlaughwithballoon', 15, {
  mouth: 2,
  eyes: bro_side_baby_eye_blink,
  nods: swing(15, -7, 0),
  ...HOLDING_UP(15),
  // Stands after the spread, so it wins over any holds in HOLDING_UP.
  holds: (hands) => ({ balloon: balloonDog(dogballon, hands) }),
});

/**
 * The keys are page names, so their odd spellings and spaces count. Only endLaugh is built here;
 * blank shows no pose.
 */
export const mattAtTheGate = withStroller('Mc_MattinStroller', {
  normal: matt.mattnormal1,
  cry: matt.mattcry,
  laugh: matt.mattlaugh,
  clap: matt.mattclap,
  'Matt eating puree': matt.matteating,
  'Take water': matt.mattTakewater,
  drinking: matt.mattdrinkwater,
  'Matt clean face': matt.mattnormal1cleanface,
  'Look ballon': matt.mattnormal1lookballoon,
  'want balloon': matt.mattwantballoon,
  'Play balloon': matt.mattplayballoon,
  'Balloon burst': matt.mattplayballoonburst,
  yellowAnim: matt.mattplayyellowballoon,
  endLaugh: laughs,
  'Drink water': matt.mattnoreatcandy,
  no: matt.mattnormal1noanimation,
  Sad: matt.mattnorsad,
  blank: null,
});
