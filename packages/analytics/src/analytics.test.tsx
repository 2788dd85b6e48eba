/*
 * Checks what reaches the tag-management SDK and the bank's cookies when the customer taps, views
 * a screen or answers about consent. Most event tests build their own service from shared tables
 * and read the calls recorded by one spy, which is cleared before each test. The consent tests
 * replace the SDK's answers one by one and restore them at their end, since the SDK object is
 * shared by the whole file. The rest covers the helpers for slugs, partner events, wrapped
 * handlers and the context.
 */
import { renderHook } from '@testing-library/react-native';
import { analytics, remoteConfig, tagManager } from '@zq/platform';
import type { ReactNode } from 'react';
import {
  AnalyticsContextProvider,
  AnalyticsService,
  TagManagerSdk,
  buildWrapTrackClick,
  customSlugify,
  mappedEvent,
  useAnalyticsContext,
  useFirebaseAnalytics,
} from '.';

/**
 * The rows differ on purpose: `env_work: 'mine'` must lose against the service's own value,
 * `close` has no `event`, and `Home` has a placeholder that `Plain` lacks.
 */
const tables = {
  clickBaseEventConfig: {
    discover: { event: 'navigation_click', event_name: 'clic-sur-$label$', env_work: 'mine' },
    close: { event_name: null, page_section: '3' },
  },
  screenBaseEventConfig: {
    Home: { event: 'screen', page_name_concatenation: 'home::$tab$', page_section: '7' },
    Plain: { event: 'screen' },
  },
};

/** Records the events that reach the tag-management SDK. */
const sendEvent = jest.spyOn(TagManagerSdk, 'sendEvent');
/**
 * Reads the calls anew each time, because `mockClear` replaces the array that holds them.
 */
const events = () => sendEvent.mock.calls;

// Forgets the recorded calls but leaves the spy in place.
beforeEach(() => sendEvent.mockClear());

test('a tap sends one event with the base fields, those of the screen and those of its own row', async () => {
  const service = new AnalyticsService('vf-kli', tables);
  service.setCurrentRoute('Home');
  service.updateBaseEvent({ event_name: 'of the base' });
  // Text that fills a placeholder is normalised, so the label becomes `mes_comptes,_l_ete` and the
  // tab `a`. `xtor` fills none and arrives unchanged. The row's `event_name` wins over that of the
  // base and is sent as `event_label`.
  await service.trackClick('discover', 'Home', { label: "Mes Comptes, L'Été", tab: 'A', xtor: 'EPR-É 1' });
  expect(events()).toEqual([
    [
      'navigation_click',
      {
        page_current_route: 'Home',
        page_name_concatenation: 'home::a',
        page_page_section: '7',
        event: 'navigation_click',
        event_label: 'clic-sur-mes_comptes,_l_ete',
        xtor: 'EPR-É 1',
        env_work: 'recette',
      },
    ],
  ]);
});

test('an event with a missing value is dropped, but not the next one', async () => {
  const service = new AnalyticsService('production', tables);
  await service.trackClick('discover');
  await service.trackClick('discover', undefined, { label: undefined });
  // The tap has its label, but `home::$tab$` of the screen lacks a value, and that alone drops the
  // whole event.
  await service.trackClick('discover', 'Home', { label: 'a' });
  await service.trackClick('unknown');
  await service.trackScreen('');
  // Every object inherits `toString`, so this fails if the service looks up a key without checking
  // that the table itself has it.
  await service.trackScreen('toString');
  // `Plain` is complete by itself. A placeholder in the base event is enough to stop it, until the
  // reset below.
  service.updateBaseEvent({ user: '$name$' });
  await service.trackScreen('Plain');
  service.resetBaseEvent();
  expect(events()).toEqual([]);

  await service.trackScreen('Plain');
  // An empty label is a value, unlike an undefined one. `Plain` has no page fields, and their
  // being undefined doesn't drop the event either.
  await service.trackClick('discover', 'Plain', { label: '' });
  await service.trackClick('close');
  expect(events().map(([name, event]) => [name, event.event_label, event.env_work])).toEqual([
    ['screen', '', 'production'],
    ['navigation_click', 'clic-sur-', 'production'],
    ['missing_eventName', '', 'production'],
  ]);
});

test('an event has the route of its own moment, even if the tables load later', async () => {
  let arrive = () => {};
  const service = new AnalyticsService(
    'other',
    () =>
      new Promise((resolve) => {
        // Runs as soon as the service asks for its tables, which `trackScreen` does before it
        // first waits. So `arrive` is already the real function when it is called below.
        arrive = () => resolve(tables);
      }),
  );
  service.setCurrentRoute('Plain');
  const tracked = service.trackScreen('Plain');
  // Changes the route while the event still waits for its tables. The service replaces its base
  // event instead of changing it, so the waiting event keeps `Plain`.
  service.setCurrentRoute('Home');
  arrive();
  await tracked;
  expect(events()[0]?.[1]).toMatchObject({ page_current_route: 'Plain', env_work: 'local' });
});

test('the consent cookies contain the accepted categories, once the customer has answered', async () => {
  expect(await TagManagerSdk.getConsentCookies('.bank.test')).toBeNull();

  const given = jest.spyOn(tagManager, 'isConsentAlreadyGiven').mockResolvedValue(true);
  // Category 2 is exempt and moves to its own part of `TC_PRIVACY`. Category 4A appears in neither
  // list and only decides the last cookie, which leaves `1,3`.
  const accepted = jest
    .spyOn(tagManager, 'getAcceptedCategories')
    .mockResolvedValue(['PRIVACY_CAT_1', 'PRIVACY_CAT_2', 'PRIVACY_CAT_3', 'PRIVACY_CAT_4A']);
  const cookies = await TagManagerSdk.getConsentCookies('.bank.test');
  expect(cookies?.map(({ name, value, domain }) => [name, decodeURIComponent(value), domain])).toEqual([
    ['TC_SDK_ID', '', '.bank.test'],
    ['TC_PRIVACY', '|1,3|2|0', '.bank.test'],
    ['TC_PRIVACY_CENTER', '1,3', '.bank.test'],
    ['TC_PRIVACY_EXEMPT_OUT', 'atinternet_false', '.bank.test'],
  ]);
  // Six calendar months last at least 181 days, so 175 leaves room whatever the day of the test.
  const daysLeft = (Date.parse(cookies?.[0]?.expires ?? '') - Date.now()) / 86_400_000;
  expect(daysLeft).toBeGreaterThan(175);

  accepted.mockResolvedValue([]);
  expect((await TagManagerSdk.getConsentCookies())?.[3]?.value).toBe('atinternet_true');
  given.mockRestore();
  accepted.mockRestore();
});

test('a refusal that could not be saved counts until a later answer is saved', async () => {
  // The store keeps saying yes throughout, so a `0` can only come from the answer that
  // `TagManagerSdk` remembers itself.
  const stored = jest.spyOn(tagManager, 'retrieveInfo').mockResolvedValue('1');
  const given = jest.spyOn(tagManager, 'isConsentAlreadyGiven').mockResolvedValue(true);
  const accepted = jest.spyOn(tagManager, 'getAcceptedCategories').mockResolvedValue(['PRIVACY_CAT_4']);
  const save = jest.spyOn(tagManager, 'saveConsent').mockRejectedValueOnce(new Error('Too late'));
  // Reads the answer in both ways: as the stored value of the category, and as the list in
  // `TC_PRIVACY_CENTER`.
  const known = async () => [
    (await TagManagerSdk.getLocalConsent()).PRIVACY_CAT_4,
    (await TagManagerSdk.getConsentCookies())?.[2]?.value,
  ];
  expect(await known()).toEqual(['1', '4']);
  await expect(TagManagerSdk.saveConsent({ PRIVACY_CAT_4: '0' })).rejects.toThrow('Too late');
  expect(await known()).toEqual(['0', '']);
  save.mockResolvedValueOnce();
  // A successful save also clears the remembered answer, which lives in the module and would
  // otherwise outlast this test.
  await TagManagerSdk.saveConsent({ PRIVACY_CAT_4: '1' });
  expect(await known()).toEqual(['1', '4']);
  [stored, given, accepted, save].forEach((spy) => spy.mockRestore());
});

test.each([
  ['Accueil', 'accueil'],
  ["Découvrir l'épargne : où ?", 'decouvrir-l-epargne-ou'],
  [undefined, ''],
  [12, '12'],
])('converts %s to a slug', (text, slug) => {
  expect(customSlugify(text)).toBe(slug);
});

// `fixed` is left out because it is no placeholder, and `other` because the template doesn't ask
// for it. A missing value becomes an empty text, and the number 2 becomes `'2'`.
test("a partner's event has every value of its template, and no other", () => {
  const template = { partner: '$partner$', page_name: '$page_name$', step: '$step$', fixed: 'x' };
  expect(mappedEvent(template, { partner: 'assur', step: 2, other: 'y' })).toEqual({
    partner: 'assur',
    page_name: '',
    step: '2',
  });
});

test('a wrapped handler reports its tap before it runs', () => {
  const trackClick = jest.fn();
  expect(buildWrapTrackClick(trackClick)('key', 'Home')((a: number) => a + 1)(2)).toBe(3);
  expect(trackClick).toHaveBeenCalledWith('key', 'Home');
});

test('a package can call tracking functions that the application does not have', () => {
  const oobActive = jest.fn();
  const value = { trackScreen: { oobActive, group: { known: 'text' } }, trackClick: {} };
  const wrapper = ({ children }: { children: ReactNode }) => (
    <AnalyticsContextProvider value={value}>{children}</AnalyticsContextProvider>
  );
  const { trackScreen, trackClick } = renderHook(useAnalyticsContext, { wrapper }).result.current;
  trackScreen.oobActive?.('1');
  trackClick.nobodyKnows?.('2');
  // The catalogue's type only knows functions, hence the cast. A group gets a guard of its own, so
  // `neither` can be called, while `known` comes back as the text it is.
  const group = trackScreen.group as unknown as Record<string, () => void>;
  group.neither?.();
  expect(oobActive).toHaveBeenCalledWith('1');
  expect(group.known).toBe('text');
});

test('collects screen views only if both the customer and the bank allow it', async () => {
  const collect = jest.spyOn(analytics, 'setAnalyticsCollectionEnabled');
  const { rerender } = renderHook(useFirebaseAnalytics, { initialProps: { collectionEnabled: true } });
  await remoteConfig.setDefaults({ firebase_analytics_collection_enabled: true });
  rerender({ collectionEnabled: true });
  rerender({ collectionEnabled: false });
  // The first call is false although the customer agrees, because the bank's flag isn't set yet.
  // The second has both, and the third lacks the customer's agreement.
  expect(collect.mock.calls).toEqual([[false], [true], [false]]);
});
