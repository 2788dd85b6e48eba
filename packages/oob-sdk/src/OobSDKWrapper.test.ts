/*
 * Runs `OobSDKWrapper` against spied methods of the SDK, so that each test chooses the SDK's
 * answers and when they come. The wrapper is one shared object that keeps its first check and its
 * cached profiles, so both start afresh before each test, as does the customer's storage. Calls
 * wait for the first check, so a test runs `init` or `checkSDK` before it awaits one. Several
 * tests hold an answer back or change state while a call is under way, because order and outdated
 * answers are what the wrapper has to handle.
 */
import { RemoteLogger } from '@zq/authentication';
import { Deferred, Either, storage } from '@zq/core';
import { oobSdk } from '@zq/platform';
import { OobSDKWrapper } from './OobSDKWrapper';

const answer = (sdkReturnCode: string, sdkReturnLabel = 'OK', data = {}) => ({
  sdkReturnCode,
  sdkReturnLabel,
  ...data,
});

const checkSDK = jest.spyOn(oobSdk, 'checkSDK');
const getProfiles = jest.spyOn(oobSdk, 'getProfiles');
const getTransactions = jest.spyOn(oobSdk, 'getTransactions');
const warn = jest.spyOn(RemoteLogger, 'warn');

beforeEach(() => {
  // The first result stays in a `Deferred`, so without a new one a test would read the check of an
  // earlier test.
  OobSDKWrapper.checkSDKDeferredData = new Deferred();
  OobSDKWrapper.invalidateCache();
  storage.User.clearAll();
  // `mockReset` also drops the answers set by an earlier test, so the default answer of `checkSDK`
  // must come after it.
  [checkSDK, getProfiles, getTransactions, warn].forEach((call) => call.mockReset());
  checkSDK.mockResolvedValue(answer('00'));
  storage.User.setItem('seaId', 'phone');
  // The SDK uses the customer's profile.
  jest.spyOn(oobSdk, 'retrieveSSEInfo').mockImplementation(async () => {
    // Read at the time of the call, so the SDK's current profile follows a test that changes the
    // stored customer.
    const value = storage.User.getItem('seaId') ?? '';
    return answer('00', 'OK', { sdkDataResponseList: [{ key: 'seaId', value }] });
  });
});

/**
 * A timer runs after the promise steps already waiting, which lets a call get as far as the mocked
 * SDK.
 */
const soon = () => new Promise((resolve) => setTimeout(resolve));

test('calls wait for the first check of the SDK, and continue even if it fails', async () => {
  checkSDK.mockRejectedValue(new Error('out of order'));
  getTransactions.mockResolvedValue(answer('00'));
  const asked = OobSDKWrapper.getTransactions(['PENDING']);
  await soon();
  expect(getTransactions).not.toHaveBeenCalled();

  await OobSDKWrapper.init('agent', 'fr');
  // The wrapper turns an answer without a list of operations into an empty list.
  expect(await asked).toEqual(Either.right([]));
  expect(await OobSDKWrapper.getLastCheckSDKResponse()).toMatchObject({ sdkReturnCode: '99' });
});

test('ignores an empty entry in the list of operations', async () => {
  const transaction = { transactionId: '1' };
  getTransactions.mockResolvedValue(answer('00', 'OK', { sdkTransactionInfosList: [null, transaction] }));
  await OobSDKWrapper.init('agent', 'fr');
  expect(await OobSDKWrapper.getTransactions(['PENDING'])).toEqual(Either.right([transaction]));
});

test('reports an inactive profile if the SDK fails, so that customers can sign in another way', async () => {
  getProfiles.mockRejectedValue(new Error('out of order'));
  await OobSDKWrapper.checkSDK();
  expect(await OobSDKWrapper.isCurrentProfileActivated()).toBe(false);
});

test('returns the result of the check for five minutes', async () => {
  jest.useFakeTimers({ now: 1_000, doNotFake: ['setTimeout'] });
  await OobSDKWrapper.checkSDK();
  // The check was made at 1,000, and 1,000 + 300,000 = 301,000 isn't less than the present time,
  // so the result still counts. One millisecond later it does.
  jest.setSystemTime(301_000);
  expect(await OobSDKWrapper.getLastCheckSDKResponse()).toEqual(answer('00'));
  jest.setSystemTime(301_001);
  expect(await OobSDKWrapper.getLastCheckSDKResponse()).toBeNull();
  jest.useRealTimers();
});

// A call is repeated only if its code is "99", its label is `SDK_INIT_FAILED`, and the new check
// succeeds. "98" counts as a success and "91" doesn't. The last two rows differ in label or code,
// so "00" doesn't lead to a repeat.
test.each([
  ['99', 'SDK_INIT_FAILED', '98', 2],
  ['99', 'SDK_INIT_FAILED', '91', 1],
  ['99', 'ERROR_TECHNICAL', '00', 1],
  ['83', 'SDK_INIT_FAILED', '00', 1],
])(
  'after "%s" (%s) and a check that returns "%s", the SDK was called %p times',
  async (code, label, check, calls) => {
    await OobSDKWrapper.checkSDK();
    checkSDK.mockResolvedValue(answer(check));
    getTransactions.mockResolvedValue(answer(code, label));
    expect(await OobSDKWrapper.getTransactions(['PENDING'])).toEqual(Either.left(answer(code, label)));
    expect(getTransactions).toHaveBeenCalledTimes(calls);
    expect(warn).toHaveBeenCalledWith(`SDK SEA getTransactions: error code=${code} label=${label}`);
  },
);

test('runs one call of the SDK at a time, in their order', async () => {
  await OobSDKWrapper.checkSDK();
  let answerFirst = () => {};
  getTransactions.mockImplementationOnce(
    () => new Promise((resolve) => (answerFirst = () => resolve(answer('00')))),
  );
  getProfiles.mockResolvedValue(answer('16'));
  const first = OobSDKWrapper.getTransactions(['PENDING']);
  const second = OobSDKWrapper.getProfiles();
  // The mock sets `answerFirst` when it is called. Without this wait, the empty function would run
  // and `first` would never end.
  await soon();
  expect(getProfiles).not.toHaveBeenCalled();
  answerFirst();
  await Promise.all([first, second]);
  expect(getProfiles).toHaveBeenCalledTimes(1);
});

test('caches the profiles until something changes, but never an outdated answer', async () => {
  await OobSDKWrapper.checkSDK();
  // "91" isn't cached but "16" is, so the third of the calls below gets its answer from the cache.
  getProfiles.mockResolvedValueOnce(answer('91')).mockResolvedValue(answer('16'));
  await OobSDKWrapper.getProfiles();
  await OobSDKWrapper.getProfiles();
  await OobSDKWrapper.getProfiles();
  expect(getProfiles).toHaveBeenCalledTimes(2);

  OobSDKWrapper.invalidateCache();
  const outdated = OobSDKWrapper.getProfiles();
  await soon();
  const another = OobSDKWrapper.getProfiles();
  OobSDKWrapper.invalidateCache();
  await Promise.all([outdated, another]);
  await OobSDKWrapper.getProfiles();
  // `outdated` makes the third call. A fourth shows that the SDK was asked again after the second
  // `invalidateCache`.
  expect(getProfiles.mock.calls.length).toBeGreaterThan(3);
});

test.each([
  ['has no network', async () => answer('91')],
  ['finds its server under maintenance', async () => answer('95')],
  ['gets no answer in time', async () => answer('97')],
  ['has a technical problem', async () => answer('99')],
  ['fails', () => Promise.reject(new Error('out of order'))],
])('an active phone stays active while the SDK %s, but can’t approve a sign-in', async (_, fail) => {
  await OobSDKWrapper.checkSDK();
  const sdkProfileList = [{ seaId: 'phone', status: 'ACTIVATED' }];
  getProfiles.mockResolvedValueOnce(answer('00', 'OK', { sdkProfileList })).mockImplementation(fail);
  const asked = OobSDKWrapper.isCurrentProfileActivated();
  await soon();
  // The answer comes while the application is in the background.
  OobSDKWrapper.expireCache();
  expect(await asked).toBe(true);
  OobSDKWrapper.expireCache();
  expect(await OobSDKWrapper.isCurrentProfileActivated()).toBe(true);
  // `canApproveSignIn` doesn't fall back on the last known list, unlike the check above.
  expect(await OobSDKWrapper.canApproveSignIn('phone')).toBe(false);

  // Failures aren't cached, so the SDK is asked again without `expireCache`. "16" does say
  // something about the profiles, so it replaces the known list.
  getProfiles.mockResolvedValue(answer('16'));
  expect(await OobSDKWrapper.isCurrentProfileActivated()).toBe(false);
});

test('a late deactivation doesn’t remove the next customer’s profile', async () => {
  await OobSDKWrapper.checkSDK();
  let answerLate = () => {};
  jest
    .spyOn(oobSdk, 'deactivate')
    .mockImplementation(() => new Promise((resolve) => (answerLate = () => resolve(answer('00')))));
  storage.User.setItem('seaId', 'former');
  const given = OobSDKWrapper.deactivate(true);
  await soon();
  // `deactivate` has already read "former" and forgets only that profile when its answer comes.
  storage.User.setItem('seaId', 'next');
  answerLate();
  await given;
  expect(OobSDKWrapper.getStoredSeaID()).toBe('next');

  const own = OobSDKWrapper.deactivate(true);
  await soon();
  answerLate();
  await own;
  expect(OobSDKWrapper.getStoredSeaID()).toBeNull();
});
