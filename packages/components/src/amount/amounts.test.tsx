/*
 * Checks the way from a number to its text and back, the texts that `AccountAmount` shows and
 * gives to screen readers, and the masks of account and card numbers. The tables compare whole
 * texts, so that even a changed space fails a test.
 */
import { render, screen } from '@testing-library/react-native';
import { AccountAmount, type AccountAmountProps } from './AccountAmount';
import {
  formatAmountWithoutPositiveSymbol,
  formatAmountWithPositiveSymbol,
  formatEuros,
  formatNumberFrenchFormat,
  formatStringToNumberProBalance,
  toDecimal,
} from './amounts';
import { obfuscateAccountNumber, obfuscateCardNumber } from './masking';

// Each row holds the amount, its text without a plus sign and its text with one. 999999.999 rounds
// to 100000000 cents, which adds a group of digits. -0.001 rounds to -0 cents, which isn't below
// zero, so it is signed like a positive amount.
test.each([
  [0, '0,00', '+ 0,00'],
  [0.5, '0,50', '+ 0,50'],
  [7, '7,00', '+ 7,00'],
  [1000, '1 000,00', '+ 1 000,00'],
  [1234.5, '1 234,50', '+ 1 234,50'],
  [-1234.5, '- 1 234,50', '- 1 234,50'],
  [1234567.891, '1 234 567,89', '+ 1 234 567,89'],
  [999999.999, '1 000 000,00', '+ 1 000 000,00'],
  [1.005, '1,01', '+ 1,01'],
  [0.1 + 0.2 - 0.3, '0,00', '+ 0,00'],
  [-0.001, '0,00', '+ 0,00'],
  ['42.1', '42,10', '+ 42,10'],
  [Number.NaN, '', ''],
])('%s is written "%s"', (amount, plain, signed) => {
  expect(formatAmountWithoutPositiveSymbol(amount)).toBe(plain);
  expect(formatAmountWithPositiveSymbol(amount)).toBe(signed);
});

test('formatEuros leaves out a missing amount, but not its currency', () => {
  expect([formatEuros(1234.5), formatEuros()]).toEqual(['1 234,50 €', ' €']);
});

// The two spaces after "Montant :" surround the place of "moins", which is empty unless the amount
// is written with a minus.
test.each<[AccountAmountProps, string, string]>([
  [{}, '0,00 €', ',Montant :  0,00 euros,'],
  [{ amount: 1234.5, currency: 'EUR' }, '1 234,50 €', ',Montant :  1 234,50 euros,'],
  [{ amount: -12, currency: 'EUR' }, '- 12,00 €', ',Montant : moins - 12,00 euros,'],
  [{ amount: 7, currency: 'USD', hasPositiveSymbol: true }, '+ 7,00 $', ',Montant :  + 7,00 dollars,'],
  [{ amount: 7, currency: 'CHF' }, '7,00 CHF', ',Montant :  7,00 CHF,'],
  [{ amount: -0.001 }, '0,00 €', ',Montant :  0,00 euros,'],
  [{ amount: null }, 'En cours de traitement €', ',Montant en cours de traitement,'],
  [{ amount: Number.NaN }, 'En cours de traitement €', ',Montant en cours de traitement,'],
])('%j shows "%s", and screen readers say "%s"', (props, text, label) => {
  render(<AccountAmount {...props} />);
  expect(screen.getByText(text)).toHaveProp('accessibilityLabel', label);
});

test('converts amounts from the bank and amounts in text to numbers', () => {
  const decimals = [
    toDecimal(123456, 2),
    toDecimal(-2550, 2),
    toDecimal(12, 0),
    // The types forbid missing values, but the bank can still send them.
    toDecimal(12, undefined as never),
    toDecimal(null as never, 2),
  ];
  expect(decimals).toEqual([1234.56, -25.5, 12, 0, 0]);

  // "- 1 234,50" becomes "-1234.50" before it is parsed. Parsing stops at the euro sign, and "abc"
  // gives NaN because it has no number to start with.
  const read = ['- 1 234,50', '+ 12,00', '1 234,50 €', 'abc'].map(formatStringToNumberProBalance);
  expect(read).toEqual([-1234.5, 12, 1234.5, Number.NaN]);

  // `Intl` groups French digits with a special space, which is replaced by a plain one to compare
  // the text.
  expect(formatNumberFrenchFormat(1234.5).replace(/\s/, ' ')).toBe('1 234,5');
});

test('masks account and card numbers except their last four characters', () => {
  // Spaces around a number don't count, and a number with fewer than four characters is shown
  // whole after the stars.
  expect(['12345678', ' 4321 ', '123', 4821, '  '].map(obfuscateAccountNumber)).toEqual([
    '**** 5678',
    '**** 4321',
    '**** 123',
    '**** 4821',
    '****',
  ]);
  expect(['1234567812341234', ''].map(obfuscateCardNumber)).toEqual([
    '**** **** **** 1234',
    '**** **** **** ****',
  ]);
});
