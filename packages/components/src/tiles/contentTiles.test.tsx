/*
 * Checks the tiles that show a notice, a date, a plain text or an error, through what a customer
 * can find and press. The tests look elements up by role, name and text, so a change to a French
 * label or to a role breaks them even if the layout stays the same.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Paragraph } from '../typography/Paragraph';
import { InputIconTile } from './InputIconTile';
import { NotificationTile } from './NotificationTile';
import { RegularTile } from './RegularTile';
import { RemoteErrorTile } from './RemoteErrorTile';

test('a notification has separate buttons to open and to close it', () => {
  const onPress = jest.fn();
  const onPressClose = jest.fn();
  // Called without `press`, it draws the same notification with nothing to open.
  const draw = (press?: () => void) => (
    <NotificationTile closable onPress={press} onPressClose={onPressClose}>
      <Paragraph>Votre relevé est disponible</Paragraph>
    </NotificationTile>
  );
  render(draw(onPress));
  fireEvent.press(screen.getByRole('button', { name: 'fermer la notification' }));
  // Counts of both handlers, close first. A press on the close button must not open the
  // notification as well, hence [1, 0].
  expect([onPressClose.mock.calls.length, onPress.mock.calls.length]).toEqual([1, 0]);
  fireEvent.press(screen.getByRole('button', { name: 'notification' }));
  expect([onPressClose.mock.calls.length, onPress.mock.calls.length]).toEqual([1, 1]);

  // Without `onPress` the button remains but is disabled, and the text can still be read.
  screen.rerender(draw());
  expect(screen.getByRole('button', { name: 'notification' })).toBeDisabled();
  expect(screen.getByText('Votre relevé est disponible')).toBeOnTheScreen();
});

test('both halves of a date tile open the date picker, and screen readers read the date', () => {
  const onPress = jest.fn();
  render(
    <InputIconTile
      inputValue="12/03/2026"
      accessibilityLabel="Sélectionner la date de fin"
      iconSource="ico_budget"
      onPress={onPress}
    />,
  );
  // One press on each half gives the two calls expected below, so a half without a handler would
  // leave the count at 1.
  screen.getAllByRole('button').forEach((half) => fireEvent.press(half));
  expect(onPress).toHaveBeenCalledTimes(2);
  // The label joins the purpose of the tile and its value, because the purpose alone wouldn't tell
  // which date is chosen.
  expect(screen.getByLabelText('Sélectionner la date de fin, 12/03/2026')).toBeOnTheScreen();
});

test('a regular tile has no empty icon, text or button', () => {
  render(
    <RegularTile title="Carte Premier" description="" iconLeft={{ style: { width: 24 } }} buttonLabel="" />,
  );
  expect(screen.getByText('Carte Premier')).toBeOnTheScreen();
  expect(screen.queryByRole('button')).toBeNull();
  // `toMatchObject` also compares the length of an array, so a second child next to the first one
  // fails here.
  expect(screen.toJSON()).toMatchObject({ children: [expect.anything()] });
});

test('a block that failed to load shows an error and a button to try again', () => {
  const onRefresh = jest.fn();
  // An empty message counts as a missing one, and the default text takes its place.
  render(<RemoteErrorTile message="" onRefresh={onRefresh} />);
  expect(screen.getByText("L'accès au service a échoué")).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button'));
  expect(onRefresh).toHaveBeenCalledTimes(1);
});
