import { act, render, screen } from '@testing-library/react-native';
import { memo } from 'react';
import { Dimensions, Text } from 'react-native';
import { TextScaleProvider, useLineLimit, useTextScale } from './textScale';

const setFontScale = (fontScale: number) => {
  const window = { width: 390, height: 844, scale: 2, fontScale };
  act(() => Dimensions.set({ window, screen: window }));
};

// Like a row of a list, it doesn't render again together with its parent.
const Row = memo(() => (
  <Text>
    {useTextScale()} / {useLineLimit()}
  </Text>
));

test('a row that is on screen follows a text size that the customer changes meanwhile', () => {
  setFontScale(1);
  render(
    <TextScaleProvider>
      <Row />
    </TextScaleProvider>,
  );
  expect(screen.getByText('1 / 1')).toBeOnTheScreen();
  setFontScale(2);
  expect(screen.getByText('2 / 3')).toBeOnTheScreen();
});
