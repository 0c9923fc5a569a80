/** Grandpa on a chair: the standing head, smaller, over a body that is all one picture. */
import { at, cue, held, inStep, type Move, motion, move, part, sound, stop } from '../../core';
import { grandpasLines, says } from '../../text/lines';
import { aLittleUp, type Face, headOf, up, upAtVelka } from './figure';
import { seatedBody } from './parts';

const neck = [-27.9, -80.1] as const;
/** Brings the standing head down to the collar of the seated body. */
const sitDown = move([-27, -163], [0, { x: neck[0] + 27, y: neck[1] + 163, scale: 0.516, turn: -5.7 }]);

export const seated = (face: Face, nod: Move, bodyMove: Move) => ({
  ...headOf(face, sitDown, nod),
  body: part(seatedBody, at(-14, 22.9), bodyMove),
});

const swaying = (name: string, face: Face, half: number, last: number) =>
  motion(
    name,
    last + 1,
    seated(
      face,
      move(neck, [half, { turn: -2.2 }], [last, { turn: 0 }]),
      move([0, 0], [half, { y: -0.2 }], [last, { y: 0 }]),
    ),
  );

export const Mc_Grandpaseatnormal = swaying('Mc_Grandpaseatnormal', { gaze: aLittleUp, mouth: 14 }, 12, 24);
export const Mc_Grandpaseathappy = swaying('Mc_Grandpaseathappy', { gaze: up, mouth: 0 }, 5, 11);

/** He asks everybody to the table. */
const stretch = move([0, 135], [7, { scale: [1, 1.01] }], [67, {}], [74, { scale: 1 }]);
const upright = move(neck, [7, { turn: 5.5 }], [67, {}], [74, { turn: 0 }]);
const speaker = seated({ gaze: upAtVelka, mouth: 14 }, upright, stretch);

export const Mc_Grandpaseatdialog = motion(
  'Mc_Grandpaseatdialog',
  75,
  {
    line: says(grandpasLines, 'meal', {
      from: [34.6, -116.7],
      to: [50.3, -116.2],
      scale: 0.41,
      frames: [7, 67, 74],
      turn: 4.2,
    }),
    ...speaker,
    mouth: speaker.mouth.as([0, held(14)], [7, inStep(0, 'once')], [67, held(0)], [74, held(13)]),
  },
  {
    scripts: {
      10: sound('grandpaLetsEatsomething'),
      74: [stop, cue('mealDiagDone')],
    },
  },
);
