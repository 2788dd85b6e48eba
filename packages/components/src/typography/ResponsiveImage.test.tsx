/*
 * Checks the size of the box around a picture whose own size is faked as 600 by 200.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Image, type ImageURISource } from 'react-native';
import { ResponsiveImage } from './ResponsiveImage';

afterEach(() => jest.restoreAllMocks());

const uri = 'https://bank.test/banner.png';

// A width of 300 gives a height of 200 * 300 / 600 = 100. Without an address nothing is measured,
// so the box keeps its initial size of 0.
test.each<[string, ImageURISource, object, object]>([
  ['as wide as asked', { uri }, { width: 300 }, { width: 300, height: 100 }],
  ['as high as asked', { uri }, { height: 50 }, { width: 150, height: 50 }],
  ['at a fixed height', { uri }, { width: 300, fixedHeight: 60 }, { width: 300, height: 60 }],
  ['absent without an address', {}, { width: 300 }, { width: 0, height: 0 }],
])('a picture of 600 by 200 is %s', async (_, source, props, box) => {
  jest.spyOn(Image, 'getSize').mockImplementation((_uri, tell) => tell?.(600, 200));
  render(<ResponsiveImage testID="picture" source={source} {...props} />);
  await act(async () => undefined);
  // The size is on the view around the picture, hence the two steps up.
  expect(screen.getByTestId('picture').parent?.parent).toHaveStyle(box);
});
