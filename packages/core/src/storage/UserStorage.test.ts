/*
 * Tests what `UserStorage` adds to `Storage`: rights, tiers, habilitations, demo customers and a
 * clearing that survives a failing module. Most tests build their own store with `newUser`, while
 * the sign-in counter works on the shared `storage.User`.
 */
import { increaseConnexionCount, storage } from '.';
import { ENV } from '../env';
import { UserStorage } from './UserStorage';

/**
 * Builds a store whose module keeps rights and tiers in that same store, so `setRights` and
 * `getRights` end in `setItem` and `getItem`.
 */
const newUser = () => {
  const user = new UserStorage();
  user.setUserInfoModule({
    setUserRights: (rights) => user.setItem('rights', rights),
    getUserRights: () => user.getItem('rights', []),
    setProfilTiers: (tiers) => user.setItem('profilTiers', tiers),
    getProfilTiers: () => user.getItem('profilTiers', {}),
  });
  return user;
};

test('finds the rights, tiers and habilitations of a customer until the store is cleared', () => {
  const user = newUser();
  user.setRights(['VII', 'CHQ']);
  // The cast puts a real boolean under HI52. It doesn't equal the text "true", so the customer
  // doesn't belong to that tier.
  user.setProfilTiers({ HI401: 'true', HI402: 'false', HI96: 'true', HI52: true as unknown as string });
  user.setItem('habilitations', 'A-BC');
  const { hasRight, hasOneOfTheseRights, hasProfile, hasTheseProfiles, hasHabilitation } = user.utils;

  expect([hasRight('VII'), hasRight('VI'), hasOneOfTheseRights('X', 'CHQ'), hasOneOfTheseRights()]).toEqual([
    true,
    false,
    true,
    false,
  ]);
  expect(['HI401', 'HI402', 'HI52', 'HI1'].map(hasProfile)).toEqual([true, false, false, false]);
  expect([hasTheseProfiles([]), hasTheseProfiles(['HI401', 'HI402'])]).toEqual([true, false]);
  // The code must match a whole part between the hyphens: "A-BC" contains the letter B, but not
  // the code "B".
  expect(['A', 'B', 'BC'].map(hasHabilitation)).toEqual([true, false, true]);
  expect(user.getProfilTiersFormatted()).toBe('HI401-HI96');

  user.clearAll();
  expect([user.getRights(), user.getProfilTiers(), user.getItem('habilitations')]).toEqual([[], {}, null]);
});

test('returns no rights and no tiers without the module that stores them', () => {
  const user = new UserStorage();
  user.setRights(['VII']);
  expect([user.getRights(), user.getProfilTiers(), user.getProfilTiersFormatted()]).toEqual([[], {}, '']);
});

test('clears the store even if that module fails', () => {
  const user = newUser();
  user.setItem('authToken', 'secret');
  // `setRights` throws at once, so `clearAll` never reaches the tiers. The store must be emptied
  // all the same, because it holds the tokens.
  user.setUserInfoModule({
    setUserRights: () => {
      throw new Error('no');
    },
  } as never);
  user.clearAll();
  expect(user.getItem('authToken')).toBeNull();
});

test('demo customers have another number on the test site', () => {
  const user = newUser();
  expect(user.isDemoUser('67243801')).toBe(false);
  user.setDemoUsers(ENV.demoUsers);
  expect([user.isDemoUser('67243801'), user.getDemoUser('67243801')]).toEqual([true, '58316427']);
  expect(() => user.getDemoUser('10000001')).toThrow("'10000001' not a valid demo user");
});

test('counts the sign-ins', async () => {
  // Other code may have used the shared store, so the count starts from nothing: the fallback 0
  // becomes 1, then 2.
  storage.User.clearAll();
  await increaseConnexionCount();
  await increaseConnexionCount();
  expect(storage.User.getItem('connexionCount')).toBe(2);
});
