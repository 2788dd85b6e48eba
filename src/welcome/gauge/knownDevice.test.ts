/*
 * Runs the real stores and interceptors against a simulated bank, to check how a device with a
 * stored token signs in without a screen. The task and the interceptors are registered once.
 * Before each test, a new bank without a session learns the token that the device holds. The tests
 * then load data through the stores and read the bank's log to count the sign-ins.
 */
import { AuthNavigationHelper, AuthenticationTaskManager, tokenAuthenticationTask } from '@zq/authentication';
import { ENV, RequestService, RequestServiceBase, storage } from '@zq/core';
import { createRootStore } from '@/app/store/RootStore';
import { authenticationInterceptor } from '@/security/authentication/post-signin/authenticationInterceptor';
import { priAuthSasDataResponseInterceptor } from '@/security/authentication/post-signin/priAuthSasDataResponseInterceptor';
import { connectToBank } from '../../../sandbox/testing';

const TOKEN = '/sec/jeton/authent.json';
const { User } = storage;
const root = createRootStore();
const { gaugeStore, alerteStore } = root;
const showError = jest.fn();
const closeSignIn = jest.spyOn(AuthNavigationHelper, 'reset');
let bank: ReturnType<typeof connectToBank>;

beforeAll(() => {
  AuthenticationTaskManager.registerAuthenticationTask(
    'authniv1',
    tokenAuthenticationTask(ENV.zqSiteBaseUrl),
  );
  RequestService.registerResponseInterceptor(priAuthSasDataResponseInterceptor);
  RequestService.registerResponseInterceptor(authenticationInterceptor);
  RequestServiceBase.setErrorHandler(showError);
});

beforeEach(() => {
  bank = connectToBank();
  // Without a session, the first request has to sign in with the token.
  bank.signOut();
  const customer = bank.bank.world.customer('10000001')!;
  // Must be the same token as the one stored on the device below. Its characters +, / and = change
  // their meaning in a query unless they are encoded.
  bank.bank.world.deviceTokens.set('known+/=', { customer, device: 'phone' });
  User.setItem('authToken', 'known+/=');
  showError.mockClear();
  // The stores are shared by the tests, so the results of the previous one must go.
  root.resetAll();
});

test('loads the gauge and the alerts of a known device after one sign-in without a screen', async () => {
  // Both requests start together without a session, so each of them could trigger a sign-in of its
  // own.
  await Promise.all([gaugeStore.fetchGaugeInfos(), alerteStore.fetchNouvellesAlertes()]);
  expect(gaugeStore.soldeCav).toBe(2_847.36);
  // An array of one entry matches only a log of one entry, so this also proves that there was a
  // single sign-in.
  expect(bank.log(TOKEN)).toMatchObject([{ parameters: { cible: '100' } }]);
  expect(User.getItem('authToken')).not.toBe('known+/=');
});

test('fails without a message if the token of the device has expired, and doesn’t use the token again', async () => {
  bank.expireDevices();
  await gaugeStore.fetchGaugeInfos();
  // The second load shows that the expired token is gone: the log below still has one sign-in.
  await gaugeStore.fetchGaugeInfos();
  expect(gaugeStore.remoteGaugeInfos.tag).toBe('RemoteFailure');
  expect(User.getItem('authToken')).toBeNull();
  expect(bank.log(TOKEN)).toHaveLength(1);
  expect(showError).not.toHaveBeenCalled();
  // A sign-in screen that the customer has opened in the meantime must stay open.
  expect(closeSignIn).not.toHaveBeenCalled();
});
