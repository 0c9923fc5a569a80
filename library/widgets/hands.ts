/** The hands that show the way, and the unseen areas of a scene that take presses and drops. */
import { at, leaf, motion, part, pic, type Sym, shape, still, stop } from '../core';

/** Too faint to be seen, yet there for the exact test of a press. */
const UNSEEN = 'rgba(69,69,69,0.008)';

export const hitarea = still('hitarea', { area: shape('M-22 -51h44v102h-44z', UNSEEN) });
export const rubhitcopy = still('rubhitcopy', { area: shape('M-69 -130h138v260h-138z', UNSEEN) });

/** An unseen area about a point, of so many stage units. */
export const area = (x: number, y: number, width: number, height: number) =>
  part(hitarea, at(x, y, [width / 44, height / 102]));

/** Takes the place of the mouse pointer; its origin is on the pointer. */
export const mouseHand = still('bighandcursorcopy', { hand: pic('_1', at(-15.3, -13.1, 0.445)) });
export const rubbingHand = still('bighandcursorcopy3', { hand: pic('_1', at(-14.5, -12.1, 0.392)) });

/** A hand that rubs round and round, for the pictures that ask to be rubbed. */
export const Rubanimation = motion('Rubanimation', 25, {
  hand: part(rubbingHand, at(-5, -10.7, 0.526, { turn: 6.5 })).keys(
    [2, { x: 3.2, y: -13 }],
    [4, { x: 11.6, y: -12.8 }],
    [6, { x: 19.6, y: -10 }],
    [8, { x: 25.5, y: -4.2 }],
    [10, { x: 25.7, y: 3.9 }],
    [12, { x: 19.9, y: 10 }],
    [14, { x: 11.9, y: 12.9 }],
    [16, { x: 3.5, y: 13.2 }],
    [18, { x: -4.6, y: 11.1 }],
    [20, { x: -11.4, y: 6.1 }],
    [22, { x: -13.2, y: -1.9 }],
    [24, { x: -8.2, y: -8.7 }],
  ),
});

// ---- the pointing hand: a closed hand and its finger, which taps

const mc_hand_1 = leaf('mc_hand_1', '_0127', at(0, 0, 0.4965));
const mc_finger_1 = leaf('mc_finger_1', '_0128', at(0, 0, 0.504));
const mc_wave_handcursor = leaf('mc_wave_handcursor', '_0130', at(0, 0, 1));
const mc_wave_2_handcursor = leaf('mc_wave_2_handcursor', '_0129', at(0, 0, 1));

/** Taps once a round. From frame 7 on the finger's tip is at (16.2, -8.3), and rings run out from there. */
export const handCursor = motion('handCursor', 20, {
  hand: part(mc_hand_1, at(-22, -0.2, 0.72, { turn: 138.3, pivot: [20.1, -4.8] })).keys(
    [1, {}],
    [7, { turn: 133.8 }],
    [13, { turn: 138.3 }],
  ),
  finger: part(mc_finger_1, at(-7.3, 5.1, 0.72, { turn: 138.3, pivot: [18.8, 10] })).keys(
    [1, {}],
    [7, { x: -6.9, y: 3.9, turn: 118 }],
    [13, { x: -7.3, y: 5.1, turn: 138.3 }],
  ),
  ring: part(mc_wave_handcursor, at(16.2, -8.3, 0.576))
    .on(7, 14)
    .keys([7, {}], [14, { scale: 1.04, alpha: 0 }]),
  smallRing: part(mc_wave_2_handcursor, at(16.2, -8.3, 0.369))
    .on(9, 15)
    .keys([9, {}], [16, { scale: 0.66, alpha: 0 }]),
});

/** Where a hand points: its origin, its turn, and whether it is mirrored top to bottom before it is turned. */
export type Pointing = readonly [x: number, y: number, turn: number, flipped?: 'flipped'];

/** Holds the pointing hand of a scene. Frame 0 is empty, each further frame is one place. */
export const pointingHand = (name: string, ...places: Pointing[]) =>
  motion(
    name,
    places.length + 1,
    {
      hand1: part(handCursor, at(0, 0, 0.861))
        .on(1, places.length)
        .steps(
          ...places.map(([x, y, turn, flipped], i): [number, ReturnType<typeof at>] => [
            i + 1,
            at(x, y, [0.861, flipped ? -0.861 : 0.861], { turn }),
          ]),
        ),
    },
    { scripts: { 0: stop } },
  );

/** The popcorn machine; the joker's stall holds it too. */
export const popcornHand = pointingHand(
  'Symbol51st16',
  [725.4, 319.7, 92.3, 'flipped'],
  [684.7, 159.1, 9.8, 'flipped'],
  [487.1, 347.9, 90.3, 'flipped'],
  [439.2, 224.7, -0.3, 'flipped'],
  [226.7, 166.9, -179.7],
  [455.8, 341, 167.1],
  [574.8, 407.9, 89.2],
  [331.1, 241.6, 89.2],
  [792.6, 298.2, 89.2],
  [618.2, 356.7, 89.2],
  [357.5, 429.1, 89.2],
  [213.4, 284.9, 89.2],
  [407.9, 313, 89.2],
  [571, 305.7, 178.1],
  [629.6, 124.9, 91.3, 'flipped'],
  [441.4, 140, 12.1, 'flipped'],
);

/** The still hand of the demonstrations, which move it themselves. */
const mc_hand = leaf('mc_hand', '_597', at(0, 0, 0.4965));
const mc_finger = leaf('mc_finger', '_598', at(0, 0, 0.504));
export const tutorialHand = still('mc_handcursorcopy', {
  hand: part(mc_hand, at(43.3, 39.6, 1, { pivot: [20.1, -4.8] })),
  finger: part(mc_finger, at(33, 20.4, 1, { pivot: [18.8, 10] })),
});

/** Darkens a scene behind its close-up; larger than the stage. */
export const Blackpatch: Sym = still('Blackpatch', {
  patch: shape('M-418 -301h888v602h-888z', { fill: '#000', stroke: '#E87355' }),
});
