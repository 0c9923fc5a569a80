/*
 * Lays out the platform, the toy train and the pond with its ducks on one stage, listed from front
 * to back. The press areas come before the figures and the train, and so lie over them. The scene
 * has no scripts of its own: the train, the family and the bubbles bring their pages and cues with
 * them. The one movement made here is the ducks' paddling.
 */
import { at, inStep, motion, move, part, pic, still, text } from '../../core';
import { cornerTree } from '../../widgets/fair';
import { area, mouseHand } from '../../widgets/hands';
import { links } from '../../widgets/links';
import { carried } from './carried';
import { grandpaOnPlatform, mattOnPlatform } from './family';
import { grandpasBubble, stationHand, velkasBubble } from './hints';
import { toyTrain } from './train';
import { callToMatt, velkaOnPlatform } from './velka';

const mirror = true;

/** A duck paddles a little way and drifts back, nodding; `late` keeps it out of step with the others. */
const paddling = motion('paddlingDuck', 72, {
  duck: pic(
    'pondDuck',
    at(-26, -38),
    move([0, 0], [18, { x: 6, turn: -5 }], [36, { x: 12, turn: 0 }], [54, { x: 6, turn: 4 }], [72, { x: 0, turn: 0 }]),
  ),
});
const duck = (x: number, y: number, size: number, late: number) => part(paddling, at(x, y, size)).as(inStep(late));
/**
 * The family runs as long as one duck's paddling, 72 frames, so both loops close together.
 * Counting the mother's 0 as 72, the offsets 72, 56 and 40 space the ducks 16 frames apart.
 */
const ducks = motion('pondDucks', paddling.frames, {
  mother: duck(622, 306, 1.05, 0),
  first: duck(574, 305, 0.62, 56),
  second: duck(538, 299, 0.58, 40),
});

/**
 * The train stays at (0, 0) because its pieces already carry stage positions; shifting it here
 * would part it from its press areas and from the spots of the pointing hand.
 */
export const Level10 = still('Level10', {
  bigHand: part(mouseHand, at(1119.2, -101.9, 1.441, { turn: 2.5 })),
  hand1: part(stationHand, at(0, 0)),
  ...carried,
  ...links,

  hitTrain1: area(290, 250, 200, 240),
  hitMatt: area(122, 372, 170, 210),
  hitTrain: area(470, 300, 520, 320),
  hitPlace: area(440, 270, 220, 240),

  bubbleH: part(velkasBubble, at(528, 270)),
  bubbleG: part(grandpasBubble, at(346, 76)),
  textMc: part(callToMatt, at(432, 212, 0.42)),

  tree: part(cornerTree, at(-14, 506, 1, { mirror })),
  velka: part(velkaOnPlatform, at(382, 354, 0.46, { mirror })).padded(382, 360, 170, 240),
  matt: part(mattOnPlatform, at(119, 366, 0.77)),
  grandpa: part(grandpaOnPlatform, at(230, 276, 1.04, { mirror })).padded(240, 274, 180, 340),
  title: text('Toy Train', { size: 24, colour: '#1E2A5A' }, at(77, 109)),
  signpost: pic('_529', at(8, 74)),
  platform: part(still('mc_platformtrain', { platform: pic('_530', at(0, 306)) }), at(0, 0)),
  train: part(toyTrain, at(0, 0)),
  ducks: part(ducks, at(0, 0)),
  backdrop: pic('GMJHK', at(0, 0)),
});
