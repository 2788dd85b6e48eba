import manager from '@preeternal/react-native-cookie-manager';
import { cookies } from '@zq/platform';
import { clearSessionCookies } from './sessionCookies';

const SITE = 'https://bank.test';
const NEXT_YEAR = '2030-01-01T00:00:00.000Z';

const namesAt = async (path = '') => (await cookies.read(SITE + path)).map(({ name }) => name);

beforeEach(async () => {
  await cookies.clear();
  const kept = [{ name: 'TC_PRIVACY', expires: NEXT_YEAR }, { name: 'NAVID' }];
  const session = [
    { name: 'JSESSIONID' },
    { name: 'niveau', expires: NEXT_YEAR },
    // Nobody can list such a one from the site's own address.
    { name: 'compte', path: '/icd' },
  ];
  await Promise.all([...kept, ...session].map((cookie) => cookies.write(SITE, { value: '1', ...cookie })));
});
afterEach(() => jest.restoreAllMocks());

test('nothing of a session stays, but consent and the mark of a known device do', async () => {
  expect(await namesAt('/icd/liste.json')).toHaveLength(5);
  await clearSessionCookies(SITE);
  expect(await namesAt('/icd/liste.json')).toEqual(['TC_PRIVACY', 'NAVID']);
  expect((await cookies.read(SITE))[0].expires).toBe(NEXT_YEAR);
});

test('nor does it on Android phones whose web view can’t remove a cookie by its name', async () => {
  jest.spyOn(manager, 'clearByName').mockRejectedValue(new Error('clearByName requires GET_COOKIE_INFO'));
  await clearSessionCookies(SITE);
  expect((await namesAt('/icd/liste.json')).toSorted()).toEqual(['NAVID', 'TC_PRIVACY']);
});

test('nor when the cookies can’t be read; whoever asked hears of it', async () => {
  jest.spyOn(manager, 'getAsArray').mockRejectedValueOnce(new Error('no storage'));
  await expect(clearSessionCookies(SITE)).rejects.toThrow('no storage');
  expect(await namesAt('/icd/liste.json')).toEqual([]);
});

test('nor when the phone never tells which cookies it has', async () => {
  jest.useFakeTimers();
  jest.spyOn(manager, 'getAsArray').mockReturnValueOnce(new Promise(() => {}));
  const outcome = clearSessionCookies(SITE).catch((error: Error) => error.message);
  await jest.advanceTimersByTimeAsync(5_000);
  expect(await outcome).toContain('did not answer in time');
  jest.useRealTimers();
  expect(await namesAt('/icd/liste.json')).toEqual([]);
});

test('the marks also outlast a second end of the session that comes before the first is through', async () => {
  const remove = manager.removeSessionCookies;
  let second: Promise<void> | undefined;
  jest.spyOn(manager, 'removeSessionCookies').mockImplementation(async () => {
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
