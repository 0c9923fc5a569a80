/** Velka and Grandpa at the joker stall. */

import { posed } from '../../characters/grandpa/figure';
import * as standing from '../../characters/grandpa/standing';
import type { Gesture } from '../../characters/velka/arms';
import { velkaLooksUp, velkaSaysNiceTry, velkaSaysSheWins } from '../../characters/velka/at-the-stalls';
import { hearts } from '../../characters/velka/effects';
import { moodBook } from '../../characters/velka/moods';
import type { Setting } from '../../characters/velka/pose';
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
  standingFigure,
  standingMoods,
} from '../../characters/velka/standing-poses';
import {
  at,
  book,
  cue,
  held,
  here,
  inPass,
  motion,
  type Part,
  type Point,
  part,
  type Sym,
  sendParent,
  sound,
  stop,
} from '../../core';
import { ARRIVING, bubbleGun, bubbles, fish } from './toys';

/** Where the middle of the toy is when it touches her hand, and when she holds it. */
const CAUGHT: Point = [-116, 24];
/**
 * Both points are in the units of her poses, like ARRIVING. The lifted and sunk places and the
 * goals of her near hand are reckoned from HELD, so moving it moves the whole hold.
 */
const HELD: Point = [-40, 66];

const beside = ([x, y]: Point, [right, down]: Point = [0, 0]): Point => [x + right, y + down];
const placeOf = ([x, y]: Point) => ({ x, y });

/** A pose with a toy that lies under her near hand and on her far one. */
function toyPose(name: string, toy: Part, pose: StandingPose & Setting & { beat: readonly [number, number] }) {
  const { rightHand, rightForearm, ...rest } = standingFigure(pose);
  // Key order is depth, with the front first: her near hand and forearm come before the toy, and
  // the rest of the figure, with the far arm, after it. That is why the two are taken out of the
  // figure and put back by name; left in the rest, they would lie behind the toy.
  const parts = { ...pose.front, rightHand: rightHand!, rightForearm: rightForearm!, toy, ...rest, ...pose.behind };
  // The second number of the beat is the last frame, counted from 0, so [9, 19] makes 20 frames
  // and a script on 19 runs on the last of them.
  return motion(name, pose.beat[1] + 1, parts, { scripts: pose.scripts });
}

interface Hold {
  /** The far arm, on which it lies. */
  left: Gesture;
  /** From the middle of the toy: the middle of her near hand, and where the bubbles come out. */
  right: Point;
  spout: Point;
  /** Its width when she squeezes it. */
  squeezed: number;
}

/** She catches a toy, squeezes it twice, and laughs with it. */
function withToy(name: 'fish' | 'gun', symbol: Sym, laugh: string, { left, right, spout, squeezed }: Hold) {
  const { scale } = ARRIVING;
  // A smaller y is higher: HELD at [-40, 66] gives [-40, 61] when lifted and [-40, 70] when sunk.
  const [lifted, sunk] = [beside(HELD, [0, -5]), beside(HELD, [0, 4])];
  const rightAt = (toy: Point): Gesture => ({ to: beside(toy, right), page: paw.takes });
  // The far forearm turns 7 further as the toy goes up, from 52 to 59 for the fish, so a Hold must
  // give a fore for its left arm. Both the squeeze and the laugh use these arms.
  const lifting = { left: [left, { ...left, fore: left.fore! + 7 }], right: [rightAt(HELD), rightAt(lifted)] } as const;
  // The width acts on the horizontal scale alone: the squeezed fish is 2.2 * 0.89 = 1.958 wide and
  // still 2.2 high. The second key brings it back to HELD at full size, so a pass ends as it
  // began.
  const liftedToy = ([out, back]: readonly [number, number], width = 1) =>
    part(symbol, at(...HELD, scale)).keys(
      [out, { ...placeOf(lifted), scale: [scale * width, scale] }],
      [back, { ...placeOf(HELD), scale }],
    );

  // It starts at ARRIVING, where the prize's flight sets it down, so the change from flight to
  // catch shows no jump. Its keys share frames with her arms: the far hand meets it on 3, and on 9
  // both arms give way with it.
  const falling = part(symbol, ARRIVING).keys([3, placeOf(CAUGHT)], [9, placeOf(sunk)], [19, placeOf(HELD)]);
  // The last frame sends fishAnim or gunAnim, made from the name. These must stay keys of the
  // poses below, where the squeeze is kept under them.
  const catches = toyPose(`Mc_Babystndstp1${name}catch`, falling, {
    beat: [9, 19],
    head: { turn: -4 },
    looks: [
      [0, gazes.atBalloon, held(0)],
      [4, gazes.down, held(0)],
      [9, gazes.laughing],
    ],
    mouth: [
      [0, lips.oh],
      [9, lips.cheer],
    ],
    left: [
      [0, { upper: 34, fore: 60, page: paw.takes }],
      [3, { to: beside(CAUGHT, [-8, 40]) }],
      [9, left],
    ],
    right: [
      [1, {}],
      [5, { page: paw.takes }],
      [9, rightAt(sunk)],
      [19, rightAt(HELD)],
    ],
    scripts: { 19: [stop, sendParent(`${name}Anim`)] },
  });

  // The spout is measured from the lifted toy, as the bubbles begin on frame 11, when it is
  // highest. For the fish that is [-40 - 52, 61 + 14] = [-92, 75].
  const stream = part(bubbles, at(...beside(lifted, spout), 0.95)).keys([21, {}], [23, { alpha: 0.2 }]);
  const squeezes = toyPose(`Mc_Babystndstp1${name}press`, liftedToy([11, 22], squeezed), {
    ...lifting,
    beat: [11, 22],
    head: { turn: 4.2 },
    eyes: gazes.laughing,
    mouth: lips.cheer,
    front: { bubbles: stream.on(11, 22) },
    scripts: { 11: sound('bubbleMovement'), 22: inPass(2, stop, cue('endThisLevel')) },
  });

  // The arms are spread after the mood, so that they replace its own; the other way round she
  // would let go of the toy.
  const laughs = toyPose(laugh, liftedToy(standingMoods.laugh.beat), {
    ...standingMoods.laugh,
    ...lifting,
    behind: hearts,
  });
  return { catches, squeezes, laughs };
}

const withFish = withToy('fish', fish, 'Mc_Babystndstp1fishlaughcheart', {
  left: { upper: 0, fore: 52, hand: 100, page: paw.takes },
  right: [28, 26],
  spout: [-52, 14],
  squeezed: 0.89,
});
/**
 * The near hand rests at [-40 + 16, 66 + 40] = [-24, 106]. A squeeze of 1 leaves the gun's width
 * as it is.
 */
const withGun = withToy('gun', bubbleGun, 'Mc_Babystndstp1gunlaughheart', {
  left: { upper: -12, fore: 70, hand: 110, page: paw.takes },
  right: [16, 40],
  spout: [-38, -13],
  squeezed: 1,
});

const poses = {
  normal: here(Mc_Babystndstp1normal),
  lookJoker: here(velkaLooksUp.copy('Mc_Babystndstp1normalcopy')),
  laugh: here(Mc_Babystndstp1laugh),
  endLaugh: here(Mc_Babystndstp1laughheart),
  watch: here(Mc_Babystndstp1watch),
  tense: here(Mc_Babystndstp1tense),
  sobbing: here(Mc_Babystndstp1sob),
  clap: here(Mc_Babystndstp1clap),
  winDiag: here(velkaSaysSheWins),
  tryDiag: here(velkaSaysNiceTry),
  fishCatchAnim: here(withFish.catches),
  fishAnim: here(withFish.squeezes),
  fishLaugh: here(withFish.laughs),
  gunCatchAnim: here(withGun.catches),
  gunAnim: here(withGun.squeezes),
  gunLaugh: here(withGun.laughs),
};

export const velka = moodBook('Mc_BabyVelkaStep4C34', poses, {
  behind: { shadow: part(vlkshadow, at(-12.3, 231.3)) },
});

export const grandpa = book('Mc_Grandpainstp4Acopy', {
  normal: posed(standing.GPstandnormalstep1),
  laugh: posed(standing.GPstandlaughstep1),
  clap: posed(standing.grandpaClaps),
  goodMorning: posed(standing.grandpaSaysGoodMorning),
  saysGood: posed(standing.grandpaSaysGood),
  asksAgain: posed(standing.grandpaAsksAgain),
  saysOk: posed(standing.grandpaSaysOk),
  lookVelka: posed(standing.GPstandnorlookgirl),
  lookMatt: posed(standing.grandpaLooksAtMatt),
  diagAnim: posed(standing.grandpaAsksMatt),
  blank: null,
});
