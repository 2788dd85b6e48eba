/*
 * Checks which insets turn into padding, with 47 at the top and 34 at the bottom so that the
 * result shows its source.
 */
import { getPaddings } from './getPaddings';

test.each([
  ['no policy', undefined, 47, 0],
  ['top never', { top: 'never' }, 0, 0],
  ['bottom always', { bottom: 'always' }, 0, 34],
  ['vertical always over the edges', { vertical: 'always', top: 'never', bottom: 'never' }, 47, 34],
] as const)('returns the paddings for %s', (_, policy, paddingTop, paddingBottom) => {
  expect(getPaddings(47, 34, policy)).toEqual({ paddingTop, paddingBottom });
});

test('keeps some room at the bottom of a device without a bar there', () => {
  // An inset of 0 falls through `||` to the minimum of 8.
  expect(getPaddings(0, 0, { vertical: 'always' })).toEqual({ paddingTop: 0, paddingBottom: 8 });
});
