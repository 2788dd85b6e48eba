/*
 * Presses the checkbox, the switch with a title and the reason button as a user would, finding
 * them by role and name. So each test also covers what a screen reader is told, along with the
 * calls that `onPress` receives.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { CheckBox } from './CheckBox';
import { ReasonButton } from './ReasonButton';
import { SwitchWithTitle } from './SwitchWithTitle';

// Columns: checked, disabled, expected presses. Being checked doesn't block a press, but being
// disabled does.
test.each([
  [false, false, 1],
  [true, false, 1],
  [false, true, 0],
  [true, true, 0],
])('a checkbox (checked: %s, disabled: %s) accepts %i presses', (checked, disabled, presses) => {
  const onPress = jest.fn();
  render(<CheckBox label="J'accepte" checked={checked} disabled={disabled} onPress={onPress} />);
  // The query fails unless the announced states match, too.
  fireEvent.press(screen.getByRole('checkbox', { name: "J'accepte", checked, disabled }));
  expect(onPress).toHaveBeenCalledTimes(presses);
  expect(screen.queryAllByTestId('checkbox-image')).toHaveLength(checked ? 1 : 0);
});

test('a press on its title turns a switch, too', () => {
  const onPress = jest.fn();
  render(<SwitchWithTitle title="Notifications" isOn={false} onPress={onPress} />);
  fireEvent(screen.getByRole('switch', { name: 'Notifications' }), 'valueChange', true);
  expect(onPress).toHaveBeenLastCalledWith(true);
  // The title is hidden from screen readers, so the query finds it only with
  // `includeHiddenElements`.
  fireEvent.press(screen.getByText('Notifications', { includeHiddenElements: true }));
  expect(onPress).toHaveBeenCalledTimes(2);
});

test('the chosen reason is announced as chosen and cannot be chosen again', () => {
  const onPress = jest.fn();
  render(<ReasonButton label="Loyer" onPress={onPress} />);
  fireEvent.press(screen.getByRole('button', { name: 'Loyer' }));
  expect(onPress).toHaveBeenCalledWith('Loyer');
  screen.rerender(<ReasonButton label="Loyer" isFocused onPress={onPress} />);
  fireEvent.press(screen.getByRole('button', { name: 'Loyer (raison choisie)' }));
  // Still the one call from before, since the chosen button ignores the second press.
  expect(onPress).toHaveBeenCalledTimes(1);
});
