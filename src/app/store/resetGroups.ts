import type { PermanentTransferStore } from '@/payments/transfers/follow-up/PermanentTransferStore';
import type { VupriStore } from '@/payments/transfers/store/VupriStore';
import type { StoreName } from './RootStore';

/** The stores that have been made so far: the other ones hold nothing. */
type Made = Partial<Record<StoreName, object>>;

/** What each reset empties. Whatever is not named in the reasons to keep it goes with its customer. */
export const resetGroups = {
  reset: (made: Made) => {
    empty(made, [...ofTheSession, ...ofWero]);
    (made.permanentTransferStore as PermanentTransferStore | undefined)?.forgetDetails();
  },
  resetAll: (made: Made) => emptyAllBut(made, forAnybody),
  /** After a sign-out nothing of the customer may stay for the next one. */
  resetAfterSignOut: (made: Made) =>
    emptyAllBut(made, { ...forAnybody, authInfoStore: 'the next check of the level replaces its answer' }),
  /** Somebody else signs in where a customer did not sign out; what belongs to that sign-in goes on. */
  resetForNewcomer: (made: Made) =>
    emptyAllBut(made, {
      ...forAnybody,
      authInfoStore: 'holds the check that goes on after the sign-in',
      authenticationNavigationStore: 'holds the page that the newcomer signs in for',
      performanceStore: 'measures the sign-in under way',
      xtorStore: 'holds the campaign that brought the newcomer',
    }),
  resetWero: (made: Made) => empty(made, ofWero),
  /** A code belongs to its request: the next one of the same amount gets another. */
  resetTunnelWero: (made: Made) =>
    empty(made, ['weroTransferStore', 'weroRequestStore', 'weroGeneratingQrCodeDataStore']),
  resetAfterSettingsWero: (made: Made) => empty(made, weroAccounts),
  /** Money has moved. Whoever moves it calls this, and need not know where the old balances show. */
  resetAfterTransfer: (made: Made) => {
    empty(made, ['accountsStore', 'operationsStore']);
    forgetBalancesElsewhere(made);
  },
  /** The same, as the list of accounts knows by now. */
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

/** Besides the accounts and their operations. The customer may be in the middle of a transfer, which goes on. */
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

/** The same customer may need the other ones again, and a change of theirs may be on its way to the bank. */
const ofTheSession = [
  ...balances,
  'widgetConfigStore',
  'abmAccountsStore',
  'appRatingStore',
  'externalAccountsStore',
  'gaugeStore',
  'gaugeSettingsStore',
  'saveGaugeSettingsStore',
  'lastCnxStore',
  'lastOperationsStore',
  'lifeInsuranceOperationsStore',
  'operationsCardStore',
  'operationDetailsStore',
  'signatureStore',
  'pelagioAccountsStore',
  'tiersStore',
  'cashbackStore',
  'reviveStore',
  'cardDetailStore',
  'plafondCardStore',
  'cardHubStore',
  'oobEnrollment',
  'screenshotStore',
  'categoriesDataStore',
  'addBeneficiaryStore',
  'vupriStore',
  'carboInfoDataStore',
  'pelListeComptesDataStore',
  'pelHistoriqueDataStore',
  'weroPendingMoneyRequestServiceDataStore',
  'contactsDataStore',
  'detailsBeneficiaryVupriDataStore',
  'detailsEditBeneficiaryVupriDataStore',
  'kwiboStore',
] as const;

/** A store has one way to be emptied, and the code by SMS that a signature was given goes with it. */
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
