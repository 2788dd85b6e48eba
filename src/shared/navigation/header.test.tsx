/*
 * Checks the header options in a real native stack, and the size of an enlarged title on its own.
 * The title tests replace the window size and the font scale before they render, because the title
 * is fitted to both.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { render, screen } from '@testing-library/react-native';
import { TextScaleProvider } from '@zq/components';
import { Dimensions, PixelRatio, StyleSheet, Text, type TextStyle } from 'react-native';
import { NavigationHeaderTitle, getHeaderNavigationOptions } from './header';

const Stack = createNativeStackNavigator();

test('an iPhone draws the buttons of a header as they are, without glass behind them', () => {
  const { UNSAFE_root } = render(
    <NavigationContainer>
      <Stack.Navigator
        screenOptions={{ ...getHeaderNavigationOptions({}), headerRight: () => <Text>Fermer</Text> }}
      >
        <Stack.Screen name="page">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  // Keeps only native elements, whose type is a string. The options bring the left button, and the
  // test adds the right one.
  const buttons = UNSAFE_root.findAll(
    ({ type, props }) => typeof type === 'string' && ['left', 'right'].includes(props.type as string),
  );
  expect(buttons.map(({ props }) => props.hidesSharedBackground as boolean)).toEqual([true, true]);
});

test.each([
  ['grows with the phone’s text size, but isn’t higher than the header', 'RIB', undefined, 32],
  ['grows only as far as it fits between the buttons', 'Suivi de virement', undefined, 23],
  ['doesn’t grow if another line shares the header', 'RIB', 'secondLine', 16],
] as const)('an enlarged title %s', (_, title, beside, drawn) => {
  // With the arrow, a title may fill 360 - 128 = 232 points. Beside a second line, the width kept
  // free is infinite, so no room is left to grow.
  jest.spyOn(Dimensions, 'get').mockReturnValue({ width: 360, height: 740, scale: 2, fontScale: 2 });
  jest.spyOn(PixelRatio, 'getFontScale').mockReturnValue(2);
  render(<NavigationHeaderTitle beside={beside}>{title}</NavigationHeaderTitle>, {
    wrapper: TextScaleProvider,
  });
  const { fontSize = 0, lineHeight = 0 } = StyleSheet.flatten(
    screen.getByText(title).props.style as TextStyle,
  );
  // The phone multiplies the sizes in the style by its font scale of 2. A title drawn at 16
  // therefore has a font size of 8 here.
  expect(Math.round(2 * fontSize)).toBe(drawn);
  expect(2 * lineHeight).toBeLessThanOrEqual(44);
  jest.restoreAllMocks();
});
