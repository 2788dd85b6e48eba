/*
 * Renders `LargeAmount` at a mocked text scale and checks the size at which its digits end up on
 * screen, after both enlarging and shrinking.
 */
import { render, screen } from '@testing-library/react-native';
import { TextScaleProvider } from '@zq/components';
import { Dimensions, PixelRatio, StyleSheet, type TextStyle } from 'react-native';
import { LargeAmount } from './LargeAmount';

const window = { width: 360, height: 740, scale: 2 };

test.each<[string, number, number | null, number, string?]>([
  ['grows with the phone’s text size if it fits on its line', 2, 32.18, 52],
  ['grows less if it is long, because "- 2 047,67 €" on two lines would read as 2 047,67 €', 2, -2047.67, 39],
  ['keeps its size if no text is enlarged', 1, -2047.67, 26],
  ['is smaller than usual if it is too long for any phone', 1, -1234567890.12, 24],
  ['wraps if the bank is still processing it', 2, null, 52],
  ['grows even less if its currency is written in letters', 2, -2047.67, 32, 'CHF'],
])('%s', (_, fontScale, amount, drawn, currency = 'EUR') => {
  // Dimensions and PixelRatio can both report the text scale, so both get the same value.
  jest.spyOn(Dimensions, 'get').mockReturnValue({ ...window, fontScale });
  jest.spyOn(PixelRatio, 'getFontScale').mockReturnValue(fontScale);
  render(<LargeAmount amount={amount} currency={currency} />, { wrapper: TextScaleProvider });
  const { fontSize = 0 } = StyleSheet.flatten(screen.getByText(/€|CHF/).props.style as TextStyle);
  // The style holds the size before the phone enlarges it: 26 at scale 2 is drawn at 52, and 39
  // means a style of about 19.5.
  expect(Math.round(fontSize * fontScale)).toBe(drawn);
  jest.restoreAllMocks();
});
