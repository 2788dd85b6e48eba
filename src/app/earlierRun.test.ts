/*
 * Checks what loading `./start` does about data that an earlier run left on the phone. Leftover
 * files must go, and requests must be held until the session cookies are removed. Each test
 * requires the module only after its files and the simulated bank are ready.
 */
import { renderHook, waitFor } from '@testing-library/react-native';
import { ENV, Fetcher, PDF_DIR, useClearSessionCookies } from '@zq/core';
import { files } from '@zq/platform';
import { connectToBank } from '../../sandbox/testing';

test('a start deletes the photos, the document and the pictures of contacts that a customer has left', async () => {
  const folders = ['/page', PDF_DIR, `${files.cacheFolder}/ImagePicker`, `${files.cacheFolder}/Contacts`];
  jest.replaceProperty(files, 'pagePhotoFolder', folders[0]);
  await Promise.all(folders.map((folder) => files.write(`${folder}/image-1.jpg`, 'passport', 'utf8')));
  connectToBank();
  require('./start');
  await waitFor(async () => expect(await Promise.all(folders.map(files.list))).toEqual([[], [], [], []]));
});

test('a request of the start itself waits until the window has removed the cookies of an earlier run', async () => {
  const bank = connectToBank();
  bank.signIn('10000001');
  require('./start');
  const answer = Fetcher.fetch(`${ENV.zqSiteBaseUrl}/sec/auth_info.json?niv_authent=100`);
  // Gives a request that doesn't wait 20 ms to reach the bank, so the empty log below means that
  // it is held.
  await new Promise((resolve) => setTimeout(resolve, 20));
  expect(bank.log()).toEqual([]);

  // Mounting the hook lets the request go. `session: null` shows that the session of 10000001
  // isn't sent.
  renderHook(() => useClearSessionCookies(ENV.zqSiteBaseUrl));
  await answer;
  expect(bank.log()).toMatchObject([{ path: '/sec/auth_info.json', session: null }]);
});
