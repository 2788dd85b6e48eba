/*
 * Checks when the badge appears, and who receives a press on the icon: the icon itself, nobody, or
 * the control around it.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { IconBadge } from './IconBadge';
import { Touchable } from './Touchable';

test.each([
  [undefined, undefined],
  [0, undefined],
  [99, '99'],
  [100, '99+'],
])('a count of %s shows %s', (count, text) => {
  render(<IconBadge count={count} accessibilityLabel="Notifications" />);
  // With no digit on screen the query gives null, and the optional chain turns that into
  // `undefined`. `toString` is needed because counts up to 99 are rendered as numbers.
  expect(screen.queryByText(/\d/)?.props.children.toString()).toBe(text);
});

test('an icon that is not accessible ignores presses and has no name', async () => {
  const onPress = jest.fn();
  render(<IconBadge count={1} accessible={false} accessibilityLabel="Notifications" onPress={onPress} />);
  await userEvent.press(screen.getByText('1'));
  expect(onPress).not.toHaveBeenCalled();
  expect(screen.queryByRole('button')).toBeNull();
  expect(screen.queryByLabelText('Notifications')).toBeNull();
});

test('a press on an icon without its own action reaches the button around it', async () => {
  const onPress = jest.fn();
  // The inner icon must not be a control of its own here, or it would take the press from the
  // outer one.
  render(
    <Touchable onPress={onPress}>
      <IconBadge count={1} accessibilityLabel="Notifications" accessibilityRole="image" />
    </Touchable>,
  );
  await userEvent.press(screen.getByText('1'));
  expect(onPress).toHaveBeenCalledTimes(1);
});
