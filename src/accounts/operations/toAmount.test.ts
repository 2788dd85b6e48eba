import { toAmount } from './toAmount';

test.each([
  [-186.5, -186.5],
  ['-186.50', -186.5],
  ['-186,50', -186.5],
  ['- 1 186,50', -1186.5],
  ['1\u202f186,50\u00a0€', 1186.5],
  ['12.50 EUR', 12.5],
  // Can be read in two ways, and no amount is better than a wrong one.
  ['1.186,50', null],
  ['inconnu', null],
  ['', null],
])('reads the amount %j as %s', (amount, expected) => {
  expect(toAmount(amount)).toBe(expected);
});
