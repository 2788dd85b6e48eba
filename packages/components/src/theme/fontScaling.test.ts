/*
 * Checks the tab label sizes, the limit on enlarged text and the fitting of a text into a given
 * width.
 */
import { PixelRatio } from 'react-native';
import {
  fitText,
  getMaxFontSizeMultiplier,
  getTextCap,
  scaledFontSize,
  setMaxFontSizeMultiplier,
} from './fontScaling';

// The limits are exclusive: 2.59 still gives 10, but 2.6 gives 8. Scales that are not positive
// finite numbers count as 1.
test.each([
  ['ios', 1, 13],
  ['ios', 1.5, 12],
  ['ios', 2.59, 10],
  ['ios', 2.6, 8],
  ['ios', 3, 7],
  ['ios', 3.2, 6],
  ['ios', Number.NaN, 13],
  ['ios', -1, 13],
  ['android', 1.49, 14],
  ['android', 1.5, 12],
  ['android', 0, 14],
  ['android', Infinity, 14],
  ['android', undefined, 14],
  ['web', 3, 14],
] as const)('on %s, a scale of %s gives tab labels of %s', (platform, scale, size) => {
  expect(scaledFontSize(scale, platform)).toBe(size);
});

test("text grows with the phone's setting up to a maximum", () => {
  const fontScale = jest.spyOn(PixelRatio, 'getFontScale').mockReturnValue(1);
  expect(getMaxFontSizeMultiplier()).toBe(1);
  fontScale.mockReturnValue(1.2);
  expect(getMaxFontSizeMultiplier()).toBe(1.2);
  fontScale.mockReturnValue(3);
  const maximum = getMaxFontSizeMultiplier();
  expect(maximum).toBeLessThan(3);

  // Has to run before the setter, because the cap is kept in the module and stays set afterwards.
  expect(getTextCap()).toBeUndefined();
  setMaxFontSizeMultiplier();
  expect(getTextCap()).toBe(maximum);
  fontScale.mockRestore();
});

const look = { fontFamily: 'Montserrat-Bold', fontSize: 16, lineHeight: 26 };

// "RIB" is about 1.9 * 16 = 30 wide, so it can double. "Suivi de virement" is about 160 wide, so
// it grows by 264 / 160 = 1.65, to 26. With endless lines, just the longest word counts.
test.each([
  ['is as large as the phone wants if there is room', 2, 'RIB', 1, 32],
  ['is smaller if its line is too long', 2, 'Suivi de virement', 1, 26],
  ['keeps its normal size if not even that fits', 2, 'Livret Développement Durable et Solidaire', 1, 16],
  ['is larger if it can wrap', 2, 'Livret Développement Durable et Solidaire', Infinity, 30],
  ['keeps its normal size if no text is enlarged', 1, 'Livret Développement Durable et Solidaire', 1, 16],
  ['is as large as the phone wants if the bank leaves it out', 2, null, 1, 32],
])('a text in a width of 264 %s', (_, scale, text, lines, drawn) => {
  const { fontSize, lineHeight } = fitText(scale, text, look, 264, lines);
  // The platform multiplies the returned size by the scale, so the product is what the customer
  // sees.
  expect(Math.round(fontSize * scale)).toBe(drawn);
  expect(lineHeight / fontSize).toBeCloseTo(26 / 16);
});
