/*
 * Checks what the headers promise to their screens: a fixed spoken name for the back button, a
 * left side that can be replaced or emptied, and a minimum height.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { HeaderBackButton } from './HeaderBackButton';
import { HeaderCommon, type HeaderCommonProps } from './HeaderCommon';
import { StackHeader } from './StackHeader';

const BACK = "Retour à l'écran précédent";

test('a back button has the same name for screen readers on every screen', () => {
  const onPress = jest.fn();
  // The label passed here must lose against the built-in one.
  render(<HeaderBackButton accessibilityLabel="Précédent" onPress={onPress} />);
  fireEvent.press(screen.getByRole('button', { name: BACK }));
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('a stack header has a back button, unless its screen replaces or removes it', () => {
  const navigation = { goBack: jest.fn() };
  const { rerender } = render(<StackHeader navigation={navigation} />);
  fireEvent.press(screen.getByRole('button', { name: BACK }));
  expect(navigation.goBack).toHaveBeenCalledTimes(1);

  rerender(<StackHeader navigation={navigation} headerLeft={() => <Text>Annuler</Text>} />);
  expect(screen.getByText('Annuler')).toBeOnTheScreen();
  // A function that returns null differs from leaving out `headerLeft`, which would bring the
  // default arrow back.
  rerender(<StackHeader navigation={navigation} headerLeft={() => null} />);
  expect(screen.queryByRole('button')).toBeNull();
});

// The last row shows that `headerHeight` wins over the height of the kind.
test.each<[HeaderCommonProps, number]>([
  [{}, 96],
  [{ kind: 'small' }, 88],
  [{ kind: 'large' }, 184],
  [{ kind: 'large', headerHeight: 150 }, 150],
])('a header of %o is at least %s high', (props, minHeight) => {
  render(<HeaderCommon {...props} />);
  expect(screen.getByTestId('HeaderWrapper')).toHaveStyle({ minHeight });
  // No row has a title, so `HeaderCommon` must leave out the heading instead of announcing an
  // empty one.
  expect(screen.queryByRole('header')).toBeNull();
});
