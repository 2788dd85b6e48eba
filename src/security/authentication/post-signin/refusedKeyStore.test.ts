/*
 * Checks that stored data which the phone can't open for a while doesn't mix with that of a
 * customer who signs in meanwhile.
 */
import { storage, type ServerAnswer } from '@zq/core';
import { getProfileBySeaId, getProfileCount, resumeLastUsedProfile } from '@zq/multi-profile';
import { openProtectedKeyValueStore } from '@zq/platform';
import * as SecureStore from 'expo-secure-store';
import { createRootStore } from '@/app/store/RootStore';
import { connectToBank } from '../../../../sandbox/testing';
import { handleSasData } from './handleSasData';

const { User } = storage;

/** Leaves what an earlier start has stored. */
const leave = (id: string, values: object) =>
  Object.entries(values).forEach(([name, value]) =>
    openProtectedKeyValueStore(id).set(name, JSON.stringify(value)),
  );

test('a customer who signs in while the phone refuses its key store never gets the data of a stored one', async () => {
  connectToBank();
  createRootStore();
  leave('@UserStore-storage', { idStat: 'baptiste', seaId: 'phone of Baptiste' });
  leave('profile-storage', { idList: ['0'], lastUsedProfileId: 0, profile_0: { label: 'Baptiste' } });
  // Reading gives no key and writing throws, so the stored values exist but can't be opened.
  jest.spyOn(SecureStore, 'getItem').mockReturnValue(null);
  jest.spyOn(SecureStore, 'setItem').mockImplementation(() => {
    throw new Error('User interaction is not allowed.');
  });
  expect(await getProfileBySeaId('phone of Baptiste')).toBeNull();
  await handleSasData({ donnees: { id_stat: 'camille' } } as ServerAnswer);
  resumeLastUsedProfile();

  jest.restoreAllMocks();
  // The key store answers again here. Camille must still be the customer, without Baptiste's
  // authenticator and without his profile, although `resumeLastUsedProfile` ran while the keys
  // were refused.
  expect([User.getItem('idStat'), User.getItem('seaId'), getProfileCount()]).toEqual(['camille', null, 0]);
});
