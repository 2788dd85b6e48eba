/*
 * Covers `true` as 16, "4px" as 4, a percentage that stays as it is, a `kind` that adds a bottom
 * margin, and a zero that must not count as missing.
 */
import { getMargin, type Margins } from './spacing';

test.each<[Margins, object]>([
  [
    { marginHorizontal: true, marginVertical: 8 },
    { marginHorizontal: 16, marginVertical: 8 },
  ],
  [
    { marginVertical: true, kind: 'tiny' },
    { marginVertical: 16, marginBottom: 4 },
  ],
  [{ marginHorizontal: 0 }, { marginHorizontal: 0 }],
  [{ marginVertical: '25%' }, { marginVertical: '25%' }],
  [{ marginVertical: '4px' }, { marginVertical: 4 }],
  [{}, {}],
])('converts %o to %o', (props, margins) => {
  expect(getMargin(props)).toEqual(margins);
});
