import { Either, storage, type ServerAnswer } from '@zq/core';
import { createProfile, setupProfiles, switchToProfile } from '@zq/multi-profile';
import { OobSDKWrapper } from '@zq/oob-sdk';
import { biometrics } from '@zq/platform';
import { createRootStore } from '@/app/store/RootStore';
import { connectToBank } from '../../../../sandbox/testing';
import { handleSasData, signInAnybody } from './handleSasData';

const SITE = 'https://bank.test';
const { User } = storage;
const key = { status: 'ok', token: 'key of Camille', metadata: { exp_date: 1 } };
const signIn = (donnees: object) => handleSasData({ donnees } as ServerAnswer);

/** A sign-in by secret code and its further steps, each of which brings some of the data. */
const signInByCode = (...answers: object[]) =>
  signInAnybody(async () => {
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
  User.setItem('jetonPDC', 'consent of Camille');
});

test('whoever signs in next can not open the former accounts, by finger or by token', async () => {
  await signIn({ id_stat: 'camille', jeton: 'token', bio: key });
  User.setItem('seaId', 'authenticator of Camille');
  const idOfCamille = User.getItem('idProfileBio')!;
  expect(await biometrics.authenticateByProfileId(idOfCamille)).toBe(key.token);

  await signIn({ id_stat: 'baptiste' });
  const left = (['authToken', 'jetonPDC', 'tokenBioMetaData'] as const).map((name) => User.getItem(name));
  expect(left).toEqual([null, null, null]);
  expect(User.getItem('idProfileBio')).toEqual(expect.not.stringContaining(idOfCamille));
  await expect(biometrics.authenticateByProfileId(idOfCamille)).rejects.toThrow('token_not_found');

  // What waits for Camille's approval is told to nobody else, and still to her.
  expect(OobSDKWrapper.getStoredSeaID()).toBeNull();
  await signIn({ id_stat: 'camille' });
  expect(OobSDKWrapper.getStoredSeaID()).toBe('authenticator of Camille');
});

test('whoever signs in next finds the usual home page, all of "Autres", and an assistant that has not spoken yet', async () => {
  await signIn({ id_stat: 'camille' });
  User.setItem('widgetOrder', [3, 1]);
  User.setItem('widgetHistory', [1, 2, 3]);
  User.setItem('prestationWidgetConfigDisplayedHash', '1,3');
  User.setItem('kwiboBannerConfig', '{"closed":3}');
  User.setItem('othersPageSections', { section1: false });
  await signIn({ id_stat: 'baptiste' });
  expect(JSON.parse(User.serialize())).toEqual({ idStat: 'baptiste', idProfileBio: expect.any(String) });
});

test('a sign-in that the phone still stores leaves nothing to the profile that comes in between', async () => {
  await setupProfiles(SITE);
  let store = () => {};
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
  await switchToProfile(createProfile('Baptiste'), SITE);
  store();
  await signingIn;
  expect(JSON.parse(User.serialize())).toEqual({});
});

test('what waits for the former customer stays theirs when the program ends in the middle of a sign-in', async () => {
  await signIn({ id_stat: 'camille', jeton: 'token of Camille' });
  User.setItem('seaId', 'authenticator of Camille');
  jest.spyOn(biometrics, 'saveTokenByProfileId').mockReturnValueOnce(new Promise(() => {}));
  void signIn({ id_stat: 'baptiste', jeton: 'token of Baptiste', bio: key });
  expect([User.getItem('authToken'), OobSDKWrapper.getStoredSeaID()]).toEqual(['token of Baptiste', null]);
});

describe('a customer whom the bank does not name with their secret code', () => {
  const camille = { id_stat: 'camille', jeton: 'token of Camille', droits: ['VII'] };
  const baptiste = { jeton: 'token of Baptiste', id_reg_brand: '04' };
  const keptData = () =>
    (['idStat', 'authToken', 'id_reg_brand', 'jetonPDC'] as const).map((name) => User.getItem(name));

  test.each([
    ['but after a further step keeps what came before it', [baptiste, { id_stat: 'baptiste' }], 'baptiste'],
    ['at all counts as somebody else', [baptiste], null],
  ])('%s', async (_, answers, name) => {
    await signInByCode(camille);
    User.setItem('jetonPDC', 'consent of Camille');
    await signInByCode(...answers);
    expect(keptData()).toEqual([name, 'token of Baptiste', '04', null]);
  });

  test('leaves nothing to the next one either', async () => {
    await signInByCode(baptiste);
    User.setItem('jetonPDC', 'consent of Baptiste');
    await signInByCode(camille);
    expect(keptData()).toEqual(['camille', 'token of Camille', null, null]);
  });

  test('changes nothing if they give up a further step', async () => {
    await signInByCode(camille);
    await signInAnybody(async () => {
      await signIn(baptiste);
      return Either.left(new Error('given up'));
    });
    expect(keptData()).toEqual(['camille', 'token of Camille', null, 'consent of Camille']);
  });

  test('stays the same if a later step names them as before', async () => {
    await signInByCode(camille);
    User.setItem('jetonPDC', 'consent of Camille');
    await signInByCode({ jeton: 'new token' }, { id_stat: 'camille' });
    expect(keptData()).toEqual(['camille', 'new token', null, 'consent of Camille']);
  });
});
