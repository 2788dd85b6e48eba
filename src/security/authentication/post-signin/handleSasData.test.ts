/*
 * Signs customers in one after another against the sandbox bank and compares what the storage, the
 * biometrics and the authenticator still hold. Data goes to `handleSasData` either directly, which
 * stores it at once, or inside `signInAnybody`, which gathers the answers until one of them names
 * the customer. The tests share the global `User` storage, so it is emptied before each of them
 * and given only a consent.
 */
import { Either, storage, type ServerAnswer } from '@zq/core';
import { createProfile, setupProfiles, switchToProfile } from '@zq/multi-profile';
import { OobSDKWrapper } from '@zq/oob-sdk';
import { biometrics } from '@zq/platform';
import { createRootStore } from '@/app/store/RootStore';
import { isNewcomerAtBank } from '@/shared/session/session';
import { connectToBank } from '../../../../sandbox/testing';
import { handleSasData, signInAnybody } from './handleSasData';

const SITE = 'https://bank.test';
const { User } = storage;
const key = { status: 'ok', token: 'key of Camille', metadata: { exp_date: 1 } };
const signIn = (donnees: object) => handleSasData({ donnees } as ServerAnswer);

/** Signs in by secret code. The first answer and those of the further steps each bring some of the data. */
const signInByCode = (...answers: object[]) =>
  signInAnybody(async () => {
    // The answers go in one by one, because `handleSasData` merges each into the data of the
    // earlier ones until a customer is named.
    for (const donnees of answers) {
      await signIn(donnees);
    }
    return Either.right({} as ServerAnswer);
  });

beforeEach(async () => {
  connectToBank();
  createRootStore();
  User.clearAll();
  globalThis.__platform!.biometricSensor = { type: 'ANDROID_BIOMETRIC', answer: 'recognised' };
  // The clean-up list `SIGN_IN_DATA` doesn't contain `jetonPDC`, so its loss shows that the rest
  // of the clean-up has run too.
  User.setItem('jetonPDC', 'consent of Camille');
});

test('the next customer can’t open the former one’s accounts, by biometrics or with a token', async () => {
  await signIn({ id_stat: 'camille', jeton: 'token', bio: key });
  User.setItem('seaId', 'authenticator of Camille');
  const idOfCamille = User.getItem('idProfileBio')!;
  expect(await biometrics.authenticateByProfileId(idOfCamille)).toBe(key.token);

  // This answer brings neither a token nor a biometric key, so any value found afterwards would be
  // Camille's.
  await signIn({ id_stat: 'baptiste' });
  const left = (['authToken', 'jetonPDC', 'tokenBioMetaData'] as const).map((name) => User.getItem(name));
  expect(left).toEqual([null, null, null]);
  expect(User.getItem('idProfileBio')).toEqual(expect.not.stringContaining(idOfCamille));
  await expect(biometrics.authenticateByProfileId(idOfCamille)).rejects.toThrow('token_not_found');

  // The phone approves operations only for Camille, and does so again when she comes back.
  expect(OobSDKWrapper.getStoredSeaID()).toBeNull();
  await signIn({ id_stat: 'camille' });
  expect(OobSDKWrapper.getStoredSeaID()).toBe('authenticator of Camille');
});

test('the next customer finds the home page, "Autres" and the assistant as on a new device', async () => {
  await signIn({ id_stat: 'camille' });
  User.setItem('widgetOrder', [3, 1]);
  User.setItem('widgetHistory', [1, 2, 3]);
  User.setItem('prestationWidgetConfigDisplayedHash', '1,3');
  User.setItem('kwiboBannerConfig', '{"closed":3}');
  User.setItem('othersPageSections', { section1: false });
  await signIn({ id_stat: 'baptiste' });
  // Compares the whole storage, so that other leftovers fail the test too, such as the consent
  // from `beforeEach`.
  expect(JSON.parse(User.serialize())).toEqual({ idStat: 'baptiste', idProfileBio: expect.any(String) });
});

test('stores nothing in another profile that opens while the phone stores the biometric token', async () => {
  await setupProfiles(SITE);
  let store = () => {};
  // The promise stays open until `store()` is called, which stops `keep` between storing the
  // device token and storing the rights and the session key.
  jest.spyOn(biometrics, 'saveTokenByProfileId').mockReturnValueOnce(
    new Promise((resolve) => {
      store = resolve;
    }),
  );
  const signingIn = signIn({
    id_stat: 'camille',
    jeton: 'token',
    droits: ['VII'],
    clesession: 'key',
    bio: key,
  });
  // `keep` noted Camille's `idProfileBio` before it began to wait. The open profile now has
  // another one or none, so `keep` returns without writing the rest.
  await switchToProfile(createProfile('Baptiste'), SITE);
  store();
  await signingIn;
  expect(JSON.parse(User.serialize())).toEqual({});
});

test('the authenticator stays the former customer’s if the program ends during the next sign-in', async () => {
  await signIn({ id_stat: 'camille', jeton: 'token of Camille' });
  User.setItem('seaId', 'authenticator of Camille');
  // A promise that never settles stands for a program that ends while the phone stores the
  // biometric token.
  jest.spyOn(biometrics, 'saveTokenByProfileId').mockReturnValueOnce(new Promise(() => {}));
  // Waiting for this sign-in would block the test. Everything up to the biometric token runs
  // synchronously, so the next line can already read the result.
  void signIn({ id_stat: 'baptiste', jeton: 'token of Baptiste', bio: key });
  expect([User.getItem('authToken'), OobSDKWrapper.getStoredSeaID()]).toEqual(['token of Baptiste', null]);
});

describe('a customer whom the first answer does not name', () => {
  const camille = { id_stat: 'camille', jeton: 'token of Camille', droits: ['VII'] };
  const baptiste = { jeton: 'token of Baptiste', id_reg_brand: '04' };
  // The expected arrays below follow this order: customer, device token, brand, consent.
  const keptData = () =>
    (['idStat', 'authToken', 'id_reg_brand', 'jetonPDC'] as const).map((name) => User.getItem(name));

  test.each([
    [
      'keeps the data of that answer if a later one names them',
      [baptiste, { id_stat: 'baptiste' }],
      'baptiste',
    ],
    ['counts as another customer if no answer names them', [baptiste], null],
  ])('%s', async (_, answers, name) => {
    await signInByCode(camille);
    User.setItem('jetonPDC', 'consent of Camille');
    // Camille's token is still stored, so Baptiste's first answer is only held in memory. If the
    // second answer names him, the merged data replaces Camille's. Without a name, `signInAnybody`
    // clears her data at the end and removes `idStat`, hence the null.
    await signInByCode(...answers);
    expect(keptData()).toEqual([name, 'token of Baptiste', '04', null]);
  });

  test('leaves nothing to the next customer', async () => {
    await signInByCode(baptiste);
    User.setItem('jetonPDC', 'consent of Baptiste');
    // Baptiste has left a token but no `idStat`, so the tokens are compared: "token of Baptiste"
    // differs from "token of Camille", and his data is removed.
    await signInByCode(camille);
    expect(keptData()).toEqual(['camille', 'token of Camille', null, null]);
  });

  test('changes nothing if they give up a further step', async () => {
    await signInByCode(camille);
    await signInAnybody(async () => {
      await signIn(baptiste);
      // The token of the failed sign-in differs from the stored one, so `signInAnybody` doesn't
      // delete Camille's.
      return Either.left(new Error('given up'));
    });
    expect(keptData()).toEqual(['camille', 'token of Camille', null, 'consent of Camille']);
  });

  test.each([
    ['has no session if the bank refuses their code', new Error('refused'), false],
    [
      'can have a session if this phone has no procedure for the further step',
      new Error('stopped', { cause: new Error('No authentication procedure available') }),
      true,
    ],
  ])('%s', async (_, error, isAtBank) => {
    await signInByCode(camille);
    await signInAnybody(async () => Either.left(error));
    // An error without a cause counts as a refusal and ends the newcomer's state. An error with a
    // cause leaves it, because the code itself was accepted.
    expect(isNewcomerAtBank()).toBe(isAtBank);
  });

  test('keeps their consent if a later answer names them as the former customer', async () => {
    await signInByCode(camille);
    User.setItem('jetonPDC', 'consent of Camille');
    // The new token alone would look like another customer's. It waits for the name, which equals
    // the stored `idStat`, so nothing is cleared.
    await signInByCode({ jeton: 'new token' }, { id_stat: 'camille' });
    expect(keptData()).toEqual(['camille', 'new token', null, 'consent of Camille']);
  });
});
