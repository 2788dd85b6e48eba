/*
 * Drives the sign-in by secret code from end to end, with the response interceptors, stores and
 * navigation connected to a simulated bank. `signInForAccounts` ends the session and requests the
 * accounts, which makes the sign-in screen open; `typeCode` then signs in with the parameters that
 * this screen has put in `signInScreen`, and `endAuthentication` settles the waiting request. The
 * root store is created once and reset before each test, as is the storage. The tests then read
 * the bank's log, the storage and the stores.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, waitFor } from '@testing-library/react-native';
import { AuthNavigationHelper, AuthenticationTaskManager } from '@zq/authentication';
import type { VkCredentials } from '@zq/authentication-virtual-keyboard';
import {
  ENV,
  Either,
  ReactNavigationHelper,
  RemoteData,
  RequestService,
  RequestServiceBase,
  serviceBuilder,
  storage,
  type ServerAnswer,
} from '@zq/core';
import { OobSDKWrapper } from '@zq/oob-sdk';
import { biometrics } from '@zq/platform';
import * as SecureStore from 'expo-secure-store';
import { createMMKV } from 'react-native-mmkv';
import { createRootStore, type RootStore } from '@/app/store/RootStore';
import { isSomebodyHere } from '@/shared/session/session';
import { connectToBank } from '../../../../sandbox/testing';
import { biometricModule } from '../biometric/BiometricApi';
import { authenticationInterceptor } from '../post-signin/authenticationInterceptor';
import { priAuthSasDataResponseInterceptor } from '../post-signin/priAuthSasDataResponseInterceptor';
import { vkAuthenticationTask, type VkAuthenticationParameters } from './vkAuthenticationTask';

const SIGN_IN = '/sec/vk/authent.json';
const Stack = createNativeStackNavigator();
const { User, Global } = storage;

let bank: ReturnType<typeof connectToBank>;
let root: RootStore;
/**
 * Parameters of the sign-in screen that is open now. `undefined` means that none has opened yet,
 * which is what `signInForAccounts` waits on.
 */
let signInScreen: VkAuthenticationParameters | undefined;

const Pages = () => null;
/**
 * Renders nothing and only passes its parameters out, so that the tests can act in place of the
 * real screen.
 */
const SignIn = ({ route }: { route: { params?: object } }) => {
  signInScreen = route.params as VkAuthenticationParameters;
  return null;
};

// Done once, because the registrations last for the whole file; repeated before each test, the
// interceptors could pile up.
beforeAll(() => {
  root = createRootStore();
  // Keeps rights and tiers in `User` itself, so that clearing this storage removes them as well.
  User.setUserInfoModule({
    setUserRights: (rights) => User.setItem('rights', rights),
    getUserRights: () => User.getItem('rights', []),
    setProfilTiers: (tiers) => User.setItem('profilTiers', tiers),
    getProfilTiers: () => User.getItem('profilTiers', {}),
  });
  User.setDemoUsers(new Map([['67243801', '10000002']]));
  AuthenticationTaskManager.registerAuthenticationTask('authniv2', vkAuthenticationTask(ENV.zqSiteBaseUrl));
  RequestService.registerResponseInterceptor(priAuthSasDataResponseInterceptor);
  RequestService.registerResponseInterceptor(authenticationInterceptor);
});

beforeEach(() => {
  bank = connectToBank();
  User.clearAll();
  Global.clearAll();
  root.resetAll();
  signInScreen = undefined;
  // The first screen of the stack is the initial one, so each test begins on `MainAppSection`.
  render(
    <NavigationContainer ref={ReactNavigationHelper.navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="MainAppSection" component={Pages} />
        <Stack.Screen name="VKAuthentication" component={SignIn} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
});

/** Types the code on the bank's keypad and sends it, as the sign-in screen does. */
const typeCode = async (typed: Partial<VkCredentials>) => {
  const { cryptogram, digits, grid } = bank.bank.world.keypads.draw();
  // The grid holds one run of `digits.length` cells for each position of the code. With ten
  // digits, of which 3 is at index 7, the third digit of the code (position 2) is in cell 2 × 10 +
  // 7 = 27.
  const codsec = [1, 2, 3, 4, 5, 6].map(
    (digit, position) => grid[position * digits.length + digits.indexOf(digit)] ?? '',
  );
  // `typed` is spread last, so a test can replace any of these values.
  const signIn = { userId: '10000001', rememberMe: true, crypto: cryptogram, codsec, ...typed };
  return (signInScreen as VkAuthenticationParameters).performAuthentication(signIn);
};

/** Requests the accounts after the session has ended, and signs in for them. */
const signInForAccounts = async (typed: Partial<VkCredentials> = {}) => {
  bank.endSession();
  // Not awaited here: this request stays open until the sign-in that it causes has ended, so
  // waiting now would block the test.
  const accounts = serviceBuilder.build<void, ServerAnswer>({
    method: 'GET',
    endpoint: '/icd/cbo/data/get-comptes-externes-authsec.json',
  })();
  await waitFor(() => expect(signInScreen).toBeDefined());
  const outcome = await act(async () => typeCode(typed));
  const { endAuthentication } = signInScreen as VkAuthenticationParameters;
  // Both outcomes must reach `endAuthentication`: after an error, too, the waiting request needs
  // an end.
  Either.fold<Error, ServerAnswer, void>(outcome, endAuthentication, (answer) => {
    endAuthentication(answer);
    root.lastCnxStore.setLastCnxDate((answer.donnees as { date_dern_con: string }).date_dern_con);
  });
  act(() => AuthNavigationHelper.reset());
  // Otherwise the next call would find these old parameters and not wait for its own screen.
  signInScreen = undefined;
  // Returned from an async function, the promise is awaited by the caller, who thus gets the
  // outcome of the accounts request, not of the sign-in.
  return accounts;
};

const lastSignIn = () => bank.log(SIGN_IN).at(-1)?.parameters;

it('signs in, stores the customer’s data, and shows the date of their last connection', async () => {
  expect(Either.isRight(await signInForAccounts())).toBe(true);

  expect(lastSignIn()).toMatchObject({
    vk_op: 'auth',
    cible: '300',
    user_id: '10000001',
    top_code_etoile: '1',
    top_ident: '1',
    dpe: expect.stringMatching(/.+/),
  });
  expect(User.getItem('authToken')).toBeTruthy();
  expect(User.getItem('idProfileBio')).toBeTruthy();
  // Only the masked form of the number is stored, never the one that was typed.
  expect(User.getItem('codeEtoile')).toBe('******01');
  expect(User.getItem('isEpiEnrolledInThisDevice')).toBe(true);
  expect(User.getItem('isWeroEnrolledInThisDevice')).toBe(false);
  expect(Global.getItem('shouldEnrollUsersPush')).toBe(true);
  await waitFor(() => expect(root.lastCnxStore.isShowing).toBe(true));
  // Matches French dates such as "12 mars 2024" or "1er août 2024"; é and û occur in février,
  // décembre and août.
  expect(root.lastCnxStore.lastConnexionDate).toMatch(/^\d+(er)? [a-zéû]+ \d{4}$/);
});

it('signs in although the phone refuses its key store, and leaves the stored profiles alone', async () => {
  const profiles = { id: 'profile-storage-encrypted', encryptionKey: 'of the phone' };
  // Written before the sign-in and read again with the same key afterwards: the list would be gone
  // if the sign-in had replaced this storage.
  createMMKV(profiles).set('idList', '["0","1"]');
  const keyStore = jest.spyOn(SecureStore, 'setItem').mockImplementation(() => {
    throw new Error('User interaction is not allowed.');
  });
  // Ends what an earlier test may have left of a session, so that the next line starts from nobody
  // being signed in.
  RequestServiceBase.abortAll();
  expect(isSomebodyHere()).toBe(false);
  await signInForAccounts();
  await waitFor(() => expect(root.lastCnxStore.isShowing).toBe(true));
  expect(isSomebodyHere()).toBe(true);
  expect(createMMKV(profiles).getString('idList')).toBe('["0","1"]');
  keyStore.mockRestore();
});

it('asks again what waits for an approval as soon as the accounts arrive', async () => {
  // An empty list in the cache would go on hiding new approvals, so the sign-in has to drop it.
  OobSDKWrapper.cache.getProfiles = { sdkReturnCode: '00', sdkReturnLabel: 'OK', sdkProfileList: [] };
  await signInForAccounts();
  expect(OobSDKWrapper.cache.getProfiles).toBeUndefined();
});

it('still counts the phone as active if its SDK can’t reach its server after the sign-in', async () => {
  const seaId = bank.enrolPhone('10000001');
  User.setItem('seaId', seaId);
  globalThis.__platform!.oobProfiles = [{ seaId, status: 'ACTIVATED' }];
  await OobSDKWrapper.checkSDK();
  // This first answer is what the phone can fall back on later. `canApproveSignIn` is stricter:
  // while the server is down, it answers `false` even for a phone that was active.
  expect(await OobSDKWrapper.isCurrentProfileActivated()).toBe(true);
  bank.fail('/oobDevice/profiles');
  await signInForAccounts();
  expect(await OobSDKWrapper.isCurrentProfileActivated()).toBe(true);
});

it('signs in a remembered customer by their masked number, and forgets it if they want that', async () => {
  await signInForAccounts();
  await signInForAccounts({ userId: '******01' });
  // For a masked number, a token stored on the phone identifies the customer in place of
  // `user_id`.
  expect(lastSignIn()).toMatchObject({ jeton: '***' });
  expect(lastSignIn()).not.toHaveProperty('user_id');

  await signInForAccounts({ userId: '******01', rememberMe: false });
  expect(User.getItem('codeEtoile')).toBeNull();
  expect(User.getItem('rememberMe')).toBe(false);
});

it('keeps the settings of a remembered customer even if the bank never names them', async () => {
  // Without `id_stat` in the answer, only the masked number shows that the same customer is back.
  bank.leaveOut(SIGN_IN, 'donnees.id_stat');
  await signInForAccounts();
  User.setItem('widgetOrder', [3, 1]);
  await signInForAccounts({ userId: '******01' });
  expect(User.getItem('widgetOrder')).toEqual([3, 1]);
  // Anybody can type a number, so it doesn't tell who signs in.
  await signInForAccounts();
  expect(User.getItem('widgetOrder')).toBeNull();
});

it('leaves nothing of one customer to the next', async () => {
  await signInForAccounts();
  expect(User.getProfilTiers()).toEqual({ HI214: 'true', HI425: 'true' });
  act(() => ReactNavigationHelper.navigate('MainAppSection', { account: 'of Camille' }));
  await root.accountsStore.fetchAccounts(true);
  const next = bank.bank.world.customer('10000002');
  // The next customer has no tiers and no rights of their own, so whatever is found below would
  // come from the first one.
  Object.assign(next ?? {}, { tiers: {}, rights: [] });
  // The accounts were requested before the customer changed, so the request must fail instead of
  // being repeated for somebody else.
  const heldRequest = await signInForAccounts({ userId: '10000002', rememberMe: false });

  expect(User.getProfilTiers()).toEqual({});
  expect(User.getRights()).toEqual([]);
  expect(User.getItem('isEpiEnrolledInThisDevice')).toBeNull();
  expect(User.getItem('codeEtoile')).toBeNull();
  expect(Either.isLeft(heldRequest)).toBe(true);
  expect(RemoteData.isInitial(root.accountsStore.remoteAccountsList)).toBe(true);
  expect(ReactNavigationHelper.getCurrentRoute()?.params).toBeUndefined();
});

it('signs a demonstration customer in under the number that the test site knows', async () => {
  // `beforeAll` maps this number to 10000002, which is the one the bank must receive.
  await signInForAccounts({ userId: '67243801' });
  expect(lastSignIn()).toMatchObject({ user_id: '10000002' });
});

it('forgets the remembered number when the sign-in service fails, and lets the customer try again', async () => {
  await signInForAccounts();
  expect(Either.isLeft(await signInForAccounts({ userId: '90000010' }))).toBe(true);
  // The first sign-in had stored a masked number, so `null` proves that the failure deleted it.
  expect(User.getItem('codeEtoile')).toBeNull();
  expect(Either.isRight(await signInForAccounts())).toBe(true);
});

const IN_AN_HOUR = Date.now() + 3_600_000;
// An expiry of 1 is one millisecond after the start of 1970, hence long past. Only the last row
// combines a declined procedure with a token that is still valid, and only there is no renewal
// requested.
it.each([
  ['renews the biometric token', '', IN_AN_HOUR, true],
  ['renews an expired biometric token even if the customer has declined it', 'authbio', 1, true],
  ['keeps a valid biometric token that the customer has just declined', 'authbio', IN_AN_HOUR, false],
])('%s', async (_, lastCanceledProcedureType, exp_date, isRenewed) => {
  User.setItem('jetonPDC', 'consent');
  User.setItem('tokenBioMetaData', JSON.stringify({ exp_date }));
  const procedure = { type_proc: 'authniv2', priorite: 1 };
  act(() => {
    // Started directly, because `signInForAccounts` offers no way to say which procedure was
    // cancelled before.
    void vkAuthenticationTask(ENV.zqSiteBaseUrl).start({
      chgtnivauth: { cible: '300', courant: '0', list_proc: [procedure] },
      procedure,
      lastCanceledProcedureType,
    });
  });
  await waitFor(() => expect(signInScreen).toBeDefined());
  await typeCode({});

  expect(lastSignIn()?.ktoken_pdc).toBe(isRenewed ? '***' : undefined);
});

it.each<[string, () => Promise<never>]>([
  ['the phone can’t tell which fingers it knows', () => Promise.reject(new Error('no sensor'))],
  ['the module for fingerprints stays silent', () => new Promise(() => {})],
])('signs in by secret code even if %s', async (_, answer) => {
  User.setItem('jetonPDC', 'consent');
  // The second answer never settles, so only this limit lets the sign-in go on; 10 ms keeps the
  // test short.
  jest.replaceProperty(biometricModule, 'limitInMs', 10);
  jest.spyOn(biometrics, 'getBioHashDatabase').mockImplementationOnce(answer);
  expect(Either.isRight(await signInForAccounts())).toBe(true);
  // The consent is stored, yet without the phone's answer about its fingers the sign-in doesn't
  // ask for a new token.
  expect(lastSignIn()).not.toHaveProperty('ktoken_pdc');
});
