/** A member of the root store and the operation that empties it. */
type ResetStep = readonly [member: string, operation: string];

const clear = (...members: string[]): ResetStep[] => members.map((member) => [member, 'clear']);
const reset = (...members: string[]): ResetStep[] => members.map((member) => [member, 'reset']);

const resetWero = clear(
  'weroListAccountsDataStore',
  'weroGetPlafondDemandeDataStore',
  'weroListAccountsRequestDataStore',
  'weroGeneratingQrCodeDataStore',
  'weroTransferStore',
  'weroRequestStore',
  'weroStore',
  'weroListQrCodeDataStore',
  'weroDecodeQrCodeDataStore',
);

const signOutReset: ResetStep[] = [
  ...reset(
    'widgetConfigStore',
    'abmOperationsStore',
    'accountsStore',
    'abmAccountsStore',
    'appRatingStore',
    'externalAccountsStore',
    'gaugeStore',
    'gaugeSettingsStore',
  ),
  ...clear('lastCnxStore', 'lastOperationsStore'),
  ...reset(
    'lifeInsuranceOperationsStore',
    'operationsCardStore',
    'operationsStore',
    'operationDetailsStore',
    'signatureStore',
  ),
  ['signatureStore', 'resetCsaJetonTransaction'],
  ...reset('pelagioAccountsStore', 'tiersStore', 'cashbackStore', 'saveGaugeSettingsStore', 'reviveStore'),
  ...clear('cardDetailStore', 'plafondCardStore', 'cardHubStore', 'oobEnrollment'),
  ...reset('screenshotStore', 'permanentTransferStore'),
  ...clear('categoriesDataStore'),
  ...reset('addBeneficiaryStore', 'vupriStore'),
  ...clear(
    'carboInfoDataStore',
    'pelListeComptesDataStore',
    'pelHistoriqueDataStore',
    'weroPendingMoneyRequestServiceDataStore',
  ),
  ...reset('contactsDataStore'),
  ...clear('detailsBeneficiaryVupriDataStore', 'detailsEditBeneficiaryVupriDataStore'),
  ...reset('kwiboStore'),
  ...resetWero,
];

const transferFollowUp = clear(
  'ordersListVupriDataStore',
  'orderDetailVupriDataStore',
  'countriesVupriDataStore',
  'cancelOrderVupriDataStore',
  'reachabilitiesVupriDataStore',
  'orderDetailModificationPermanentTransferVupriDataStore',
);

/** What the same customer may need again after a `reset`, and nobody else may see. */
const keptForCustomer: ResetStep[] = [
  ...reset('zoneSecuStore', 'changeCodeSecStore'),
  ...transferFollowUp,
  ...clear('pelDetailVirementDataStore'),
  ...reset('alerteStore'),
];

/** What each reset empties, in order. The table also names members that come with later features. */
export const resetGroups = {
  reset: signOutReset,
  resetAll: [
    ...signOutReset,
    ...reset('authenticationNavigationStore', 'performanceStore', 'xtorStore'),
    ...clear('authInfoStore'),
    ...keptForCustomer,
  ],
  /** After a sign-out nothing of the customer may stay for the next one. */
  resetAfterSignOut: [
    ...signOutReset,
    ...reset('authenticationNavigationStore', 'performanceStore', 'xtorStore'),
    ...keptForCustomer,
  ],
  /** Somebody else signs in where a customer did not sign out; what belongs to that sign-in goes on. */
  resetForNewcomer: [...signOutReset, ...keptForCustomer],
  resetWero,
  /** A code belongs to its request: the next one of the same amount gets another. */
  resetTunnelWero: clear('weroTransferStore', 'weroRequestStore', 'weroGeneratingQrCodeDataStore'),
  resetAfterSettingsWero: clear(
    'weroListAccountsDataStore',
    'weroListAccountsRequestDataStore',
    'weroListQrCodeDataStore',
  ),
  resetAfterTransfer: [
    ...clear('weroListAccountsDataStore', 'weroListAccountsRequestDataStore', 'weroListQrCodeDataStore'),
    ...reset('accountsStore', 'operationsStore', 'vupriStore'),
    ...clear('ordersListVupriDataStore'),
    ...reset('abmOperationsStore'),
  ],
  resetCBO: [
    ...reset(
      'operationsCardStore',
      'operationsStore',
      'operationDetailsStore',
      'externalAccountsStore',
      'accountsStore',
    ),
    ...clear('categoriesDataStore', 'carboInfoDataStore'),
    ...reset('abmOperationsStore'),
  ],
  /** A page of the bank has changed what they hold. */
  resetForPage: reset('vupriStore', 'accountsStore', 'operationsStore', 'abmOperationsStore'),
  resetPendingMoney: clear('weroPendingMoneyRequestServiceDataStore'),
} as const satisfies Record<string, readonly ResetStep[]>;

export type ResetGroup = keyof typeof resetGroups;

type Emptiable = Record<string, (() => void) | undefined>;

/** Empties those members of the group that have been made: the other ones hold nothing. */
export const runResetGroup = (members: ReadonlyMap<string, object>, group: ResetGroup): void => {
  for (const [member, operation] of resetGroups[group]) {
    (members.get(member) as Emptiable | undefined)?.[operation]?.();
  }
};
