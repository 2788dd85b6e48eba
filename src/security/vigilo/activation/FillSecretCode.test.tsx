/*
 * Renders the code step alone on the route of the activation steps and drives it by its visible
 * texts and buttons. Requests go to a sandbox bank, whose log shows how many codes were asked for.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { smsRetriever } from '@zq/platform';
import { AccessibilityInfo, Platform } from 'react-native';
import { makeRootStore } from '@/app/store/RootStore';
import { OobRoutes } from '@/shared/navigation/packageRoutes';
import { remoteConfig } from '@/shared/remote-config';
import { provideRootStore } from '@/shared/store/access';
import { connectToBank } from '../../../../sandbox/testing';
import { openForCaller } from '../testing';
import { FillSecretCode } from './FillSecretCode';

/**
 * Fills the store before rendering, as the step reads it at once. Without step props, `activeStep`
 * falls back to 0. The returned mock lets a test see a press on the link for another number.
 */
const openStep = (phone = '1') => {
  const root = makeRootStore();
  root.oobEnrollment.setSeaId(phone);
  root.oobEnrollment.setTerminalName('Téléphone');
  provideRootStore(root);
  const onChangePhoneNumber = jest.fn();
  const Step = () => <FillSecretCode onCancel={jest.fn()} onChangePhoneNumber={onChangePhoneNumber} />;
  openForCaller(OobRoutes.ACTIVATION_STEPS, Step, {});
  return onChangePhoneNumber;
};

// The link is drawn only when `appType` is 'PRI'; others read a paragraph that sends them to their
// adviser.
test('private customers can change their phone number before they ask for the code', () => {
  const onChangePhoneNumber = openStep();
  fireEvent.press(screen.getByText('Vous avez changé de numéro de téléphone ?'));
  expect(onChangePhoneNumber).toHaveBeenCalledTimes(1);
});

test('asks aloud for the code once it was sent', async () => {
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockClear();
  const { bank, signIn } = connectToBank();
  signIn('10000001');
  // The store must hold the id of a phone that this bank has begun, not the default '1', because
  // this test needs the request to succeed.
  openStep(bank.world.phones.begin().id);
  fireEvent.press(screen.getByRole('button', { name: "Recevoir le code d'activation" }));
  await screen.findByText('Veuillez saisir ce code à 6 caractères');
  // The order matters: the first text is there when the step opens, and the second is mounted only
  // once `codeSent` is true. The first is matched in part, as the paragraph continues after these
  // words.
  expect(announce.mock.calls.map(([text]) => text)).toEqual([
    expect.stringContaining('Vous allez recevoir un code'),
    'Veuillez saisir ce code à 6 caractères',
  ]);
});

test('requests one code after two seconds if Android never starts to wait for the SMS', async () => {
  jest.useFakeTimers();
  // The step waits for the retriever only on Android with the remote flag on, so both are forced
  // here.
  jest.replaceProperty(Platform, 'OS', 'android');
  jest.spyOn(remoteConfig, 'getBoolean').mockReturnValue(true);
  // A promise that never settles leaves the time limit as the only way out of the wait.
  jest.spyOn(smsRetriever, 'startSmsRetriever').mockReturnValue(new Promise(() => {}));
  jest.spyOn(smsRetriever, 'getAppHash').mockResolvedValue('FA+9qCX9VSu');
  const { log } = connectToBank();
  openStep();
  const press = () => fireEvent.press(screen.getByRole('button', { name: "Recevoir le code d'activation" }));
  press();
  await act(() => jest.advanceTimersByTimeAsync(1_000));
  // This press comes at 1,000 ms, while the first run still waits until 2,000 ms. If it started a
  // run of its own, that one would send at 3,000 ms, which is why the clock then advances by
  // another 2,000 ms.
  press();
  await act(() => jest.advanceTimersByTimeAsync(2_000));
  expect(log('/sec/oob_request_enrolment.json')).toHaveLength(1);
  jest.useRealTimers();
});
