import { toAmount } from './toAmount';

test.each([
  [-186.5, -186.5],
  ['-186.50', -186.5],
  ['-186,50', -186.5],
  ['- 1 186,50', -1186.5],
  ['1\u202f186,50\u00a0€', 1186.5],
  ['12.50 EUR', 12.5],
  // Neither 1.19 nor 118650: better no amount than a wrong one.
  ['1.186,50', null],
  ['inconnu', null],
  ['', null],
])('the amount %j is %s', (amount, expected) => {
  expect(toAmount(amount)).toBe(expected);
});
