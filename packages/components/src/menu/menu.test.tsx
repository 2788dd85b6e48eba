/*
 * Tests the menu and its button by the roles and names that screen readers use.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { ContextMenu } from './ContextMenu';
import { ContextMenuButton } from './ContextMenuButton';

test('a menu runs the entry that is pressed, unless it is disabled', () => {
  const hide = jest.fn();
  const manage = jest.fn();
  render(
    <ContextMenu>
      <ContextMenu.Item icon="ico_widget_hide" label="Masquer ce widget" onPress={hide} />
      <ContextMenu.Item label="Gérer les widgets" isDisabled onPress={manage} />
    </ContextMenu>,
  );
  fireEvent.press(screen.getByRole('button', { name: 'Masquer ce widget' }));
  // A disabled entry must still be found as a button with its name; only its press has no effect.
  fireEvent.press(screen.getByRole('button', { name: 'Gérer les widgets' }));
  expect(hide).toHaveBeenCalledTimes(1);
  expect(manage).not.toHaveBeenCalled();
});

// The empty string is a case of its own, because a default parameter would replace only
// `undefined`.
test.each([undefined, ''])('a menu button has a default name for screen readers if its own is %p', (name) => {
  render(<ContextMenuButton accessibilityLabel={name} />);
  expect(screen.getByRole('button', { name: 'ouvrir le menu contextuel' })).toBeOnTheScreen();
});
