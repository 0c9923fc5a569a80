import { expect, test } from 'vitest';
import { at, part, still } from '../../display';
import { standingArm, standingBodyWithArms, standingBodyWithoutArms } from '../../library/characters/velka/standing';
import { loadPictures, newCanvas } from '../../tools/canvas';
import { shown } from '../support/shown';

test('Velka looks the same in one piece and with arms that can move', async () => {
  await loadPictures();
  const [near, far] = [standingArm('near'), standingArm('far')];
  const figures = [
    still('whole', { body: part(standingBodyWithArms, at(0, 0)) }),
    still('jointed', {
      nearHand: near.hand,
      nearFore: near.fore,
      nearArm: near.upper,
      body: part(standingBodyWithoutArms, at(-3, 124)),
      farHand: far.hand,
      farFore: far.fore,
      farArm: far.upper,
    }),
  ];
  const [whole, jointed] = figures.map((figure, i) => {
    const { clip } = shown(figure.create());
    const ctx = newCanvas(200, 300).getContext('2d');
    clip.draw(ctx as never, 1, 0, 0, 1, i ? 103 : 100, i ? 20 : 144, 1);
    return ctx.getImageData(0, 0, 200, 300).data;
  });
  let different = 0;
  for (let i = 0; i < whole!.length; i += 4) {
    const distance = [0, 1, 2, 3].reduce((sum, c) => sum + Math.abs(whole![i + c]! - jointed![i + c]!), 0);
    if (distance > 150) different++;
  }
  expect(different).toBeLessThan(300);
});
