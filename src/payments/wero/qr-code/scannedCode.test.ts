import { isPayable, readAmount } from './scannedCode';

test.each([
  ['1250', 12.5],
  ['7', 0.07],
  ['0', null],
  ['-5', null],
  ['12,50', null],
  ['beaucoup', null],
  [null, null],
  [undefined, null],
])('a code that asks for %s hundredths', (amount, euros) => {
  expect(readAmount({ amount })).toBe(euros);
});

test('only euros can be paid', () => {
  expect(['EUR', '', null, 'USD'].map((currency) => isPayable({ currency }))).toEqual([
    true,
    true,
    true,
    false,
  ]);
});
