/*
 * Checks the clips of the first level's bedroom by themselves, without a game around them. Poses
 * are created from their symbols, stopped at a frame or ticked on, and judged by their labels, the
 * places of their pieces and the cues and stops they send. Those messages arrive through connect,
 * so a test that listens must connect its own handlers before the clip moves.
 */
import { afterEach, expect, test } from 'vitest';
import { type Clip, type Node, symbols } from '../../../display';
import { connect } from '../../../library/core';
import { Mc_Babysittingnightdress } from '../../../library/levels/level1/bed';
import { Level1 } from '../../../library/levels/level1/scene';
import { heard } from '../../support/heard';
import { shown } from '../../support/shown';

// Handlers given to connect outlast a test, so they are emptied before the next one.
afterEach(() => connect({}));

test.each([
  ['bodyBabyeyeopenlookgrandapa', ['18 yawnSound', '70 eyeOpened']],
  ['bodyBabyyawning', ['24 yawnSound']],
  ['bodyBabynordailog', ['14 hGoodMorning', '57 velkaMorningDone']],
  ['bodyBabyHurray', ['0 hurraySound', '30 hurrayDone']],
  ['Mc_clockHand_1_nwatch', []],
  ['knock', ['0 nockSound', '34 nockSound', '68 nockSound']],
])('%s has its sounds and hands over in time', (pose, story) => expect(heard(pose, 71)).toEqual(story));

test.each([
  ['bodyBabysliping', 26, 'bodyBabyeyeopenlookgrandapa'],
  ['bodyBabyeyeopenlookgrandapa', 70, 'bodyBabyslipingcopy'],
  ['bodyBabyslipingcopy', 26, 'bodyBabyyawning'],
  ['bodyBabyyawning', 64, 'bodyBabynordailog'],
])('head, hands and covers stay put from the end of %s (frame %i) to %s', (pose, last, next) => {
  // Gives the six matrix numbers of each of five pieces, 30 in a row, so that two poses can be
  // compared piece by piece. The comparison allows for rounding.
  const places = (name: string, frame: number) => {
    const { clip } = shown(symbols.get(name)!.create() as Clip & Record<string, Node>);
    clip.stopAt(frame);
    return ['face', 'trunk', 'leftPalm', 'rightPalm', 'fold'].flatMap((piece) => {
      const { a, b, c, d, e, f } = clip[piece]!;
      return [a, b, c, d, e, f];
    });
  };
  expect(places(pose, last)).toEqual(places(next, 0).map((n) => expect.closeTo(n)));
});

test('when she has yawned she says good morning', () => {
  const { clip: velka, tick } = shown(Mc_Babysittingnightdress.create());
  velka.stopAt('yawnAnim');
  tick(64);
  expect(velka.label).toBe('yawnAnim');
  tick();
  expect(velka.label).toBe('morningDiag');
});

test('a new mood stops the sounds of the others and lets its own go on', () => {
  const stopped: string[][] = [];
  connect({ stop: (...holders) => stopped.push(holders) });
  const { clip: velka } = shown(Mc_Babysittingnightdress.create());
  for (const mood of ['laugh', 'sobbing', 'normal'] as const) velka.stopAt(mood);
  // Making the clip may send stops as well, so only the last three calls are read, one for each
  // mood set above.
  const [laugh, sobbing, normal] = stopped.slice(-3);
  expect(laugh).not.toContain('laughSND');
  expect(sobbing).toContain('laughSND');
  expect(sobbing).not.toContain('sobbingSND');
  expect(normal).toContain('sobbingSND');
});

test('the shower lasts 144 ticks', () => {
  let done = 0;
  connect({ cue: (name) => name === 'clockDone' && done++ });
  const { clip: scene, tick } = shown(Level1.create());
  scene.clock.clock1.play();
  tick(143);
  expect(done).toBe(0);
  // A thousand ticks more would bring a second cue if the clock ran round again; the count must
  // stay at 1.
  tick(1000);
  expect(done).toBe(1);
});
