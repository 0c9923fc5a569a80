/*
 * Runs a tutorial popup by hand, tick by tick, through waiting, coming down and leaving.
 */
import { expect, test } from 'vitest';
import { at, connect } from '../../library/core';
import { demonstration, tutorialPopup } from '../../library/widgets/tutorial';
import { shown } from '../support/shown';

test('a tutorial waits until it is played, stays down for its demonstration and tells once that it has gone', () => {
  const popup = tutorialPopup('popup', demonstration('demo', 140, {}, {}), at(0.4, -36.7, 0.8), 'tutGone').create();
  const { tick } = shown(popup);
  const gone: number[] = [];
  let now = 0;
  // The cue notes the current tick, so a second call would add a second number to the list.
  connect({ cue: () => gone.push(now) });
  for (let i = 0; i < 30; i++) tick();
  expect(popup.mc.f).toBeCloseTo(-451.1);
  popup.play();
  for (now = 1; now < 400; now++) {
    tick();
    if (now === 100) expect(popup.mc.f).toBeCloseTo(-36.7);
  }
  // Takes the listener off again, so later cues do not reach this test.
  connect({});
  expect(gone).toEqual([165]);
});
