/** The knock at the bedroom door, and the clock that counts the shower down. */
import {
  at,
  book,
  centred,
  cue,
  leaf,
  motion,
  numbered,
  part,
  pic,
  shape,
  sound,
  still,
  stop,
  turned,
} from '../../core';

// ---- the clock: its hand goes round once while a yellow slice fills the face behind it

const turns = [
  [0, 0],
  [13, 48.9],
  [32, 88.2],
  [52, 136.4],
  [72, 180],
  [109, 270],
  [122, 299.5],
  [133, 320],
  [144, 360],
] as const;

/** How far the hand has come at a frame, in degrees. */
function turnAt(frame: number) {
  const next = turns.findIndex(([at]) => at >= frame);
  const [to, end] = turns[next]!;
  const [from, start] = turns[next - 1]!;
  return start + ((end - start) * (frame - from)) / (to - from);
}

function slice(degrees: number) {
  const radius = 22.5;
  const angle = (Math.min(degrees, 359.9) * Math.PI) / 180;
  const x = radius * Math.sin(angle);
  const y = -radius * Math.cos(angle);
  return `M0 0V${-radius}A${radius} ${radius} 0 ${degrees > 180 ? 1 : 0} 1 ${x.toFixed(2)} ${y.toFixed(2)}Z`;
}

const sweep = Array.from({ length: 144 }, (_, i) => shape(slice(turnAt(i + 1)), '#FFE23D').on(i + 1));

const minutehand_1_nwatch = still('minutehand_1_nwatch', { bar: pic('_3', at(-2.5, -22.2, 0.297)) });

const Mc_clockHand_1_nwatch = motion(
  'Mc_clockHand_1_nwatch',
  145,
  {
    hand: part(minutehand_1_nwatch, at(0, 0)).keys(...turned(turns)),
    marks: centred('_4', at(0, 0, 0.445)),
    hub: centred('_5', at(0, 0, 0.3)),
    ...numbered('slice', sweep),
  },
  { scripts: { 0: stop, 144: [stop, cue('clockDone')] } },
);

const roundbutton_nwatch = leaf('roundbutton_nwatch', '_6');

export const showerClock = still('newwatch_nwatch', {
  shine: centred('_7', at(0, -11.7, 0.445)),
  clock1: part(Mc_clockHand_1_nwatch, at(0, 0)),
  casing: part(roundbutton_nwatch, at(0, 0, 1.371)),
  face: centred('Bitmap1', at(0, 0)),
});

// ---- the knock: a fist that throbs five times, then waits

/** Beats that fly off the knuckles, near and far. */
const beat = (near: number, far: number) => {
  const rays = [-62, -34, -6, 22].map((degrees) => {
    const [x, y] = [Math.cos((degrees * Math.PI) / 180), Math.sin((degrees * Math.PI) / 180)];
    return `M${(8 + near * x).toFixed(1)} ${(near * y).toFixed(1)}L${(8 + far * x).toFixed(1)} ${(far * y).toFixed(1)}`;
  });
  return shape(rays.join(''), { stroke: '#C9303A', width: 3 });
};

/** A star of noise, on which the fist stands out from the door. */
const BANG = `M0-50L11-37L27-44L29-28L47-26L40-10L53 1L39 11L45 28L28 29L24 45L9 38L-2 51L-12 37L-28 43L-30 27L-47 24L-40 9
  L-52-3L-38-12L-43-29L-27-29L-23-45L-9-38Z`;

const knock = motion(
  'knock',
  34,
  {
    near: beat(27, 36).on(0, 3, 8, 11, 17, 21),
    far: beat(23, 29).on(4, 7, 12, 16),
    fist: centred('_75', at(0, 0, 0.445))
      .steps([4, { scale: 0.36 }], [8, { scale: 0.45 }], [12, { scale: 0.36 }], [17, { scale: 0.45 }])
      .on(0, 21),
    bang: shape(BANG, { fill: '#FFFDF6', stroke: '#FFD24A', width: 2.5 }, at(7, -2))
      .steps([4, { scale: 0.85 }], [8, { scale: 1 }], [12, { scale: 0.85 }], [17, { scale: 1 }])
      .on(0, 21),
  },
  { scripts: { 0: sound('nockSound') } },
);

export const knocking = book('sdgdfyghfujhfgjghjghjk', {
  silent: null,
  knocking: part(knock, at(-87.2, 56.2, 1.008)),
});
