/*
 * Changes the font scale under a mounted row and reads the enlargement and the line limit that it
 * shows. The row is memoized and has no props, so a new scale reaches it only through the context.
 */
import { act, render, screen } from '@testing-library/react-native';
import { memo } from 'react';
import { Dimensions, Text } from 'react-native';
import { TextScaleProvider, useEnlargement, useLineLimit } from './textScale';

const setFontScale = (fontScale: number) => {
  const window = { width: 390, height: 844, scale: 2, fontScale };
  act(() => Dimensions.set({ window, screen: window }));
};

// Like a row of a list, it doesn't render again together with its parent.
const Row = memo(() => (
  <Text>
    {useEnlargement()} / {useLineLimit()}
  </Text>
));

test('a row that is on screen follows a text size that the customer changes meanwhile', () => {
  setFontScale(1);
  render(
    <TextScaleProvider>
      <Row />
    </TextScaleProvider>,
  );
  // The enlargement stays between 1 and 2. At 1.3, the limit is 1.6 rounded up to 2.
  for (const [scale, shown] of [
    [0.85, '1 / 1'],
    [1.3, '1.3 / 2'],
    [1.5, '1.5 / 2'],
    [2, '2 / 3'],
    [3, '2 / 3'],
  ] as const) {
    setFontScale(scale);
    expect(screen.getByText(shown)).toBeOnTheScreen();
  }
});
