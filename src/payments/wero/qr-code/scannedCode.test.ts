/*
 * Checks how the amount and the currency of a scanned code are read.
 */
import { isPayable, readAmount } from './scannedCode';

// Text with a sign, a comma or letters isn't a plain number, so it gives null.
test.each([
  ['1250', 12.5],
  ['7', 0.07],
  ['0', null],
  ['-5', null],
  ['12,50', null],
  ['beaucoup', null],
  [null, null],
  [undefined, null],
])('reads an amount of %s hundredths as %s euros', (amount, euros) => {
  expect(readAmount({ amount })).toBe(euros);
});

test('accepts only QR codes that ask for euros', () => {
  expect(['EUR', '', null, 'USD'].map((currency) => isPayable({ currency }))).toEqual([
    true,
    true,
    true,
    false,
  ]);
});
