/** What stands in the bedroom and changes as the morning goes on, and what is carried across it. */

import { mc_earing } from '../../characters/velka/front-face';
import {
  at,
  book,
  leaf,
  motion,
  numbered,
  type Part,
  type PictureId,
  part,
  pic,
  shape,
  still,
  tinted,
} from '../../core';

/** One picture that does not stand about the middle of its symbol. */
const panel = (name: string, id: PictureId, x: number, y: number, scale = 0.445) =>
  still(name, { picture: pic(id, at(x, y, scale)) });

// ---- the bedroom door

const mc_doorframe = panel('mc_doorframe', '_77', -19.8, -140.4);
const mc_dooropen = panel('mc_dooropen', '_78', -7.9, -117.9);
const landing = panel('mc_asas', '_79', -44.1, -115.8);

const doorFrame = part(mc_doorframe, at(-30.9, 0.6));

/**
 * Entries run from front to back: the closed leaf lies over the frame, the open one behind it.
 * Landing and floor are given once and stand behind both pages.
 */
export const mc_door = book(
  'mc_door',
  {
    closed: { leaf: pic('_76', at(-41.4, -131.8, 0.445)), doorFrame },
    open: { doorFrame, leaf: part(mc_dooropen, at(-35.8, -7.8, 1.065)) },
  },
  { behind: { landing: part(landing, at(0, -20.7)), floor: pic('_80', at(-49.2, 88.6, 0.445)) } },
);

// ---- the bathroom: the door has a frosted pane, behind which the shower can be seen

/** The falling water: ten drawings of two sprays, so that it swells and narrows. */
const sprays: [name: string, id: PictureId, width: number, slant: number, x: number][] = [
  ['Tween19', '_86', 0.445, 0, 4.7],
  ['Tween20', '_86', 0.485, -0.2, 6.2],
  ['Tween21', '_86', 0.517, -0.9, 7.5],
  ['Tween22', '_87', 0.426, 0, 8.9],
  ['Tween23', '_87', 0.445, 0, 10.6],
  ['Tween24', '_87', 0.426, 0, 8.9],
  ['Tween25', '_87', 0.408, 0.6, 9],
  ['Tween26', '_87', 0.389, 0.9, 7.9],
  ['Tween27', '_86', 0.445, 0, 4.7],
  ['Tween28', '_86', 0.445, 0, 4.7],
];
/**
 * Drawing i takes frames 2i and 2i + 1. The last would take 18 and 19, but a motion of 19 frames
 * ends at 18. The loop still joins without a jump, because the last two drawings and the first
 * share picture, width, slant and x. The names become keys, so a repeated name would drop a
 * drawing.
 */
const water = motion(
  '_11_12',
  19,
  Object.fromEntries(
    sprays.map(([name, id, width, slant, x], i): [string, Part] => {
      const drawing = leaf(name, id, at(0, 0, [width, 0.445], { skew: [slant, 0] }));
      return [name, part(drawing, at(x, 38.6)).on(2 * i, 2 * i + 1)];
    }),
  ),
);

/** Soap bubbles rise from the door, one after the other. */
const soap = motion(
  'soapBubbles',
  48,
  numbered(
    'bubble',
    [-30, 24, -12, 36, -40, 10].map((x, i) => {
      // How far a bubble has risen, from 0 up to 47/48. Six bubbles set 8 frames apart fill the 48
      // frames evenly: bubble 2 is a third of the way up at frame 0 and starts again from the
      // bottom at frame 32.
      const risen = (frame: number) => ((frame + 8 * i) % 48) / 48;
      // The bubble spreads outwards, grows and wobbles as it climbs. Its alpha is 0 at the bottom,
      // full from an eighth of the way, and fades after five sixths, which hides the jump back
      // down. Bubble 1 at frame 16 is halfway: x about 16.7, y -55, scale 0.72, alpha 1.
      const place = (up: number) => ({
        x: x * (0.4 + up) + 5 * Math.sin(9 * up),
        y: 40 - 190 * up,
        scale: (0.4 + up) * (1 - (i % 3) * 0.2),
        alpha: Math.min(1, 8 * up, 6 * (1 - up)),
      });
      // There is a key for each frame because the path is a curve that also wraps round. With
      // sparser keys, the stretch across the wrap would show the bubble sliding down again.
      return pic('soapBubble', at(0, 0, 1, { pivot: [11, 11] })).keys(
        ...Array.from({ length: 48 }, (_, frame) => [frame, place(risen(frame))] as const),
      );
    }),
  ),
);

/** Only her head looks out of the foam, and sways. */
const bather = motion('velkaInFoam', 24, {
  head: pic('foamHead', at(0, 62, 0.5, { pivot: [80, 150], turn: -6 })).keys([12, { turn: 6 }], [24, { turn: -6 }]),
});

/**
 * Dividing 145 by the picture's own width makes the cabins equally wide on the stage: 204 gives a
 * scale of about 0.71, 294 about 0.49. A wrong width would make the view change size when the door
 * changes page.
 */
const cabin = (id: PictureId, width: number) => pic(id, at(-72.3, -87.2, 145 / width));
const babyshower01_vacant = still('babyshower01_vacant', { cabin: cabin('_84', 204) });
const runningShower = still('babyshower01_121', {
  foam: pic('foam', at(-36, 44, 0.5)),
  velka: part(bather, at(1, 0)),
  water: part(water, at(-3, -36, 0.7)),
  cabin: cabin('_85', 204),
});
const bathroomView = still('vgcgccvjb', { cabin: cabin('_89', 294) });
const mc_bathroom = panel('mc_bathroom', '_88', -61.6, -143.8);
const mc_bathroomframe = panel('mc_bathroomframe', '_83', -44.5, -140.3);
const mc_oprnbathroomdoor = panel('mc_oprnbathroomdoor', '_82', -5.3, -148.4);

/**
 * The arched opening, used as a mask. It is 70 units wide, from x -34.3 to 35.7, while a cabin is
 * 145 wide and would otherwise spread past the door frame.
 */
const doorway = shape('M-34.3 132.8V-109.2C-34.3 -124.2 -17.3 -131.2 .7 -131.2S35.7 -124.2 35.7 -109.2V132.8Z', '#000');
const bathroomFrame = part(mc_bathroomframe, at(1.8, 0));
const closedLeaf = pic('_81', at(-33.1, -132.9, 0.445));
const misted = 'rgba(255,255,255,0.36)';

/**
 * The closed and showering pages share one leaf, so the door stays put when the water starts. The
 * leaf is listed before the shower and so lies in front of it. What is seen through the door is
 * cut to the doorway, the wall behind included; the soap is not, and can rise past the frame.
 */
export const bathroomDoor = book(
  'mc_bathroom_1',
  {
    closed: {
      leaf: closedLeaf,
      bathroomFrame,
      shower: tinted(part(babyshower01_vacant, at(0, 0)), misted, [-73, -88, 146, 198], at(0, 0)).inside(doorway),
    },
    showering: {
      soap: part(soap, at(0, 0)),
      leaf: closedLeaf,
      bathroomFrame,
      shower: part(runningShower, at(0, 0)).inside(doorway),
    },
    open: {
      leaf: part(mc_oprnbathroomdoor, at(38.6, 4.6)),
      bathroomFrame,
      view: part(bathroomView, at(0, 0)).inside(doorway),
    },
  },
  { behind: { wall: part(mc_bathroom, at(5.5, 1.4)).inside(doorway) } },
);

// ---- the cupboard with the dress and the earrings

export const fairDress = panel('mc_feskodress34copy', '_96', -45.3, -50.1);

/** The pair on the card on which it is kept. */
export const Mc_Earringcboard = still('Mc_Earringcboard', {
  left: part(mc_earing, at(-11, 0, 1.9)),
  right: part(mc_earing, at(11, 0, 1.9, { mirror: true })),
  card: shape('M-18 -21H18q7 0 7 7V14q0 7 -7 7H-18q-7 0 -7 -7V-14q0 -7 7 -7Z', {
    fill: '#D9F7EC',
    stroke: '#2E8F7A',
    width: 2,
  }),
});

const openLeaves = pic('_94', at(-95.1, -119, 0.445));
const rightLeaf = pic('_95', at(-7.9, -119, 0.445));
const leftLeaf = pic('_99', at(-94.9, -115.2, 0.445));
const drawerFront = pic('_98', at(-78.5, 32.1, 0.445));
const drawerFloor = pic('_97', at(-83.7, 43.6, [0.65, 0.445]));

/**
 * Taking something out is a change of page: dressTaken is open without the dress, and
 * earringsTaken is drawerOpen without the card. They share the same placed pictures, so nothing
 * else shifts. The card stands between drawer front and drawer floor in the order, and so appears
 * to lie inside.
 */
export const mc_cupboard = book(
  'mc_cupboard',
  {
    closed: pic('_93', at(-69.3, -120.3, 0.445)),
    open: {
      leaves: openLeaves,
      frok: part(fairDress, at(-33.7, -70.2, [0.641, 0.621], { skew: [-1.3, 0], mirror: true })),
    },
    dressTaken: openLeaves,
    drawerOpen: {
      rightLeaf,
      drawerFront,
      earings: part(Mc_Earringcboard, at(-39, 36)),
      drawerFloor,
      leftLeaf,
    },
    earringsTaken: { rightLeaf, drawerFront, drawerFloor, leftLeaf },
  },
  { behind: { body: pic('_100', at(-78.5, -129.9, 0.445)) } },
);

// ---- the hanger for the bathrobe

const hangingRobe = panel('mc_velkabathrobe_bodycopy', '_72', -53.3, -48.6);
const hook = pic('_71', at(-45.5, -116.7, [0.548, 1.01]));

/** The robe by itself, about its middle. */
export const bathrobe = still('emptyBathrobe', {
  top: pic('_73', at(-22, -48.6, 0.445)),
  robe: part(hangingRobe, at(-0.1, -6.6, [0.803, 0.892])),
});

/**
 * Keep the empty page first: Velka's wish to hang up the robe holds this book at 0 to show the
 * bare hook, and draws the robe separately beside it.
 */
export const robeOnHook = book('Mc_Bathdresscopy', {
  empty: hook,
  robe: { robe: part(bathrobe, at(0, -32)), hook },
});

// ---- the sandals

export const Velkachappal = leaf('Velkachappal', '_70', at(0, 0, 0.297));

export const Mc_Velkachapple = still('Mc_Velkachapple', {
  left: part(Velkachappal, at(-13.8, 0)),
  right: part(Velkachappal, at(13.8, 0, 1, { mirror: true })),
  shadow: pic('xvbnh', at(-26.1, -6.1, 0.176)),
});

// ---- the bed

export const mc_bedsheet = leaf('mc_bedsheet', '_90');
