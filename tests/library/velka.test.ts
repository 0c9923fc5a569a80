/*
 * Checks Velka's figure by its pixels, her arms by the place where the hand ends up, and a talking
 * pose by what it tells the game.
 */
import { expect, test } from 'vitest';
import { arm, hanging } from '../../library/characters/velka/arms';
import { frontArms } from '../../library/characters/velka/front-body';
import { frontPose, frontTalk } from '../../library/characters/velka/front-poses';
import { standingArms } from '../../library/characters/velka/standing';
import { standingPose } from '../../library/characters/velka/standing-poses';
import type { Point } from '../../library/core';
import { loadPictures, newCanvas } from '../../tools/canvas';
import { heard } from '../support/heard';
import { shown } from '../support/shown';

test.each([
  ['from the front', frontPose],
  ['standing', standingPose],
])('%s Velka looks the same in one piece and with arms that can move', async (rig, pose) => {
  await loadPictures();
  // The same pose is built twice, and only the second gets movable arms, by way of a hanging left
  // one.
  const [whole, jointed] = [pose(`whole ${rig}`, {}), pose(`jointed ${rig}`, { left: hanging })].map((figure) => {
    const { clip } = shown(figure.create());
    const ctx = newCanvas(220, 300).getContext('2d');
    clip.draw(ctx as never, 1, 0, 0, 1, 110, 20, 1);
    return ctx.getImageData(0, 0, 220, 300).data;
  });
  let different = 0;
  for (let i = 0; i < whole!.length; i += 4) {
    // Adds up the differences in red, green, blue and alpha, so faint changes along the edges stay
    // below the limit of 150. Of the 220 * 300 = 66000 pixels fewer than 300 may exceed it.
    const distance = [0, 1, 2, 3].reduce((sum, c) => sum + Math.abs(whole![i + c]! - jointed![i + c]!), 0);
    if (distance > 150) different++;
  }
  expect(different).toBeLessThan(300);
});

test.each<[string, (typeof frontArms)['left'], Point, number | undefined]>([
  ['her mouth', frontArms.right, [4, 0], undefined],
  ['a thing beside her', frontArms.left, [-110, 20], undefined],
  ['her eye', frontArms.right, [38, -40], undefined],
  ['her chest, with the smaller arm and the hand upright', standingArms.left, [-20, 50], -170],
])('a hand reaches %s, and what it holds is there too', (_, build, to, hand) => {
  // The key set at frame 6 is a pair, whose second half holds the place of the grip.
  const [, grip] = arm(build, [[6, { to, hand }]]).grip.keys[6]!;
  expect([grip.x, grip.y]).toEqual(to.map((value) => expect.closeTo(value)));
});

test('a talking pose chatters while its line stands, and tells the game once', () => {
  // The beat gives the ticks at which the voice starts, the voice stops and the cue is sent: 11,
  // 45 and 56.
  frontTalk('talks', { beat: [11, 45, 56], line: 'thankYou', voice: 'velkaTalk', done: 'said' });
  expect(heard('talks', 200)).toEqual(['11 velkaTalk, looping', '45 no velkaTalkSND', '56 said']);
});
