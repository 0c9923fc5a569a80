/*
 * Steps through Velka's front poses frame by frame and checks their cues, her blinking and the
 * change from looking at the dress to waiting for it.
 */
import { expect, test } from 'vitest';
import { type Clip, symbols, welcomeArrivals } from '../../display';
import { connect } from '../../library/core';
import '../../library/characters/velka/front-poses';
import { Mc_VKseatfrstep1 } from '../../library/levels/level1/dressing';
import { heard } from '../support/heard';

test.each([
  ['VK_NorFrballoon', ['34 balloonSeen']],
  ['VKcomrtodoorstp1', ['14 velkaCame']],
  ['VKgokitchen', []],
])('%s tells the game once, or waits to be sent', (pose, story) => expect(heard(pose, 200)).toEqual(story));

/**
 * Tracks and parts share their index, which is how a part gets the name of its track.
 */
const shown = (clip: Clip) => clip.symbol.tracks.map(({ name }) => name).filter((_, i) => clip.part(i).present);

test.each([...symbols.keys()].filter((name) => /^VKeye|^Eyefront/.test(name)))(
  '%s blinks: on every frame one kind of lids, and no eyeballs behind shut ones',
  (name) => {
    const eyes = symbols.get(name)!.create();
    for (let frame = 0; frame < eyes.symbol.frames; frame++) {
      eyes.hold(frame);
      const parts = shown(eyes);
      const lids = parts.filter((part) => ['open', 'half', 'shut'].includes(part));
      const balls = parts.filter((part) => part.endsWith('Ball'));
      // Shut lids go with no eyeballs, open or half-open ones with two. The frame number is
      // compared with itself so that a failure tells where it happened.
      expect([frame, lids.length, balls.length]).toEqual([frame, 1, lids[0] === 'shut' ? 0 : 2]);
    }
  },
);

test.each(['VK_NorFrballoon', 'VK_Norlookdress'])('%s shows one pair of eyes on every frame', (name) => {
  const pose = symbols.get(name)!.create();
  for (let frame = 0; frame < 35; frame++) {
    pose.hold(frame);
    expect(shown(pose).filter((part) => part.startsWith('eyes'))).toHaveLength(1);
  }
});

test('when she has seen the dress she waits without it, and may ask for it', () => {
  let asks = false;
  // Holds whether the latest cue was dressSeen; any other cue sets it back to false.
  connect({ cue: (name) => (asks = name === 'dressSeen') });
  const velka = Mc_VKseatfrstep1.create();
  velka.present = true;
  velka.tick();
  velka.stopAt('lookDress');
  // For 34 ticks she must stay in lookDress without a cue; the tick that ends the last round
  // brings both the new pose and the cue.
  for (let tick = 0; tick < 34; tick++) {
    welcomeArrivals();
    expect([velka.label, asks]).toEqual(['lookDress', false]);
    velka.tick();
  }
  expect([velka.label, asks]).toEqual(['normal1', true]);
  connect({});
});
