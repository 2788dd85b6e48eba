/*
 * Checks which cookies outlive a session, against a store that all tests share and that is filled
 * anew before each. The faults are put into `manager`, the library beneath `cookies`, so the code
 * under test runs unchanged down to it. Most of them apply to one call only, because the checks at
 * the end read through the same method. Tests of time limits use fake timers and go back to real
 * ones before they read the result.
 */
import manager from '@preeternal/react-native-cookie-manager';
import { renderHook } from '@testing-library/react-native';
import { cookies } from '@zq/platform';
import { clearSessionCookies, useClearSessionCookies } from './sessionCookies';

const SITE = 'https://bank.test';
const NEXT_YEAR = '2030-01-01T00:00:00.000Z';

const namesAt = async (path = '') => (await cookies.read(SITE + path)).map(({ name }) => name);

beforeEach(async () => {
  await cookies.clear();
  // NAVID has no expiry date, so the removal of undated cookies takes it too. It survives only
  // because it is written back.
  const kept = [{ name: 'TC_PRIVACY', expires: NEXT_YEAR }, { name: 'NAVID' }];
  const session = [
    { name: 'JSESSIONID' },
    { name: 'niveau', expires: NEXT_YEAR },
    // Reading the cookies of the site's address doesn't find this one, because of its path.
    { name: 'compte', path: '/icd' },
  ];
  await Promise.all([...kept, ...session].map((cookie) => cookies.write(SITE, { value: '1', ...cookie })));
});
afterEach(() => jest.restoreAllMocks());

test('removes the cookies of the session, but keeps consent and the mark of a known device', async () => {
  // This path finds all five cookies. The site's address alone would find four, without `compte`.
  expect(await namesAt('/icd/liste.json')).toHaveLength(5);
  await clearSessionCookies(SITE);
  expect(await namesAt('/icd/liste.json')).toEqual(['TC_PRIVACY', 'NAVID']);
  expect((await cookies.read(SITE))[0].expires).toBe(NEXT_YEAR);
});

test('removes the session’s cookies on Android phones that can’t remove a cookie by its name', async () => {
  // `niveau` has an expiry date, so the removal of undated cookies leaves it. That leads to the
  // removal of all cookies, after which both marks are written back.
  jest.spyOn(manager, 'clearByName').mockRejectedValue(new Error('clearByName requires GET_COOKIE_INFO'));
  await clearSessionCookies(SITE);
  expect((await namesAt('/icd/liste.json')).toSorted()).toEqual(['NAVID', 'TC_PRIVACY']);
});

test('removes all cookies and throws if they can’t be read', async () => {
  jest.spyOn(manager, 'getAsArray').mockRejectedValueOnce(new Error('no storage'));
  await expect(clearSessionCookies(SITE)).rejects.toThrow('no storage');
  expect(await namesAt('/icd/liste.json')).toEqual([]);
});

test('removes all cookies and throws if the phone does not return them in time', async () => {
  jest.useFakeTimers();
  jest.spyOn(manager, 'getAsArray').mockReturnValueOnce(new Promise(() => {}));
  // The handler is attached before the clock moves, so the rejection at 5,000 ms doesn't go
  // unhandled.
  const outcome = clearSessionCookies(SITE).catch((error: Error) => error.message);
  await jest.advanceTimersByTimeAsync(5_000);
  expect(await outcome).toContain('did not answer in time');
  jest.useRealTimers();
  expect(await namesAt('/icd/liste.json')).toEqual([]);
});

/** Makes the phone return the cookies late, the first time. */
const delayCookies = (delayInMs: number) => {
  // Taken before the spy replaces it. It is called after the delay, so it returns what the store
  // holds by then.
  const { getAsArray } = manager;
  jest.spyOn(manager, 'getAsArray').mockImplementationOnce(async (url) => {
    await new Promise((resolve) => setTimeout(resolve, delayInMs));
    return getAsArray(url);
  });
};

test('keeps consent and the mark of a known device if a slow phone needs long for its cookies at the start', async () => {
  jest.useFakeTimers();
  // Lies between the usual limit of 5,000 ms and the 20,000 ms allowed at the start. With the
  // usual limit, all cookies would be removed, the marks included.
  delayCookies(19_000);
  renderHook(() => useClearSessionCookies(SITE));
  await jest.advanceTimersByTimeAsync(19_000);
  jest.useRealTimers();
  expect(await namesAt('/icd/liste.json')).toEqual(['TC_PRIVACY', 'NAVID']);
});

test('keeps the next session if the phone returns the cookies after the limit', async () => {
  jest.useFakeTimers();
  delayCookies(6_000);
  const end = clearSessionCookies(SITE).catch(() => {});
  await jest.advanceTimersByTimeAsync(5_000);
  await end;
  // Signs in again between the limit at 5,000 ms and the late answer at 6,000 ms. If the old
  // removal went on, it would find this cookie and delete it.
  await cookies.write(SITE, { name: 'JSESSIONID', value: '2' });
  await jest.advanceTimersByTimeAsync(1_000);
  jest.useRealTimers();
  expect(await namesAt()).toEqual(['JSESSIONID']);
});

test('keeps consent and the mark of a known device if two sessions end at the same time', async () => {
  const remove = manager.removeSessionCookies;
  let second: Promise<void> | undefined;
  jest.spyOn(manager, 'removeSessionCookies').mockImplementation(async () => {
    // Only the second removal waits. If it ran beside the first, it would have read the cookies
    // while NAVID was missing, and would delete it after the first had written it back.
    if (second) {
      await new Promise((resolve) => setTimeout(resolve, 10));
    }
    await remove();
    second ??= clearSessionCookies(SITE);
    return true;
  });
  await clearSessionCookies(SITE);
  await second;
  expect(await namesAt()).toEqual(['TC_PRIVACY', 'NAVID']);
});
