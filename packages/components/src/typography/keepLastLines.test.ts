/*
 * Sends styles through React Native's own conversion and checks which line height comes out.
 * `keepLastLines` registers its function in a table that all tests here share, and restoring the
 * mocks doesn't remove it. So the Android test has to come first, or its 22 would be converted
 * too.
 */
import { PixelRatio, Platform, type TextStyle } from 'react-native';
import { keepLastLines } from './keepLastLines';

type Payload = {
  create: (props: object, attributes: object) => TextStyle;
  diff: (before: object, props: object, attributes: object) => TextStyle;
};
const { create, diff } = jest.requireActual<Payload>(
  'react-native/Libraries/ReactNative/ReactFabricPublicInstance/ReactNativeAttributePayload',
);
const { default: style } = jest.requireActual<{ default: object }>(
  'react-native/Libraries/Components/View/ReactNativeStyleAttributes',
);

/** Returns what the phone receives for a text with these styles. */
const sent = (...styles: TextStyle[]) => create({ style: styles }, { style });
/** Returns what the phone receives if the style of a text changes. */
const change = (before: TextStyle, after: TextStyle) => diff({ style: before }, { style: after }, { style });

afterEach(() => jest.restoreAllMocks());

test('Android gets the height of each line as it is', () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  keepLastLines();
  expect(sent({ lineHeight: 22 })).toEqual({ lineHeight: 22 });
});

// In the second case, 1.235 × 22 = 27.17 goes up to 28, less the gap 27.99. The third is 44
// already and must not become 45 through a rounding error.
test.each([
  ['at the normal size', 1, 22, 21.99],
  ['that the customer has enlarged', 1.235, 22, 27.99],
  ['that is as high as its place', 1.235, 44 / 1.235, 43.99],
])('on iPhones, each line of a text %s is just below a whole number of points', (_, scale, given, drawn) => {
  jest.spyOn(PixelRatio, 'getFontScale').mockReturnValue(scale);
  keepLastLines();
  expect(scale * sent({ lineHeight: given }, { fontSize: 16 }).lineHeight!).toBeCloseTo(drawn, 6);
});

test('a text without a height of its lines stays without one', () => {
  keepLastLines();
  expect(sent({ fontSize: 16 })).toEqual({ fontSize: 16 });
  // The removed height has to arrive as null, which clears the old one.
  expect(change({ lineHeight: 22 }, { lineHeight: undefined })).toEqual({ lineHeight: null });
});
