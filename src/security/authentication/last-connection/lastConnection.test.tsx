/*
 * Follows the date of the last connection from the compact text through `LastCnxStore` to the
 * message that `LastConnectionToast` draws. The first table checks the store alone. The other
 * tests render the toast against a root store and drive it with fake timers, because it ends by
 * itself after three seconds.
 */
import { act, render, screen } from '@testing-library/react-native';
import { SmsCodeField } from '@zq/authentication-csa';
import { createRootStore } from '@/app/store/RootStore';
import { PreventionFraudScreen } from '@/security/vigilo/validation/PreventionFraudScreen';
import { LastCnxStore } from './LastCnxStore';
import { LastConnectionToast } from './LastConnectionToast';

it.each([
  ['20240115093000', '15 janvier 2024'],
  ['20240801', '1er août 2024'],
  ['00000000000000', null],
  ['15012024093000', null],
])('reads "%s" as %p', (compactDate, date) => {
  const store = new LastCnxStore();
  // In the last row the pattern takes 1501 as the year, 20 as the month and 24 as the day, so no
  // date results.
  store.setLastCnxDate(compactDate);
  // An empty text must leave the earlier result as it is.
  store.setLastCnxDate('');
  expect(store.lastConnexionDate).toBe(date);
});

it('shows the date once after a sign-in, and nothing if there is none', () => {
  jest.useFakeTimers();
  const { lastCnxStore } = createRootStore();
  render(<LastConnectionToast />);
  act(() => lastCnxStore.showToast());
  expect(screen.queryByRole('alert')).toBeNull();

  act(() => {
    lastCnxStore.setLastCnxDate('20240115093000');
    lastCnxStore.showToast();
  });
  expect(screen.getByRole('alert')).toHaveTextContent(
    'Dernière connexion depuis le service mobile\nle 15 janvier 2024',
  );

  act(() => jest.advanceTimersByTime(3_000));
  expect(screen.queryByRole('alert')).toBeNull();
  // The end of the toast cleared the date, so a second call finds none to show.
  act(() => lastCnxStore.showToast());
  expect(screen.queryByRole('alert')).toBeNull();
});

it.each([
  ['something to decide', () => <PreventionFraudScreen onContinue={jest.fn()} onAbort={jest.fn()} />],
  ['a code to type', () => <SmsCodeField code="" onChangeCode={jest.fn()} onSubmitCode={jest.fn()} />],
])('waits while the customer has %s, and then shows for its full time', (_, task) => {
  jest.useFakeTimers();
  const { lastCnxStore } = createRootStore();
  const { rerender } = render(<LastConnectionToast />);
  act(() => {
    lastCnxStore.setLastCnxDate('20240115093000');
    lastCnxStore.showToast();
  });
  expect(screen.getByRole('alert')).toBeOnTheScreen();

  rerender(
    <>
      <LastConnectionToast />
      {task()}
    </>,
  );
  expect(screen.queryByRole('alert')).toBeNull();
  // Far more than three seconds pass while the toast is hidden, and they must not count.
  act(() => jest.advanceTimersByTime(10_000));

  rerender(<LastConnectionToast />);
  // Two seconds and then one more make up the full three, counted from the moment the toast came
  // back.
  act(() => jest.advanceTimersByTime(2_000));
  expect(screen.getByRole('alert')).toBeOnTheScreen();
  act(() => jest.advanceTimersByTime(1_000));
  expect(screen.queryByRole('alert')).toBeNull();
});
