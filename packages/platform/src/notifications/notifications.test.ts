/*
 * Runs the real `notifications` against a fake `expo-notifications`. The tests call `configure`,
 * take the callbacks that it registered from the mocks, and report taps through them. Known taps
 * stay in memory and in the store from one test to the next, so each new tap needs an identifier
 * and date of its own.
 */
import {
  addNotificationResponseReceivedListener,
  getLastNotificationResponse,
  setNotificationHandler,
} from 'expo-notifications';
import { allowChanges } from '../../testing/mmkv';
import { notifications } from './notifications';

jest.unmock('./notifications');
// Constants such as `AndroidImportance` can be left out, because only `createChannel` and `post`
// read them.
jest.mock('expo-notifications', () => ({
  addNotificationReceivedListener: jest.fn(),
  addNotificationResponseReceivedListener: jest.fn(),
  addPushTokenListener: jest.fn(),
  // Must return a promise, since `configure` chains on it at once.
  getDevicePushTokenAsync: async () => ({ data: 'token' }),
  getLastNotificationResponse: jest.fn(),
  setNotificationHandler: jest.fn(),
}));

const configure = (onNotification: Parameters<typeof notifications.configure>[0]['onNotification']) =>
  notifications.configure({ onRegister: () => {}, onRegistrationError: () => {}, onNotification });

/**
 * The identifier is the same for all, so only the date tells these taps apart: "payments 1" and
 * "payments 2".
 */
const tapOn = (payment: string, date: number) => {
  const trigger = { type: 'push', payload: { payment } };
  return { notification: { date, request: { identifier: 'payments', content: {}, trigger } } } as never;
};

test('opens the tap that started the program once, and then a notification that has replaced that one', () => {
  const first = tapOn('first', 1);
  jest.mocked(getLastNotificationResponse).mockReturnValue(first);
  const opened: unknown[] = [];
  configure(({ data }) => opened.push(data.payment));
  const [[report]] = jest.mocked(addNotificationResponseReceivedListener).mock.calls;
  // `configure` has already opened this tap as the launching one, so the listener must drop it.
  report(first);
  report(tapOn('second', 2));
  expect(opened).toEqual(['first', 'second']);

  // Android keeps the tap that has opened a window, and reports it again at the next start.
  configure(({ data }) => opened.push(data.payment));
  expect(opened).toHaveLength(2);
});

test('opens the tap that started the program once even if the phone is full', () => {
  const payment = tapOn('on a full phone', 3);
  jest.mocked(getLastNotificationResponse).mockReturnValue(payment);
  // Otherwise the first recorded call would be the listener of the previous test, with its own
  // list.
  jest.mocked(addNotificationResponseReceivedListener).mockClear();
  // The tap can't be stored now, so only the set in memory can recognise the second report.
  allowChanges(0);
  const opened: unknown[] = [];
  configure(({ data }) => opened.push(data.payment));
  const [[report]] = jest.mocked(addNotificationResponseReceivedListener).mock.calls;
  report(payment);
  allowChanges(Infinity);
  expect(opened).toEqual(['on a full phone']);
});

test('a push with a text of its own only names the operation to approve, because anybody can forge its tap', () => {
  const data = { transactionRequesterId: '12', seaId: 'phone', message: 'À valider', 'com.batch': '{}' };
  const opened: unknown[] = [];
  jest.mocked(getLastNotificationResponse).mockReturnValue(null);
  configure((notification) => opened.push([notification.data, notification.userInfo]));
  const [report] = jest.mocked(addNotificationResponseReceivedListener).mock.lastCall!;
  const tap = (identifier: string, content: object) => {
    // Has neither `payload` nor `remoteMessage`, so `dataOf` falls back to the filtered content.
    const trigger = { type: 'push', channelId: null };
    report({ notification: { date: 1, request: { identifier, content, trigger } } } as never);
  };
  tap('usual', { data });
  // The names are right, but an object and an array aren't texts, so both fields are dropped.
  tap('forged', { data: { transactionRequesterId: { id: '12' }, seaId: ['phone'] } });
  tap('empty', { data: null });
  // `userInfo` stays undefined for a push, so the unfiltered content doesn't get through that way
  // either.
  expect(opened).toEqual([
    [{ transactionRequesterId: '12', seaId: 'phone' }, undefined],
    [{}, undefined],
    [{}, undefined],
  ]);
});

test.each([
  ['shows a notification that the application has posted', null, true],
  ['leaves a push to the application while that is open', { type: 'push' }, false],
])('%s', async (_, trigger, isShown) => {
  configure(() => {});
  // The handler uses nothing from the arguments of `configure`, so the first one recorded will do.
  const [[handler]] = jest.mocked(setNotificationHandler).mock.calls;
  const behavior = await handler!.handleNotification({ request: { trigger } } as never);
  expect(behavior).toMatchObject({ shouldShowBanner: isShown, shouldShowList: isShown });
});
