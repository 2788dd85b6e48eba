/*
 * Calls bridge methods by name and compares the scripts that come back with the stored data, the
 * remote configuration and the root store. Each call gets a new page, so whatever lasts from one
 * call to the next is kept outside the page.
 */
import { storage } from '@zq/core';
import { createRootStore } from '@/app/store/RootStore';
import { AnalyticsService } from '@/shared/analytics';
import { remoteConfig } from '@/shared/remote-config';
import { createPage } from './callMethod';

const ask = async (name: Parameters<ReturnType<typeof createPage>['call']>[0], parameters?: object) => {
  const page = createPage();
  await page.call(name, parameters);
  return page.answers;
};

/** Returns the record in an answer. */
const recordIn = ([answer = '']: string[]) =>
  JSON.parse(answer.slice(answer.indexOf('(') + 1, -2)) as Record<string, Record<string, unknown>>;

test('reports a customer without a stored number as not remembered', async () => {
  storage.User.setItem('authToken', 'jeton');
  // An empty number counts as none. The flag in the answer is the text 'false', not a boolean, and
  // `toEqual` also rejects further fields in `localData`.
  storage.User.setItem('codeEtoile', '');
  const { objectData, localData } = recordIn(await ask('GETSASObject'));
  expect(objectData).toMatchObject({ jeton: 'jeton', date_dern_con: null });
  expect(localData).toEqual({ isClientMemorise: 'false' });
});

test.each([
  ['doesn’t store a flag that is neither true nor false', 'oui', null],
  ['stores a flag that is a text', 'true', true],
  ['stores a flag that is a boolean', false, false],
])('%s', async (_, value, kept) => {
  // The answer carries the flag as it was kept, so null shows that 'oui' was dropped.
  expect(await ask('setEpiEnrolledOnDevice', { value })).toEqual([
    `callbackSetEpiEnrolledOnDevice({"isEpiEnrolledInThisDevice":${kept}});`,
  ]);
});

test('only sends events for the partners in the remote configuration', async () => {
  const track = jest.spyOn(AnalyticsService, 'trackClick').mockResolvedValue();
  // The partner list arrives as a JSON text. It is empty for the first call, so the same click is
  // first refused and then accepted once 'assur' is listed.
  const named = jest.spyOn(remoteConfig, 'getString').mockReturnValue('[]');
  const click = { partner: 'assur', event_name: 'devis' };
  expect(await ask('partnerTrackClick', click)).toEqual([
    'console.warn("partnerTrackClick invalid click event config");',
  ]);
  named.mockReturnValue('["assur"]');
  // An accepted click sends the page nothing, so an empty list of answers means success here.
  expect(await ask('partnerTrackClick', click)).toEqual([]);
  // The count covers both calls, which proves that the refused click never reached the analytics.
  expect(track).toHaveBeenCalledTimes(1);
  expect(track).toHaveBeenCalledWith(
    'WebViewTracking',
    'WebViewTracking',
    expect.objectContaining({ ...click, page_name: '' }),
  );
});

test('a page can forbid screenshots, and show the badge of the assistant', async () => {
  // The stores must exist before the calls, because `ask` hands none to the methods.
  const { screenshotStore, kwiboStore, reset } = createRootStore();
  await ask('screenshot', { isAllowed: true });
  expect(screenshotStore.isAllowed).toBe(false);
  await ask('kwiboAction', { type: 'SHOW_BADGE' });
  // The type in lower case leaves the badge on. Only the reset turns it off.
  await ask('kwiboAction', { type: 'hide_badge' });
  expect(kwiboStore.isBadgeActive).toBe(true);
  reset();
  expect(kwiboStore.isBadgeActive).toBe(false);
});

test('answers with an error on a phone without a wallet', async () => {
  // The failure has to arrive as a script for the page. If the call rejected instead, `ask` would
  // throw and the test would fail.
  expect(await ask('getPendingApplePassesInfo')).toEqual([
    'callback_getPendingApplePassesInfoError("ApplePass native module not linked ?");',
  ]);
});
