/** The ball gun, its shot, and the button that hands it out. A gun is held at its origin; its units are those of the stage. */
import {
  at,
  book,
  centred,
  cue,
  type Key,
  leaf,
  motion,
  move,
  type PictureId,
  part,
  pic,
  type Spot,
  type Sym,
  shape,
  sound,
  still,
  stop,
} from '../../core';

/** Where a gun aims, from where it is held. */
export const MARKER = { x: 163.5, y: -137.45 };
/** Where the gun waits until the pointer moves: clear of the chair, and aiming at bare cloth well above the target. */
export const GUN_WAITS = { x: 280, y: 318 };
const MUZZLE = at(70.5, -59.1);

export const ball = leaf('Mc_gunball', '_377', at(0, 0, 0.56));
const liveBall = ball.copy('Mc_gunball_1');
const body = still('mc_ballgun', { gun: pic('_578', at(-28, -74)) });
const liveBody = body.copy('mc_ballgun_1');

type Flight = Key<Partial<Spot>>[];
const fromMarker = (x: number, y: number) => ({ x: MARKER.x + x, y: MARKER.y + y });

/** To the marker, and from the target down and away in hops. */
const bouncing: Flight = [
  [7, { ...MARKER, scale: 0.8 }, 1],
  [12, fromMarker(60, 135), -1],
  [15, fromMarker(70, 100), 1],
  [18, fromMarker(80, 155), -1],
  [21, fromMarker(88, 138), 1],
  [25, { ...fromMarker(98, 195), alpha: 0 }, -1],
];
const SHADOW = ['M-10 0a10 3 0 1 0 20 0a10 3 0 1 0 -20 0Z', '#1E2A5A'] as const;
const shadow = shape(...SHADOW, { ...fromMarker(20, 138), alpha: 0 })
  .on(9, 20)
  .keys(
    [9, {}],
    [12, { ...fromMarker(60, 145), alpha: 0.25 }],
    [18, fromMarker(80, 165)],
    [21, { ...fromMarker(88, 178), alpha: 0 }],
  );

const recoil: Flight = [
  [1, {}],
  [3, { x: -9, y: 6, turn: -7 }, 1],
  [9, { x: 0, y: 0, turn: 0 }],
];
const PUFF = 'M74 -84L76 -100M94 -61L110 -61M89 -77L103 -89';

const shot = (name: string, gun: Sym, ball: Sym) =>
  motion(
    name,
    27,
    {
      gun: part(gun, at(0, 0)).keys(...recoil),
      ball: part(ball, MUZZLE)
        .on(0, 25)
        .keys([1, {}], ...bouncing),
      puff: shape(PUFF, { stroke: '#FF8A3D', width: 4 }).on(2, 4),
      shadow,
    },
    { scripts: { 2: sound('ballFire2'), 7: cue('checkHit'), 26: [stop, cue('turnDone')] } },
  );

export const demoShot = shot('mc_ballguncopy2', body, ball);

const farAway = move(
  [0, 0],
  [2, {}],
  [6, { x: 60, y: 180 }, -1],
  [9, { x: 100, y: 172 }],
  [12, { x: 190, y: 304 }, -1],
  [16, { x: 230, y: 324 }],
  [20, { x: 322, y: 492 }, -1],
);
/** A ball that has missed, about the point where it arrived. The scene has it, so that it falls behind the target. */
export const missedBall = motion(
  'mc_ballgungooutside',
  22,
  {
    ball: part(ball, at(0, 0, 0.8), farAway).on(1, 20),
    shadow: shape(...SHADOW, at(0, 12, 1, { alpha: 0.25 }), farAway).on(6, 17),
  },
  { scripts: { 0: stop, 21: [stop, cue('turnDone')] } },
);

function gun(name: string, marker: PictureId, body: Sym, firing: Sym) {
  const loaded = { gun: part(body, at(0, 0)), ball: part(ball, MUZZLE) };
  return book(name, {
    ready: { marker: centred(marker, at(MARKER.x, MARKER.y, 1.5)), ...loaded },
    firing: part(firing, at(0, 0)),
    taken: loaded,
    missed: part(body, at(0, 0)),
  });
}

export const liveGun = gun('Mc_BallgunAcopy3', '_577', liveBody, shot('mc_ballguncopy2_1', liveBody, liveBall));
export const demoGun = gun('Mc_BallgunAcopy2', '_599', body, demoShot);
export const spareGun = gun('Mc_BallgunAcopy', '_577', body, demoShot);

// ---- the button

const face = still('Symbol21', {
  gun: part(leaf('mc_gun', '_376', at(0, 0)), at(0, 0)),
  plate: pic('icoonnn', at(-80, -78)),
});

/** Slides up from below the stage, waits for its press, and slides down again. */
export const gunButton = motion(
  'Symbol20',
  20,
  { face: part(face, at(0, 73.5)).keys([9, { y: -157.4 }, 0.6], [19, { y: 73.5 }, -0.6]) },
  { scripts: { 0: stop, 1: sound('swish'), 9: [stop, cue('gunAppeared')], 19: [stop, cue('gunGone')] } },
);
