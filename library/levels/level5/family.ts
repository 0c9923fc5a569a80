/** Velka and Grandpa beside the stall, where they wait for their turn and watch the other's. */
import { posed } from '../../characters/grandpa/figure';
import * as grandpa from '../../characters/grandpa/standing';
import { hanging } from '../../characters/velka/arms';
import { velkaLooksUp, velkaSaysNiceTry, velkaSaysSheWins } from '../../characters/velka/at-the-stalls';
import { moodBook } from '../../characters/velka/moods';
import { vlkshadow } from '../../characters/velka/standing';
import { type EyePair, gazes } from '../../characters/velka/standing-eyes';
import * as velka from '../../characters/velka/standing-poses';
import { at, book, part, type Sym } from '../../core';
import { says, textboxVelka } from '../../text/lines';

const { standingGestures, standingMoods, standingPose } = velka;

/** A word in her small bubble, over and over; play never comes to these. */
const saying = (name: string, word: 'awesome' | 'beautiful' | 'ok', last: number, eyes: EyePair = gazes.ahead) => {
  // The pose and its bubble share this beat, counted back from `last`: 69 gives 9, 60, 69 and 39
  // gives 9, 30, 39. A `last` of 18 or less would put the beats out of order.
  const beat = [9, last - 9, last] as const;
  const line = says(textboxVelka, word, {
    from: [157, -116],
    to: [247, -170],
    scale: 1.32,
    frames: beat,
    mirror: false,
  });
  // Only 'beautiful' names a mouth; for the other words `undefined` leaves the choice to
  // `standingPose`.
  const mouth = word === 'beautiful' ? 'talks' : undefined;
  return standingPose(name, { beat, eyes, mouth, left: [hanging, standingGestures.showing], front: { line } });
};

/**
 * Every pose is set on the same spot over the same shadow, so she does not shift when the page
 * changes. The shadow goes with the page instead of lying behind the whole book, which lets
 * `blank` show nothing, not even a shadow.
 */
const onGround = (pose: Sym) => ({ pose: part(pose, at(-2.4, -55.3)), shadow: part(vlkshadow, at(-6, 188)) });

/**
 * The keys are the page names. `clap1` is the clap with her eyes turned to the board, and `ok` is
 * the one word said with searching eyes, the other two taking the default gaze ahead.
 */
export const standingVelka = moodBook('Mc_BabyVelkaStep4A34', {
  normal: onGround(velka.Mc_Babystndstp1normal),
  lookGrandpa: onGround(velkaLooksUp),
  laugh: onGround(velka.Mc_Babystndstp1laugh),
  endLaugh: onGround(velka.Mc_Babystndstp1laughheart),
  watch: onGround(velka.Mc_Babystndstp1watch),
  tense: onGround(velka.Mc_Babystndstp1tense),
  sobbing: onGround(velka.Mc_Babystndstp1sob),
  clap: onGround(velka.Mc_Babystndstp1clap),
  clap1: onGround(standingPose('Mc_Babystndstp1clapcopy', { ...standingMoods.clap, eyes: gazes.atBoard })),
  awesome: onGround(saying('Mc_Babystndstp1dialog', 'awesome', 69)),
  beautiful: onGround(saying('Mc_Babystndstp1saybeautiful', 'beautiful', 54)),
  ok: onGround(saying('Mc_Babystndstp1dialogok', 'ok', 39, gazes.searching)),
  wins: onGround(velkaSaysSheWins),
  niceTry: onGround(velkaSaysNiceTry),
  blank: null,
});

/**
 * `posed` is applied page by page here, so that `blank` can stay a bare null beside the poses.
 */
export const standingGrandpa = book('Mc_Grandpainstp4Acopy2', {
  normal: posed(grandpa.GPstandnormalstep1),
  tense: posed(grandpa.GPstandsad),
  laugh: posed(grandpa.GPstandlaughstep1),
  goodMorning: posed(grandpa.grandpaSaysGoodMorning),
  good: posed(grandpa.grandpaSaysGood),
  asksAgain: posed(grandpa.grandpaAsksAgain),
  ok: posed(grandpa.grandpaSaysOk),
  lookVelka: posed(grandpa.GPstandnorlookgirl),
  asksMatt: posed(grandpa.grandpaAsksMatt),
  blank: null,
});
