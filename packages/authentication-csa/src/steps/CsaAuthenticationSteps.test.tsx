/*
 * Plays the sign-in by SMS on the rendered screen against a simulated bank. Each test asks for a
 * code, types one and checks what the customer sees and which requests were sent. `show` must come
 * first, since it connects the bank before it renders the steps.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { ModalContextProvider, themeWrapper, useModalContext } from '@zq/components';
import { SDKProvider, type SDKConfiguration } from '@zq/core';
import { crashlytics } from '@zq/platform';
import type { ReactNode } from 'react';
import { connectToBank } from '../../../../sandbox/testing';
import { CsaAuthenticationSteps } from './CsaAuthenticationSteps';

const SITE = 'https://bank.test';
const endAuthAndNavigateIfNeeded = jest.fn();
const reportError = jest.spyOn(crashlytics, 'recordError');

/**
 * Reads the modal context itself, so it must be rendered inside `ModalContextProvider`.
 * `runSignIn` starts at once and `onFailure` always tells the customer, which leaves the decision
 * to stay silent to the component under test.
 */
const Steps = () => (
  <CsaAuthenticationSteps
    serviceUrlPrefix="/acces"
    setModalSettings={useModalContext().setModalSettings}
    telephoneSecu="06 ** ** ** 06"
    navigateToTelNonDeclare={() => {}}
    runSignIn={(signIn) => signIn()}
    endAuthAndNavigateIfNeeded={endAuthAndNavigateIfNeeded}
    onFailure={(_, tell) => tell()}
    isNewDevice
  />
);

const page = (content: ReactNode) =>
  themeWrapper(
    <SDKProvider config={{ zqSiteBaseUrl: SITE } as SDKConfiguration}>
      <ModalContextProvider>{content}</ModalContextProvider>
    </SDKProvider>,
  );

const show = () => {
  const connection = connectToBank();
  connection.signIn('10000006').needsSecurityCode = true;
  render(page(<Steps />));
  return connection;
};

const button = (name: string) => screen.getByRole('button', { name });
const field = () => screen.getByLabelText('Code de sécurité à 6 caractères');
const receive = () => button('Recevoir le code de sécurité par téléphone');
const validate = () => button('Valider le code de sécurité');
const tryCode = (code: string) => {
  fireEvent.changeText(field(), code);
  fireEvent.press(validate());
};

test('the bank sends a code when the customer asks, and a wrong entry can be corrected', async () => {
  const { log, messages } = show();
  expect(log('send.json')).toEqual([]);
  fireEvent.press(receive());
  await waitFor(() => expect(field()).toBeOnTheScreen());
  expect(validate()).toBeDisabled();

  tryCode('abcde1');
  expect(await screen.findByText(/saisi est incorrect/)).toBeOnTheScreen();
  fireEvent.press(button('Fermer'));
  // Closing the message for a wrong code keeps the entry, in capitals, so that the customer can
  // correct it.
  expect(field()).toHaveProp('value', 'ABCDE1');

  // The right code is typed in small letters, to show that case doesn't matter to the customer.
  tryCode(messages()[0].code.toLowerCase());
  await waitFor(() => expect(endAuthAndNavigateIfNeeded).toHaveBeenCalledTimes(1));
  // One check for the wrong code and one for the right one, both under the prefix given to the
  // component.
  expect(log('/acces/sec/csa/check.json')).toHaveLength(2);
  expect(JSON.stringify(reportError.mock.calls)).not.toContain('ABCDE1');
});

test('takes a code with the digits of an Arabic keyboard', async () => {
  show();
  fireEvent.press(receive());
  await waitFor(() => expect(field()).toBeOnTheScreen());
  fireEvent.changeText(field(), 'abcd٤٢');
  expect(field()).toHaveProp('value', 'ABCD42');
});

// Reason 4034 gives an error that requires a new code. The reset waits until the message has
// closed, so the old entry is still in the field behind it.
test('shows the first step again after the message that a code is no longer valid', async () => {
  const { refuseSignIn, log } = show();
  fireEvent.press(receive());
  await waitFor(() => expect(field()).toBeOnTheScreen());
  refuseSignIn({ raison: '4034' });
  tryCode('abcde1');
  expect(await screen.findByText(/n'est plus valide/)).toBeOnTheScreen();
  expect(field()).toHaveProp('value', 'ABCDE1');
  fireEvent.press(button('Fermer'));
  await waitFor(() => expect(receive()).toBeOnTheScreen());

  fireEvent.press(receive());
  // The reset has also emptied the field, so the old code can't be sent again by mistake.
  await waitFor(() => expect(field()).toHaveProp('value', ''));
  expect(log('send.json')).toHaveLength(2);
});

// The bank may have accepted the code before the answer got lost, so the customer must ask for
// another. The component adds no message of its own to the one from the transport, hence no button
// to close it.
test('shows the first step again, without another message, if the answer to a code got lost', async () => {
  const { loseAnswer } = show();
  fireEvent.press(receive());
  await waitFor(() => expect(field()).toBeOnTheScreen());
  loseAnswer('check.json', { times: 1 });
  tryCode('abcde1');
  await waitFor(() => expect(receive()).toBeOnTheScreen());
  expect(screen.queryByRole('button', { name: 'Fermer' })).toBeNull();
});

// The second step opens only after a successful sending, so a refusal leaves the button of the
// first step ready for another try.
test('the customer can ask again for a code that could not be sent', async () => {
  const { refuseSignIn } = show();
  refuseSignIn({ raison: '4035' });
  fireEvent.press(receive());
  expect(await screen.findByText(/n'est pas activé/)).toBeOnTheScreen();
  fireEvent.press(button('Fermer'));
  fireEvent.press(receive());
  await waitFor(() => expect(field()).toBeOnTheScreen());
});

test('shows no error if the customer left while the bank checked their code', async () => {
  const { hold } = show();
  fireEvent.press(receive());
  await waitFor(() => expect(field()).toBeOnTheScreen());
  const release = hold('check.json');
  tryCode('abcde1');
  // Removes the steps but keeps the modal provider, so a late message could still appear and would
  // be noticed.
  screen.rerender(page(null));
  // Drops the reports of earlier steps and tests, so that the wait below ends only with the one
  // for this answer.
  reportError.mockClear();
  await act(async () => release());
  // The error is recorded after the component has decided whether to show it. Once the report is
  // there, a missing message means that none was asked for.
  await waitFor(() => expect(reportError).toHaveBeenCalled());
  expect(screen.queryByText(/saisi est incorrect/)).toBeNull();
});
