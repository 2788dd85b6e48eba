/*
 * Sends pushes through the real handlers and checks which places they open, and for whom. Storage,
 * profiles and link parsing do their work, while navigation is replaced by a recorder, so a test
 * compares a list of requested places instead of rendered screens. Many tests first add two
 * customers, Paul and Claire, with Claire as the current one. A push for Paul therefore shows
 * whether the customer changes, and one for nobody known shows whether Claire stays.
 */
import { Base64, Deferred, ReactNavigationHelper, storage } from '@zq/core';
import {
  clearAllStorage,
  createProfile,
  getCurrentProfile,
  resetCurrentProfile,
  setupProfiles,
  switchToProfile,
} from '@zq/multi-profile';
import { OobSDKWrapper } from '@zq/oob-sdk';
import { notifications, type ReceivedNotification } from '@zq/platform';
import { registerSessionAwareRedirectRoute } from '@/links/arrival';
import { registerScreens } from '@/links/redirect';
import { redirectScreens } from '@/links/redirectScreens';
import { AnalyticsService } from '@/shared/analytics';
import { Routes } from '@/shared/navigation/routes';
import { connectToBank } from '../../../sandbox/testing';
import { createRootStore } from '../store/RootStore';
import { configurePushNotification } from './configurePushNotification';
import { handlePushNotification } from './handlePushNotification';

const SITE = 'https://bank.test';
const DONE = { sdkReturnCode: '00', sdkReturnLabel: 'OK' };
const { Global, User } = storage;

let opened: unknown[][];

beforeEach(async () => {
  connectToBank();
  createRootStore();
  clearAllStorage();
  resetCurrentProfile();
  User.clearAll();
  Global.clearAll();
  // The handlers await isReady() of both stores before they look for a profile, so both are marked
  // as ready after they are emptied.
  Global.setReady(true);
  User.setReady(true);
  registerScreens(redirectScreens);
  registerSessionAwareRedirectRoute(Routes.SessionAwareRedirect);
  opened = [];
  // Keeps the arguments of each call, so an entry is [route, params]. Nothing is really opened,
  // and the list starts empty in each test.
  jest.spyOn(ReactNavigationHelper, 'navigate').mockImplementation((...place) => void opened.push(place));
});

afterEach(() => jest.restoreAllMocks());

const encode = (code: string) => Base64.encode(JSON.stringify({ DEB_idview: code }));
const linkTo = (code: string) => `zqaction://${encode(code)}`;
const trackedLink = `https://applink.particuliers.bank.test/icd/smu/redirect-public.html?b64e4000_applink=${encode('KWB')}&cl2000_weblink=x`;

/** Adds Paul, then Claire, who becomes the current customer. */
const addCustomers = async () => {
  User.setItem('idStat', 'paul');
  User.setItem('seaId', 'phone of paul');
  // Turns the values stored so far into the first profile. Paul gave no name, so the tests see him
  // as "Identifiant 1".
  await setupProfiles(SITE);
  await switchToProfile(createProfile('Claire'), SITE);
  // Written after the switch, so that the identifier belongs to Claire and Paul keeps his own.
  User.setItem('idStat', 'claire');
};

const receive = async (notification: Partial<ReceivedNotification>) => {
  // Without other values, this is a tap on a push with empty data. The fields of the given
  // notification replace these defaults.
  await handlePushNotification({ data: {}, userInteraction: true, finish: () => {}, ...notification });
  // Links wait until a former session has ended.
  await new Promise((resolve) => setTimeout(resolve));
};

const tapNews = (link: string | undefined, customId?: string, isRecord = false) => {
  const block = { l: link };
  // Android delivers the block as a JSON text, an iPhone as a record. If the link is undefined,
  // the JSON text becomes {}, which is a readable block without a link.
  return receive({ data: { 'com.batch': isRecord ? block : JSON.stringify(block), customId } });
};

/**
 * Returns the code of each opened place. If the entry screen must change the customer first, its route and
 * their name stand before the code.
 */
const entered = () =>
  opened.map(([, params]) => {
    const { redirectRoute, redirectParams, redirectPayload } = params as {
      redirectRoute?: string;
      redirectParams?: { profile: { label: string }; debranchement: { DEB_idview: string } };
      redirectPayload?: { DEB_idview: string };
    };
    // A place for a known profile travels in redirectParams, one for the current customer in
    // redirectPayload. So a tap for Claire gives ['AppEntryLoading', 'Claire', 'CRT'], and one for
    // a stranger gives ['CRT'].
    return redirectParams
      ? [redirectRoute, redirectParams.profile.label, redirectParams.debranchement.DEB_idview]
      : [redirectPayload?.DEB_idview];
  });

test('a tap that starts the program waits until the stored data are up to date', async () => {
  await addCustomers();
  // One promise holds back both stores, so the test decides when the update ends.
  const update = new Deferred<boolean>();
  jest.spyOn(Global, 'isReady').mockReturnValue(update.promise);
  jest.spyOn(User, 'isReady').mockReturnValue(update.promise);
  const approval = receive({ data: { transactionRequesterId: '1', seaId: 'phone of paul' } });
  const news = tapNews(linkTo('CRT'), 'paul');
  // Gives a handler that doesn't wait enough time to open its place, which the next check would
  // then notice.
  await new Promise((resolve) => setTimeout(resolve, 20));
  expect(opened).toEqual([]);
  update.resolve(true);
  await Promise.all([approval, news]);
  expect(opened).toHaveLength(2);
});

test('notifications have a category with a French name', () => {
  jest.spyOn(notifications, 'configure').mockReturnValue();
  const create = jest.spyOn(notifications, 'createChannel').mockReturnValue();
  configurePushNotification();
  expect(create.mock.calls).toEqual([
    [expect.objectContaining({ id: 'channelIdZQ', name: 'Notifications ZQ' })],
  ]);
});

test('reports the push token to the approval server only if it is new', async () => {
  User.setItem('seaId', 'phone of paul');
  jest.spyOn(notifications, 'createChannel').mockReturnValue();
  // Plays the part of the library and reports five tokens in a row, before the first of them has
  // been handled.
  jest.spyOn(notifications, 'configure').mockImplementation(({ onRegister }) =>
    // The system's answer and its listener report the same token.
    ['first', 'first', 'second', 'second', 'first'].forEach(onRegister),
  );
  const report = jest.spyOn(OobSDKWrapper, 'notifyOOB').mockResolvedValue(DONE);
  configurePushNotification();
  await new Promise((resolve) => setTimeout(resolve));
  // The update remembers just the latest token. The repeats are dropped, but "first" is reported
  // again after "second", because by then it differs from the known one.
  expect(report.mock.calls.map(([, token]) => token)).toEqual(['first', 'second', 'first']);
  expect(Global.getItem('pushToken')).toBe('first');
});

test('announces an approval when it arrives, and opens it after a tap for the customer whom it names', async () => {
  await addCustomers();
  const post = jest.spyOn(notifications, 'post').mockResolvedValue();
  const data = { transactionRequesterId: '12', seaId: 'phone of paul', message: 'À valider' };
  // Fills the cache with an old answer, so that the check below can tell whether the arrival
  // emptied it.
  OobSDKWrapper.cache.getProfiles = DONE;
  await receive({ data, userInteraction: false });
  // The next page asks again what waits, and offers it.
  expect(OobSDKWrapper.cache.getProfiles).toBeUndefined();
  expect(post.mock.calls).toEqual([
    [expect.objectContaining({ message: 'À valider', channelId: 'channelIdZQ', userInfo: data })],
  ]);
  // An approval that has merely arrived posts a notification and leaves the customer on their
  // page.
  expect(opened).toEqual([]);

  // A tap on the application's own notification brings the payload back in userInfo, while data
  // stays empty.
  await receive({ userInfo: data });
  // Without a seaId no profile is found, so the approval opens for the current customer instead of
  // being dropped.
  await receive({ userInfo: { ...data, seaId: undefined } });
  expect(entered()).toEqual([['AppEntryLoading', 'Identifiant 1', 'OOBVO'], ['OOBVO']]);
  // The payload's transactionRequesterId, here 12, reaches the approval page under the name
  // transactionId.
  expect(opened[1]).toMatchObject([
    'SessionAwareRedirect',
    { redirectPayload: { DEB_viewParams: { transactionId: '12' } } },
  ]);
});

test.each<[string, Parameters<typeof tapNews>, unknown[], boolean]>([
  [
    'for a stored customer opens for them',
    [linkTo('CRT'), 'paul'],
    [['AppEntryLoading', 'Identifiant 1', 'CRT']],
    false,
  ],
  [
    'on an iPhone opens for its customer, too',
    [linkTo('CRT'), 'paul', true],
    [['AppEntryLoading', 'Identifiant 1', 'CRT']],
    false,
  ],
  [
    'for the current customer starts again from the entry screen',
    [linkTo('CRT'), 'claire'],
    [['AppEntryLoading', 'Claire', 'CRT']],
    false,
  ],
  ['for a stranger opens its place for the current customer', [linkTo('CRT'), 'nobody'], [['CRT']], true],
  ['for nobody in particular changes no customer', [linkTo('CRT')], [['CRT']], true],
  ['without a link opens nothing', [undefined, 'paul'], [], true],
  ['with an unknown place changes no customer', [linkTo('NOWHERE'), 'paul'], [], false],
  ['with an unknown place opens nothing', [linkTo('NOWHERE'), 'nobody'], [], true],
])('news %s', async (_case, news, places, isEnrolmentDue) => {
  await addCustomers();
  // The handler sets this flag to true if the push has no known customer or no link, and otherwise
  // leaves it alone. It starts as false, so that a true at the end comes from this push.
  Global.setItem('shouldEnrollUsersPush', false);
  // This customer has no identifier.
  await switchToProfile(createProfile('Inconnu'), SITE);
  // Claire becomes the current customer again. The profile without an identifier stays stored, so
  // a push without a customId must not be matched with it.
  await switchToProfile({ localId: '1', label: 'Claire' }, SITE);
  await tapNews(...news);
  // With an unknown place, the handler stops before it changes the customer, so even a push for
  // Paul leaves the list empty.
  expect(entered()).toEqual(places);
  expect(Global.getItem('shouldEnrollUsersPush')).toBe(isEnrolmentDue);
});

test('a tracking link opens its place right after the change of customer', async () => {
  await addCustomers();
  // startAnew resets the navigation by a dispatch. No navigator is mounted here, so the action is
  // captured instead.
  const leave = jest.spyOn(ReactNavigationHelper, 'dispatch').mockImplementation();
  await tapNews(trackedLink, 'paul');
  expect(getCurrentProfile()?.label).toBe('Identifiant 1');
  // Claire's screens must not stay below the new place.
  expect(leave).toHaveBeenCalledWith(expect.objectContaining({ type: 'RESET' }));
  // A tracking link skips the entry screen. The profile has already been switched, so the route of
  // the place itself is opened, without params.
  expect(opened).toEqual([[Routes.Kwibo, undefined]]);
});

const ownCampaign = { src_campaign: 'push' };

// The campaign can arrive as a record or as a JSON text, and both must lead to the same report.
// The first two cases cover the paths without and with a change of customer.
test.each([
  ['for a stranger', 'nobody', ownCampaign],
  ['for a stored customer', 'paul', ownCampaign],
  ['on Android', 'paul', JSON.stringify(ownCampaign)],
])(
  "the push's own campaign is reported once, not that of its tracking link: %s",
  async (_case, customId, xtor) => {
    await addCustomers();
    jest.spyOn(ReactNavigationHelper, 'dispatch').mockImplementation();
    const report = jest.spyOn(AnalyticsService, 'trackScreen').mockClear().mockResolvedValue();
    // Replaces the last character of the link by an encoded web address that carries a campaign
    // named "link". If that one were reported, the comparison with "push" would fail.
    const link = trackedLink.replace(/x$/, encodeURIComponent('https://bank.test/?cl500_campaign=link'));
    await receive({ data: { 'com.batch': JSON.stringify({ l: link }), customId, xtor } });
    // Comparing the whole list of calls also proves that there was one report, not one for the
    // push and another for its link.
    expect(report.mock.calls).toEqual([['DeeplinkXtor', expect.objectContaining(ownCampaign)]]);
  },
);

test('opens nothing for pushes that have only arrived, or that can’t be read', async () => {
  // The engagement service displays its pushes itself, so without a tap the handler returns before
  // it reads the link.
  await receive({ data: { 'com.batch': JSON.stringify({ l: linkTo('CRT') }) }, userInteraction: false });
  // A block that isn't valid JSON gives no record, and the handler ends before it touches the flag
  // or looks for a profile.
  await receive({ data: { 'com.batch': '{oops' } });
  // Data with neither the service's block nor a transactionRequesterId match no sender and are
  // ignored, even after a tap.
  await receive({ data: { other: 'sender' } });
  expect(opened).toEqual([]);
});
