/*
 * Runs the hook inside a tiny component under fake timers, with the SDK's methods replaced by
 * spies. The tests follow the polling on the clock and check that overlapping polls do no work
 * twice and that progress is read only after `activate` has answered.
 */
import { act, screen } from '@testing-library/react-native';
import { storage } from '@zq/core';
import { OobSDKWrapper } from '@zq/oob-sdk';
import { Text } from 'react-native';
import { makeRootStore } from '@/app/store/RootStore';
import { OobRoutes } from '@/shared/navigation/packageRoutes';
import { provideRootStore } from '@/shared/store/access';
import { openForCaller } from '../testing';
import { useActivationStatus } from './useActivationStatus';

/**
 * Prints the pair as text, so a finished activation reads "true,100".
 */
const Step = () => <Text>{useActivationStatus().join()}</Text>;
const OK = { sdkReturnCode: '00', sdkReturnLabel: 'OK' };
/**
 * Two seconds outlast two polling intervals of 700 ms, so further polls fall due while an answer
 * is still pending.
 */
const slowly = () => new Promise<typeof OK>((resolve) => setTimeout(() => resolve(OK), 2_000));

// The spies sit on the shared `OobSDKWrapper` object and would otherwise reach into the next test.
afterEach(() => jest.restoreAllMocks());

test.each([
  ['is slow', slowly],
  ['fails', () => Promise.reject(new Error('broken'))],
])('names the phone once, and registers it once for pushes, even if the SDK %s', async (_, answer) => {
  jest.useFakeTimers();
  storage.User.setItem('seaId', 'phone');
  storage.Global.setItem('pushToken', 'token');
  const root = makeRootStore();
  provideRootStore(root);
  // Both fields are required: without them, `readProgress` returns the bare code '00', which the
  // hook treats as an error.
  root.oobEnrollment.idSSE = 'phone';
  root.oobEnrollment.terminalName = 'Mon téléphone';
  jest.spyOn(OobSDKWrapper, 'activate').mockResolvedValue(OK);
  jest
    .spyOn(OobSDKWrapper, 'getStatusActivation')
    .mockResolvedValue({ ...OK, sdkDataResponseList: [{ key: 'PROGRESS', value: '100' }] });
  const name = jest.spyOn(OobSDKWrapper, 'updateSSEInfo').mockImplementation(answer);
  const register = jest.spyOn(OobSDKWrapper, 'notifyOOB').mockImplementation(answer);
  openForCaller(OobRoutes.ACTIVATION_STEPS, Step, {});
  // In the slow case, the poll at 700 ms finds 100 and starts registering. Naming ends at 2,700
  // ms, the push registration at 4,700 ms, and `done` follows 300 ms later. The polls in between
  // must stop at `isRegistering`.
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  expect(screen.getByText('true,100')).toBeOnTheScreen();
  expect([name.mock.calls, register.mock.calls]).toEqual([
    [['Mon téléphone', 'phone']],
    [['UPDATE_PUSH_ID', 'token']],
  ]);
});

test('reports a failed activation at once, but asks for no progress before it has begun', async () => {
  jest.useFakeTimers();
  provideRootStore(makeRootStore());
  jest.spyOn(OobSDKWrapper, 'activate').mockImplementation(slowly);
  const failure = { sdkReturnCode: '99', sdkReturnLabel: 'KO' };
  // The failure is available from the start, so a poll that asked too early would show the message
  // at 700 ms.
  jest.spyOn(OobSDKWrapper, 'getStatusActivation').mockResolvedValue(failure);
  openForCaller(OobRoutes.ACTIVATION_STEPS, Step, {});
  const message = () => screen.queryByRole('button', { name: 'Fermer' });
  // The polls at 700 and 1,400 ms have passed, but `activate` answers only at 2,000 ms.
  await act(() => jest.advanceTimersByTimeAsync(1_900));
  expect(message()).toBeNull();
  // The poll at 2,100 ms is the first to read the status. It gets '99' without any progress data,
  // which ends the activation on that same poll.
  await act(() => jest.advanceTimersByTimeAsync(2_000));
  expect(message()).toBeOnTheScreen();
});
