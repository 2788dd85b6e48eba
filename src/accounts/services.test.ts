/*
 * Sends requests from the account services to a sandbox bank and checks how they treat incomplete,
 * damaged or failed answers. Each test connects and signs in first, then alters what the bank
 * returns and calls the services again. They report failure as a left `Either` instead of
 * throwing, so the tests compare returned values.
 */
import { ConsumedError, Either, RequestServiceBase, TechnicalError } from '@zq/core';
import { connectToBank } from '../../sandbox/testing';
import { CboFunctionalError } from './cboHandleError';
import { fetchExternalAccounts } from './external/services';
import { fetchOperations, fetchRefundOperations } from './operations/services';
import { categoriesService, fetchAccounts, fetchCharacteristicAccount, fetchRibAccount } from './services';

test('fails if an answer has no data, but accepts a category without subcategories', async () => {
  const bank = connectToBank();
  const [{ technicalId, mobileId }] = bank.signIn('10000001').accounts;
  // A function, so that each call sends new requests. A list of promises would keep the results
  // from before the change.
  const answers = (): Promise<Either<Error, unknown>>[] => [
    fetchRibAccount(technicalId),
    fetchRefundOperations(mobileId),
    fetchExternalAccounts(),
    services.categories(),
  ];
  // Shows that all four succeed with intact answers, so the failures below come from the missing
  // `donnees`.
  expect((await Promise.all(answers())).map(Either.isRight)).toEqual([true, true, true, true]);
  bank.leaveOut('', 'donnees');
  expect((await Promise.all(answers())).map(Either.isRight)).toEqual([false, false, false, false]);
  // Without this, `donnees` would still be missing and the next request would fail for that
  // reason.
  bank.repair();
  bank.leaveOut('', 'donnees.categories.sousCategories');
  expect(await services.categories()).toMatchObject({
    right: {
      donnees: { categories: expect.arrayContaining([expect.objectContaining({ sousCategories: [] })]) },
    },
  });
});

// Columns: what is checked, the path of the list within `donnees`, and the request that returns
// it.
test.each<[string, string, (account: string) => Promise<Either<Error, unknown>>]>([
  ['cards of an account', 'syntheseParGroupeProduit.prestations.cartes', () => fetchAccounts(true)],
  [
    "purchases of a card's debit",
    'operations.operations.listeOpeFilles',
    (account) => fetchOperations(account, false, true),
  ],
  [
    "cards that come with an account's operations",
    'recapitulatifCompte.cartes',
    (account) => fetchOperations(account, false, true),
  ],
  [
    'parts of a planned operation',
    'operations.operations.operationsFilles',
    (account) => fetchOperations(account, false, false),
  ],
])('removes null from the %s', async (_, list, request) => {
  const bank = connectToBank();
  const [{ technicalId }] = bank.signIn('10000001').accounts;
  // The final `.0` puts the null in the first place of the list.
  bank.changeAnswer('', { [`donnees.${list}.0`]: null });
  const answer = await request(technicalId);
  // The pattern finds null only as an element of a list: it matches `[null` and `,null`, but not a
  // field such as `"devise":null`. The check for success keeps an error from passing as a list
  // without null.
  expect([Either.isRight(answer), /[[,]null/.test(JSON.stringify(answer))]).toEqual([true, false]);
});

/**
 * Declared after the first test, which can use it all the same, because test bodies run once the
 * whole module has been evaluated.
 */
const services = {
  categories: () => categoriesService({ an200_idSplite: '12' }),
  characteristics: () => fetchCharacteristicAccount('Ab+/c=', '1'),
};

/** Columns: the service, how many messages the transport shows, and the error that the caller receives. */
test.each([
  ['categories', 1, new TechnicalError()],
  ['characteristics', 1, new ConsumedError(new TechnicalError())],
] as const)('shows a lost connection once: %s', async (name, shown, error) => {
  const bank = connectToBank();
  bank.signIn('10000001');
  bank.fail('', { status: 0, times: 1 });
  const show = jest.fn();
  RequestServiceBase.setErrorHandler(show);
  expect(await services[name]()).toEqual(Either.left(error));
  expect(show).toHaveBeenCalledTimes(shown);
});

// Each failure applies to one request. "Service fermé" reaches the caller as the message of the
// error, while "err_tech" gives a `TechnicalError` without that code.
test('shows the bank’s reason, unless it is a technical one', async () => {
  const bank = connectToBank();
  bank.signIn('10000001');
  bank.fail('', { raison: 'Service fermé', times: 1 });
  expect(await services.categories()).toEqual(Either.left(new CboFunctionalError('Service fermé')));
  bank.fail('', { raison: 'err_tech', times: 1 });
  expect(await services.categories()).toEqual(Either.left(new TechnicalError()));

  // Both failures are used up, so this request succeeds, and its parameters have reached the bank
  // unchanged.
  expect(Either.isRight(await services.categories())).toBe(true);
  expect(bank.log().at(-1)?.parameters).toEqual({ an200_idSplite: '12' });
});
