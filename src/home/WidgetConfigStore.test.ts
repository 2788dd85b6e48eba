/*
 * Checks which widgets the store shows and what it saves, using the real storage module and a
 * replaced source of customer tiers. `open` plays one start of the home page: it restores a saved
 * order and then handles the accounts. Since `open` leaves the storage alone, calling it twice in
 * a test acts as two sessions of the same customer.
 */
import { ProfileTier, storage } from '@zq/core';
import type { Prestation, PrestationType } from '@/accounts/prestation';
import { remoteConfig } from '@/shared/remote-config';
import { WidgetConfigStore } from './WidgetConfigStore';
import { WidgetId, widgetConfiguration } from './widgetConfiguration';

/**
 * Read anew at each call of `getProfilTiers`, so a test changes the customer's tiers by assigning
 * this variable.
 */
let tiers: Record<string, string>;

storage.User.setUserInfoModule({
  setUserRights: () => {},
  getUserRights: () => [],
  setProfilTiers: () => {},
  getProfilTiers: () => tiers,
});

const PRIVATE_BANKING = { [ProfileTier.PROFILE_PB1]: 'true' };

beforeEach(() => {
  tiers = {};
  storage.User.clearAll();
});

/**
 * Accounts with nothing but their type, the one field that the store reads from them.
 */
const holding = (...familles: PrestationType[]) =>
  familles.map((typePrestation) => ({ typePrestation }) as Prestation);
const labelsOf = (store: WidgetConfigStore) => store.userWidgets.map(({ label }) => label);
const saved = () => [
  storage.User.getItem('widgetOrder'),
  storage.User.getItem('prestationWidgetConfigDisplayedHash'),
];
const widget = (type: keyof typeof WidgetId) => widgetConfiguration.find((row) => row.type === type)!;

/** Returns a store as it is once the home page has loaded. */
const open = async (...familles: PrestationType[]) => {
  const store = new WidgetConfigStore();
  await store.initializeUserWidgets();
  await store.initializeWidgetsOnAccountsSuccess(holding(...familles));
  return store;
};

const DEFAULTS = ['Assurer', 'Parrainage', 'Cashback', 'Wero', 'Carbo'];
const FIRST = 'Mes comptes bancaires';

describe('the first list of a customer', () => {
  // The columns are the tiers, the products held, the expected labels and the saved fingerprint. A
  // product without a widget leaves no trace in the fingerprint: `EPARGNE_A_TERME` adds nothing to
  // 0,1,4, and savings add nothing to 0,4 at the private bank. A widget that is both a product and
  // a default appears once.
  test.each<[string, Record<string, string>, PrestationType[], string[], string]>([
    ['without accounts', {}, [], [FIRST, 'Épargner', ...DEFAULTS], '0'],
    ['with savings', {}, ['COMPTE_A_VUE', 'COMPTE_EPARGNE'], [FIRST, 'Épargner', ...DEFAULTS], '0,1'],
    [
      'with a loan',
      {},
      ['PRET', 'COMPTE_A_VUE', 'COMPTE_EPARGNE', 'EPARGNE_A_TERME'],
      [FIRST, 'Épargner', 'Emprunter', ...DEFAULTS],
      '0,1,4',
    ],
    ['in Monaco', { HI404: 'true' }, ['COMPTE_A_VUE'], [FIRST, 'Épargner', ...DEFAULTS.slice(0, -1)], '0'],
    [
      'of the private bank',
      PRIVATE_BANKING,
      ['COMPTE_A_VUE', 'COMPTE_EPARGNE', 'PRET'],
      [
        FIRST,
        'Emprunter',
        'Investir',
        'Assurer',
        'Parrainage',
        'Gestion conseil',
        'Gestion déleguée',
        'Cashback',
        'Pelagio',
        'Patrimoine',
        'Comptes externes',
        'Wero',
      ],
      '0,4',
    ],
  ])('%s', async (_, customerTiers, familles, labels, fingerprint) => {
    await remoteConfig.setDefaults({ external_account_enabled: true });
    tiers = customerTiers;
    const store = await open(...familles);

    expect(labelsOf(store)).toEqual(labels);
    expect(store.isLoading).toBe(false);
    expect(saved()).toEqual([store.currentWidgetOrder, fingerprint]);
  });
});

test('keeps the customer’s own order after the session, and replaces it if their products change', async () => {
  const store = await open('COMPTE_A_VUE', 'COMPTE_EPARGNE');
  store.removeWidget(widget('PARRAINAGE'));
  store.addWidget(widget('BOURSE'));
  const labels = [FIRST, 'Épargner', 'Assurer', 'Cashback', 'Wero', 'Carbo', 'Bourse'];
  expect(labelsOf(store)).toEqual(labels);
  expect(store.availableWidgets.map(({ label }) => label)).toEqual(['Parrainage', 'Emprunter', 'JOVIX']);
  // Third in the list, at index 2, so the position is 3. The loan below isn't in the list:
  // `indexOf` gives -1, and the position becomes 0.
  expect(store.getCurrentWidgetPosition(WidgetId.ASSURANCE)).toBe(3);
  expect(store.getCurrentWidgetPosition(WidgetId.PRET)).toBe(0);

  // A new store knows the order only from the storage. The same products give the fingerprint 0,1
  // again, so the saved order stands.
  expect(labelsOf(await open('COMPTE_A_VUE', 'COMPTE_EPARGNE'))).toEqual(labels);

  // The loan turns the fingerprint into 0,1,4. The new list brings back the removed Parrainage and
  // drops the added Bourse.
  expect(labelsOf(await open('COMPTE_A_VUE', 'COMPTE_EPARGNE', 'PRET'))).toEqual([
    FIRST,
    'Épargner',
    'Emprunter',
    ...DEFAULTS,
  ]);
  // The first seven ids come from the first list, 9 from the added Bourse and 4 from the loan. The
  // 3 of Parrainage stays although it was removed in between.
  expect(storage.User.getItem('widgetHistory')).toEqual([0, 1, 2, 3, 5, 8, 14, 9, 4]);
});

test('replaces the widgets of the private bank if the customer leaves it, and keeps the place of savings', async () => {
  storage.User.setItem('widgetOrder', [8, 6, 1, 0]);
  tiers = PRIVATE_BANKING;
  const store = new WidgetConfigStore();
  await store.initializeUserWidgets();
  expect(labelsOf(store)).toEqual(['Wero', 'Pelagio', 'Investir', FIRST]);

  tiers = {};
  // Without the reset the list wouldn't be empty, and `initializeUserWidgets` would return at
  // once.
  store.reset();
  await store.initializeUserWidgets();
  // Id 6 is no longer available and drops out. Id 1 stands for Investir at the private bank and
  // for Épargner elsewhere, so its place is kept. The restored order is saved at once, as the next
  // check shows.
  expect(labelsOf(store)).toEqual(['Wero', 'Épargner', FIRST]);
  expect(storage.User.getItem('widgetOrder')).toEqual([8, 1, 0]);
});

test.each<[string, unknown[], string[]]>([
  ['reads the ids that an earlier version stored as texts', ['3', '0'], ['Parrainage', FIRST]],
  ['builds a new list if the stored one lacks the accounts', [3, 5], [FIRST, 'Épargner', ...DEFAULTS]],
])('%s', async (_, order, labels) => {
  storage.User.setItem('widgetOrder', order as number[]);
  // Matches a customer with just a current account, so the fingerprint gives no cause for a new
  // list. In the second row the cause is the missing id 0.
  storage.User.setItem('prestationWidgetConfigDisplayedHash', '0');
  const store = await open('COMPTE_A_VUE');
  expect(labelsOf(store)).toEqual(labels);
  expect(storage.User.getItem('widgetOrder')).toEqual(store.currentWidgetOrder);
});

test('shows the default widgets if the accounts fail, and builds the list from the next answer', async () => {
  const store = new WidgetConfigStore();
  await store.initializeUserWidgets();
  expect(store.isLoading).toBe(true);
  await store.initializeWidgetsOnAccountsFailure();
  // The defaults are shown, but neither an order nor a fingerprint is stored. That is why the next
  // answer still builds a list.
  expect([store.isLoading, labelsOf(store), saved()]).toEqual([
    false,
    [FIRST, 'Épargner', ...DEFAULTS],
    [null, null],
  ]);

  // Widgets of products go before the defaults, so with a loan alone Emprunter comes ahead of the
  // accounts.
  await store.initializeWidgetsOnAccountsSuccess(holding('PRET'));
  expect(labelsOf(store)).toEqual(['Emprunter', FIRST, 'Épargner', ...DEFAULTS]);
});

test('drops the result of a check that was started for a former customer', async () => {
  const store = new WidgetConfigStore();
  // Runs up to its first `await` and has by then noted the current customer. The reset puts
  // another object in place, so the comparison after the checks fails and nothing is shown or
  // saved.
  const late = store.initializeWidgetsOnAccountsSuccess(holding('PRET'));
  store.reset();
  await late;
  expect([labelsOf(store), store.isLoading, saved()]).toEqual([[], true, [null, null]]);
});
