/** The wishes of the third level, as pictures in the bubbles, and the places where the pointing hand helps. */
import { standing } from '../../characters/grandpa/figure';
import { carriedGrandpa } from '../../characters/grandpa/standing';
import { at, centred, part, type Sym } from '../../core';
import { hintBubble } from '../../widgets/bubbles';
import { pointingHand, taps } from '../../widgets/hands';
import { dogballon, dogballonred, mc_feskoticket1 } from '../../widgets/props';
import { rubbing, wishes } from '../../widgets/wishes';
import { gladVelka, velkaWithDogs } from './carried';
import { checkerPortrait } from './gate/checker';
import { handAtTheGate } from './gate/close-up';
import { ladyPortrait } from './ticket-lady';

/** A dog looks the way it does in the scene, also where its bubble is mirrored. */
const dog = (dog: Sym, mirror = false) => part(dog, at(mirror ? 64 : 72, -50, 1.05, { mirror }));
/**
 * One picture for three of her wishes, so a change of place or size shows in pickMe, clickMe and
 * pickMe2 together.
 */
const velka = part(gladVelka, at(68, -37, 0.27));

/**
 * The number in an empty name is its position counted from 0: empty8 is the ninth entry. A wish
 * put in or taken out further up would break that agreement, here and in the two lists below.
 */
const velkasWishes = wishes('Mc_Velkahintbubble_st3', {
  wantBalloon: dog(dogballonred, true),
  giveRed: dog(dogballonred),
  giveYellow: dog(dogballon, true),
  moveHand: {
    rubbing: part(rubbing, at(68, -83, 0.92)),
    matt: centred('_564', at(66, -46, 0.26)),
  },
  pickMe: velka,
  pickMe1: part(velkaWithDogs, at(68, -40, 0.26, { mirror: true })),
  clickMe: velka,
  pickMe2: velka,
  empty8: null,
  empty9: null,
});
/**
 * The letter matches the name under which the scene places the bubble, here bubbleH.
 */
export const velkasBubble = hintBubble('Velkahintbubble_st3', 'H', velkasWishes);

/**
 * Held at frame 0, so he does not move inside the bubble.
 */
const carryGrandpa = part(carriedGrandpa, at(67, -3, 0.3)).held(0);
/**
 * A clip of a single frame, so the arm gets one fixed pose in place of keys by frame.
 */
const withMoney = standing('grandpaShowsMoney', 1, {
  far: { shoulder: 36, elbow: 116, wrist: 0, hand: 'money' },
  shadow: false,
});
/**
 * Drawn a little smaller and further left than carryGrandpa, with the arm that holds the money
 * stretched out.
 */
const letGrandpaPay = part(withMoney, at(56, 0, 0.29)).held(0);

/**
 * Being carried and paying have one picture each, shared by three and two labels.
 */
const grandpasWishes = wishes('Mc_Grandpahintbubble_st3', {
  empty0: null,
  wantTicket: {
    ticket: part(mc_feskoticket1, at(99, -52, 1.1, { turn: -20 })),
    lady: part(ladyPortrait, at(50, -37, 0.35)),
  },
  empty2: null,
  pickMe: carryGrandpa,
  clickMe: letGrandpaPay,
  clickMe1: letGrandpaPay,
  pickMe1: carryGrandpa,
  pickMe2: carryGrandpa,
  empty8: null,
});
/**
 * Placed as bubbleG, which the scene mirrors.
 */
export const grandpasBubble = hintBubble('Grandpahintbubble_st3', 'G', grandpasWishes);

/** The third bubble is the balloon man's, and later the ticket checker's. */
const thirdWishes = wishes('Mc_Ticketchhintbubble_st3', {
  wantTicket: part(mc_feskoticket1, at(68, -49, 1.95, { turn: 10, mirror: true })),
  clickMe: part(checkerPortrait, at(68, 5, 0.31, { mirror: true })),
  takeMap: centred('_191', at(68, -53, 0.54, { turn: 10, mirror: true })),
  empty3: null,
  giveYellow: dog(dogballon),
});
/**
 * The scene mirrors this bubble but not Velka's. That is why giveYellow has a plain dog here and a
 * mirrored one there: both come out facing like the yellow dog at the cart.
 */
export const thirdBubble = hintBubble('Ticketchhintbubble_st3', 'U', thirdWishes);

/**
 * The scene places the hand at 0, 0, so these points are scene coordinates and must be moved along
 * with what they point to: redBalloon, at 632, 146, lies on the balloon placed at 627.9, 174. The
 * places from the close-up are spread in before the last three, which would win if a name occurred
 * twice.
 */
export const entranceHand = pointingHand('Symbol51st3', {
  booth: taps(228, 236, 'right'),
  velkasPlaceAtCart: taps(540, 280, 'left'),
  redBalloon: taps(632, 146, 'above'),
  velkaAtCart: taps(512, 298, 'below'),
  besideStroller: taps(362, 410, 'right'),
  matt: taps(180, 380, 'below'),
  lady: taps(112, 200, 'left'),
  grandpasPlaceAtGate: taps(388, 222, 'above'),
  velkasPlaceAtGate: taps(360, 204, 'right'),
  ...handAtTheGate,
  grandpaAtBooth: taps(264, 228, 'below'),
  grandpaAtCart: taps(502, 244, 'left'),
  grandpasPlaceAtCart: taps(544, 256, 'left'),
});
