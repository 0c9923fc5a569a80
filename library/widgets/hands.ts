/** The hands that show the way, and the unseen areas of a scene that take presses and drops. */
import {
  at,
  centred,
  each,
  leaf,
  motion,
  move,
  type PictureId,
  part,
  pic,
  type Spot,
  shape,
  still,
  stop,
  UNSEEN,
} from '../core';

export const hitarea = still('hitarea', { area: shape('M-22 -51h44v102h-44z', UNSEEN) });
export const largeArea = still('rubhitcopy', { area: shape('M-69 -130h138v260h-138z', UNSEEN) });

/** An unseen area about a point, of so many stage units. */
export const area = (x: number, y: number, width: number, height: number) =>
  part(hitarea, at(x, y, [width / 44, height / 102]));

/** Takes the place of the mouse pointer; its origin is on the pointer. */
export const mouseHand = still('bighandcursorcopy', { hand: pic('_1', at(-15.3, -13.1, 0.445)) });
/** The same in yellow, to be seen on a face; its origin is in its middle. */
export const rubbingHand = still('bighandcursorcopy3', { hand: centred('openGlove', at(0, 0, 0.58)) });

// ---- the pointing hand: a closed hand and its finger, which taps

/** Both are drawn upright, about the finger's tip. */
const fist = (name: string, id: PictureId) => still(name, { fist: pic(id, at(-25, 20, 64 / 112)) });
const finger = (name: string, id: PictureId) => still(name, { finger: pic(id, at(-22, -5, 44 / 76)) });

const mc_hand_1 = fist('mc_hand_1', '_0127');
const mc_finger_1 = finger('mc_finger_1', '_0128');
const mc_wave_handcursor = leaf('mc_wave_handcursor', '_0130', at(0, 0, 1));
const mc_wave_2_handcursor = leaf('mc_wave_2_handcursor', '_0129', at(0, 0, 1));

const TIP = [16.2, -8.3] as const;
/** The size at which a scene shows the hand. */
const SIZE = 0.861;

const onTip = at(...TIP, 1.12, { turn: 90 });
const lifted = { x: -10, turn: -4.5 };
const tap = move([-55, 0], [0, lifted], [1, {}], [7, { x: 0, turn: 0 }], [13, lifted]);
const bend = move([-15, TIP[1]], [0, { turn: -7 }], [1, {}], [7, { turn: 0 }], [13, { turn: -7 }]);

/** Points to the right and taps once a round. At frame 7 the finger is down, and rings run out from its tip. */
const handCursor = motion('handCursor', 20, {
  hand: part(mc_hand_1, onTip, tap),
  finger: part(mc_finger_1, onTip, bend, tap),
  ring: part(mc_wave_handcursor, at(...TIP, 0.576))
    .on(7, 14)
    .keys([7, {}], [14, { scale: 1.04, alpha: 0 }]),
  smallRing: part(mc_wave_2_handcursor, at(...TIP, 0.369))
    .on(9, 15)
    .keys([9, {}], [16, { scale: 0.66, alpha: 0 }]),
});

/** Where a hand points: its origin, its turn, and whether it is mirrored top to bottom before it is turned. */
export type Pointing = readonly [x: number, y: number, turn: number, flipped?: 'flipped'];

/** The way in which the finger points, for each side that the hand can come from. */
const TURNS = { left: -25, right: 205, above: 115, below: 250 };

/** The hand that taps at a point, coming from a side; its holder stands at (0, 0). */
export function taps(x: number, y: number, from: keyof typeof TURNS = 'right'): Pointing {
  const turn = TURNS[from];
  const [cos, sin] = [Math.cos((turn * Math.PI) / 180), Math.sin((turn * Math.PI) / 180)];
  const flipped = from === 'right' ? 'flipped' : undefined; // so that the thumb is on top
  const [along, across] = [TIP[0] * SIZE, TIP[1] * (flipped ? -SIZE : SIZE)];
  return [x - along * cos + across * sin, y - along * sin - across * cos, turn, flipped];
}

/** Holds the pointing hand of a scene. Frame 0 is empty, each further frame is one place, with its name as the label. */
export function pointingHand<Place extends string>(name: string, places: Record<Place, Pointing>) {
  const names = Object.keys(places);
  const spots = Object.values<Pointing>(places).map(([x, y, turn, flipped], i): [number, Spot] => [
    i + 1,
    at(x, y, [SIZE, flipped ? -SIZE : SIZE], { turn }),
  ]);
  const hand1 = part(handCursor, at(0, 0, SIZE))
    .on(1, names.length)
    .steps(...spots);
  const labels = each(places, (_, place) => names.indexOf(place) + 1);
  return motion(name, names.length + 1, { hand1 }, { labels, scripts: { 0: stop } });
}

/** The breakfast's; the map holds it too, and never shows it. */
export const breakfastHand = pointingHand('Symbol51st2', {
  chair: taps(156, 300, 'left'),
  besideTable: taps(500, 232, 'above'),
});

/** The still hand of the demonstrations, which move it themselves. It points up and to the left, at its origin. */
const slanted = at(0, 0, 1, { turn: -30 });
export const tutorialHand = still('mc_handcursorcopy', {
  hand: part(fist('mc_hand', '_597'), slanted),
  finger: part(finger('mc_finger', '_598'), slanted),
});
