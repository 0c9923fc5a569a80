/** Grandpa in Velka's bedroom: by the door, where he comes and goes, and beside her bed, where he talks with her. */
import type { Shape } from '../../../display';
import { posed, standing } from '../../characters/grandpa/figure';
import { hit } from '../../characters/grandpa/parts';
import {
  GPstandlaughstep1,
  GPstandnormalstep1,
  GPstandtensestep1,
  grandpaLooksAtVelka,
  grandpaSaysGoodMorning,
  grandpaSaysOk,
} from '../../characters/grandpa/standing';
import { walking } from '../../characters/walk';
import {
  at,
  book,
  cue,
  inStep,
  type Key,
  motion,
  move,
  type Part,
  part,
  pic,
  type Spot,
  shape,
  stop,
} from '../../core';
import { grandpasLines, says } from '../../text/lines';

const grandpaSaysGetReady = standing('GPstandtalktovelka01copy2', 141, {
  gaze: 'aside',
  talk: {
    beats: [10, 130, 140],
    turn: 5.7,
    voice: 'grandpaGetReadyQuickly',
    speaksAt: 15,
    line: (frames) => says(grandpasLines, 'getReady', { from: [61, -210], to: [76, -205], scale: 1.8, frames }),
  },
  scripts: { 140: [stop, cue('outingDiagDone')] },
});

// ---- through the door: he is seen only in its opening until he has stepped into the room

const opening = 'M-55,158 V-117 C-55,-143 -31,-157.5 0,-157.5 C31,-157.5 55,-143 55,-117 V158 Z';
const doorway = shape(opening, '#000', at(25.4, -37.9));
const threshold = shape(opening, '#000', at(12, -21.1, [1.25, 1.1]));

const steps = walking(
  'grandpaWalks',
  standing('grandpaOnHisWay', 1, { shadow: false }),
  { between: 4, top: 150, ground: 279, gap: 'L4 54L8.2 89L8.6 101L12 106L13 111L15 114' },
  18,
);

/** He faces the way he goes, and so turns round in the doorway, at frame 9. */
const along = (outlines: Part<Shape>[], ...keys: Key<Partial<Spot>>[]) => {
  const way = move([0, 0], ...keys);
  const walker = (mirror: boolean) =>
    part(steps, at(0, 0, 1, { mirror }), way)
      .as(inStep())
      .inside(...outlines);
  return {
    toTheDoor: walker(false).on(0, 8),
    fromTheDoor: walker(true).on(9, 18),
    shadow: pic('_20', at(83.6, 236, [0.922, 0.684], { mirror: true }), way).inside(...outlines),
  };
};

const GPstandcometoHroom = motion(
  'GPstandcometoHroom',
  19,
  along(
    [doorway.on(0, 8), threshold.on(9)],
    [0, { x: -100.5, y: -37, scale: 0.453 }],
    [9, { x: 25.3, y: -21.5 }],
    [18, { x: -1.7, y: -1, scale: 0.567 }],
  ),
  { scripts: { 18: [stop, cue('grandpaCame')] } },
);

const GPstandgotoroom = motion(
  'GPstandgotoroom',
  19,
  along(
    [doorway.on(9, 18)],
    [0, { x: -1.7, y: -1, scale: 0.567 }],
    [9, { x: 26.9, y: -34.7, scale: 0.51 }],
    [18, { x: -101.6, y: -35.6, scale: 0.45 }],
  ),
  { scripts: { 18: [stop, cue('grandpaGone')] } },
);

// ---- the two places where he stands

/** It lets presses beside his arms count as well. */
const touch = part(hit, at(0.8, -7.3, [1.063, 0.985], { skew: [0, -1.1] }));

export const grandpaAtTheDoor = book(
  'Mc_Grandpa_st1_1',
  {
    normal: posed(GPstandnormalstep1),
    tense: posed(GPstandtensestep1),
    laugh: posed(GPstandlaughstep1),
    comeAnim: part(GPstandcometoHroom, at(0, 0)),
    goAnim: part(GPstandgotoroom, at(0, 0)),
    blank: null,
  },
  { behind: { grhit: touch.on(0, 4) } },
);

export const grandpaByTheBed = book(
  'Mc_Grandpa_st1_2',
  {
    normal: posed(GPstandnormalstep1),
    lookVelka: posed(grandpaLooksAtVelka),
    tense: posed(GPstandtensestep1),
    laugh: posed(GPstandlaughstep1),
    morningDiag: posed(grandpaSaysGoodMorning),
    outingDiag: posed(grandpaSaysGetReady),
    sayok: posed(grandpaSaysOk),
    blank: null,
  },
  { behind: { grhit: touch.on(0, 6) } },
);
