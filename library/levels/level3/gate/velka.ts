/** Velka at the gate: she is given the map, cheers, and reads it. */
import { hearts } from '../../../characters/velka/effects';
import { moodBook, onPage } from '../../../characters/velka/moods';
import { babyhairL, paw, vlkshadow } from '../../../characters/velka/standing';
import { gazes } from '../../../characters/velka/standing-eyes';
import {
  Mc_Babystndstp3clap,
  Mc_Babystndstp3laugh,
  Mc_Babystndstp3normal,
  Mc_Babystndstp3sob,
  Mc_Babystndstp3tense,
  Mc_Babystndstp3watch,
  standingGestures,
  standingMoods,
  standingPose,
  standingTalk,
} from '../../../characters/velka/standing-poses';
import { at, cue, inPass, part, type Sym, sendParent, sound, stop } from '../../../core';
import { flyingUp, yeahCheer } from '../../../text/cheers';
import { FOLDED, HALF_OPEN, mc_feskomap, openMap } from './map';

const hair = babyhairL;
const { normal, watch, tense, sob, laugh, cheer } = standingMoods;

// ---- the folded map in her hand

const HOLDING = { to: [-108, 84], page: paw.holdsString } as const;
/**
 * One part serves all poses with the folded map; opens adds its own frames and keys to it.
 */
const folded = part(mc_feskomap, at(-24, -34, 2, { turn: -12 })).held(FOLDED);
/**
 * Spread after a mood, so that its hair and left arm replace the mood's own. In the other order
 * she could let go of the map.
 */
const withMap = { hair, left: HOLDING, leftHolds: { map: folded } };

const waits = standingPose('Mc_Babystndstp3normalwidmap', { ...normal, ...withMap });
/**
 * The eyes come last to override those of the mood.
 */
const looksAtChecker = standingPose('Mc_Babystndstp3normalcopy8', { ...normal, ...withMap, eyes: gazes.atBalloon });
const watches = standingPose('Mc_Babystndstp3watchwidmap', { ...watch, ...withMap });
const isTense = standingPose('Mc_Babystndstp3tensewidmap', { ...tense, ...withMap });
const sobs = standingPose('Mc_Babystndstp3sobwidmap', { ...sob, ...withMap });
const laughs = standingPose('Mc_Babystndstp3laughwidmap', { ...laugh, ...withMap });
const laughsWithHearts = standingPose('Mc_Babystndstp3laughwithmap', { ...laugh, ...withMap, behind: hearts });

/**
 * The left arm is set again after withMap, or it would stay at HOLDING; now it swings up from
 * there and takes the map along. The word has finished by frame 23, before the stop on 24.
 */
const cheers = standingPose('Mc_Babystndstp3yeawidbook', {
  ...cheer,
  ...withMap,
  beat: [7, 17, 24],
  left: [HOLDING, { upper: 104, fore: 120 }],
  right: [
    { upper: 14, fore: 10 },
    { ...standingGestures.cheering[1], page: paw.cheers },
  ],
  front: {
    word: flyingUp(yeahCheer, {
      frames: [6, 12, 19, 23],
      way: [
        [60, -120],
        [130, -230],
        [170, -270],
        [200, -310],
      ],
      scale: 1.3,
      turn: 14,
    }),
  },
  scripts: { 0: sound('yeh'), 24: [stop, cue('yeeDone')] },
});

// ---- the open map

const AT_LEFT_EDGE = { to: [-106, 92], page: paw.holdsString } as const;
const AT_RIGHT_EDGE = { to: [98, 92], page: paw.holdsString } as const;
/**
 * Midway between the paws: (-106 + 98) / 2 = -4, which leaves 102 to either side. Move the sheet
 * and both edges together. The opening motion ends here at scale 1, just where reading shows the
 * sheet.
 */
const SHEET = at(-4, 98);

/** She brings the map before her and pulls it apart; as it opens it comes in front of her arms. */
const opens = standingPose('Mc_Babystndstp3noropenmap', {
  hair,
  frames: 23,
  eyes: gazes.down,
  head: [
    [7, { turn: -3, y: 3 }],
    [16, { turn: 3, y: 0 }],
    [22, { turn: 0 }],
  ],
  left: [
    [0, HOLDING],
    [7, { to: [-50, 122] }],
    [9, {}],
    [16, AT_LEFT_EDGE],
  ],
  right: [
    [5, { page: paw.holdsString }],
    [7, { to: [14, 122] }],
    [9, {}],
    [16, AT_RIGHT_EDGE],
  ],
  leftHolds: { map: folded.on(0, 9).keys([7, { x: 32, y: -24, turn: 0 }]) },
  front: {
    halfOpen: part(mc_feskomap, at(-17, 98, [1.05, 1.7]))
      .held(HALF_OPEN)
      .on(10, 11)
      .steps([11, { x: -14, scale: [1.4, 1.7] }]),
    sheet: part(openMap, SHEET)
      .on(12, 22)
      .keys(
        [12, { x: -11, y: 112, scale: [0.62, 0.9] }],
        [16, { ...SHEET, scale: [1, 1.08] }, 0.7],
        [22, { scale: 1 }],
      ),
  },
  scripts: { 22: [stop, sendParent('seeMap')] },
});

/**
 * The empty body drops any body movement a mood brings, since the sheet and the paws on its edges
 * have fixed places and would come apart.
 */
const reading = { hair, left: AT_LEFT_EDGE, right: AT_RIGHT_EDGE, body: {}, front: { sheet: part(openMap, SHEET) } };
/**
 * Frame 24 ends a pass of 25 frames. The first two times the clip runs on; the third time it stops
 * and gives the cue, after 75 frames in all.
 */
const threePasses = {
  ...normal,
  ...reading,
  beat: [12, 24],
  scripts: { 24: inPass(3, stop, cue('mapSeen')) },
} as const;

const reads = standingPose('Mc_Babystndstp3seemap', { ...threePasses, eyes: gazes.down });
/**
 * Differs from reads only in the gaze and gives the same cue, mapSeen, so whoever waits for it has
 * to know which pose is showing.
 */
const looksAtGrandpa = standingPose('Mc_Babystndstp3lookgp', { ...threePasses, eyes: gazes.atBalloon });

/**
 * Sheet and paws stay as in reading while she speaks, so she can go over from either reading pose
 * without moving the map.
 */
const comments = standingTalk('Mc_Babystndstp3diaawesome', {
  ...reading,
  beat: [9, 91, 100],
  eyes: gazes.thinking,
  line: 'interesting',
  voice: 'velkaTalk',
  bubble: { to: [-56, -206], scale: 1.9 },
  done: 'mapPraised',
});

/**
 * The shadow has one fixed place under every pose, so it does not jump when the page changes.
 */
const posed = (pose: Sym) => ({
  velka: onPage(pose),
  shadow: part(vlkshadow, at(-14.6, 190)),
});

/**
 * Names ending in 1 are mostly the moods with the folded map in hand, beside the same mood without
 * it: watch and watch1, tense and tense1. The name seeMap is sent by the opening motion on its
 * last frame, so it must match.
 */
const poses = {
  normal: posed(Mc_Babystndstp3normal),
  laugh: posed(Mc_Babystndstp3laugh),
  endLaugh: posed(laughsWithHearts),
  watch: posed(Mc_Babystndstp3watch),
  tense: posed(Mc_Babystndstp3tense),
  sobbing: posed(Mc_Babystndstp3sob),
  normal1: posed(waits),
  lookMan: posed(looksAtChecker),
  yeAnim: posed(cheers),
  laughMap: posed(laughs),
  watch1: posed(watches),
  tense1: posed(isTense),
  sobbing1: posed(sobs),
  clap: posed(Mc_Babystndstp3clap),
  openAnim: posed(opens),
  seeMap: posed(reads),
  diagAnim: posed(comments),
  lookGrandpa: posed(looksAtGrandpa),
};

/**
 * Blank bypasses posed, so on that page the shadow is gone as well.
 */
export const velkaAtTheGate = moodBook('Mc_BabyVelkaStp334copy', { ...poses, blank: null });
