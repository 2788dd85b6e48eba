/*
 * Checks the texts and the press of both error blocks, then how the retry button follows the
 * promise that its press returns. The table runs the same steps on either component. The last test
 * holds a promise open by hand, to look at the button before and after it settles.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { FunctionalCommonError } from './FunctionalCommonError';
import { RemoteCommonError } from './RemoteCommonError';

const DOWN = "Votre demande n'a pas pu aboutir car le service est momentanément indisponible.";

test.each([
  [
    'shows the default texts after a failed load',
    RemoteCommonError,
    {},
    "L'accès au service a échoué",
    'Réessayer',
  ],
  [
    'shows the default texts instead of empty ones',
    RemoteCommonError,
    { message: '', buttonLabel: '' },
    "L'accès au service a échoué",
    'Réessayer',
  ],
  [
    'shows the texts it is given',
    RemoteCommonError,
    { message: 'Fermé', buttonLabel: "J'ai compris" },
    'Fermé',
    "J'ai compris",
  ],
  ['shows that a request was refused', FunctionalCommonError, { message: '' }, DOWN, 'Retour'],
])('%s', (_, Block, props, message, label) => {
  // Returns undefined and not a promise, so `RemoteCommonError` does not become busy here.
  const onPress = jest.fn();
  render(<Block {...props} onPress={onPress} />);
  expect(screen.getByText(message)).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button', { name: label }));
  expect(onPress).toHaveBeenCalledTimes(1);
});

test.each(['resolves', 'rejects'])('the button is busy until the promise of its press %s', async (end) => {
  let finish: (end: Promise<void>) => void = () => {};
  const onPress = jest.fn(
    () =>
      new Promise<void>((resolve) => {
        // A promise resolved with another promise takes over its outcome, so `finish` can also
        // make the work fail: it is then given a rejected promise.
        finish = resolve;
      }),
  );
  render(<RemoteCommonError onPress={onPress} />);
  const retry = () => screen.getByRole('button', { name: 'Réessayer' });
  fireEvent.press(retry());
  expect(retry()).toBeBusy();
  // The busy button must ignore this second press, so the count stays at 1.
  fireEvent.press(retry());
  expect(onPress).toHaveBeenCalledTimes(1);

  // The asynchronous `act` lets the promise callbacks run, so that `isBusy` is false again before
  // the next expectation.
  await act(async () =>
    finish(end === 'resolves' ? Promise.resolve() : Promise.reject(new Error('offline'))),
  );
  expect(retry()).not.toBeBusy();
});
