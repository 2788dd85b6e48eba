import type { OperationsStore } from '@/accounts/operations/OperationsStore';
import type { PermanentTransferStore } from '@/payments/transfers/follow-up/PermanentTransferStore';
import type { VupriStore } from '@/payments/transfers/store/VupriStore';
import type { StoreName } from './RootStore';

/** Stores that have been created so far. The others hold nothing yet. */
type Made = Partial<Record<StoreName, object>>;

/**
 * Resets, each with the stores that it empties. `emptyAllBut` empties every store that isn't listed with a
 * reason to keep it, so a new store is included by itself.
 */
export const resetGroups = {
  /**
   * Runs when the customer tries again after a screen could not be drawn. They go on afterwards, so their
   * changes on the way to the bank stay.
   */
  reset: (made: Made) => {
    emptyAllBut(made, {
      ...forAnybody,
      alerteStore: 'leaves out an alert that the customer has read before the bank knows it',
      authInfoStore: 'holds the check of the level that can be under way',
      authenticationNavigationStore: 'holds the page that opens after a sign-in',
      beneficiaryChanges: 'makes another change wait for the one on its way to the bank',
      changeCodeSecStore: 'holds the secret code that the customer is changing',
      countriesVupriDataStore: 'holds the same countries for all customers',
      ordersListVupriDataStore: 'loads again whenever its page opens',
      pelDetailVirementDataStore: 'loads again whenever its page opens',
      performanceStore: 'measures what the customer is waiting for',
      permanentTransferStore: 'notes the changes on their way. `forgetDetails` clears the rest',
      xtorStore: 'holds the campaign that brought the customer',
      zoneSecuStore: 'holds the requests that the bank has stopped in a security zone',
    });
    (made.permanentTransferStore as PermanentTransferStore | undefined)?.forgetDetails();
  },
  resetAll: (made: Made) => emptyAllBut(made, forAnybody),
  /** Runs after a sign-out. Nothing of the customer may stay for the next one. */
  resetAfterSignOut: (made: Made) =>
    emptyAllBut(made, { ...forAnybody, authInfoStore: 'the next check of the level replaces its answer' }),
  /**
   * Runs if another customer signs in without a sign-out before. Everything that belongs to the new sign-in
   * stays.
   */
  resetForNewcomer: (made: Made) =>
    emptyAllBut(made, {
      ...forAnybody,
      authInfoStore: 'holds the check that goes on after the sign-in',
      authenticationNavigationStore: 'holds the page that the newcomer signs in for',
      performanceStore: 'measures the sign-in under way',
      xtorStore: 'holds the campaign that brought the newcomer',
    }),
  resetWero: (made: Made) => empty(made, ofWero),
  /**
   * Empties the QR code, too. It belongs to one request, and the next one gets another, even for the same
   * amount.
   */
  resetTunnelWero: (made: Made) =>
    empty(made, ['weroTransferStore', 'weroRequestStore', 'weroGeneratingQrCodeDataStore']),
  resetAfterSettingsWero: (made: Made) => empty(made, weroAccounts),
  /**
   * Runs after money has moved. The code that moves it doesn't have to know where the old balances are shown.
   * The customer may be searching an account's operations by then, so the search stays.
   */
  resetAfterTransfer: (made: Made) => {
    empty(made, ['accountsStore']);
    (made.operationsStore as OperationsStore | undefined)?.resetOperations();
    forgetBalancesElsewhere(made);
  },
  /**
   * Does the same, but keeps the accounts and operations, because the list of accounts is already up to date.
   */
  resetBalancesElsewhere: (made: Made) => forgetBalancesElsewhere(made),
  resetCBO: (made: Made) =>
    empty(made, [
      ...balances,
      'operationsCardStore',
      'operationDetailsStore',
      'externalAccountsStore',
      'categoriesDataStore',
      'carboInfoDataStore',
    ]),
  resetPendingMoney: (made: Made) => empty(made, ['weroPendingMoneyRequestServiceDataStore']),
};

export type ResetGroup = keyof typeof resetGroups;

const forAnybody = { contactStore: 'holds what the bank publishes for anybody, once for each run' };

const balances = ['accountsStore', 'operationsStore', 'abmOperationsStore'] as const;

const weroAccounts = [
  'weroListAccountsDataStore',
  'weroListAccountsRequestDataStore',
  'weroListQrCodeDataStore',
] as const;

/**
 * Stores with a balance, besides the accounts and operations. The transfer that the customer may be making
 * isn't among them, because it must go on.
 */
const balancesElsewhere = [
  ...weroAccounts,
  'abmOperationsStore',
  'ordersListVupriDataStore',
  'pelListeComptesDataStore',
] as const;

const ofWero = [
  ...weroAccounts,
  'weroGetPlafondDemandeDataStore',
  'weroGeneratingQrCodeDataStore',
  'weroDecodeQrCodeDataStore',
  'weroTransferStore',
  'weroRequestStore',
  'weroStore',
] as const;

/**
 * A store has one function that empties it: `reset` or `clear`. The one for signatures also forgets the code
 * that came by SMS.
 */
type Emptiable = { reset?: () => void; clear?: () => void; resetCsaJetonTransaction?: () => void };

const empty = (made: Made, names: readonly StoreName[]): void => {
  for (const name of names) {
    const store: Emptiable | undefined = made[name];
    (store?.reset ?? store?.clear)?.call(store);
    store?.resetCsaJetonTransaction?.();
  }
};

const forgetBalancesElsewhere = (made: Made): void => {
  empty(made, balancesElsewhere);
  (made.vupriStore as VupriStore | undefined)?.forgetAccounts();
};

const emptyAllBut = (made: Made, kept: { readonly [Name in StoreName]?: string }): void =>
  empty(
    made,
    (Object.keys(made) as StoreName[]).filter((name) => !(name in kept)),
  );
