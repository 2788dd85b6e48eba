/*
 * Checks the timing, the pulse and the bar geometry of a generated animation.
 */
import { createSkeletonAnimation } from './createSkeletonAnimation';

test('draws bars at the requested places, which pulse every two seconds', () => {
  const animation = createSkeletonAnimation({
    name: 'title',
    width: 233,
    height: 146,
    bars: [[38, 30, 12, 59]],
  });
  expect(animation).toMatchObject({ v: '5.5.7', nm: 'title', fr: 60, ip: 0, op: 120, w: 233, h: 146 });
  // `toMatchObject` compares array lengths, so the two empty objects stand for the fill and the
  // transform that follow the bar. Its centre is 12 + 38 / 2 = 31 and 59 + 30 / 2 = 74.
  expect(animation.layers).toMatchObject([
    {
      ks: {
        o: {
          k: [
            { t: 0, s: [100] },
            { t: 60, s: [40] },
            { t: 120, s: [100] },
          ],
        },
      },
      // The position of a rectangle is its centre.
      shapes: [{ it: [{ s: { k: [38, 30] }, p: { k: [31, 74] }, r: { k: 2 } }, {}, {}] }],
    },
  ]);
});
