/** Velka at the prize wheel: she sees what has come, and eats her prize, plays with it and keeps it. */

import { type Gesture, hanging } from '../../characters/velka/arms';
import { velkaGazesAtWheel } from '../../characters/velka/at-the-stalls';
import { hearts } from '../../characters/velka/effects';
import { moodBook } from '../../characters/velka/moods';
import { lips, paw, vlkshadow } from '../../characters/velka/standing';
import { gazes } from '../../characters/velka/standing-eyes';
import {
  Mc_Babystndstp1clap,
  Mc_Babystndstp1laugh,
  Mc_Babystndstp1laughheart,
  Mc_Babystndstp1normal,
  Mc_Babystndstp1sob,
  Mc_Babystndstp1tense,
  Mc_Babystndstp1watch,
  type StandingPose,
  standingGestures,
  standingMoods,
  standingPose,
  standingTalk,
} from '../../characters/velka/standing-poses';
import {
  again,
  at,
  centred,
  cue,
  each,
  held,
  hush,
  inPass,
  loop,
  move,
  type Parts,
  part,
  type Sym,
  sendParent,
  sound,
  stop,
} from '../../core';
import { flyingUp, yeahCheer } from '../../text/cheers';
import { pushedWheel } from '../../widgets/prize-wheel';
import { bareCandy, dwindlingIceCream } from '../../widgets/props';
import {
  inHerHand,
  LOLLIPOP,
  prizeLollipopStick,
  RATTLE,
  shown,
  TEDDY,
  type Toy,
  teddyOrWallet,
  teddyOrWalletAtTheEnd,
  WALLET,
  WATCH,
  watchOrRattle,
} from './prizes';

const { normal, laugh } = standingMoods;

/** Her lines stand over her head, clear of the marker and of Grandpa's face. */
const bubble = { side: 'left', from: [0, -150], to: [40, -200], scale: 2.05 } as const;

// ---- the wheel has stopped

const looksAtWheel = standingPose('Mc_Babystndstp4dlookwheel', {
  ...normal,
  beat: [12, 24],
  eyes: gazes.atWheel,
  mouth: [
    [4, lips.oh],
    [21, lips.smile],
  ],
  scripts: { 24: [stop, cue('wheelSeen')] },
});

const asksForOnceMore = standingTalk('Mc_Babystndstp1dialogA', {
  beat: [6, 44, 50],
  line: 'onceMore',
  voice: 'velkaLetstryoncemore',
  speaksAt: 11,
  bubble,
  done: 'tryDiagDone',
  left: [hanging, standingGestures.showing],
});

/**
 * Cheering animates this shadow inside its own pose, while the other pages get it from the book at
 * the end of the file. Both start from the same part, so the shadow stays put when she changes
 * pose.
 */
const shadow = part(vlkshadow, at(-4, 246));
const hurrah = { ...standingGestures.cheering[1], page: paw.cheers };
/**
 * Both arms share these keys. The empty one on 18 changes nothing but holds the arm up from 13
 * until then; without it the arm would start to sink as soon as it was up. The paw changes to
 * hanging on 25, before the arm is down on 29.
 */
const armUp = [
  [4, { upper: 14, fore: 10 }],
  [8, { page: paw.cheers }],
  [13, hurrah],
  [18, {}],
  [25, { page: paw.hangs }],
  [29, hanging],
] as const;

/** She dips, and hops with her arms up. */
const cheers = standingPose('Mc_Babystndstp4Dyeee', {
  frames: 31,
  looks: [
    [4, gazes.laughing],
    [29, gazes.ahead],
  ],
  mouth: [
    [0, lips.cheer],
    [30, lips.smile],
  ],
  head: [
    [15, { turn: 5 }],
    [30, { turn: 0 }],
  ],
  body: [
    [4, { scale: [1.02, 0.96] }],
    [7, { scale: [0.99, 1.02], y: -14 }],
    [15, { scale: 1, y: -36 }, 1],
    [24, { y: 0 }, -1],
    [26, { scale: [1.02, 0.97] }],
    [30, { scale: 1 }],
  ],
  left: armUp,
  right: armUp,
  front: {
    yeah: flyingUp(yeahCheer, {
      frames: [6, 12, 19, 23],
      way: [
        [0, -170],
        [-10, -270],
        [-10, -290],
        [-10, -320],
      ],
      scale: 1.3,
      turn: -8,
    }),
  },
  behind: { shadow: shadow.keys([4, {}], [15, { scale: 0.81, alpha: 0.8 }], [24, { scale: 1, alpha: 1 }]) },
  scripts: { 0: sound('yeh'), 30: [stop, cue('yeeDone')] },
});

/** She gives the wheel a push; in play the player does that. */
const pushesWheel = standingPose('Mc_Babystndstp4Dmovewheel', {
  beat: [6, 21],
  eyes: gazes.atWheel,
  left: [hanging, { upper: 108, fore: 120, page: paw.pulls }],
  behind: pushedWheel,
});

// ---- she eats

const treatAt = (x: number, y: number): Gesture => ({ to: [x, y], hand: -100, page: paw.holdsToy });
/**
 * The hand's resting place with a treat. Both eating poses start from it, and so does the line
 * after them, so the hand does not jump between poses.
 */
const beforeHer = treatAt(-12, 97);
/**
 * The 57 frames are three passes of the 19-frame eating pose, and 10, 29 and 48 are frame 10 of
 * each pass (10, 10 + 19, 10 + 38). A new beat or number of passes there needs new numbers here.
 */
const iceCream = part(dwindlingIceCream('velkasIceCream', 57, [10, 29, 48]), at(-3, -27, 1.43));
const lollipop = part(shown[LOLLIPOP], at(-3, -24, 0.9));

/** What is left of each when she has eaten. */
const cone = centred('iceCreamRest', at(-3, -41, 0.636));
const stick = part(prizeLollipopStick, at(-3, -12, [1.2, 0.95]));
const lastOfCandy = part(bareCandy, at(-3, -42, 0.42));

/**
 * She eats in three passes; on the last frame of the third the pose stops and sends yummyDiag1,
 * which must remain a label among her poses.
 */
const eatsIceCream = standingPose('Mc_Babystndstp4deatingcopy2', {
  beat: [9, 18],
  looks: [
    [0, gazes.down, held(0)],
    [8, gazes.laughing, held(8)],
    [16, gazes.down, held(0)],
  ],
  mouth: [
    [3, lips.cheer],
    [10, lips.smile],
  ],
  head: { turn: -3, y: 2 },
  right: [beforeHer, treatAt(-17, 71)],
  rightHolds: { iceCream },
  scripts: { 7: sound('eatSound'), 18: inPass(3, stop, sendParent('yummyDiag1')) },
});

/** There and back in swings of eight frames, while the candy is in her mouth. */
const sucking = <const V>(one: V, other: V) =>
  [8, 13, 21, 29, 37, 45, 52].map((frame, i) => [frame, i % 2 ? other : one] as const);

/**
 * One pass in three stretches: the whole lollipop goes to her mouth until 7, just the stick shows
 * from 8 to 52, and from 53 the last of the candy is out again. Lips, head, hand and stick share
 * the frames of sucking. As the hand sinks from 36 to 40 the stick shifts from -12 to -16 within
 * it, so its height stays 36 - 12 = 40 - 16 = 24 and it does not slide in her mouth.
 */
const sucksLollipop = standingPose('Mc_Babystndstp4deatingcopy', {
  frames: 63,
  looks: [
    [0, gazes.down, held(0)],
    [7, gazes.laughing, held(8)],
    [45, gazes.laughing, held(0)],
    [62, gazes.ahead],
  ],
  mouth: [
    [3, lips.cheer],
    [8, lips.smile],
    [53, lips.cheer],
    [62, lips.smile],
  ],
  lips: [[7, {}], ...sucking({ scale: [0.7, 1] }, { scale: [0.9, 1] }), [53, { scale: 1 }]],
  head: [...sucking({ turn: -3 }, { turn: -1 }), [62, { turn: 0 }]],
  right: [[0, beforeHer], ...sucking(treatAt(-17, 36), treatAt(-16, 40)), [62, beforeHer]],
  rightHolds: {
    lollipop: lollipop.keys([4, {}], [7, { y: -14, scale: [0.8, 0.7] }]).on(0, 7),
    candy: lastOfCandy.on(53, 62),
    stick: stick.keys(...sucking({ y: -12 }, { y: -16 })).on(8, 62),
  },
  scripts: { 8: sound('lollipopSound'), 53: hush('lollipopSND'), 62: [stop, sendParent('yummyDiag2')] },
});

/** As her line goes, she pops the rest into her mouth and lets her hand sink. */
const saysYummy = (name: string, rest: Parts, voiceAt: number) =>
  standingTalk(name, {
    beat: [9, 30, 39],
    line: 'yummy',
    voice: 'yummy',
    speaksAt: voiceAt,
    bubble,
    done: 'yummyDone',
    looks: [[28, gazes.laughing, held(8)]],
    mouth: [
      [voiceAt, 'talks'],
      [28, lips.cheer],
      [33, lips.smile],
    ],
    right: [
      [0, beforeHer],
      [25, {}],
      [31, treatAt(-17, 38)],
      [32, {}],
      [36, { page: paw.hangs }],
      [39, hanging],
    ],
    rightHolds: rest,
  });

/**
 * Timed to the line above: her mouth opens on 28, the hand is up on 31 and waits until 32, and the
 * rest shrinks from 28 to 32 and is gone on 33, when she smiles.
 */
const lastBite = (rest: typeof cone | typeof lastOfCandy) =>
  rest.moved(move([-3, -44], [28, {}], [32, { scale: 0.4 }])).on(0, 32);

// ---- she holds a toy: both arms round what is wide, and what is narrow up beside her for all to see

/** Both arms, the hands so far to the right and so much lifted. */
type Grip = (right?: number, up?: number) => Record<'left' | 'right', Gesture>;

/**
 * Lifting is taken from y, which grows downwards: a grip of (0, 4) puts the hands at [-48, 104]
 * and [10, 106]. Without arguments it is the resting grip.
 */
const wide: Grip = (right = 0, up = 0) => ({
  left: { to: [-48 + right, 108 - up], page: paw.takes },
  right: { to: [10 + right, 110 - up], page: paw.takes },
});
/**
 * The far arm hangs whatever is asked; the shifts act on the near hand alone.
 */
const narrow: Grip = (right = 0, up = 0) => ({
  left: hanging,
  right: { to: [90 + right, 88 - up], page: paw.holdsToy },
});
/**
 * Gives each arm its resting gesture and then the shifted one, the pair a pose with a beat goes
 * between.
 */
const moving = (grip: Grip, right: number, up: number) =>
  ({ left: [grip().left, grip(right, up).left], right: [grip().right, grip(right, up).right] }) as const;

/**
 * The same picture and place that the pages for two prizes use, so a toy keeps its place in her
 * hand from one pose to the next. Ice cream and lollipop have no place there, and the type keeps
 * them out.
 */
const inHand = (toy: Toy) => part(shown[toy], inHerHand[toy]);

/**
 * On 9 the bear is drawn in, tilted and stretched along with her arms, and on 18 it is back at its
 * place. The turn of 0 stands before the spread, so a turn given in inHerHand would win over it.
 */
const hugsTeddy = standingPose('Mc_Babystndstp1laughteddyplay', {
  ...laugh,
  beat: [9, 18],
  looks: [[0, gazes.laughing, held(8)]],
  head: { turn: -8, y: 3 },
  body: { turn: -2.5 },
  left: [wide().left, { to: [-36, 114] }],
  right: [wide().right, { to: [-8, 108] }],
  rightHolds: {
    toy12: inHand(TEDDY).keys(
      [9, { x: -10, y: -31, turn: -7, scale: [1.2, 1.33] }],
      [18, { turn: 0, ...inHerHand[TEDDY] }],
    ),
  },
  scripts: { 0: loop('teddySound'), 18: again(1, 4, stop, hush('teddySND'), cue('velkaAnimDone')) },
});

/** Two shakes in a pass. */
const shaking = <V>(rest: V, out: V, back: V) =>
  [rest, out, back, out, rest].map((value, i) => [4 * i, value] as const);

/**
 * Hand and rattle take their five values on the same frames, 0, 4, 8, 12 and 16, so the tilt
 * follows the arm: at [96, 94] it turns 22, at [92, 74] it turns -16. The last value falls on the
 * end of the beat.
 */
const shakesRattle = standingPose('Mc_Babystndstp1laughtoy', {
  ...laugh,
  beat: [8, 16],
  right: shaking(narrow().right, narrow(6, -6).right, narrow(2, 14).right),
  rightHolds: { rattle: inHand(RATTLE).moved(move([0, 0], ...shaking({ turn: 0 }, { turn: 22 }, { turn: -16 }))) },
  scripts: { 0: loop('rattleSound'), 16: again(1, 4, stop, hush('rattleSND'), cue('velkaAnimDone')) },
});

/**
 * The toy needs no keys of its own, as it is held by the near hand and rises the 4 units with it.
 */
const laughsWith = (name: string, toy: Toy, grip: Grip, beat: StandingPose['beat']) =>
  standingPose(name, { ...laugh, beat, ...moving(grip, 0, 4), rightHolds: { toy: inHand(toy) } });

/**
 * The toys stand at 0, 0 because each page of their book already has its place in the hand; a
 * place here would be added to that. The grip comes after the pose, so that it replaces the pose's
 * arms.
 */
const keeps = (name: string, toys: Sym, grip: Grip, pose: Parameters<typeof standingPose>[1]) =>
  standingPose(name, { ...pose, ...grip(), rightHolds: { toy: part(toys, at(0, 0)) } });

const gazing = { ...normal, eyes: gazes.atWheel };
/**
 * Half a beat of 8 gives [8, 16], so the way back takes as long as the way out.
 */
const amongHearts = (half: number) => ({ ...laugh, beat: [half, 2 * half], behind: hearts }) as const;

// ---- all her poses

const poses = {
  normal: Mc_Babystndstp1normal,
  normal1: keeps('Mc_Babystndstp1laughteddycopy2', teddyOrWallet, wide, normal),
  normal2: keeps('Mc_Babystndstp1laughwatchcopy', watchOrRattle, narrow, normal),
  fr_view1: keeps('Mc_Babystndstp1laughteddycopy3', teddyOrWallet, wide, gazing),
  fr_view2: keeps('Mc_Babystndstp1laughwatchcopy2', watchOrRattle, narrow, gazing),
  laugh: Mc_Babystndstp1laugh,
  endLaugh: Mc_Babystndstp1laughheart,
  endLaugh1: keeps('Mc_Babystndstp1laughwatchheart', watchOrRattle, narrow, amongHearts(8)),
  endLaugh2: keeps('Mc_Babystndstp1laughteddyheart', teddyOrWalletAtTheEnd, wide, amongHearts(7)),
  watch: Mc_Babystndstp1watch,
  tense: Mc_Babystndstp1tense,
  sobbing: Mc_Babystndstp1sob,
  clap: Mc_Babystndstp1clap,
  moveAnim: pushesWheel,
  lookWheel: looksAtWheel,
  fr_view3: velkaGazesAtWheel,
  yeeeAnim: cheers,
  fr_1Anim: hugsTeddy,
  fr_1Laugh: laughsWith('Mc_Babystndstp1laughteddycopy', TEDDY, wide, [7, 14]),
  fr_3Laugh: laughsWith('Mc_Babystndstp1laughbag', WALLET, wide, [6, 12]),
  fr_5Laugh: laughsWith('Mc_Babystndstp1laughwatch', WATCH, narrow, [6, 12]),
  fr_7Anim: shakesRattle,
  fr_7Laugh: laughsWith('Mc_Babystndstp1laughtoycopy', RATTLE, narrow, [7, 15]),
  fr_4Anim: eatsIceCream,
  yummyDiag1: saysYummy('Mc_Babystndstp4ditsyummy', { cone: lastBite(cone) }, 9),
  fr_8Anim: sucksLollipop,
  yummyDiag2: saysYummy(
    'Mc_Babystndstp4ditsyummycopy',
    { candy: lastBite(lastOfCandy), stick: stick.keys([34, {}], [38, { alpha: 0 }]) },
    10,
  ),
  tryDiag: asksForOnceMore,
};

/**
 * A single key on frame 0 makes this a fixed shift. It must reach pose and shadow alike, or her
 * feet would leave the shadow, which it takes from [-4, 246] to [-6.4, 190.8].
 */
const place = move([0, 0], [0, { x: -2.4, y: -55.2 }]);

/**
 * The label is compared as text: if yeeeAnim were renamed among the poses alone, the hop would
 * show a second shadow that stays on the ground at full size. For that label the spread of false
 * adds no part.
 */
export const Mc_BabyVelkaStep4D34 = moodBook(
  'Mc_BabyVelkaStep4D34',
  each(poses, (pose, label) => ({
    pose: part(pose, at(0, 0), place),
    // when she hops, her shadow is her pose's own
    ...(label !== 'yeeeAnim' && { shadow: shadow.moved(place) }),
  })),
);
