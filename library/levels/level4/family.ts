/** The family at the edge of the map: they talk about where to go, and name the stall that is chosen. */
import { gesture, posed, standing } from '../../characters/grandpa/figure';
import { GPstandlaughstep1, GPstandnorlookgirl, GPstandnormalstep1 } from '../../characters/grandpa/standing';
import * as matt from '../../characters/matt/seated';
import { hanging } from '../../characters/velka/arms';
import { hearts } from '../../characters/velka/effects';
import { frontShadow, hand } from '../../characters/velka/front-body';
import { Eyefrontblinkgrandapa, frontEyes, VKeye } from '../../characters/velka/front-face';
import {
  frontGestures,
  frontMoods,
  frontPose,
  frontTalk,
  VK_LaughFr,
  VK_NormalFr,
} from '../../characters/velka/front-poses';
import { moodBook, onPage } from '../../characters/velka/moods';
import type { Talk } from '../../characters/velka/pose';
import { at, book, type Clip, cue, each, here, part, type Sym, stop } from '../../core';
import { grandpasLines, says } from '../../text/lines';
import type { Voice } from '../../text/voices';

// ---- Velka

const VKeyelookgrandpa = frontEyes('VKeyelookgrandpa', { gaze: [-4, -1] });

/** She is small here, so her bubble is large. */
const bubble = { from: [90, -10], to: [150, -50], scale: 3.7 } as const;

/**
 * Builds one spoken pose for Velka, with the bubble, voice and timing shared by her lines. `more`
 * is spread last, so an entry can replace any of these defaults. The spread is shallow: a `bubble`
 * given there replaces the whole default, which is why entries that add `frames` to it spread
 * `bubble` first. Keep the last beat inside `frames`, which count from 0: `selectDiag` ends its
 * beat at 76 and so needs its 77 frames.
 */
const talk = (
  name: string,
  line: Talk['line'],
  frames: number,
  done: string,
  more: Partial<Parameters<typeof frontTalk>[1]> = {},
) =>
  frontTalk(name, {
    beat: [9, 60, 69],
    frames,
    line,
    bubble,
    voice: 'velkaTalk',
    done,
    eyes: VKeyelookgrandpa,
    ...more,
  });

/**
 * The keys are page names, so renaming one changes what callers must ask for. The lines for the
 * stalls are shared between two speakers: Velka has 1, 3, 5 and 6 here, Grandpa has 2 and 4 in his
 * own book, and all six finish with the cue `diagDone_step4`. The power line moves its beat, its
 * bubble frames and its head keys together; change one and the others must follow.
 */
const velkasPoses = {
  normal: VK_NormalFr,
  laugh: VK_LaughFr,
  endLaugh: frontPose('VK_LaughFrheart', { ...frontMoods.laugh, behind: hearts }),
  fr_stall1: talk('VK_NormalFrseatDialogcopy2', 'pitchABurst', 103, 'diagDone_step4'),
  enjoyDiag: talk('VK_NormalFrseatDialogcopy8', 'thankYouGrandpa', 106, 'diagDone1', {
    voice: 'thankYou',
    speaksAt: 12,
  }),
  fr_stall3: talk('VK_NormalFrseatDialogcopy3', 'waterGun', 108, 'diagDone_step4'),
  letsDiag: talk('VK_NormalFrseatDialogcopy9', 'visitStalls', 86, 'startAct'),
  selectDiag: talk('VK_NormalFrseatDialogcopy10', 'selectStall', 77, 'startAct', { beat: [9, 67, 76], eyes: VKeye }),
  fr_stall6: talk('VK_NormalFrseatDialogcopy6', 'trainRide', 97, 'diagDone_step4', {
    beat: [9, 59, 69],
    bubble: { ...bubble, frames: [9, 60, 69] },
  }),
  lookGrandpa: frontPose('VK_NorFrlookmattcopy', { ...frontMoods.normal, eyes: VKeyelookgrandpa }),
  fr_stall5: talk('VK_D01handbody', 'power', 104, 'diagDone_step4', {
    beat: [7, 55, 64],
    bubble: { ...bubble, frames: [7, 56, 64] },
    eyes: Eyefrontblinkgrandapa,
    head: [
      [7, { turn: 5.2 }],
      [14, { turn: -5.3 }],
      [56, {}],
      [64, { turn: 0 }],
    ],
    right: [hanging, { ...frontGestures.holdingUp, upper: 80, fore: 140, page: hand.fist }],
  }),
};

/**
 * The shadow belongs to the book and not to a pose, so it is set down once and stays put while the
 * pages change over it.
 */
export const velkaOnTheMap = moodBook('Mc_VKstndfrselectscrn', each(velkasPoses, onPage), {
  behind: { shadow: part(frontShadow, at(-1.2, 190, [2.6, 2.973])) },
});

// ---- Grandpa

type Line = typeof grandpasLines extends Sym<Clip<infer L>> ? L : never;

/** He says a line and shows the fair with his hand; `end` is his last frame, with its cue. */
const speaks = (
  name: string,
  line: Line,
  [there, until]: [number, number],
  [last, done]: [number, string],
  voice?: Voice,
) => {
  // The third beat is fixed at 85 whatever `last` is, so `last` should not be smaller. For
  // 'welcome' the beats are 9, 76, 85 and the cue falls on 85 too; for 'whatPrize' they are 6, 79,
  // 85, and he stands on until 124 before his cue. Frames count from 0, hence `last + 1` of them,
  // with the closing script on the very last.
  const beats = [there, until, 85] as const;
  return standing(name, last + 1, {
    gaze: 'atVelka',
    talk: {
      beats,
      voice,
      speaksAt: there + 5,
      // The bubble takes the frames handed to it by the talk instead of reading `beats` itself, so
      // the words follow whatever timing the figure settles on.
      line: (frames) => says(grandpasLines, line, { from: [70, -150], to: [100, -160], scale: 3.2, frames }),
    },
    far: gesture({ reach: [215, -125], hand: 'open' }, beats),
    scripts: { [last]: [stop, cue(done)] },
  });
};

/**
 * Each pose goes through `posed` on its way into the book. His greeting ends with `diagDone2`
 * where Velka's thanks end with `diagDone1`, so a listener can tell the two apart, while `goDiag`
 * shares `startAct` with her `letsDiag` and `selectDiag`.
 */
export const grandpaOnTheMap = book(
  'Mc_Grandpainselectscrn',
  each(
    {
      normal: GPstandnormalstep1,
      laugh: GPstandlaughstep1,
      fr_stall2: speaks('GPstandtalktovelkastep1copy4', 'letsEat', [9, 76], [85, 'diagDone_step4'], 'grandpaLetseat'),
      fr_stall4: speaks(
        'GPstandtalktovelkastep1copy5',
        'whatPrize',
        [6, 79],
        [124, 'diagDone_step4'],
        'grandpaLetseewhatprizeyouget',
      ),
      welcomeDiag: speaks('GPstandtalktovelkastep1copy6', 'welcome', [9, 76], [85, 'diagDone2']),
      goDiag: speaks('GPstandtalktovelkastep1copy7', 'explore', [9, 78], [116, 'startAct'], 'grandpaLetsExplore'),
      lookVelka: GPstandnorlookgirl,
    },
    posed,
  ),
);

// ---- Matt, who only sits and claps here

export const mattOnTheMap = book(
  'bro_side_babycopy',
  each(
    {
      normal: matt.mattnormal1,
      cry: matt.mattcry,
      laugh: matt.mattlaugh,
      clap: matt.mattclap,
      'Matt eating puree': matt.matteating,
      'Take water': matt.mattTakewater,
      drinks: matt.mattdrinkwater,
      'Matt clean face': matt.mattnormal1cleanface,
      'Look ballon': matt.mattnormal1lookballoon,
      'want balloon': matt.mattwantballoon,
      playsWithRedDog: matt.mattplayballoon,
      'Balloon burst': matt.mattplayballoonburst,
      'Play balloon': matt.mattplayyellowballoon,
      'Drink water': matt.mattnoreatcandy,
      no: matt.mattnormal1noanimation,
      Sad: matt.mattnorsad,
    },
    here<Clip>,
  ),
);
