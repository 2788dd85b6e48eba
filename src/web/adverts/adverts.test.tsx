/*
 * Runs the advert code against a sandbox bank that logs the requests it gets. The tests cover four
 * things: how the store loads and keeps adverts, which targeting codes go to the ad server, which
 * ids and contents are accepted, and what a press on a banner sets off. `bank` is new for each
 * test, and a test tells it what to answer before a store or banner runs. The press tests write
 * events by name into one array, so they check the order as well as the events.
 */
import cookies from '@preeternal/react-native-cookie-manager';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { AnalyticsContextProvider, TagManagerSdk, type LocalConsent } from '@zq/analytics';
import { themeWrapper } from '@zq/components';
import { ENV, ReactNavigationHelper, RemoteData, SDKContext } from '@zq/core';
import type { ContextType } from 'react';
import { Image, Linking } from 'react-native';
import { registerScreens } from '@/links/redirect';
import { Routes } from '@/shared/navigation/routes';
import { connectToBank } from '../../../sandbox/testing';
import { ReviveBanner } from './banners/ReviveBanner';
import { ReviveNotificationBanner } from './banners/ReviveNotificationBanner';
import { isReviveAdContentValid, type ReviveAd } from './reviveAd';
import { ReviveSdk } from './reviveSdk';
import { ReviveStore } from './ReviveStore';
import { isContentId } from './services';
import { parseTrackData } from './useTrackRevive';
import { PriReviveZoneName } from './zones';

const LIST = 'dca.php';
/**
 * `PRI_HOME_CORE_PAGE` never gets an advert here, so it stands for a zone that the list leaves
 * empty.
 */
const { PRI_HOME, PRI_HOME_CORE_PAGE, PRI_CARTES } = PriReviveZoneName;

let bank: ReturnType<typeof connectToBank>;

beforeEach(async () => {
  bank = connectToBank();
  ReviveSdk.configure({
    zqSiteBaseUrl: ENV.zqSiteBaseUrl,
    zqReviveUrl: ENV.zqReviveUrl,
    webviewLinkRouteName: Routes.GenericWebViewWithNavigationControls,
  });
  // The case without a cookie expects an empty code, so no value from an earlier test may remain.
  await cookies.clearByName(ENV.zqSiteBaseUrl, 'ciblage');
});

describe('the store', () => {
  test('loads one list for zones that appear together, and each advert once', async () => {
    bank.advertise(PRI_HOME, 'tuile');
    bank.advertise(PRI_CARTES, 'bandeau');
    const store = new ReviveStore();
    // Asks for `PRI_HOME` twice at the same moment, and for a zone without an advert. Run twice,
    // it makes eight calls but may cause just three requests: the list, `tuile` and `bandeau`.
    const all = () =>
      Promise.all([PRI_HOME, PRI_HOME, PRI_CARTES, PRI_HOME_CORE_PAGE].map((zone) => store.fetchAds(zone)));
    await all();
    await all();
    expect(bank.log().map(({ path }) => path)).toEqual([
      '/dca/www/liv/dca.php',
      '/dca/tuile',
      '/dca/bandeau',
    ]);
    expect(store.getAd(PRI_HOME)).toMatchObject({ format: '1' });
    // Hiding is kept per zone: `PRI_CARTES` still has its advert. A reset also forgets what was
    // hidden, so the next fetch brings the advert of `PRI_HOME` back.
    store.setAdVisibility(PRI_HOME, false);
    expect(store.getAd(PRI_HOME)).toBeNull();
    expect(store.getAd(PRI_CARTES)).toMatchObject({ format: '3' });
    store.reset();
    await store.fetchAds(PRI_HOME);
    expect(store.getAd(PRI_HOME)).toMatchObject({ format: '1' });
  });

  // The two paths stop the loading at different stages: before the list is known, and after it,
  // while the advert itself is on its way. In both, the reset has to win over the late answer.
  test.each([LIST, 'tuile'])('drops an answer from %s that arrives after a reset', async (path) => {
    bank.advertise(PRI_HOME, 'tuile');
    const store = new ReviveStore();
    const release = bank.hold(path);
    const late = store.fetchAds(PRI_HOME);
    // Gives the fetch time to reach the request that is held. A reset straight after the call
    // could come before any request was under way, and would test something else.
    await new Promise((resolve) => setTimeout(resolve, 20));
    store.reset();
    release();
    await late;
    expect(store.getAd(PRI_HOME)).toBeNull();
    expect(RemoteData.isInitial(store.ads.data)).toBe(true);
  });

  // The description is an object and the label an array, so both are dropped. Format 1 can do
  // without its description and stays usable, while format 3 needs its label and becomes invalid.
  test('leaves out texts of the wrong type, and adverts that need them', async () => {
    const texts = { titleText: 'Titre', descriptionText: 'Texte', labelText: 'Ouvrir', imageUrl: '/a.png' };
    bank.fail('/dca/tuile', {
      body: JSON.stringify({ format: '1', ...texts, descriptionText: { fr: 'Texte' } }),
    });
    bank.fail('/dca/bandeau', { body: JSON.stringify({ format: '3', ...texts, labelText: ['Ouvrir'] }) });
    bank.advertise(PRI_HOME, 'tuile');
    bank.advertise(PRI_CARTES, 'bandeau');
    const store = new ReviveStore();
    await Promise.all([store.fetchAds(PRI_HOME), store.fetchAds(PRI_CARTES)]);
    expect(store.getAd(PRI_HOME)).toEqual({
      format: '1',
      titleText: 'Titre',
      labelText: 'Ouvrir',
      imageUrl: '/a.png',
    });
    expect(isReviveAdContentValid(store.getAd(PRI_CARTES))).toBe(false);
  });

  test('doesn’t load a failed list again until a reset', async () => {
    // The failure is set for one request, so a second try could succeed. The single log entry
    // shows that even another zone doesn't cause one.
    bank.fail(LIST, { raison: 'err_tech', times: 1 });
    const store = new ReviveStore();
    await store.fetchAds(PRI_HOME);
    await store.fetchAds(PRI_CARTES);
    expect(bank.log()).toHaveLength(1);
  });
});

// The cookie holds pairs of code and name, with hyphens between them, and only the codes are sent.
// `%C9` and `%u20AC` are escapes that `decodeURIComponent` rejects. In the last row, the empty
// pieces between hyphens vanish, but `:C3` has an empty code before its colon, which leaves the
// final hyphen.
test.each([
  [undefined, ''],
  ['E1%3A%C9pargne-P3%3APremier', 'E1-P3'],
  ['A1--B2:%u20AC---:C3', 'A1-B2-'],
])('sends the cookie %s to the ad server as "%s"', async (value, code) => {
  if (value) {
    await cookies.set(ENV.zqSiteBaseUrl, { name: 'ciblage', value });
  }
  await new ReviveStore().fetchAds(PRI_HOME);
  const [{ parameters }] = bank.log(LIST);
  // Comparing entries instead of an object also checks the order of the parameters. `znms` names
  // all zones although one was asked for, which lets a single list serve them all.
  expect(Object.entries(parameters)).toEqual([
    ['charset', 'UTF-8'],
    ['segments', ''],
    ['ciblage', code],
    ['marche', 'pri'],
    ['znms', Object.values(PriReviveZoneName).join(':')],
  ]);
});

// Only `PRIVACY_CAT_1` decides: a '1' in another category doesn't make up for a refusal. An
// unanswered question (null) counts as consent, but a choice that can't be read counts as refusal.
test.each<[string, () => Promise<Partial<LocalConsent>>, string]>([
  [
    'sends the codes of a customer who accepts personal adverts',
    async () => ({ PRIVACY_CAT_1: '1' }),
    'E1-P3',
  ],
  [
    'sends no codes if the customer refuses personal adverts',
    async () => ({ PRIVACY_CAT_1: '0', PRIVACY_CAT_4: '1' }),
    '',
  ],
  ['sends the codes of a customer who was never asked', async () => ({ PRIVACY_CAT_1: null }), 'E1-P3'],
  ['sends no codes if the customer’s choice can’t be read', () => Promise.reject(new Error('Too late')), ''],
])('%s', async (_name, consent, code) => {
  jest.spyOn(TagManagerSdk, 'getLocalConsent').mockImplementation(consent as () => Promise<LocalConsent>);
  await cookies.set(ENV.zqSiteBaseUrl, { name: 'ciblage', value: 'E1%3A%C9pargne-P3%3APremier' });
  await new ReviveStore().fetchAds(PRI_HOME);
  expect(bank.log(LIST)[0].parameters.ciblage).toBe(code);
  jest.restoreAllMocks();
});

// Dots are fine inside a name, as in `a..b`, but not as a step to the parent folder. The refused
// spellings matter because URL parsers read `%2e` as a dot, drop tabs, and take a backslash for a
// slash.
test.each([
  ['abc/12.json', true],
  ['a..b', true],
  ['', false],
  [12, false],
  ['../logout.json', false],
  ['x/%2E./%2e%2e/logout.json', false],
  ['..%2flogout.json', false],
  ['.\t./logout.json', false],
  ['..\\logout.json', false],
])('accepts the id %j: %s', (id, isOne) => {
  expect(isContentId(id)).toBe(isOne);
});

// Each format has its own required fields: format 1 a picture and a title, format 3 three texts
// but no picture, format 5 just a picture. `toString` is a name that plain objects inherit, so
// looking up a format must not find it.
test.each([
  [null, false],
  [{ format: 2, imageUrl: 'a.png' }, false],
  [{ format: 'toString' }, false],
  [{ format: '1', imageUrl: 'a.png' }, false],
  [{ format: '1', imageUrl: 'a.png', titleText: 'A' }, true],
  [{ format: '3', titleText: 'A', descriptionText: 'B' }, false],
  [{ format: '3', titleText: 'A', descriptionText: 'B', labelText: 'C' }, true],
  [{ format: '5', imageUrl: 'a.png' }, true],
  [{ format: '6', imageUrl: 'a.png' }, false],
])('%j can be drawn: %s', (ad, isDrawable) => {
  expect(isReviveAdContentValid(ad)).toBe(isDrawable);
});

// Data that is missing, broken or not an object gives empty strings in all fields instead of an
// error. `null` and `"text"` are valid JSON, so catching parse errors alone would not be enough.
test.each([undefined, 'null', '"text"', '{', '{"zone":"a"}'])('reads the analytics data %s', (text) => {
  const zone = text?.includes('zone') ? 'a' : '';
  const rest = { codeCampagne: '', codeCible: '', variant: '', creation: '', format: '', category: '' };
  expect(parseTrackData(text)).toEqual({ ...rest, zone });
});

describe('a press', () => {
  const texts = { titleText: 'Titre', descriptionText: 'Texte', labelText: 'Ouvrir', imageUrl: '/a.png' };
  // Offers all three kinds of target at once, so that a test shows which ones a banner picks. `AD`
  // is the screen that `press` registers.
  const targets = {
    link: '/page',
    redirectPayload: '{"DEB_idview":"AD"}',
    linkNavigator: 'https://ailleurs',
  };
  const { linkNavigator } = targets;

  // Makes each address unique, because one that was opened a moment ago isn't opened again.
  let presses = 0;
  const inBrowser = (ad: ReviveAd) =>
    ad.linkNavigator ? { linkNavigator: `${ad.linkNavigator}#${(presses += 1)}` } : {};

  // Draws the advert, presses its main button and returns the list of events. The callbacks keep
  // writing into that same array, so later events show up in it too.
  const press = (ad: ReviveAd, Banner: typeof ReviveBanner = ReviveBanner) => {
    const address = inBrowser(ad);
    const happened: string[] = [];
    const note = (name: string) => () => happened.push(name);
    registerScreens({
      AD: () => {
        happened.push('place');
        return { screen: Routes.FindAgency };
      },
    });
    jest.spyOn(Image, 'getSize').mockImplementation((_uri, tell) => tell?.(600, 200));
    jest.spyOn(Linking, 'openURL').mockImplementation(async () => void happened.push('browser'));
    // Leaves out `FindAgency`, the screen that `AD` leads to. Otherwise, opening the place would
    // be noted a second time, as a page.
    jest
      .spyOn(ReactNavigationHelper, 'navigate')
      .mockImplementation((name) => name !== Routes.FindAgency && happened.push('page'));
    const Stack = createNativeStackNavigator();
    const context = { userAgent: 'agent', acceptLanguage: 'fr' } as ContextType<typeof SDKContext>;
    render(
      themeWrapper(
        <SDKContext.Provider value={context}>
          <AnalyticsContextProvider
            value={{
              trackClick: { reviveOpenAd: note('told'), reviveHideAd: note('told of closing') },
              trackScreen: { reviveAdImpression: note('shown') },
            }}
          >
            <NavigationContainer>
              <Stack.Navigator>
                <Stack.Screen name="home">
                  {() => <Banner reviveAd={{ ...texts, ...ad, ...address }} hideReviveAd={note('hidden')} />}
                </Stack.Screen>
              </Stack.Navigator>
            </NavigationContainer>
          </AnalyticsContextProvider>
        </SDKContext.Provider>,
      ),
    );
    // Tiles, pictures and the button of a band are labelled differently, hence the three words.
    // The `^` keeps out the cross, whose label `fermer la notification` also contains one of them.
    fireEvent.press(screen.getByRole('button', { name: /^(notification|Publicité|Ouvrir)/ }));
    return happened;
  };

  afterEach(() => jest.restoreAllMocks());

  // The expected events leave out `shown`, which comes from drawing the banner and is added in the
  // comparison.
  test.each<[string, ReviveAd, string[]]>([
    ['a tile follows the first target', { format: '1', ...targets }, ['told', 'page']],
    [
      'a small tile opens its only target in the browser',
      { format: '4', linkNavigator },
      ['told', 'browser'],
    ],
    ['a band follows all targets', { format: '3', ...targets }, ['told', 'page', 'place', 'browser']],
    ['a strip follows all targets', { format: '5', ...targets }, ['told', 'page', 'place', 'browser']],
    [
      'a picture prefers the place, and reports the press after opening it',
      { format: '2', ...targets },
      ['place', 'told'],
    ],
    ['a picture without a place opens the page', { format: '2', link: '/page' }, ['page', 'told']],
    ['a picture never opens the browser', { format: '2', linkNavigator }, []],
    [
      'a picture whose place is unreadable does nothing',
      { format: '2', ...targets, redirectPayload: '{' },
      [],
    ],
  ])('on %s', async (_case, ad, expected) => {
    const happened = press(ad);
    await waitFor(() => expect(happened).toEqual(['shown', ...expected]));
  });

  // `ReviveNotificationBanner` follows the first target of a picture as it does for a tile. So the
  // browser does open here, and the report comes before it, unlike in `ReviveImageBanner`.
  test('on a picture among the alerts acts as on a tile', () => {
    expect(press({ format: '2', linkNavigator }, ReviveNotificationBanner)).toEqual([
      'shown',
      'told',
      'browser',
    ]);
  });

  // `press` has already pressed the tile itself, hence the first `told`. This advert has no
  // target, so nothing opens in between.
  test('on the cross reports the closing, and hides the advert', () => {
    const happened = press({ format: '1' });
    fireEvent.press(screen.getByRole('button', { name: 'fermer la notification' }));
    expect(happened).toEqual(['shown', 'told', 'told of closing', 'hidden']);
    act(() => screen.unmount());
  });
});
