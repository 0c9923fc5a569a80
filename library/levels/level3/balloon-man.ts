/** The balloon man, who twists a long balloon into a dog and is paid for two. */
import {
  at,
  book,
  type Clip,
  centred,
  cue,
  inStep,
  motion,
  type Parts,
  part,
  pic,
  type Sym,
  sendParent,
  sound,
  stop,
  type Turns,
} from '../../core';
import { grandpasLines, says } from '../../text/lines';
import { HEARD } from '../../text/voices';
import { banknote, dogballonred } from '../../widgets/props';
import { longRedBalloon, sparkle } from './balloons';
import { arm, type Bend, blinking, type Gesture, grip, type Hand, talking, turning } from './staff';

/**
 * Both eyes use the eyeball picture '_776'; lids and brows differ from side to side. The last pair
 * shifts the gaze.
 */
const eyes = blinking(
  'Bmaneyes',
  {
    near: { open: '_770', half: '_771', shut: '_772', eyeball: '_776', brow: '_777' },
    far: { open: '_773', half: '_774', shut: '_775', eyeball: '_776', brow: '_778' },
    blink: [6, 8, 11, 13],
    frames: 40,
  },
  [2.5, 0.5],
);
/**
 * Frames of this clip are picked by number with held, so REST, ROUND and GRIN have to match its
 * layout.
 */
const lips = talking('mc_ticketcheckermouthcopy', '_274', '_275', '_276', '_277');
/** Frames of his mouth. */
const [REST, ROUND, GRIN] = [0, 5, 14];

const nearArm = arm([-50, -120], '_257', '_258');
/**
 * Same pictures as the near arm; only the place on the body differs.
 */
const farArm = arm([48, -126], '_257', '_258');
const NEAR_REST: Bend = [-12, 22, 0];
/**
 * The two rest bends are the defaults in figure. A gesture that starts and ends on them joins the
 * idle motion without a jump.
 */
const FAR_REST: Bend = [10, 4, 22];

/**
 * Thumb first, then fingers: whatever he holds is drawn between the two. Called without an
 * argument it gives the empty hand.
 */
const gripping = grip('_278', '_261');

/**
 * Only nod is required; figure fills in the rest. A gesture opens with the bend for frame 0,
 * followed by pairs of frame and bend.
 */
interface Pose {
  nod: Turns;
  lean?: Turns;
  near?: Gesture;
  far?: Gesture;
  /** From each of these frames on his mouth has that shape. */
  mouth?: [from: number, shape: number][];
  /** His far hand, and what is in it. */
  hand?: Hand;
  /** What he has in both hands. */
  between?: Parts;
}

/**
 * Parts are listed from front to back. Something in both hands lies behind the near hand but
 * before the jacket, so the far thumb is drawn a second time, in front of it, to close that hand
 * round it.
 */
function figure({
  nod,
  lean = [],
  near = [NEAR_REST],
  far = [FAR_REST],
  mouth = [[0, GRIN]],
  hand = gripping(),
  between,
}: Pose) {
  const body = turning([0, 0], lean);
  // The head nods about the neck and is then carried along by the lean. The legs get neither, so
  // his feet stay put.
  const head = [turning([0, -160], nod), body];
  const [front, back] = [nearArm.doing(near, body), farArm.doing(far, body)];
  return {
    hat: centred('_254', at(2, -274), ...head),
    moustache: centred('_255', at(18, -199), ...head),
    mouth: part(lips, at(2, -212), ...head).held(...mouth),
    eyes: part(eyes, at(2, -212), ...head),
    face: centred('_256', at(2, -212), ...head),
    nearForearm: front.forearm,
    nearHand: front.hand('balloonManHand'),
    ...(between && { thumbOver: back.hand('_278'), ...between }),
    nearUpperArm: front.upperArm,
    jacket: centred('_259', at(0, -88), body),
    legs: centred('_260', at(0, 135)),
    farForearm: back.forearm,
    ...hand(back),
    farUpperArm: back.upperArm,
    shadow: pic('_20', at(-120, 238, [1.25, 0.95])),
  };
}

/**
 * Returns to 0 on frame 24, the last of a 25-frame clip, so that the loop closes without a jerk.
 */
const swaying = (degrees: number): Turns => [
  [12, degrees],
  [24, 0],
];

const idle = motion('mc_Bmannormal', 25, figure({ nod: swaying(2), lean: swaying(0.8) }));

// ---- the balloon dog

/** His hand is where the red balloon stands on the cart; then he holds it upright before him. */
const AT_THE_CART = farArm.to(174.7, -77, 101.7);
/**
 * Last bend of takingBalloon and first of twisting, so the arm does not jump between them.
 */
const HOLDING_UP = farArm.to(160, -58, 90);
/**
 * Shared by both motions, so the balloon keeps its size as it passes from the far hand to both
 * hands. Its place agrees too: the hand ends at (160, -58) and the balloon sits 70 above it, at
 * (160, -128), where twisting starts it.
 */
const BALLOON_SIZE = 3.03;

const takingBalloon = motion(
  'mc_Bmantakeballoon',
  15,
  figure({
    nod: [
      [7, -4],
      [14, 0],
    ],
    far: [FAR_REST, [7, AT_THE_CART], [14, HOLDING_UP]],
    hand: gripping((arm) => arm.holding(longRedBalloon, at(70, 0, BALLOON_SIZE, { turn: 90 })).on(7, 14)),
  }),
  { scripts: { 7: cue('balloonTaken'), 14: [stop, sendParent('twisting')] } },
);

/**
 * The sparkle and the shrinking balloon use this centre too, so moving the dog moves the whole
 * change with it.
 */
const DOG = at(150, -74, 2.7, { mirror: true });
/**
 * Twisting ends on these bends at frame 33, and holdingDog keeps them.
 */
const [NEAR_ON_DOG, FAR_ON_DOG] = [nearArm.to(78, -22, 80), farArm.to(178, -14, 75)];
const [NEAR_UP, NEAR_DOWN] = [nearArm.to(100, -104, 120), nearArm.to(96, -26, 75)];
const [FAR_UP, FAR_DOWN] = [farArm.to(176, -96, 115), farArm.to(160, -22, 70)];
/**
 * These frames are also the arm keys in twisting; change them together or the body falls out of
 * step with the hands.
 */
const inRhythm = (down: number, up: number): Turns => [
  [9, down],
  [15, up],
  [21, down],
  [27, up],
  [33, 0],
];

/** His hands work against each other; the balloon is squeezed short and fat, and a dog spins out of it. */
const twisting = motion(
  'mc_Bmanmakeballooncopy',
  35,
  {
    sparkle: part(sparkle, at(DOG.x, DOG.y, 2.1))
      .on(9, 34)
      .as([9, inStep()]),
    ...figure({
      nod: inRhythm(7, 2),
      lean: inRhythm(2, -1.5),
      near: [NEAR_REST, [9, NEAR_DOWN], [15, NEAR_UP], [21, NEAR_DOWN], [27, NEAR_UP], [33, NEAR_ON_DOG]],
      far: [HOLDING_UP, [9, FAR_UP], [15, FAR_DOWN], [21, FAR_UP], [27, FAR_DOWN], [33, FAR_ON_DOG]],
      between: {
        balloon: part(longRedBalloon, at(160, -128, BALLOON_SIZE))
          .on(0, 21)
          .keys(
            [9, { x: 158, y: -74, turn: 52, scale: [2.7, 3.3] }],
            [15, { x: DOG.x, y: DOG.y, turn: 128, scale: [5, 1.7] }],
            [21, { turn: 230, scale: [6, 1], alpha: 0 }],
          ),
        dog: part(dogballonred, { ...DOG, scale: 1, alpha: 0 })
          .on(9, 34)
          .keys(
            [9, {}],
            [14, { turn: 75, alpha: 0.2 }],
            [21, { turn: 215, scale: 2.3, alpha: 1 }],
            [30, { turn: 368, scale: 3.05 }, 0.4],
            [33, { turn: 360, scale: DOG.scale }],
          ),
      },
    }),
  },
  { scripts: { 2: sound('appear'), 34: [stop, cue('balloonReady')] } },
);

/**
 * There is no lean here: the arms would follow it but the dog would not, and the hands would slide
 * off.
 */
const holdingDog = motion(
  'mc_Bmannormalballoon',
  25,
  figure({
    nod: swaying(2),
    near: [NEAR_ON_DOG],
    far: [FAR_ON_DOG],
    between: { dog: part(dogballonred, DOG).keys([12, { turn: 2 }], [24, { turn: 0 }]) },
  }),
);

// ---- with Grandpa

const SHOWING_TWO: Bend = [40, 104, 22];

/**
 * The mouth goes back to REST at 10 + HEARD.manTwo because the voice starts at frame 10.
 */
const answering = motion(
  'mc_Bmannordialog',
  45,
  {
    line: says(grandpasLines, 'two', {
      from: [-30, -290],
      to: [-14, -320],
      scale: 2.8,
      frames: [5, 39, 44],
      mirror: false,
    }),
    ...figure({
      nod: [
        [10, 4],
        [34, 4],
        [44, 0],
      ],
      far: [FAR_REST, [10, SHOWING_TWO], [34, SHOWING_TWO], [44, FAR_REST]],
      // The two hands share out frames 0 to 44 without gap or overlap: two fingers on 5 to 39, the
      // resting hand on the others.
      hand: (arm) => ({
        two: arm.hand('balloonManTwo').on(5, 39),
        atEase: arm.hand('balloonManHand').on(0, 4, 40, 44),
      }),
      mouth: [
        [0, REST],
        [10, ROUND],
        [10 + HEARD.manTwo, REST],
      ],
    }),
  },
  { scripts: { 10: sound('manTwo'), 44: [stop, cue('answerGiven')] } },
);

const REACHING = farArm.to(200, -50, 85);
/**
 * The key of 0 at frame 11 keeps him still until then; without it he would start drifting from
 * frame 0.
 */
const reachingOut = (degrees: number): Turns => [
  [11, 0],
  [17, degrees],
  [20, degrees],
  [26, 0],
];

/**
 * The nod works against the lean, so at full reach the head is tilted by 6 - 2 = 4 degrees. The
 * banknote appears on frame 18, just after the hand arrives at 17.
 */
const takingMoney = motion(
  'mc_Bmantakemoney',
  27,
  figure({
    nod: reachingOut(-2),
    lean: reachingOut(6),
    far: [FAR_REST, [11, FAR_REST], [17, REACHING], [20, REACHING], [26, FAR_REST]],
    hand: gripping((arm) => arm.holding(banknote, at(4, 26, 1.2, { turn: 90 })).on(18, 26)),
  }),
  { scripts: { 26: [stop, cue('moneyTaken1')] } },
);

/**
 * One spot for all poses, so he does not shift when the page changes. It mirrors him: the balloon
 * at x 160 lands at -0.2 - 0.33 * 160 = -53.
 */
const posed = (pose: Sym<Clip>) => part(pose, at(-0.2, -1.3, 0.33, { mirror: true }));

/**
 * The page name twisting is also what takingBalloon sends on its last frame, so rename both or
 * neither.
 */
export const balloonMan = book('Mc_Balloonman', {
  normal: posed(idle),
  takingBalloon: posed(takingBalloon),
  twisting: posed(twisting),
  holdingDog: posed(holdingDog),
  answering: posed(answering),
  takingMoney: posed(takingMoney),
});
