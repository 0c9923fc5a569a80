/** Velka and Grandpa at the joker stall. */
import { posed } from '../../characters/grandpa/figure';
import { GPstandlaughstep1, GPstandnorlookgirl, GPstandnormalstep1, grandpaClaps } from '../../characters/grandpa/standing';
import type { Gesture } from '../../characters/velka/arms';
import { velkaLooksUp, velkaSaysNiceTry } from '../../characters/velka/at-the-stalls';
import { onlySound } from '../../characters/velka/moods';
import { lips, paw, vlkshadow } from '../../characters/velka/standing';
import { gazes } from '../../characters/velka/standing-eyes';
import {
  hearts,
  Mc_Babystndstp1laughheart,
  Mc_Babystndstp1normal,
  standingMoods,
  standingPose,
} from '../../characters/velka/standing-poses';
import { at, book, cue, held, inPass, part, type Sym, sendParent, sound, stop } from '../../core';
import { ARRIVING, bubbleGun, bubbles, fish } from './toys';

type Point = readonly [x: number, y: number];

/** Where the toy is when it touches her hand, and where she holds it. */
const CAUGHT: Point = [-112, 22];
const HELD: Point = [-30, 72];

interface Hold {
  /** The middles of her hands, from the middle of the toy. */
  left: Point;
  right: Point;
  /** Where the bubbles come out. */
  spout: Point;
  squeezed: readonly [width: number, height: number];
}

/** She catches a toy, squeezes it twice, and laughs with it. */
function withToy(name: 'fish' | 'gun', toy: Sym, laugh: string, { left, right, spout, squeezed }: Hold) {
  const from = ([x, y]: Point, [dx, dy]: Point, lift = 0): Point => [x + dx, y + dy - lift];
  const leftAt = (place: Point, lift = 0): Gesture => ({ to: from(place, left, lift), page: paw.takes });
  const rightAt = (place: Point, lift = 0): Gesture => ({ to: from(place, right, lift), page: paw.takes });
  const inHand = part(toy, at(-left[0], -left[1], ARRIVING.scale));
  const holding = (lift: number) =>
    ({
      left: [leftAt(HELD), leftAt(HELD, lift)],
      right: [rightAt(HELD), rightAt(HELD, lift)],
    }) as const;

  return {
    catches: standingPose(`Mc_Babystndstp1${name}catch`, {
      beat: [9, 19],
      head: { turn: -4 },
      looks: [
        [0, gazes.atBalloon, held(0)],
        [7, gazes.down, held(0)],
      ],
      mouth: lips.cheer,
      left: [[0, { upper: 40, fore: 70, page: paw.takes }], [3, leftAt(CAUGHT), 1], [10, leftAt(HELD, -4)], [19, leftAt(HELD)]],
      right: [[2, {}], [5, { page: paw.takes }], [10, rightAt(HELD, -4)], [19, rightAt(HELD)]],
      leftHolds: { toy: inHand.on(3, 19) },
      front: {
        falling: part(toy, ARRIVING).on(0, 2).keys([3, { x: CAUGHT[0], y: CAUGHT[1] }]),
      },
      scripts: { 19: [stop, sendParent(`${name}Anim`)] },
    }),
    squeezes: standingPose(`Mc_Babystndstp1${name}press`, {
      beat: [11, 22],
      head: { turn: 4.2 },
      eyes: gazes.welcoming,
      mouth: lips.cheer,
      ...holding(4),
      leftHolds: {
        toy: inHand.keys(
          [11, { scale: [ARRIVING.scale * squeezed[0], ARRIVING.scale * squeezed[1]] }],
          [22, { scale: ARRIVING.scale }],
        ),
      },
      front: {
        bubbles: part(bubbles, at(...from(HELD, spout, 4), 0.708)).on(11, 22).keys([19, {}], [23, { alpha: 0 }]),
      },
      scripts: { 11: sound('bubbleMovement'), 22: inPass(2, stop, cue('endThisLevel')) },
    }),
    laughs: standingPose(laugh, { ...standingMoods.laugh, ...holding(4), leftHolds: { toy: inHand }, front: hearts }),
  };
}

const withFish = withToy('fish', fish, 'Mc_Babystndstp1fishlaughcheart', {
  left: [-20, 36],
  right: [30, 26],
  spout: [-52, 14],
  squeezed: [0.89, 1.05],
});
const withGun = withToy('gun', bubbleGun, 'Mc_Babystndstp1gunlaughheart', {
  left: [-18, 18],
  right: [22, 42],
  spout: [-40, -14],
  squeezed: [1, 1],
});

const pose = (symbol: Sym) => part(symbol, at(0, 0));
const quiet = onlySound();
const laughing = onlySound('laughSND');

export const velka = book(
  'Mc_BabyVelkaStep4C34',
  {
    normal: pose(Mc_Babystndstp1normal),
    lookJoker: pose(velkaLooksUp.copy('Mc_Babystndstp1normalcopy')),
    endLaugh: pose(Mc_Babystndstp1laughheart),
    tryDiag: pose(velkaSaysNiceTry),
    fishCatchAnim: pose(withFish.catches),
    fishAnim: pose(withFish.squeezes),
    fishLaugh: pose(withFish.laughs),
    gunCatchAnim: pose(withGun.catches),
    gunAnim: pose(withGun.squeezes),
    gunLaugh: pose(withGun.laughs),
  },
  {
    behind: { shadow: part(vlkshadow, at(-12.3, 231.3)) },
    scripts: {
      normal: quiet,
      lookJoker: quiet,
      endLaugh: laughing,
      tryDiag: quiet,
      fishCatchAnim: quiet,
      fishAnim: quiet,
      fishLaugh: laughing,
      gunCatchAnim: quiet,
      gunAnim: quiet,
      gunLaugh: laughing,
    },
  },
);

export const grandpa = book('Mc_Grandpainstp4Acopy', {
  normal: posed(GPstandnormalstep1),
  laugh: posed(GPstandlaughstep1),
  clap: posed(grandpaClaps),
  lookVelka: posed(GPstandnorlookgirl),
});
