/*
 * Tests `TiersStore` against a simulated bank, and the search, the details and the edit form with
 * plain objects. The store tests begin with `start`, then make the bank fail, hold or lose an
 * answer, and look at the state of the store or at the logged requests. The other tests need no
 * connection: `row` and `detail` fill in the fields that a case doesn't care about.
 */
import { InterruptionServiceError, RemoteData, RequestServiceBase } from '@zq/core';
import { connectToBank } from '../../../../sandbox/testing';
import { beneficiary } from '../../../../sandbox/transfers/Beneficiary';
import type { BeneficiaryDetail, BeneficiaryRow } from '../services/beneficiaries';
import { nameChangedFields, toChange, toFormValues } from './beneficiaryForm';
import { describeBeneficiary } from './describeBeneficiary';
import { searchBeneficiaries } from './searchBeneficiaries';
import { TiersStore } from './TiersStore';

const LIST = 'liste-beneficiaires-authsec.json';
const DELETE = 'supprimer-beneficiaires-authsec.json';

/**
 * Signs a customer in and gives them `count` beneficiaries, from "Voisin 1" upwards. The tools of
 * the connection are returned together with the store, so a test can disturb the same bank that
 * its store talks to.
 */
const start = (count: number) => {
  const connection = connectToBank();
  const customer = connection.signIn('10000002');
  const names = Array.from({ length: count }, (_, place) => `Voisin ${place + 1}`);
  names.forEach((name, place) => {
    // Counting from 10,000 keeps the ending at five digits, so the account numbers are distinct
    // and equally long: place 0 ends in 10000 and place 11 in 10011.
    const account = `145180002800050000${String(10_000 + place)}`;
    connection.bank.world.beneficiaries.add(customer, beneficiary({ name, account }));
  });
  const store = new TiersStore();
  // Gives the loaded names after a success and the tag of the state otherwise, so one comparison
  // covers both.
  const loaded = () =>
    RemoteData.isSuccess(store.beneficiaryList)
      ? store.beneficiaryList.value.beneficiaries?.map(({ nameOfBeneficiary }) => nameOfBeneficiary)
      : store.beneficiaryList.tag;
  return { ...connection, store, names, loaded };
};

test('loads the list page by page up to the last one, and loads a page again if it failed', async () => {
  const { store, names, loaded, fail, log } = start(12);
  await store.fetchMoreBeneficiaryList();
  // Asking for more before there is a first page changes nothing. The list stays in its initial
  // state, which also counts as the last page.
  expect([loaded(), store.isBeneficiaryLastPage, store.vopDisabled]).toEqual(['RemoteInitial', true, false]);

  fail(LIST, { raison: 'err_tech', times: 1 });
  await store.fetchBeneficiaryList();
  expect(loaded()).toBe('RemoteFailure');
  await store.fetchBeneficiaryList();
  // A page holds ten names, so two of the twelve are left for page 2.
  expect([loaded(), store.isBeneficiaryLastPage]).toEqual([names.slice(0, 10), false]);

  fail(LIST, { raison: 'err_tech', times: 1 });
  await store.fetchMoreBeneficiaryList();
  // A failed further page must leave the names of page 1 in place and end the refreshing state, or
  // the customer would lose a list that had already loaded.
  expect([loaded(), store.isBeneficiaryListRefreshing]).toEqual([names.slice(0, 10), false]);
  // Two calls at the same time must share one request. Otherwise page 2 could be added twice.
  await Promise.all([store.fetchMoreBeneficiaryList(), store.fetchMoreBeneficiaryList()]);
  await store.fetchMoreBeneficiaryList();
  expect([loaded(), store.isBeneficiaryLastPage]).toEqual([names, true]);
  // The four requests are the failed and the repeated page 1, then the failed and the repeated
  // page 2. The early call, the second of the parallel calls and the call after the last page send
  // nothing.
  expect(log(LIST).map(({ parameters }) => parameters.an200_page)).toEqual(['1', '1', '2', '2']);
});

test('drops a page that arrives after a reset', async () => {
  const { store, loaded, hold } = start(12);
  await store.fetchBeneficiaryList();
  const release = hold(LIST);
  const more = store.fetchMoreBeneficiaryList();
  // The reset has to come between the request and `release`, because only then does page 2 arrive
  // for a list that no longer exists.
  store.reset();
  release();
  await more;
  expect(loaded()).toBe('RemoteInitial');
});

test.each<[string, (connection: ReturnType<typeof start>) => void, unknown]>([
  [
    'reports a refusal',
    ({ fail }) => fail(DELETE, { raison: 'err_is' }),
    expect.any(InterruptionServiceError),
  ],
  ['reports a deletion as done if only the answer gets lost', ({ loseAnswer }) => loseAnswer(DELETE), 'done'],
  [
    'reports a deletion as done if the connection breaks before the answer',
    ({ loseAnswer }) => loseAnswer(DELETE, { isLineBroken: true }),
    'done',
  ],
  [
    'reports a failure if the answer gets lost and the list fails, too',
    ({ loseAnswer, fail }) => {
      loseAnswer(DELETE);
      // Without the list, nothing can tell whether the deletion took place, so the failure has to
      // stand.
      fail(LIST, { raison: 'err_tech' });
    },
    expect.any(Error),
  ],
  [
    'reports a failure if the list comes without its beneficiaries',
    ({ fail, leaveOut }) => {
      fail(DELETE, { status: 0 });
      // A list without its `beneficiaries` field must not be taken for a list from which the
      // beneficiary has disappeared.
      leaveOut(LIST, 'donnees.beneficiaries');
    },
    expect.any(Error),
  ],
])('%s', async (_, disturb, outcome) => {
  const connection = start(12);
  const { store, bank } = connection;
  // Takes the last of twelve beneficiaries. With ten to a page, a look at page 1 alone wouldn't
  // find them, whether they were deleted or not.
  const { id, iban } = bank.world.beneficiaries.of(bank.world.customer('10000002')!).at(-1)!;
  disturb(connection);
  await store.deleteTiersInter(id, { encryptedId: id, codeAccount: iban });
  const { dataDeleteTiersInter } = store;
  // Turns a failure into its error and any other state into "done", so one column of the table can
  // hold both kinds of outcome.
  expect(RemoteData.isFailure(dataDeleteTiersInter) ? dataDeleteTiersInter.error : 'done').toEqual(outcome);
});

test('checks no list after a failed deletion if the session has ended', async () => {
  const { store, log } = start(1);
  const deletion = store.deleteTiersInter('somebody', { encryptedId: 'somebody', codeAccount: '' });
  // The deletion isn't awaited before this call, so the abort reaches it while it is still
  // running.
  RequestServiceBase.abortAll();
  await deletion;
  expect(log(LIST)).toEqual([]);
});

const row = (encryptedId: string, rest: Partial<BeneficiaryRow>): BeneficiaryRow => ({
  encryptedId,
  codeAccount: '',
  codeRib: '',
  labelToDisplay: '',
  nameOfBeneficiary: null,
  label: null,
  bic: null,
  ...rest,
});

test.each([
  ['dupré', ['1']],
  ['7630', ['2']],
  ['bqlu', ['3']],
  ['loyer', ['1', '3']],
  ['1234', ['4']],
  ['personne', []],
])('a search for "%s" finds %s', (term, found) => {
  // Row 1 appears twice to show that a duplicate is found once. "Loyer" and "loyer" stand in
  // different fields, so that search has to ignore case and look at both.
  const rows = [
    row('1', { nameOfBeneficiary: 'DUPRÉ', labelToDisplay: 'Loyer' }),
    row('2', { codeAccount: 'FR7630001' }),
    row('3', { label: 'loyer', bic: 'BQLUFR22' }),
    // The bank can send a name of digits as a number.
    row('4', { label: 1234 as never }),
    row('1', { nameOfBeneficiary: 'DUPRÉ', labelToDisplay: 'Loyer' }),
  ];
  expect(searchBeneficiaries(rows, term).map(({ encryptedId }) => encryptedId)).toEqual(found);
});

/**
 * Has no building number, postal code or subdivision by default, which selects the older address
 * titles. A case adds one of them to get the newer ones.
 */
const detail = (rest: Partial<BeneficiaryDetail> = {}): BeneficiaryDetail => ({
  ...row('1', { labelToDisplay: 'Loyer' }),
  codeAccount: 'FR7630004000031234567890143',
  accountFormat: 'S',
  nomBanque: 'Banque Lumarine',
  nomPays: 'France',
  benefBuildingNumber: null,
  addressOfBeneficiary: 'rue des Lilas',
  benefPostalCode: null,
  cityOfBeneficiary: 'Lille',
  benefCountrySubDivision: null,
  countryOfBeneficiary: 'FR',
  countryLabelOfBeneficiary: 'France',
  ...rest,
});

test.each<[Partial<BeneficiaryDetail>, [string, string][]]>([
  [
    {},
    [
      ['Adresse postale', 'rue des Lilas'],
      ['Ville', 'Lille'],
      ['Pays', 'France'],
    ],
  ],
  [
    { benefPostalCode: '59000' },
    [
      ['Adresse', 'rue des Lilas'],
      ['Code postal, Ville', '59000 Lille'],
      ['Province, Pays', 'France'],
    ],
  ],
  [
    { benefBuildingNumber: '4', benefCountrySubDivision: 'Nord', cityOfBeneficiary: null },
    [
      ['Adresse', '4 rue des Lilas'],
      ['Code postal, Ville', ''],
      ['Province, Pays', 'Nord, France'],
    ],
  ],
])('shows the address of a beneficiary with %j', (parts, address) => {
  // The first section starts with the name and the label, so the address begins at the third
  // entry.
  expect(describeBeneficiary(detail(parts))[0]?.entries.slice(2)).toEqual(address);
});

test('leaves out a field that was missing and stays empty, and sends plain apostrophes', () => {
  const former = detail({ benefPostalCode: '59000', benefCountrySubDivision: 'Nord' });
  // The bank either leaves an unknown field out or sends null.
  delete (former as Partial<typeof former>).benefBuildingNumber;
  const form = {
    ...toFormValues(former),
    city: 'Roubaix',
    benefWording: 'L’atelier',
    address: '',
    countrySubDivision: '',
  };
  // The building number was missing and stays empty, so it is undefined. The subdivision was
  // "Nord" and has been cleared, so it must be sent as an empty text for the bank to learn of it.
  expect(toChange(former, form)).toEqual({
    an200_idAccount: former.codeAccount,
    an200_addressOfBeneficiary: '',
    an200_cityOfBeneficiary: 'Roubaix',
    an200_countryOfBeneficiary: 'FR',
    an200_nameOfBeneficiary: '',
    an200_label: "L'atelier",
    cl200_buildingNumber: undefined,
    cl200_countrySubDivision: '',
    cl200_postalCode: '59000',
  });
  // The names follow the order of `trackedNames`, not the order in which the form was filled in.
  // The missing building number equals the empty field and doesn't count as a change.
  expect(nameChangedFields(former, form)).toBe('adresse|ville|province|libelle');
});
