import { Base64, ReactNavigationHelper, storage } from '@zq/core';
import {
  clearAllStorage,
  createProfile,
  getCurrentProfile,
  resetCurrentProfile,
  setupProfiles,
  switchToProfile,
} from '@zq/multi-profile';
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
const { Global, User } = storage;

let opened: unknown[][];

beforeEach(async () => {
  connectToBank();
  createRootStore();
  clearAllStorage();
  resetCurrentProfile();
  User.clearAll();
  Global.clearAll();
  registerScreens(redirectScreens);
  registerSessionAwareRedirectRoute(Routes.SessionAwareRedirect);
  opened = [];
  jest.spyOn(ReactNavigationHelper, 'navigate').mockImplementation((...place) => void opened.push(place));
});

const encode = (code: string) => Base64.encode(JSON.stringify({ DEB_idview: code }));
const linkTo = (code: string) => `zqaction://${encode(code)}`;
const trackedLink = `https://applink.particuliers.bank.test/icd/smu/redirect-public.html?b64e4000_applink=${encode('KWB')}&cl2000_weblink=x`;

/** Paul, who was there first, and Claire, who is in use. */
const addCustomers = async () => {
  User.setItem('idStat', 'paul');
  User.setItem('seaId', 'phone of paul');
  await setupProfiles(SITE);
  await switchToProfile(createProfile('Claire'), SITE);
  User.setItem('idStat', 'claire');
};

const receive = async (notification: Partial<ReceivedNotification>) => {
  await handlePushNotification({ data: {}, userInteraction: true, finish: () => {}, ...notification });
  // A link waits for the end of a former session.
  await new Promise((resolve) => setTimeout(resolve));
};

const tapNews = (link: string | undefined, customId?: string, isRecord = false) => {
  const block = { l: link };
  return receive({ data: { 'com.batch': isRecord ? block : JSON.stringify(block), customId } });
};

/** The name of the customer whom the entry screen is told to bring in, and the code of the place. */
const entered = () =>
  opened.map(([, params]) => {
    const { redirectRoute, redirectParams, redirectPayload } = params as {
      redirectRoute?: string;
      redirectParams?: { profile: { label: string }; debranchement: { DEB_idview: string } };
      redirectPayload?: { DEB_idview: string };
    };
    return redirectParams
      ? [redirectRoute, redirectParams.profile.label, redirectParams.debranchement.DEB_idview]
      : [redirectPayload?.DEB_idview];
  });

test('a tap that starts the program waits until the stored data are up to date', async () => {
  await addCustomers();
  const approval = receive({ data: { transactionRequesterId: '1', seaId: 'phone of paul' } });
  const news = tapNews(linkTo('CRT'), 'paul');
  await new Promise((resolve) => setTimeout(resolve, 20));
  expect(opened).toEqual([]);
  Global.setReady(true);
  User.setReady(true);
  await Promise.all([approval, news]);
  expect(opened).toHaveLength(2);
});

test('a push that names no category has one with a French name', () => {
  jest.spyOn(notifications, 'configure').mockReturnValue();
  const create = jest.spyOn(notifications, 'createChannel').mockReturnValue();
  configurePushNotification();
  expect(create.mock.calls).toEqual([
    [expect.objectContaining({ id: 'channelIdZQ', name: 'Notifications ZQ' })],
    [
      expect.objectContaining({
        id: 'expo_notifications_fallback_notification_channel',
        name: 'Autres notifications ZQ',
      }),
    ],
  ]);
});

test('an approval that arrives is announced once; its tap opens it for the customer whom it names', async () => {
  await addCustomers();
  const post = jest.spyOn(notifications, 'post').mockResolvedValue();
  const data = { transactionRequesterId: '12', seaId: 'phone of paul', message: 'À valider' };
  await receive({ data, userInteraction: false });
  expect(post.mock.calls).toEqual([
    [expect.objectContaining({ message: 'À valider', channelId: 'channelIdZQ', userInfo: data })],
  ]);
  expect(opened).toEqual([]);

  await receive({ userInfo: data });
  await receive({ userInfo: { ...data, seaId: undefined } });
  expect(entered()).toEqual([['AppEntryLoading', 'Identifiant 1', 'OOBVO'], ['OOBVO']]);
  expect(opened[1]).toMatchObject([
    'SessionAwareRedirect',
    { redirectPayload: { DEB_viewParams: { transactionId: '12' } } },
  ]);
});

test.each<[string, Parameters<typeof tapNews>, unknown[], boolean]>([
  [
    'for a stored customer enters as them',
    [linkTo('CRT'), 'paul'],
    [['AppEntryLoading', 'Identifiant 1', 'CRT']],
    false,
  ],
  ['on an iPhone too', [linkTo('CRT'), 'paul', true], [['AppEntryLoading', 'Identifiant 1', 'CRT']], false],
  [
    'for the customer in use enters anew',
    [linkTo('CRT'), 'claire'],
    [['AppEntryLoading', 'Claire', 'CRT']],
    false,
  ],
  ['for a stranger opens its place here', [linkTo('CRT'), 'nobody'], [['CRT']], true],
  ['for nobody changes no customer', [linkTo('CRT')], [['CRT']], true],
  ['without a link opens nothing', [undefined, 'paul'], [], true],
  ['with an unknown place changes no customer', [linkTo('NOWHERE'), 'paul'], [], false],
  ['with an unknown place opens nothing', [linkTo('NOWHERE'), 'nobody'], [], true],
])('news %s', async (_case, news, places, isEnrolmentDue) => {
  await addCustomers();
  Global.setItem('shouldEnrollUsersPush', false);
  // Has no identifier.
  await switchToProfile(createProfile('Inconnu'), SITE);
  await switchToProfile({ localId: '1', label: 'Claire' }, SITE);
  await tapNews(...news);
  expect(entered()).toEqual(places);
  expect(Global.getItem('shouldEnrollUsersPush')).toBe(isEnrolmentDue);
});

test('a tracking link opens its place right after the change of customer', async () => {
  await addCustomers();
  const leave = jest.spyOn(ReactNavigationHelper, 'dispatch').mockImplementation();
  await tapNews(trackedLink, 'paul');
  expect(getCurrentProfile()?.label).toBe('Identifiant 1');
  // Claire's screens must not lie beneath.
  expect(leave).toHaveBeenCalledWith(expect.objectContaining({ type: 'RESET' }));
  expect(opened).toEqual([[Routes.Kwibo, undefined]]);
});

const ownCampaign = { src_campaign: 'push' };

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
    const link = trackedLink.replace(/x$/, encodeURIComponent('https://bank.test/?cl500_campaign=link'));
    await receive({ data: { 'com.batch': JSON.stringify({ l: link }), customId, xtor } });
    expect(report.mock.calls).toEqual([['DeeplinkXtor', expect.objectContaining(ownCampaign)]]);
  },
);

test('what only arrives, and what cannot be read, opens nothing', async () => {
  await receive({ data: { 'com.batch': JSON.stringify({ l: linkTo('CRT') }) }, userInteraction: false });
  await receive({ data: { 'com.batch': '{oops' } });
  await receive({ data: { other: 'sender' } });
  expect(opened).toEqual([]);
});
