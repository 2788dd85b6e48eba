/*
 * Tests what becomes of a received link: the address it is turned into, the screen it opens and
 * the report it sends. Navigation, tracking, the external browser and the phone's settings are
 * replaced by mocks, so the tests read their calls instead of a real stack.
 * `handleRedirectPayload` is tested for its result, `followLink` for its effects, and
 * `useIncomingLinks` for the link that started the application. Screens must be registered before
 * the first test, because codes and paths are resolved to them.
 */
import { renderHook, waitFor } from '@testing-library/react-native';
import { Base64, ReactNavigationHelper, SessionManager, openLinkInExternalBrowser } from '@zq/core';
import { cookies, crashlytics, incomingLinks, openNotificationSettings, sessionReplay } from '@zq/platform';
import { createRootStore } from '@/app/store/RootStore';
import { trackDeeplink } from '@/shared/analytics';
import { remoteConfig } from '@/shared/remote-config';
import { followLink, handleRedirectPayload } from './followLink';
import { registerScreens } from './redirect';
import { redirectScreens } from './redirectScreens';
import { forgetStart, useIncomingLinks } from './useIncomingLinks';

jest.mock('@/shared/analytics', () => ({
  ...jest.requireActual('@/shared/analytics'),
  trackDeeplink: jest.fn(),
}));
jest.mock('@zq/core', () => ({ ...jest.requireActual('@zq/core'), openLinkInExternalBrowser: jest.fn() }));
jest.mock('@zq/platform', () => ({
  ...jest.requireActual('@zq/platform'),
  openNotificationSettings: jest.fn(async () => {}),
}));

const navigate = jest.spyOn(ReactNavigationHelper, 'navigate').mockImplementation();
const dispatch = jest.spyOn(ReactNavigationHelper, 'dispatch').mockImplementation();

const encode = (payload: object) => Base64.encode(JSON.stringify(payload));
const link = (payload: object) => `zqaction://${encode(payload)}`;

registerScreens(redirectScreens);
// Clearing removes the recorded calls but keeps the implementations, so `navigate` and `dispatch`
// stay without effect. The time is reset so that an expired session from one test doesn't end in
// the next.
beforeEach(() => {
  jest.clearAllMocks();
  SessionManager.resetLastBackgroundTime();
});

const forced = { DEB_idview: 'ACC', shouldAuthenticate: true, xtor: 'A' };
/**
 * Address of the waiting screen. It carries the whole payload as JSON in one parameter, so the
 * place can be worked out after the sign-in.
 */
const pending = (payload: object) =>
  `zqaction://session-aware-redirect?redirectPayload=${encodeURIComponent(JSON.stringify(payload))}`;
const web = 'https://bank.test/?xtor=1';

// The columns are the received link, the address returned for it and the arguments of each report.
// A campaign is encoded again for the new address, so `A&1` becomes `A%261`, but it is reported in
// its plain form. Null means that the link was dealt with on the spot and leaves no address to
// follow.
test.each([
  ['a path', 'zqaction://accueil/epargner', 'zqaction://accueil/epargner', []],
  ['an unknown code', link({ DEB_idview: 'nowhere' }), link({ DEB_idview: 'nowhere' }), []],
  ['a code', link({ DEB_idview: 'AEP', DEB_url: web }), 'zqaction://accueil/epargner', [[web, undefined]]],
  [
    'a code with a campaign',
    link({ DEB_idview: 'AEP', xtor: 'A&1' }),
    'zqaction://accueil/epargner?xtor=A%261',
    [[undefined, 'A&1']],
  ],
  // The screen that these paths open reports the link itself.
  ['a code that asks for a sign-in', link({ DEB_idview: 'AVI' }), pending({ DEB_idview: 'AVI' }), []],
  ['a payload that asks for a sign-in', link(forced), pending(forced), []],
  [
    'a page of the bank’s site',
    'https://applink.particuliers.bank.test/icd/a.html?b=1',
    'zqaction://app2app?url=%2Ficd%2Fa.html%3Fb%3D1&method=GET&webViewTitle=Redirection...',
    [['/icd/a.html?b=1', undefined]],
  ],
  [
    'a tracking link',
    `https://applink.particuliers.bank.test/icd/smu/redirect-public.html?b64e4000_applink=${encode({ DEB_idview: 'KWB' })}&cl2000_weblink=${encodeURIComponent(web)}`,
    null,
    [[web]],
  ],
])('follows %s', (_name, received, followed, tracked) => {
  expect(handleRedirectPayload(received, 'zqaction')).toBe(followed);
  expect(jest.mocked(trackDeeplink).mock.calls).toEqual(tracked);
  // Only the link without an address has navigated by itself; for the others, navigating is left
  // to whoever uses the result.
  expect(navigate.mock.calls).toEqual(followed === null ? [['Kwibo', undefined]] : []);
});

// The two links differ in their scheme and in how they carry the address, but both must end in the
// same call and leave the stack alone.
test('opens an address that the bank lists in the phone’s browser, from a payload or from a path', async () => {
  jest.spyOn(remoteConfig, 'getString').mockReturnValue('["partner"]');
  const DEB_url = 'https://partner.test/';
  await followLink(link({ DEB_idview: '999', DEB_url }));
  await followLink(`zorvan://app2app?url=${DEB_url}`);
  expect(jest.mocked(openLinkInExternalBrowser).mock.calls).toEqual([[DEB_url], [DEB_url]]);
  expect(navigate).not.toHaveBeenCalled();
});

// `encodeURIComponent` throws on half of a surrogate pair, so one bad character could stop the
// whole link. The halves survive the encoding of the payload because `JSON.stringify` writes them
// as escapes.
test.each([
  ['A2A', { DEB_url: '/icd/a.html?b=\uD800' }],
  ['A2A', { DEB_url: '/icd/a.html', DEB_viewParams: { b: 'c\uDC00' } }],
  ['OPP', { DEB_viewParams: { idPrestationTechnique: 'a', aliasCarte: 'b\uD800' } }],
  ['OOBVO', { DEB_viewParams: { transactionId: '\uD800' } }],
  ['COM', { xtor: '\uD800' }],
])('follows a link to %s even with half of a surrogate pair: %j', async (DEB_idview, fields) => {
  await followLink(link({ DEB_idview, ...fields }));
  expect(navigate).toHaveBeenCalledTimes(1);
});

// The addresses have more than 22,500 and 24,000 characters, made of thousands of small
// parameters. Both must be dropped before anything is opened or reported.
test('ignores links that would keep the program busy', async () => {
  const address = `https://particuliers.bank.test/?${'a=http:b&'.repeat(2500)}`;
  await followLink(address);
  await followLink(`zqaction://donner-mon-avis?${'a=1&'.repeat(6000)}`);
  expect([navigate.mock.calls, jest.mocked(trackDeeplink).mock.calls]).toEqual([[], []]);
});

test('ends an expired session before it follows a link, and a second link waits for that too', async () => {
  createRootStore();
  // The promise runs its function at once, so `endSession` is already the real resolver when it is
  // called below. Until then, the read of the cookies stays open and holds up the end of the
  // session.
  let endSession = () => {};
  const cookiesRead = new Promise<[]>((resolve) => {
    endSession = () => resolve([]);
  });
  jest.spyOn(cookies, 'read').mockReturnValueOnce(cookiesRead);
  SessionManager.lastBackgroundTimeInMs = Date.now() - 600_000;
  // Both links start before either is awaited. The first one ends the session, so the second finds
  // no expired time, and there is just one reset of the stack. The scheme in capitals must work as
  // well.
  const followed = [followLink('ZQACTION://vigilo'), followLink('zqaction://donner-mon-avis')];
  expect(dispatch.mock.calls).toMatchObject([
    [{ type: 'RESET', payload: { routes: [{ name: 'AppEntryLoading' }] } }],
  ]);
  expect(SessionManager.hasLastBackgroundTimeExpired()).toBe(false);
  // Lets all promises that are ready go on first. If a link didn't wait for the cookies, it would
  // have navigated by now.
  await new Promise((resolve) => setTimeout(resolve));
  expect(navigate).not.toHaveBeenCalled();

  endSession();
  await Promise.all(followed);
  expect(navigate.mock.calls.map(([name]) => name)).toEqual(['OOBSDK/ENTRY', 'ReportFeedback']);
});

// The first hook is unmounted at once and a second one mounted, as when the screens are drawn
// again. Both are given the same initial link, but only one navigation may follow. After
// `forgetStart`, the next initial link counts as new, and `slice(1)` skips the call that was
// already checked.
test('follows the link that opened a window only once, even if the screens are drawn again', async () => {
  const opened = jest.spyOn(incomingLinks, 'getInitialLink').mockResolvedValue('zqaction://donner-mon-avis');
  renderHook(useIncomingLinks).unmount();
  const { unmount } = renderHook(useIncomingLinks);
  await waitFor(() => expect(navigate.mock.calls).toEqual([['ReportFeedback', {}]]));

  unmount();
  forgetStart();
  opened.mockResolvedValue('zqaction://vigilo');
  renderHook(useIncomingLinks);
  await waitFor(() => expect(navigate.mock.calls.slice(1)).toEqual([['OOBSDK/ENTRY', {}]]));
});

// The kit throws on each link it is given. On the second call, that error must be recorded without
// keeping the settings from opening.
test('opens the phone’s settings and records a failed kit only if the application was already running', async () => {
  jest.spyOn(sessionReplay, 'handleLink').mockImplementation(() => {
    throw new Error('no kit');
  });
  const record = jest.spyOn(crashlytics, 'recordError').mockImplementation();
  const link = 'zqaction://reglages/notifications';
  await followLink(link, { isStart: true });
  expect([jest.mocked(openNotificationSettings).mock.calls, record.mock.calls]).toEqual([[], []]);
  await followLink(link);
  expect(openNotificationSettings).toHaveBeenCalledTimes(1);
  expect(record).toHaveBeenCalledWith(new Error('no kit'), 'linking#csLinkingEvent');
});
