/*
 * Switches, renames and deletes profiles against a test bank, then compares the data that the
 * application holds with the stored records. `beforeEach` leaves Paul signed in without a profile.
 * `addSecondCustomer` then stores him as '0' and puts Claire in use as '1'. The current profile
 * and the registered functions are module variables that outlast a test, so the former is reset by
 * hand. The record of the profile in use lags behind the live data until that profile is left or
 * renamed, which is why `live()` and the records are checked separately.
 */
import manager from '@preeternal/react-native-cookie-manager';
import { Either, clearSessionCookies, serviceBuilder, storage } from '@zq/core';
import { biometrics, cookies, engagement, openProtectedKeyValueStore } from '@zq/platform';
import {
  clearAllStorage,
  createProfile,
  deleteProfileFromStorage,
  deleteUserStorageItemForAllProfile,
  getAllProfiles,
  getCurrentProfile,
  getLastUsedProfile,
  getLastUsedSerializedProfileId,
  getProfileBySeaId,
  getProfileCount,
  registerForgetCustomer,
  registerOobProfiles,
  resetCurrentProfile,
  resumeLastUsedProfile,
  setupProfiles,
  switchToProfile,
  updateProfileLabel,
} from '.';
import { SESSION_COOKIE } from '../../../sandbox/authentication/Sessions';
import { connectToBank } from '../../../sandbox/testing';
import { allowChanges } from '../../platform/testing/mmkv';
import { getIdList, getProfile, saveSerializedProfile } from './profileStorage';

const SITE = 'https://bank.test';
const ACCOUNTS = 'get-comptes-externes-authsec.json';
const { User } = storage;
const oobProfiles = { invalidateCache: jest.fn(), setCurrentProfile: jest.fn(async () => {}) };
registerOobProfiles(oobProfiles);
const forgetCustomer = jest.fn();
registerForgetCustomer(forgetCustomer);

let bank: ReturnType<typeof connectToBank>;

/** Returns the customer's data that the application has now. */
const live = async () => ({
  seaId: User.getItem('seaId'),
  cookies: (await cookies.read(SITE)).map(({ name }) => name),
});
/**
 * Imitates a sign-in, without touching the profiles. The token makes a later switch sign out at
 * the bank. JSESSIONID counts as a session cookie and is lost when the profile is left, while
 * NAVID is kept.
 */
const arrive = async (seaId: string) => {
  User.setItem('seaId', seaId);
  User.setItem('authToken', `token of ${seaId}`);
  await cookies.write(SITE, { name: 'JSESSIONID', value: seaId });
  await cookies.write(SITE, { name: 'NAVID', value: seaId, domain: '.bank.test' });
};
/** Adds a second customer to the device, who is then in use. */
const addSecondCustomer = async () => {
  await setupProfiles(SITE);
  await switchToProfile(createProfile('Claire'), SITE);
  // Claire's record was written during the switch, from an empty store. These values reach it only
  // when she is left or renamed.
  await arrive('claire');
};

beforeEach(async () => {
  bank = connectToBank();
  clearAllStorage();
  // Clearing the store doesn't reach this module variable.
  resetCurrentProfile();
  User.clearAll();
  await cookies.clear();
  jest.clearAllMocks();
  // Clearing the mocks keeps their implementations. One test puts an expectation into this
  // function, which would otherwise run during the switches of later tests.
  forgetCustomer.mockReset();
  await arrive('paul');
});

test('saves the current customer as the first profile, only once', async () => {
  expect([getProfileCount(), getLastUsedProfile()]).toEqual([0, null]);
  await setupProfiles(SITE);
  // Finds '0' as the last used profile, so it saves nothing more.
  await setupProfiles(SITE);
  expect([getProfileCount(), getCurrentProfile()]).toEqual([1, null]);
  expect(getLastUsedProfile()).toMatchObject({ localId: '0', label: 'Identifiant 1' });
});

test('saves a first profile that has no record yet, before another one is added', async () => {
  // The list names '0', but no last used profile is stored, so `setupProfiles` must still save
  // Paul. Without a last used profile, the switch would have nobody to leave and wouldn't empty
  // the user store. Claire's record would then be filled with Paul's data.
  openProtectedKeyValueStore('profile-storage').set('idList', '["0"]');
  await addSecondCustomer();
  expect(JSON.parse(getProfile('0')!.serializedUserStorage)).toMatchObject({ seaId: 'paul' });
  expect(JSON.parse(getProfile('1')!.serializedUserStorage)).toEqual({});
});

test('brings back the data of each customer, except the session', async () => {
  await setupProfiles(SITE);
  const claire = await switchToProfile(createProfile('Claire'), SITE);
  expect(await live()).toEqual({ seaId: null, cookies: [] });
  expect([getCurrentProfile(), claire.localId]).toEqual([claire, '1']);
  expect(bank.log('logout.json')).toHaveLength(1);
  await arrive('claire');

  const [paul] = await getAllProfiles(SITE);
  await switchToProfile(paul, SITE);
  // Paul's session cookie was filtered out when he was left. His user store was saved whole, so
  // the token returns.
  expect(await live()).toEqual({ seaId: 'paul', cookies: ['NAVID'] });
  expect(User.getItem('authToken')).toBe('token of paul');
  // Only the return to Paul names a customer to the OOB SDK, because Claire's new store had no
  // `seaId` when it was loaded. Both switches left a profile, so the cache was invalidated twice.
  expect([getLastUsedSerializedProfileId(), oobProfiles.setCurrentProfile.mock.calls]).toEqual([
    '0',
    [['paul']],
  ]);
  expect(oobProfiles.invalidateCache).toHaveBeenCalledTimes(2);
});

test('keeps the cookies that identify the device if a switch begins while the session ends', async () => {
  await addSecondCustomer();
  const [paul] = await getAllProfiles(SITE);
  const pause = () => new Promise((resolve) => setTimeout(resolve, 10));
  const remove = manager.removeSessionCookies;
  // The removal lasts about 20 ms, and the switch is requested after about 10 ms, so it begins in
  // the middle.
  jest.spyOn(manager, 'removeSessionCookies').mockImplementationOnce(async () => {
    await remove();
    await pause();
    await pause();
    return true;
  });
  const ended = clearSessionCookies(SITE);
  await pause();
  await Promise.all([ended, switchToProfile(paul, SITE)]);
  expect(Object.keys(getProfile('1')!.cookies)).toEqual(['NAVID']);
});

test('drops the requests of the former customer, and clears their data before the next one arrives', async () => {
  await addSecondCustomer();
  const [paul] = await getAllProfiles(SITE);
  // The switch to Claire has already called this function once.
  forgetCustomer.mockClear();
  // A failed expectation throws inside the switch, which then rejects and fails the test.
  forgetCustomer.mockImplementation(() => expect(User.getItem('seaId')).toBeNull());
  bank.signIn('10000001');
  const answerAccounts = bank.hold(ACCOUNTS);
  const answerLogout = bank.hold('logout.json');
  const accounts = serviceBuilder.build<void, object>({
    method: 'GET',
    endpoint: `/icd/cbo/data/${ACCOUNTS}`,
  })();

  jest.useFakeTimers();
  const isOver = jest.fn();
  const change = switchToProfile(paul, SITE).then(isOver);
  await jest.advanceTimersByTimeAsync(1_900);
  answerAccounts();
  // The switch still waits for the sign-out, whose answer is held. The request for the accounts
  // ends as a Left although its answer was released, because the switch aborted it at the start.
  expect([isOver.mock.calls, Either.isLeft(await accounts)]).toEqual([[], true]);
  // 1,900 + 100 ms reach the limit of 2,000 ms, so the switch goes on without the bank.
  await jest.advanceTimersByTimeAsync(100);
  await change;
  jest.useRealTimers();
  expect(forgetCustomer).toHaveBeenCalledTimes(1);

  // The order matters: the next session must exist before the old sign-out is answered, or there
  // would be no new cookie for a late answer to delete.
  bank.signIn('10000002');
  answerLogout();
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect((await live()).cookies).toContain(SESSION_COOKIE);
});

test('switching to the last used profile keeps its data and its session', async () => {
  await setupProfiles(SITE);
  const paul = getLastUsedProfile()!;
  // Changes only the live store. Loading Paul's record would lose this value, so its survival
  // shows that nothing was loaded.
  User.setItem('codeEtoile', 'since then');
  expect(await switchToProfile(paul, SITE)).toBe(paul);
  expect([getCurrentProfile(), User.getItem('codeEtoile')]).toEqual([paul, 'since then']);
  expect([await live(), bank.log('logout.json')]).toEqual([
    { seaId: 'paul', cookies: ['JSESSIONID', 'NAVID'] },
    [],
  ]);
});

test('a failed switch loses no data, and the next switch works again', async () => {
  await addSecondCustomer();
  const [paul, claire] = await getAllProfiles(SITE);
  // By now, Claire's record is saved, the switch is marked as under way and the user store is
  // empty. The failure leaves live data that belong to nobody.
  jest.spyOn(cookies, 'clear').mockRejectedValueOnce(new Error('no cookie store'));
  await expect(switchToProfile(paul, SITE)).rejects.toThrow('no cookie store');
  expect((await live()).seaId).toBeNull();

  // Claire is still the current profile, but the switch is still marked as under way. The new
  // record is therefore made from her stored data, not from the empty live store.
  await updateProfileLabel(claire, SITE);
  // Claire is still the last used profile, because that changes only while the next one is loaded.
  // The mark prevents the shortcut for the last used profile, so her record is really loaded.
  await switchToProfile(getLastUsedProfile()!, SITE);
  expect([getCurrentProfile()?.localId, (await live()).seaId]).toEqual([claire.localId, 'claire']);
  await switchToProfile(paul, SITE);
  expect((await live()).seaId).toBe('paul');
});

describe.each([
  ['that lacks the store', '{"localId":"0","label":"Paul","cookies":{}}'],
  ['that lacks the cookies', '{"localId":"0","label":"Paul","serializedUserStorage":"{}"}'],
  ['that holds a damaged store', '{"localId":"0","label":"Paul","serializedUserStorage":"{oops"}'],
  ['that holds a damaged cookie', '{"localId":"0","label":"Paul","cookies":{"NAVID":null}}'],
  ['that is unreadable', '{oops'],
  ['that is lost', undefined],
])('a profile with a record %s', (_, text) => {
  const records = openProtectedKeyValueStore('profile-storage');
  const damage = (id: string) =>
    text === undefined ? records.remove(`profile_${id}`) : records.set(`profile_${id}`, text);

  test('keeps its place, where its customer signs in', async () => {
    await addSecondCustomer();
    damage('0');
    const [paul, claire] = await getAllProfiles(SITE);
    // An unreadable or lost record has no label, so it is derived from the identifier: '0' gives 0
    // + 1, hence "Identifiant 1".
    expect(paul.label).toBe(text?.includes('Paul') ? 'Paul' : 'Identifiant 1');
    // A cookie that is null passes `getProfile`, which checks only the object around it. It fails
    // when the switch reads its domain, and is reported and skipped there.
    await switchToProfile(paul, SITE);
    expect([getCurrentProfile()?.localId, await live()]).toEqual(['0', { seaId: null, cookies: [] }]);
    await arrive('paul');
    // Leaving Paul replaces the damaged record with his new data, so his next return is an
    // ordinary one.
    await switchToProfile(claire, SITE);
    expect((await live()).seaId).toBe('claire');
    await switchToProfile(paul, SITE);
    expect((await live()).seaId).toBe('paul');
  });

  test('keeps the data of the customer in use at the next start', async () => {
    await addSecondCustomer();
    await switchToProfile(getProfile('0')!, SITE);
    damage('0');
    // Imitates a restart: the module variable is lost, but the stores remain.
    resetCurrentProfile();
    await setupProfiles(SITE);
    // Paul is the last used profile, so the switch keeps the live store. Loading his damaged
    // record would replace it with an empty one.
    await switchToProfile(getLastUsedProfile()!, SITE);
    expect([getCurrentProfile()?.localId, (await live()).seaId]).toEqual(['0', 'paul']);
  });
});

test.each(['["0",', 'null'])('keeps all profiles if their list has become "%s"', async (list) => {
  await addSecondCustomer();
  openProtectedKeyValueStore('profile-storage').set('idList', list);
  // Neither text gives an array, so the identifiers come from the keys of the records: '0' and
  // '1', and Karim gets '2'. If the list counted as empty, he would get '1' and overwrite Claire.
  await switchToProfile(createProfile('Karim'), SITE);
  const labels = (await getAllProfiles(SITE)).map(({ label }) => label);
  expect(labels).toEqual(['Identifiant 1', 'Claire', 'Karim']);
  await switchToProfile(getProfile('0')!, SITE);
  expect((await live()).seaId).toBe('paul');
});

test('switches to another profile even if the phone refuses a cookie', async () => {
  await addSecondCustomer();
  const writing = jest.spyOn(cookies, 'write');
  // The cookies of the next customer are written after those of the former one were removed.
  jest.spyOn(cookies, 'clear').mockImplementationOnce(async () => {
    // Hits the first write of the loading. NAVID is the only cookie in Paul's record, so he gets
    // in without any of his own.
    writing.mockRejectedValueOnce(new Error('another domain'));
  });
  await switchToProfile(getProfile('0')!, SITE);
  expect([getCurrentProfile()?.localId, (await live()).seaId]).toEqual(['0', 'paul']);
});

test('switches to another profile after two seconds even if the authenticator never answers', async () => {
  await addSecondCustomer();
  oobProfiles.setCurrentProfile.mockReturnValueOnce(new Promise(() => {}));
  jest.useFakeTimers();
  const isOver = jest.fn();
  void switchToProfile(getProfile('0')!, SITE).then(isOver);
  // A switch can wait 2,000 ms for the sign-out and then 2,000 ms for the SDK, so 4,000 ms cover
  // both.
  await jest.advanceTimersByTimeAsync(4_000);
  jest.useRealTimers();
  expect(isOver).toHaveBeenCalled();
});

test('keeps the other profiles if a new one can’t be added', async () => {
  await addSecondCustomer();
  const claire = getLastUsedProfile()!;
  const { read } = cookies;
  // The cookies of the former customer can be read, those of the new one can't.
  const reading = jest.spyOn(cookies, 'read');
  // Setting up the failure here lets Claire be saved first. The next reading belongs to Karim's
  // first save, which reads the cookies before it stores anything. Neither his record nor an entry
  // in the list is left behind.
  jest.spyOn(cookies, 'clear').mockImplementationOnce(async () => {
    reading.mockRejectedValueOnce(new Error('no cookie store'));
  });
  await expect(switchToProfile(createProfile('Karim'), SITE)).rejects.toThrow('no cookie store');
  reading.mockImplementation(read);
  expect([getProfileCount(), getLastUsedProfile()?.localId]).toEqual([2, claire.localId]);
  await switchToProfile(getLastUsedProfile()!, SITE);
  expect((await live()).seaId).toBe('claire');
});

test.each([0, 1])(
  'lists no new profile that a full phone can’t store, after %i further changes',
  async (count) => {
    await addSecondCustomer();
    // Karim's record is written first, then the list. With 0 further changes the record is
    // refused, with 1 the record is stored and the list is refused.
    jest.spyOn(cookies, 'clear').mockImplementationOnce(async () => allowChanges(count));
    await expect(switchToProfile(createProfile('Karim'), SITE)).rejects.toThrow('No change possible');
    allowChanges(Infinity);
    expect(getIdList()).toEqual(['0', '1']);
    // The list still ends at '1', so Léna gets '2', as Karim did. A record that isn't in the list
    // is ignored by `getProfile`, so a leftover of his is overwritten rather than loaded.
    await switchToProfile(createProfile('Léna'), SITE);
    const labels = (await getAllProfiles(SITE)).map(({ label }) => label);
    expect(labels).toEqual(['Identifiant 1', 'Claire', 'Léna']);
  },
);

test('saves the first profile before a switch that is requested at the same time', async () => {
  // The new identifier is '1' even if the list is still empty, because the maximum starts at 0 and
  // 1 is added. It can't collide with the first profile, '0'.
  await Promise.all([setupProfiles(SITE), switchToProfile(createProfile('Claire'), SITE)]);
  expect(getProfile('0')?.serializedUserStorage).toContain('token of paul');
  expect([getCurrentProfile()?.label, (await live()).seaId]).toEqual(['Claire', null]);
});

test('runs two switches one after the other', async () => {
  await addSecondCustomer();
  const [paul, claire] = await getAllProfiles(SITE);
  // The second switch must compare its profile with the last used one only at its turn. At the
  // time of the request that is still Claire, so it would change nothing and Paul would stay in
  // use.
  await Promise.all([switchToProfile(paul, SITE), switchToProfile(claire, SITE)]);
  expect([(await live()).seaId, getCurrentProfile()?.label]).toEqual(['claire', 'Claire']);
  await switchToProfile(paul, SITE);
  expect((await live()).seaId).toBe('paul');
});

test('renames profiles without losing their newest data', async () => {
  await addSecondCustomer();
  const [paul, claire] = await getAllProfiles(SITE);
  // Claire is in use, so her new name is saved together with the live data, which her record lacks
  // so far. Paul isn't, so only the label in his record changes. Live data saved there would be
  // Claire's.
  await updateProfileLabel({ ...claire, label: 'Claire B.' }, SITE);
  await updateProfileLabel({ ...paul, label: 'Paul' }, SITE);
  expect([getProfile('1'), getProfile('0')]).toMatchObject([
    { label: 'Claire B.', serializedUserStorage: expect.stringContaining('"claire"') },
    { label: 'Paul', serializedUserStorage: expect.stringContaining('"paul"') },
  ]);
  expect(getCurrentProfile()?.label).toBe('Claire B.');
});

describe('a change that is requested during a switch waits for its end', () => {
  // Returns a function, because each run starts the rename at its own moment.
  const rename = (localId: string) => () => updateProfileLabel({ localId, label: 'New' }, SITE);
  // Profile '1' is left and '0' is entered. Once the switch is over, deleting '0' means switching
  // back to Claire first, so this change contains a second switch.
  const changes = {
    'a new name for the former profile': rename('1'),
    'a new name for the next profile': rename('0'),
    'the deletion of the next profile': () => deleteProfileFromStorage(getProfile('0')!, SITE),
    'the removal of a value from all profiles': () => deleteUserStorageItemForAllProfile('authToken'),
  };
  const outcome = async () => ({
    ...(await live()),
    current: getCurrentProfile(),
    profiles: getIdList().map(getProfile),
  });
  const prepareSwitch = async () => {
    clearAllStorage();
    resetCurrentProfile();
    await arrive('paul');
    await addSecondCustomer();
    // Returns a function rather than the promise of the switch, because awaiting the preparation
    // would otherwise await the switch as well.
    return () => switchToProfile(getProfile('0')!, SITE);
  };

  test.each(Object.entries(changes))('%s', async (_, change) => {
    // Finishes the switch before the change begins. This result is the measure for the runs below.
    await (
      await prepareSwitch()
    )();
    await change();
    const expected = await outcome();
    // Requests the change at different moments of the switch.
    for (let moment = 0; moment < 60; moment += 2) {
      const switching = (await prepareSwitch())();
      // Each round lets waiting promise callbacks run once. The moments 0, 2, … 58 give 30 runs
      // that request the change at different steps of the switch.
      for (let passed = 0; passed < moment; passed++) {
        await Promise.resolve();
      }
      await Promise.all([switching, change()]);
      expect(await outcome()).toEqual(expected);
    }
  });
});

test('a sign-in without a choice of profile continues with the last used one', async () => {
  await addSecondCustomer();
  await switchToProfile(createProfile('Karim'), SITE);
  await arrive('karim');
  resetCurrentProfile();
  resumeLastUsedProfile();
  expect(getCurrentProfile()?.label).toBe('Karim');
  // Karim must be current here. With no current profile, the deletion would switch to the first
  // remaining one, Paul.
  await deleteProfileFromStorage(getProfile('1')!, SITE);
  expect([getCurrentProfile()?.label, (await live()).seaId]).toEqual(['Karim', 'karim']);
});

describe('deleting a profile', () => {
  test('switches to another one if it was in use', async () => {
    await addSecondCustomer();
    storage.Global.setItem('shouldEnrollUsersPush', false);
    // The failure is only reported, so the deletion continues after the switch to Paul.
    oobProfiles.setCurrentProfile.mockRejectedValueOnce(new Error('SDK out of order'));
    await deleteProfileFromStorage(getCurrentProfile()!, SITE);
    expect([getIdList(), getCurrentProfile()?.localId, (await live()).seaId]).toEqual([['0'], '0', 'paul']);
    expect(storage.Global.getItem('shouldEnrollUsersPush')).toBe(true);
    // Identifiers can be used again: with only '0' left, the next one is 0 + 1.
    expect(createProfile('Next').localId).toBe('1');
  });

  test.each([
    ['in use', '1', 'claire', 'paul'],
    ['another one', '0', 'paul', 'claire'],
  ])(
    'removes its key for biometrics, and its customer gets no more pushes: %s',
    async (_, id, gone, rest) => {
      User.setItem('idProfileBio', 'key of paul');
      User.setItem('idStat', 'paul');
      await addSecondCustomer();
      // Claire's key is so far only in the live store. If she is deleted, the switch to Paul first
      // saves it in her record, and the deletion reads that record afterwards. Reading it earlier
      // would miss the key.
      User.setItem('idProfileBio', 'key of claire');
      User.setItem('idStat', 'claire');
      const deleteKey = jest
        .spyOn(biometrics, 'deleteTokenByProfileId')
        .mockRejectedValue(new Error('locked'));
      const nameCustomer = jest.spyOn(engagement, 'saveUser');
      await deleteProfileFromStorage(getProfile(id)!, SITE);
      expect(deleteKey.mock.calls).toEqual([[`key of ${gone}`]]);
      // The name comes from the live store after any switch, so it is that of the customer who
      // stays in use.
      expect(nameCustomer.mock.calls).toEqual([[{ identifier: rest }]]);
      expect(getIdList()).not.toContain(id);
    },
  );

  test('changes nothing for the profile in use if it was another one', async () => {
    await addSecondCustomer();
    await deleteProfileFromStorage(getProfile('0')!, SITE);
    expect([getIdList(), (await live()).seaId]).toEqual([['1'], 'claire']);
    expect(createProfile('Next').localId).toBe('2');
  });

  test('keeps the data of the application if it was the only one', async () => {
    User.setItem('idProfileBio', 'key of paul');
    const deleteKey = jest.spyOn(biometrics, 'deleteTokenByProfileId');
    await setupProfiles(SITE);
    await switchToProfile(getLastUsedProfile()!, SITE);
    await deleteProfileFromStorage(getCurrentProfile()!, SITE);
    // The last used identifier is still stored, but '0' is no longer in the list, so it leads to
    // no profile.
    expect([getProfileCount(), getCurrentProfile(), getLastUsedProfile()]).toEqual([0, null, null]);
    expect((await live()).seaId).toBe('paul');
    expect(deleteKey).not.toHaveBeenCalled();
  });
});

test('finds the profile of the customer whom a push names', async () => {
  await addSecondCustomer();
  saveSerializedProfile({ ...getProfile('1')!, localId: '2', serializedUserStorage: '{}' });
  const found = await Promise.all(['paul', 'claire', 'nobody', '', undefined].map(getProfileBySeaId));
  // Claire is found through the live store, as her record has no `seaId` yet. Paul is found in his
  // record.
  expect(found.map((profile) => profile?.localId)).toEqual(['0', '1', undefined, undefined, undefined]);
});

test('removes a value from all profiles, even if one of them can’t be read', async () => {
  await addSecondCustomer();
  // `getProfile` reads this damaged store as an empty one, so the removal doesn't stop at it.
  saveSerializedProfile({ ...getProfile('1')!, serializedUserStorage: '{oops' });
  await deleteUserStorageItemForAllProfile('authToken');
  expect(User.getItem('authToken')).toBeNull();
  expect(JSON.parse(getProfile('0')!.serializedUserStorage)).toMatchObject({ seaId: 'paul' });
  expect(getProfile('0')!.serializedUserStorage).not.toContain('token of paul');
});
