/** Grandpa from the front, seated, and how a pose is made of him. The units are those of his standing figure; the seat is at y 62. */
import {
  at,
  type Clip,
  centred,
  free,
  type Key,
  type Move,
  motion,
  move,
  numbered,
  type Part,
  type Parts,
  type PictureId,
  part,
  pic,
  type Script,
  type Spot,
  type Sym,
  shape,
  sheet,
  still,
} from '../../core';

/**
 * The point and scale shared by parts that are already drawn in his own units, so placing them
 * here moves nothing.
 */
const origin = at(0, 0);
const piece = (name: string, id: PictureId, x: number, y: number) => still(name, { picture: pic(id, at(x, y)) });

// ---- the eyes: the left one is drawn, the right one is its mirror image

const eyeOn = (side: -1 | 1) => at(side * 23, -213, 1.08, { mirror: side === 1 });
/**
 * The eye is drawn about its own origin. Here it is set 23 to either side at y -213, and the right
 * one is flipped.
 */
const pair = (name: string, eye: Sym) => still(name, { left: part(eye, eyeOn(-1)), right: part(eye, eyeOn(1)) });
const ofEye = (name: string, id: PictureId) => piece(name, id, -18, -14);
const both = (name: string, id: PictureId) => pair(name, ofEye(`${name}Left`, id));

const whites = both('grandpaFrontWhites', '_25464513dsfs65');
const calm = {
  open: both('Symbol84sdfsf', '_692dfvdf'),
  half: both('Symbol85sdfsdz', '_694fsdfpng'),
  shut: both('Symbol86sdfsd', '_693fgsdf'),
};
const worried = {
  open: both('Symbol27VDD', '_570'),
  half: both('Symbol27VV', '_571'),
  shut: both('Symbol27VVVVV', '_572'),
};
const brows = pair('grandpaFrontBrows', piece('Grandpaeyebrofront_11copy', '_5465470dfsdxf', -18, -22));
const worriedBrows = pair('grandpaFrontWorriedBrows', piece('Grandpaeyebrofront_11tense', '_576', -18, -26));
/**
 * A ball apart from its eye, so that the gaze can shift while the lids and whites stay where they
 * are.
 */
const eyeball = still('Symbol83dfsdf', { ball: centred('_145468sdfsd', origin) });

/**
 * The opening between the lids, in the units of one eye. It is the mask for the eyeball and goes
 * through `eyeOn`, so one outline serves both sides.
 */
const OPEN = 'M-11.5 6C-11.5 -1 -6 -6 .5 -6C7 -6 11 -1.5 11 5C11 10.5 6 12.5 0 12.5C-6 12.5 -11 11 -11.5 6Z';
const WORRIED = 'M-11 8C-10 3 -5 -2.4 1.5 -4.6C8 -6 10.6 -1.5 10.4 5C10.4 10.5 6 12.5 0 12.5C-6 12.5 -11 12 -11 8Z';

/**
 * The balls move by `y`, but their masks stay on the eyes, so a lifted gaze slides under the lid.
 * With `calmEyes` a lift of 0 gives y 3.4, and 4.6 gives -1.2.
 */
const eyeballs = (opening: string, y: number, ...frames: number[]) => {
  const ball = (side: -1 | 1) =>
    part(eyeball, at(side * 21.5, -213 + y, 1.08))
      .inside(shape(opening, '#000', eyeOn(side)))
      .on(...frames);
  return { leftBall: ball(-1), rightBall: ball(1) };
};

/** The frames of a blink, out of 50. */
const AWAKE = [0, 8, 14, 49];
/**
 * These ranges include both ends, and with `AWAKE` they must cover the 50 frames without gap or
 * overlap, or the lids would vanish or double.
 */
const HALF = [9, 10];
const SHUT = [11, 13];
/**
 * Whites and balls still show through the half-closed lids of frames 9 and 10. They are hidden
 * just while the eyes are shut, from 11 to 13.
 */
const SEEING = [0, 10, 14, 49];

/**
 * The brows rise by 0.7 of the lift, drop to y 1 as the lids start to close at frame 9, and are
 * back at 14 when the eyes open. Parts listed earlier lie in front, so the lids cover the balls
 * and the balls cover the whites.
 */
const calmEyes = (name: string, lift: number) =>
  motion(name, 50, {
    brows: part(brows, at(0, -lift * 0.7)).steps([9, { y: 1 }], [14, { y: -lift * 0.7 }]),
    open: part(calm.open, origin).on(...AWAKE),
    half: part(calm.half, origin).on(...HALF),
    shut: part(calm.shut, origin).on(...SHUT),
    ...eyeballs(OPEN, 3.4 - lift, ...SEEING),
    whites: part(whites, origin).on(...SEEING),
  });

export const eyes = {
  ahead: calmEyes('mc_grandpafreye', 0),
  up: calmEyes('mc_grandpafreyeuplook', 4.6),
  tense: motion('mc_grandpafreyetense', 50, {
    brows: part(worriedBrows, origin),
    ...eyeballs(WORRIED, 4.4, ...AWAKE),
    open: part(worried.open, origin).on(...AWAKE),
    half: part(worried.half, origin).on(...HALF),
    shut: part(worried.shut, origin).on(...SHUT),
  }),
  laughing: still('grandpaFrontLaughingEyes', {
    brows: part(brows, at(0, -1)),
    eyes: part(
      pair(
        'grandpaFrontShutEyes',
        still('grandpaFrontShutEye', { eye: pic('grandpaLaughEye', at(-23, -11.3, 0.345)) }),
      ),
      origin,
    ),
  }),
};

// ---- the rest of the head

export const lips = { calm: 0, round: 1, open: 2, tense: 3 } as const;
/**
 * The lip pictures share one spot and take one frame each, so changing the frame swaps the shape
 * without moving the mouth.
 */
const lip = (id: PictureId, frame: number) => pic(id, at(-24, -184)).on(frame);
const lipShapes = sheet('lips_front_11', 4, {
  calm: lip('_388', lips.calm),
  round: lip('_389', lips.round),
  open: lip('_390', lips.open),
  tense: lip('_391', lips.tense),
});
/**
 * Frame n holds the lip sheet on its frame n, so a pose that holds `mouths` on a value of `lips`
 * gets that shape, with the moustache over it.
 */
const mouths = sheet('mc_grandpamouthfr', 4, {
  moustache: pic('_392', at(-38, -198)),
  lips: part(lipShapes, origin).held([0, 0], [1, 1], [2, 2], [3, 3]),
});
const nose = piece('mc_grandpafrnose', '_387', -18, -210);
const face = part(piece('mc_grandpafrface', '_393', -70, -284), origin);
const bareHead = still('mc_grandpafacefrtakkal', { face });
const hoodedHead = still('mc_grandpafacefrraincoat', { hood: pic('_397', at(-78, -300)), face });

// ---- the body: in one piece with his hands on his thighs, and in the raincoat also jointed

const inVest = piece('Symbol45', 'z18', -126, -170);
const inRaincoat = piece('Symbol46', 'z19', -130, -170);
const collar = piece('Tween1', '_402', -56, -168);
const coat = piece('mc_grandpafrbodyraincoat', '_398', -108, -164);
const legs = piece('mc_grandpaseatleg', 'grandpaFrontLegs', -96, 16);
const sleeve = piece('arm00raincoat_11', '_401', -28, -28);
const forearm = piece('mc_grandpahandfront_11', '_400', -28, -24);
const cuff = piece('grandpaFrontCuff', '_399', -26, 62);
/**
 * Just frames 0 and 3 have a picture; holding the sheet on 1 or 2 would leave the arm without a
 * hand.
 */
const hands = sheet('gphand_11', 4, {
  resting: pic('_56', at(-33, -14, 0.56)).on(0),
  raised: pic('_403', at(-42, -14)).on(3),
});

/** Degrees outwards from hanging straight; each joint counts from the piece above it. */
export type Bend = readonly [shoulder: number, elbow: number, wrist: number];
/**
 * The forearm hangs at 19 - 44 = -25 degrees, so it points inwards and the hand stays in its
 * resting picture.
 */
export const onThighs: Bend = [19, -44, 0];

/** Both arms do the same. A hand opens when its forearm points outwards. */
function arm(side: 'left' | 'right', bends: readonly Key<Bend>[], trunk: Move[]) {
  // Turns one piece about its own top and then hangs it `y` below the top of the piece above.
  // Frames and pace come from the bends, so the joints keep time with each other.
  const joint = (i: 0 | 1 | 2, y: number) =>
    move([0, 0], ...bends.map(([frame, bend, pace]): Key<Partial<Spot>> => [frame, { y, turn: bend[i] }, pace]));
  const mirror = side === 'right';
  // Moves run from the innermost outwards: turn at the joint, go to the shoulder, then follow the
  // trunk. Mirroring the right side is what lets one set of angles mean outwards for both arms.
  const fromShoulder = [joint(0, 0), move([0, 0], [0, { x: mirror ? 76 : -76, y: -116, mirror }]), ...trunk];
  const fromElbow = [joint(1, 76), ...fromShoulder];
  // The hand changes picture midway between two keys, rounded up, so the swap is lost in the
  // swing. From frame 6 to 13 that is frame 10, and bends of 48 and 92 add up to 140, above 45, so
  // the open hand appears.
  const pages = bends.map(([frame, [shoulder, elbow]], i): [number, number] => [
    Math.ceil((frame + (bends[i - 1]?.[0] ?? 0)) / 2),
    shoulder + elbow > 45 ? 3 : 0,
  ]);
  // The side is put into the names because both arms are spread into one record, where equal names
  // would overwrite each other.
  return {
    [`${side}Forearm`]: part(forearm, origin, ...fromElbow),
    [`${side}Hand`]: part(hands, origin, joint(2, 70), ...fromElbow).held(...pages),
    [`${side}Cuff`]: part(cuff, origin, ...fromElbow),
    [`${side}Sleeve`]: part(sleeve, origin, ...fromShoulder),
  };
}

// ---- a pose

export interface Pose {
  wears?: 'vest' | 'raincoat';
  /** From a frame on, these eyes. */
  looks?: readonly (readonly [from: number, eyes: Sym<Clip>, run?: typeof free])[];
  mouth?: [from: number, lips: number][];
  /** The head moves about his chin, the trunk with head and arms about the seat. */
  head?: Key<Partial<Spot>>[];
  /**
   * Without `arms` the body is one piece that does not follow these keys, so a moving trunk needs
   * `arms` as well.
   */
  trunk?: Key<Partial<Spot>>[];
  /**
   * Giving these swaps the one-piece body for the jointed raincoat pieces, whatever `wears` says,
   * so they belong with the raincoat.
   */
  arms?: Key<Bend>[];
  front?: Parts;
  behind?: Parts;
  scripts?: Record<number, Script | Script[]>;
}

const CHIN = [0, -146] as const;

export function fromTheFront(name: string, frames: number, pose: Pose = {}) {
  const { wears = 'raincoat', looks = [[0, eyes.ahead]], mouth = [[0, lips.calm]], arms, scripts } = pose;
  // The empty key at frame 0 is the rest position, so a pose may start its own keys later.
  const trunk = [move([0, 62], [0, {}], ...(pose.trunk ?? []))];
  // Enlarges the piece about the chin, applies the pose's head keys about the same point, and
  // lastly the trunk's. Nose, mouth, eyes and face all pass through here and so stay together.
  const head = (symbol: Sym) =>
    part(symbol, origin, move(CHIN, [0, { scale: 1.1 }]), move(CHIN, [0, {}], ...(pose.head ?? [])), ...trunk);
  const hooded = wears === 'raincoat';
  // The order is the stacking, front first. Each look lasts until the frame before the next one,
  // and the last until the end: starts at 0, 4 and 28 in 32 frames give 0 to 3, 4 to 27 and 28 to
  // 31.
  const parts: Record<string, Part> = {
    ...pose.front,
    nose: head(nose),
    mouth: head(mouths).held(...mouth),
    ...numbered(
      'eyes',
      looks.map(([from, eyes, run = free], i) =>
        head(eyes)
          .as(run)
          .on(from, (looks[i + 1]?.[0] ?? frames) - 1),
      ),
    ),
    face: head(hooded ? hoodedHead : bareHead),
    ...(hooded && { collar: part(collar, origin, ...trunk) }),
    ...(arms
      ? {
          ...arm('left', arms, trunk),
          ...arm('right', arms, trunk),
          body: part(coat, origin, ...trunk),
          legs: part(legs, origin),
        }
      : { body: part(hooded ? inRaincoat : inVest, origin) }),
    ...pose.behind,
  };
  return motion(name, frames, parts, { scripts });
}
