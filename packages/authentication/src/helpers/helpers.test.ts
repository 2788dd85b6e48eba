/*
 * Checks the package's helpers through its index, mostly against real storage and cookies, with a
 * sandbox bank for the sign-out. The cases build their own starting state, then look at the
 * returned value or at what is left in storage.
 */
import { storage, serviceBuilder, ConsumedError, TechnicalError } from '@zq/core';
import { cookies, openKeyValueStore } from '@zq/platform';
import {
  buildLogout,
  handleAuthenticationErrorWithTag,
  hasNewDeviceProcedure,
  isARestoredDevice,
  isUserIdEtoile,
  isUserIdLengthValid,
  isUserIdValid,
  removeAllNavIDCookies,
} from '..';
import { connectToBank } from '../../../../sandbox/testing';

jest.mock('expo-application', () => ({
  ...jest.requireActual('expo-application'),
  // Differs from the identifier that the restore test stores, so the comparison there finds
  // another phone.
  getIosIdForVendorAsync: async () => 'this phone',
}));

// The length check counts characters of any kind, so "1234567a" passes it. "*****678" also has
// eight, but a mask needs six stars and two digits.
it.each([
  ['12345678', { isValid: true, isMasked: false, isLongEnough: true }],
  ['******78', { isValid: false, isMasked: true, isLongEnough: true }],
  ['*****678', { isValid: false, isMasked: false, isLongEnough: true }],
  ['1234567a', { isValid: false, isMasked: false, isLongEnough: true }],
  ['1234567', { isValid: false, isMasked: false, isLongEnough: false }],
  ['123456789', { isValid: false, isMasked: false, isLongEnough: false }],
])('checks "%s" as a customer number', (userId, expected) => {
  expect({
    isValid: isUserIdValid(userId),
    isMasked: isUserIdEtoile(userId),
    isLongEnough: isUserIdLengthValid(userId),
  }).toEqual(expected);
});

it('finds out whether the bank demands a sign-in because the device is new', () => {
  const demand = (...reasons: (string | undefined)[]) => ({
    cible: '300',
    courant: '0',
    list_proc: reasons.map((reason, priorite) => ({ type_proc: 'authniv2', priorite, reason })),
  });
  // The matching reason comes second, so looking at the first procedure alone would fail here.
  expect(hasNewDeviceProcedure(demand(undefined, 'new_device'))).toBe(true);
  expect(hasNewDeviceProcedure(demand(undefined, 'other'))).toBe(false);
});

it('removes only the cookies by which the site recognises the device', async () => {
  const site = 'https://bank.test';
  // The match is case-sensitive and accepts any position: "ZQ_NAVID" and "NAVID2" go, "navid"
  // stays.
  for (const name of ['ZQ_NAVID', 'NAVID2', 'navid', 'session']) {
    await cookies.write(site, { name, value: '1' });
  }
  await removeAllNavIDCookies(site);
  expect((await cookies.read(site)).map(({ name }) => name)).toEqual(['navid', 'session']);
});

it('reports once that a backup was restored on another phone', async () => {
  openKeyValueStore('device').set('uniqueId', 'the former phone');
  expect(await isARestoredDevice()).toBe(true);
  // The first call has replaced the stored identifier with the current one, so the two are now
  // equal.
  expect(await isARestoredDevice()).toBe(false);
});

it('returns true if the bank has ended the session', async () => {
  const bank = connectToBank();
  bank.signIn('10000001');
  const logout = buildLogout(serviceBuilder);
  expect(await logout()).toBe(true);
  // A refused sign-out must resolve to false, not reject.
  bank.fail('/logout.json', { raison: 'err_tech' });
  expect(await logout()).toBe(false);
});

describe('a failed sign-in', () => {
  const kept = { authToken: 'token', codeEtoile: '******78', cleSession: 'key', idCle: '1' } as const;
  const stored = () =>
    (Object.keys(kept) as (keyof typeof kept)[]).filter((key) => storage.User.getItem(key));

  class DeadToken extends TechnicalError {
    mustDeleteToken = () => true;
    mustDeleteSIData = () => true;
  }
  class UnknownCustomer extends TechnicalError {
    mustDeleteUserInfoData = () => true;
  }

  // The handler asks only the error it receives, not the one wrapped inside. So the `DeadToken`
  // within `ConsumedError` deletes nothing.
  it.each([
    ['a token that is no longer valid, and its session data', new DeadToken(), ['codeEtoile']],
    ['the number of an unknown customer', new UnknownCustomer(), ['authToken', 'cleSession', 'idCle']],
    ['nothing if the network has failed', new ConsumedError(new DeadToken()), Object.keys(kept)],
  ])('deletes %s', (_, error, left) => {
    // Fills all four keys again, because the case before may have deleted some.
    (Object.keys(kept) as (keyof typeof kept)[]).forEach((key) => storage.User.setItem(key, kept[key]));
    handleAuthenticationErrorWithTag('[VK_Auth]')(error);
    expect(stored()).toEqual(left);
  });
});
