/** Grandpa and Matt, who look on at the popcorn stall. */
import { posed, standing } from '../../characters/grandpa/figure';
import {
  GPstandlaughstep1,
  GPstandnorlookgirl,
  GPstandnormalstep1,
  GPstandtensestep1,
  grandpaAsksAgain,
  grandpaSaysGood,
  grandpaSaysOk,
} from '../../characters/grandpa/standing';
import { bent, sitting, swing } from '../../characters/matt';
import { bro_side_baby_eye_blink } from '../../characters/matt/eyes';
import {
  mattclap,
  mattcry,
  mattnoreatcandy,
  mattnormal1,
  mattnormal1noanimation,
  mattnorsad,
} from '../../characters/matt/seated';
import { inStroller } from '../../characters/matt/stroller';
import { book, sendParent, stop } from '../../core';

/**
 * The last of the 27 frames, 26, stops the clip and sends the parent to `normal`, so the book that
 * holds it needs a page of that name.
 */
const gossips = standing('GPstandsaystep4B', 27, {
  talk: { beats: [1, 25, 26], turn: 7.5 },
  scripts: { 26: [stop, sendParent('normal')] },
});

/**
 * `normal` and `normal1` show the same clip, once running and once held at its first frame.
 * `gossipAnim` returns to `normal` by itself, so renaming that page would break its ending.
 */
export const Mc_Grandpainstp4B = book('Mc_Grandpainstp4B', {
  normal: posed(GPstandnormalstep1),
  normal1: posed(GPstandnormalstep1).held(0),
  tense: posed(GPstandtensestep1),
  laugh: posed(GPstandlaughstep1),
  gossipAnim: posed(gossips),
  saysGood: posed(grandpaSaysGood),
  asksAgain: posed(grandpaAsksAgain),
  saysOk: posed(grandpaSaysOk),
  lookPot: posed(GPstandnorlookgirl),
});

/** He keeps his lollipop for the last laugh, and waves it. */
const laughsWithLollipop = sitting('mattLaughsWithLollipop', 15, {
  mouth: 2,
  eyes: bro_side_baby_eye_blink,
  nods: swing(15, -6, 0),
  back: { hand: 5, reach: swing(15, bent(62, 100), bent(50, 78)) },
});

/**
 * `normal` and `fr_stat` are two names for one clip, so a change to `mattnormal1` shows under
 * both. The laugh is the one built above, with the lollipop in his hand.
 */
export const Mc_MattinStroller4B = inStroller('Mc_MattinStroller4B', {
  normal: mattnormal1,
  fr_stat: mattnormal1,
  cry: mattcry,
  laugh: laughsWithLollipop,
  clap: mattclap,
  eatAnim: mattnoreatcandy,
  no: mattnormal1noanimation,
  Sad: mattnorsad,
});
