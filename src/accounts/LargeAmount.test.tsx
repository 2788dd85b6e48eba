import { render, screen } from '@testing-library/react-native';
import { TextScaleProvider } from '@zq/components';
import { Dimensions, PixelRatio, StyleSheet, type TextStyle } from 'react-native';
import { LargeAmount } from './LargeAmount';

const window = { width: 360, height: 740, scale: 2 };

test.each([
  ['grows with the phone’s text size if it fits on its line', 2, 32.18, 52],
  ['grows less if it is long, because "- 2 047,67 €" on two lines would read as 2 047,67 €', 2, -2047.67, 39],
  ['keeps its size if no text is enlarged', 1, -2047.67, 26],
  ['is smaller than usual if it is too long for any phone', 1, -1234567890.12, 24],
  ['wraps if the bank is still processing it', 2, null, 52],
])('%s', (_, fontScale, amount, drawn) => {
  jest.spyOn(Dimensions, 'get').mockReturnValue({ ...window, fontScale });
  jest.spyOn(PixelRatio, 'getFontScale').mockReturnValue(fontScale);
  render(<LargeAmount amount={amount} currency="EUR" />, { wrapper: TextScaleProvider });
  const { fontSize = 0 } = StyleSheet.flatten(screen.getByText(/€/).props.style as TextStyle);
  expect(Math.round(fontSize * fontScale)).toBe(drawn);
  jest.restoreAllMocks();
});
