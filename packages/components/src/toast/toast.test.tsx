/*
 * Checks both kinds of toast against a fake clock: `Toast`, whose animations wait in a shared
 * line, and `ToastMessage`, which any code can call. The line and the mounted host live in their
 * modules, not in a component, so they outlast a render and are cleared only when the toasts
 * unmount. The waits are chosen to fall just before or just after a known end.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Text, View } from 'react-native';
import { themeWrapper } from '../theme';
import { Toast } from './Toast';
import { ToastMessage } from './ToastMessage';

/**
 * `act` applies the state changes that the timers cause before the next check.
 */
const wait = (time: number) => act(() => jest.advanceTimersByTime(time));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// A full cycle takes 400 to slide in, 2000 to pause and 400 to slide out, so 2800 in all.
test('a toast stays for two seconds, and a change in the meantime does not start it again', () => {
  const onEnd = jest.fn();
  const draw = (isVisible: boolean) => (
    <Toast message="Réglage enregistré" isVisible={isVisible} onEnd={onEnd} />
  );
  const { rerender } = render(draw(true));
  expect(screen.getByRole('alert', { name: 'Réglage enregistré' })).toBeOnTheScreen();

  wait(1000);
  rerender(draw(false));
  expect(screen.queryByRole('alert')).toBeNull();
  rerender(draw(true));
  // The clock is now at 1900, before the end at 2800.
  wait(900);
  expect(onEnd).not.toHaveBeenCalled();
  // At 2900 the first cycle is over. One started again at 1000 would last until 3800 and `onEnd`
  // wouldn't have run.
  wait(1000);
  expect(onEnd).toHaveBeenCalledTimes(1);
  wait(10_000);
  expect(onEnd).toHaveBeenCalledTimes(1);
});

test('a toast waits for the one before it, but not for one whose screen has closed', () => {
  const ends: string[] = [];
  const draw = (...messages: string[]) => (
    <>
      {messages.map((message) => (
        <Toast key={message} message={message} isVisible onEnd={() => ends.push(message)} />
      ))}
    </>
  );
  const { rerender } = render(draw('Dernière connexion', 'RIB copié', 'Réglage enregistré'));
  // Removes the second toast while it waits. It leaves the line without running its `onEnd`.
  rerender(draw('Dernière connexion', 'Réglage enregistré'));
  wait(2900);
  expect(ends).toEqual(['Dernière connexion']);
  rerender(draw('Réglage enregistré'));
  // The third toast started at 2800 and ends at 5600, before the clock reaches 5800. Behind the
  // removed one, it would have lasted until 8400.
  wait(2900);
  expect(ends).toEqual(['Dernière connexion', 'Réglage enregistré']);
});

test('a toast does not wait for a hidden one, whose `onEnd` still runs', () => {
  const ends: string[] = [];
  const draw = (message: string, isVisible: boolean) => (
    <Toast key={message} message={message} isVisible={isVisible} onEnd={() => ends.push(message)} />
  );
  render(
    <>
      {draw('RIB copié', false)}
      {draw('Réglage enregistré', true)}
    </>,
  );
  // Both cycles start at once and end at 2800. In a line, the second would end only at 5600.
  wait(2900);
  expect(ends).toEqual(['RIB copié', 'Réglage enregistré']);
});

test('the result of an action shows for four seconds, or until the next one', () => {
  const onHide = jest.fn();
  // No host is mounted yet, so this request is dropped rather than kept for later.
  ToastMessage.show({ type: 'error', text1: 'Personne pour le montrer' });
  render(<ToastMessage />);
  act(() => ToastMessage.show({ type: 'success', text1: 'Virement annulé', onHide }));
  wait(3900);
  expect(screen.getByText('Virement annulé')).toBeOnTheScreen();
  expect(onHide).not.toHaveBeenCalled();

  act(() => ToastMessage.show({ type: 'error', text1: 'Virement refusé' }));
  // The former toast's `onHide` runs as soon as it is replaced, without a fade.
  expect(onHide).toHaveBeenCalledTimes(1);
  // The new toast gets its own 4000. With what was left of the former timer, it would be gone by
  // now.
  wait(3900);
  expect(screen.getByText('Virement refusé')).toBeOnTheScreen();
  wait(1000);
  expect(screen.queryByRole('alert')).toBeNull();
});

// The offset is the larger of 40 and the top inset: 24 gives 40, and 59 stays 59.
test.each([
  ['40 points from the edge of a screen with a low status bar', 24, 40],
  ['below a higher status bar', 59, 59],
])('a result at the top shows %s', (_, statusBar, top) => {
  render(themeWrapper(<ToastMessage />, { top: statusBar, bottom: 0, left: 0, right: 0 }));
  act(() => ToastMessage.show({ type: 'success', text1: 'Virement abandonné', position: 'top' }));
  expect(screen.getByTestId('successToastWrapper')).toHaveStyle({ top });
});

test('VoiceOver still reaches the page behind a toast', () => {
  render(
    <View>
      <Text>Mes comptes</Text>
      <Toast isVisible message="IBAN copié" />
    </View>,
  );
  expect(screen.getByRole('alert', { name: 'IBAN copié' })).toBeOnTheScreen();
  // `includeHiddenElements: false` leaves out what a screen reader can't reach, so this fails if
  // the toast hides the views beside it.
  expect(screen.getByText('Mes comptes', { includeHiddenElements: false })).toBeOnTheScreen();
});
