/*
 * Checks which screen each kind of account opens and what is requested on the way. The table and
 * the remote configuration test look only at the navigation target. The last two tests press
 * accounts of a signed-in sandbox customer and record the state of the store at the moment of
 * navigation, which shows whether the request came first.
 */
import { RemoteData } from '@zq/core';
import { createRootStore } from '@/app/store/RootStore';
import { remoteConfig } from '@/shared/remote-config';
import { connectToBank } from '../../sandbox/testing';
import { buildNavigationDataForPrestation, navigateToAccountDetails } from './accountNavigation';
import type { Prestation, PrestationType } from './prestation';

/**
 * Each id has its own value, so a target that passes the wrong one fails the comparison.
 */
const ids = {
  id: 'id',
  idTechnique: 'technique',
  idTechniquePourMobile: 'mobile',
  idTechniquePourMobileBase64: 'mobile64',
};

/**
 * Builds the target for an account and unwraps it to `[screen, params]`, or undefined if the
 * account has no page.
 */
const detailOf = (typePrestation: PrestationType, rest: Partial<Prestation>) => {
  const target = buildNavigationDataForPrestation({
    ...ids,
    typePrestation,
    labelToDisplay: '',
    etatPrestation: 'AFFICHE',
    ...rest,
  });
  if (!target) {
    return undefined;
  }
  const { screen, initial, params } = (target.params as { params: Record<string, unknown> }).params;
  // With `initial: false`, React Navigation keeps the first screen of the tab beneath the opened
  // one, so the customer can go back to it.
  expect([target.name, initial]).toEqual(['MainAppSection', false]);
  return [screen, params];
};

const MOBILE = { idTechniquePourMobile: 'mobile' };

/**
 * Expected parameters of the operations page. The account's fields appear twice, once beside the
 * nested screen and once as the parameters of that screen.
 */
const operationsOf = (typePrestation: PrestationType, produitPrestation?: string | null) => {
  const account = { idTechnique: 'technique', ...MOBILE, typePrestation, produitPrestation };
  return { ...account, screen: 'CurrentOperations', params: account };
};

// A row holds the family, the account's fields, the screen and its parameters. Rows for
// `OperationsDetail` leave the parameters to `operationsOf`, and rows without a screen expect no
// page. The `PEA_ESPECES` row also sets `assuranceVie`, to show that the operations page takes
// precedence over the life-insurance page.
test.each<[PrestationType, Partial<Prestation>, ...(string | object | undefined)[]]>([
  ['COMPTE_A_VUE', { produit: 'COMPTE_BANCAIRE' }, 'OperationsDetail'],
  ['COMPTE_EPARGNE', { produit: 'LIVRETA' }, 'OperationsDetail'],
  [
    'COMPTE_EPARGNE',
    { produit: 'LIVRET_EPARGNE_POPULAIRE' },
    'ABMDetails',
    {
      ...MOBILE,
      idTechnique: 'mobile',
      typePrestation: 'COMPTE_EPARGNE',
      produitPrestation: 'LIVRET_EPARGNE_POPULAIRE',
      isFutureOperations: false,
    },
  ],
  ['EPARGNE_FINANCIERE', { produit: 'PEA_ESPECES', assuranceVie: true }, 'OperationsDetail'],
  [
    'EPARGNE_FINANCIERE',
    { assuranceVie: true, regroupementProduits: 'ASSURNO' },
    'AssuranceVieDetail',
    MOBILE,
  ],
  ['EPARGNE_FINANCIERE', { assuranceVie: true, regroupementProduits: 'PRIV' }, 'AssuranceVieDetail', MOBILE],
  [
    'EPARGNE_FINANCIERE',
    { assuranceVie: true, regroupementProduits: 'AUTRE' },
    'DetailBourse',
    { idTechniquePourMobileBase64: 'mobile64' },
  ],
  [
    'EPARGNE_FINANCIERE',
    { produit: 'COUVERTURE_SRD' },
    'ABMDetails',
    { ...MOBILE, idTechnique: MOBILE.idTechniquePourMobile, isFutureOperations: false },
  ],
  ['EPARGNE_A_TERME', { produit: 'PEL' }, 'OperationsDetail'],
  ['EPARGNE_A_TERME', { produit: 'CAT_TROIS_ANS' }, 'PonCatUnavailable', undefined],
  ['EPARGNE_A_TERME', { produit: 'PEP' }, 'SbmRlvDetailPEP', MOBILE],
  ['PRET', { produit: 'PROVISA' }, 'OperationsDetail'],
  ['PRET', { produit: 'COMPTE_FLUVIA' }, 'EspacePrets', undefined],
  ['PRET', {}, 'EspacePrets', undefined],
  ['INVESTISSEMENT', { produit: 'CREDIT_FIDEVA' }, 'OperationsDetail'],
  ['INVESTISSEMENT', { produit: 'AUTRE' }],
  ['COMPTES_EXTERNES', {}],
])('%s %j opens %s', (famille, prestation, ...[screen, params]) => {
  const expected = screen === 'OperationsDetail' ? operationsOf(famille, prestation.produit) : params;
  // Without a screen, the expected value is undefined, as `detailOf` returns it.
  expect(detailOf(famille, prestation)).toEqual(screen && [screen, expected]);
});

test('opens the pages of term deposits and revolving credits if the remote configuration allows it', async () => {
  await remoteConfig.setDefaults({ detail_cat_enabled: true, credit_fluvia_link_enabled: true });
  // The page receives the value of `idTechnique` under the name `idTechniquePourMobile`.
  expect(detailOf('EPARGNE_A_TERME', { produit: 'CAT_GENERAL' })).toEqual([
    'DetailCat',
    { idTechniquePourMobile: 'technique' },
  ]);
  expect(detailOf('PRET', { produit: 'COMPTE_FLUVIA' })).toEqual(['CreditFluvia', { idPrestation: 'id' }]);
  // Clears the defaults again, because the tests below share this configuration.
  await remoteConfig.setDefaults({});
});

test('requests the operations of an account once, before their screen opens, and ends an abandoned search', async () => {
  const bank = connectToBank();
  const customer = bank.signIn('10000001');
  const { accountsStore, operationsStore } = createRootStore();
  await accountsStore.fetchAccounts(true);
  const states: string[] = [];
  // Stands in for the navigation and records the state of the list when the screen would open.
  const navigate = () => states.push(operationsStore.remoteCurrentOperationsList.tag);
  const press = (account: number) =>
    navigateToAccountDetails(accountsStore.allAccounts![account], { navigate });
  // Waits for the list if it is pending, and returns at once otherwise.
  const untilListed = async () => {
    const list = operationsStore.remoteCurrentOperationsList;
    await (RemoteData.isPending(list) && list.promise);
  };

  // The second press on the same account finds its request under way and sends no other. The third
  // switches to another account.
  press(0);
  press(0);
  press(1);
  await untilListed();
  // The list of this account is already loaded, so the screen opens on a success without a new
  // request.
  press(1);
  operationsStore.resetSearch();
  // Leaves a search active, which the next press must end.
  operationsStore.setValuesForSearch(true, true, 'loyer', 'loyer');
  press(0);
  await untilListed();

  expect(states).toEqual([...Array<string>(3).fill('RemotePending'), 'RemoteSuccess', 'RemotePending']);
  expect([operationsStore.isSearchActivated, operationsStore.libelleSearch]).toEqual([false, '']);
  const asked = bank.log('liste-operations-comptabilisees-intradays-authsec.json');
  // Five presses lead to three requests, for accounts 0, 1 and 0. The first account is requested
  // again because the store had moved on to the second.
  expect(asked.map(({ parameters }) => parameters.b64e200_prestationIdTechnique)).toEqual(
    [0, 1, 0].map((place) => customer.accounts[place].technicalId),
  );
});

// This savings book is excluded from the usual operations page, so its request goes to the store
// for older products.
test('requests the operations of an older product before their screen opens', async () => {
  const bank = connectToBank();
  bank.signIn('10000007');
  const { accountsStore, abmOperationsStore } = createRootStore();
  await accountsStore.fetchAccounts(true);
  const book = accountsStore.allAccounts!.find(({ produit }) => produit === 'LIVRET_EPARGNE_POPULAIRE')!;
  const states: string[] = [];
  navigateToAccountDetails(book, { navigate: () => states.push(abmOperationsStore.decryptedOperations.tag) });
  expect(states).toEqual(['RemotePending']);
  // The store is keyed by the mobile id, the one that `useActiveProduct` compares with the id of
  // the screen.
  expect(abmOperationsStore.currentIdPrestationTechnique).toBe(book.idTechniquePourMobile);
});
