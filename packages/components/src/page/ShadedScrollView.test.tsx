/*
 * Feeds the scroll view the heights that a device would report, and checks after each change
 * whether the shadow is drawn.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView, Text } from 'react-native';
import { ShadedScrollView } from './ShadedScrollView';

test('a long text shows that it continues until its end is on screen', () => {
  render(
    <ShadedScrollView>
      <Text>Etes-vous au bon endroit ?</Text>
    </ShadedScrollView>,
  );
  const message = screen.UNSAFE_getByType(ScrollView);
  const goesOn = () => screen.queryByTestId('goes-on') !== null;
  const scrollTo = (y: number) => fireEvent.scroll(message, { nativeEvent: { contentOffset: { y } } });

  fireEvent(message, 'layout', { nativeEvent: { layout: { height: 300 } } });
  // Only 0.5 lies below, within the tolerance of 2 for rounding.
  fireEvent(message, 'contentSizeChange', 280, 300.5);
  expect(goesOn()).toBe(false);
  fireEvent(message, 'contentSizeChange', 280, 480);
  expect(goesOn()).toBe(true);
  scrollTo(100);
  expect(goesOn()).toBe(true);
  // 480 - 179.5 - 300 leaves 0.5, so this counts as the end.
  scrollTo(179.5);
  expect(goesOn()).toBe(false);
});
