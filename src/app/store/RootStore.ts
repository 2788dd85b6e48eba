/*
 * Builds the object through which the application reaches its stores. Two tables say how stores
 * are made, one for those that stand alone and one for those that need others. `makeRootStore`
 * turns each entry into a getter that creates the store on the first read and keeps it in `made`.
 * The reset functions work on the same `made`, so they see only the stores that exist by then. The
 * types are derived from the tables, so a new entry needs no type of its own.
 */
import { AuthInfoStore, AuthenticationNavigationStore, ZoneSecuStore } from '@zq/authentication';
import { DataStore, ENV, PerformanceStore, ScreenshotStore, getAppType, serviceBuilder } from '@zq/core';
import { OobEnrollmentStore } from '@zq/oob-sdk';
import { ZQDeviceInfo } from '@zq/platform';
import { configure, runInAction } from 'mobx';
import { ABMOperationsStore } from '@/accounts/abm/ABMOperationsStore';
import { LifeInsuranceOperationsStore } from '@/accounts/abm/LifeInsuranceOperationsStore';
import { PelagioAccountsStore } from '@/accounts/abm/PelagioAccountsStore';
import { AccountsStore } from '@/accounts/AccountsStore';
import { OperationsCardStore } from '@/accounts/cards/outstanding/OperationsCardStore';
import {
  buildCardDetailDataStore,
  buildCardHubDataStore,
  buildPlafondCardDataStore,
} from '@/accounts/cards/services';
import { ExternalAccountsStore } from '@/accounts/external/ExternalAccountsStore';
import { OperationDetailsStore } from '@/accounts/operations/detail/OperationDetailsStore';
import { OperationsStore } from '@/accounts/operations/OperationsStore';
import { buildLastOperationsStore } from '@/accounts/operations/services';
import { categoriesService } from '@/accounts/services';
import { AlerteStore } from '@/home/alerts/AlerteStore';
import { getCarboInfoService } from '@/home/carbo/services';
import { CashbackStore } from '@/home/cashback/CashbackStore';
import { AppRatingStore } from '@/home/rating/AppRatingStore';
import { WidgetConfigStore } from '@/home/WidgetConfigStore';
import { XtorStore } from '@/links/XtorStore';
import { ContactStore } from '@/menu/contact/ContactStore';
import { ChangeCodeSecStore } from '@/menu/others/secret-code/ChangeCodeSecStore';
import { ChangeLock } from '@/payments/common/ChangeLock';
import { Records } from '@/payments/common/Records';
import {
  pelDetailVirementService,
  pelHistoriqueService,
  pelListeComptesService,
} from '@/payments/housing-savings/services';
import { TiersStore } from '@/payments/transfers/beneficiaries/TiersStore';
import { PermanentTransferStore } from '@/payments/transfers/follow-up/PermanentTransferStore';
import { AddBeneficiaryStore } from '@/payments/transfers/new-beneficiary/AddBeneficiaryStore';
import {
  CountriesVupriService,
  DetailsBeneficiaryVupriService,
  DetailsEditBeneficiaryVupriService,
} from '@/payments/transfers/services/beneficiaries';
import { ordersListVupriService } from '@/payments/transfers/services/services';
import { VupriStore } from '@/payments/transfers/store/VupriStore';
import {
  weroControleSelEliService,
  weroDecodeQrCodeService,
  weroGeneratingQrCodeService,
  weroGetPlafondDemandeService,
  weroListAccountsService,
  weroListQrCodeService,
  weroPendingMoneyRequestService,
} from '@/payments/wero/services/services';
import { ContactsDataStore } from '@/payments/wero/stores/ContactsDataStore';
import { WeroRequestStore } from '@/payments/wero/stores/WeroRequestStore';
import { WeroTransferStore } from '@/payments/wero/stores/WeroTransferStore';
import { WeroStore } from '@/payments/wero/WeroStore';
import { LastCnxStore } from '@/security/authentication/last-connection/LastCnxStore';
import { SignatureStore } from '@/security/signature/SignatureStore';
import { endFormerSession } from '@/shared/session/session';
import { provideRootStore } from '@/shared/store/access';
import { ReviveStore } from '@/web/adverts/ReviveStore';
import { KwiboStore } from '@/web/assistant/KwiboStore';
import { AbmAccountsStore } from '@/welcome/gauge/AbmAccountsStore';
import { GaugeSettingsStore } from '@/welcome/gauge/GaugeSettingsStore';
import { GaugeStore } from '@/welcome/gauge/GaugeStore';
import { SaveGaugeSettingsStore } from '@/welcome/gauge/SaveGaugeSettingsStore';
import { resetGroups, type ResetGroup } from './resetGroups';

/** Functions that create the stores, except for stores that need others. */
const makers = {
  // The key becomes the name of the property on the root. The value is an arrow, so building this
  // table runs no constructor.
  accountsStore: () => new AccountsStore(),
  externalAccountsStore: () => new ExternalAccountsStore(),
  carboInfoDataStore: () => new DataStore(getCarboInfoService),
  categoriesDataStore: () => new DataStore(categoriesService),
  lastOperationsStore: () => buildLastOperationsStore(serviceBuilder),
  operationsStore: () => new OperationsStore(),
  operationsCardStore: () => new OperationsCardStore(),
  lifeInsuranceOperationsStore: () => new LifeInsuranceOperationsStore(),
  cardHubStore: () => buildCardHubDataStore(serviceBuilder),
  cardDetailStore: () => buildCardDetailDataStore(serviceBuilder),
  plafondCardStore: () => buildPlafondCardDataStore(serviceBuilder),

  ordersListVupriDataStore: () => new DataStore(ordersListVupriService),
  permanentTransferStore: () => new PermanentTransferStore(),
  tiersStore: () => new TiersStore(),
  countriesVupriDataStore: () => new DataStore(CountriesVupriService),
  detailsBeneficiaryVupriDataStore: () => new DataStore(DetailsBeneficiaryVupriService),
  detailsEditBeneficiaryVupriDataStore: () => new DataStore(DetailsEditBeneficiaryVupriService),
  // Passes a function that makes a lock, not a finished lock, so `Records` can create more than
  // one.
  beneficiaryChanges: () => new Records(() => new ChangeLock()),
  pelListeComptesDataStore: () => new DataStore(pelListeComptesService),
  pelHistoriqueDataStore: () => new DataStore(pelHistoriqueService),
  pelDetailVirementDataStore: () => new DataStore(pelDetailVirementService),

  weroStore: () => new WeroStore(),
  weroTransferStore: () => new WeroTransferStore(),
  weroRequestStore: () => new WeroRequestStore(),
  contactsDataStore: () => new ContactsDataStore(),
  weroListAccountsDataStore: () => new DataStore(weroListAccountsService),
  // Asks another service than `weroListAccountsDataStore`, so the two can't replace each other in
  // spite of their names.
  weroListAccountsRequestDataStore: () => new DataStore(weroControleSelEliService),
  weroGetPlafondDemandeDataStore: () => new DataStore(weroGetPlafondDemandeService),
  weroGeneratingQrCodeDataStore: () => new DataStore(weroGeneratingQrCodeService),
  weroListQrCodeDataStore: () => new DataStore(weroListQrCodeService),
  weroDecodeQrCodeDataStore: () => new DataStore(weroDecodeQrCodeService),
  weroPendingMoneyRequestServiceDataStore: () => new DataStore(weroPendingMoneyRequestService),

  widgetConfigStore: () => new WidgetConfigStore(),
  alerteStore: () => new AlerteStore(),
  appRatingStore: () => new AppRatingStore(),
  cashbackStore: () => new CashbackStore(),
  reviveStore: () => new ReviveStore(),
  kwiboStore: () => new KwiboStore(),
  gaugeStore: () => new GaugeStore(),
  abmAccountsStore: () => new AbmAccountsStore(),
  gaugeSettingsStore: () => new GaugeSettingsStore(),
  saveGaugeSettingsStore: () => new SaveGaugeSettingsStore(),
  contactStore: () => new ContactStore(),

  // The address and the application's type are read when the store is created, not when this
  // module loads.
  signatureStore: () =>
    new SignatureStore({
      serviceBuilder,
      zqSiteBaseUrl: ENV.zqSiteBaseUrl,
      appType: getAppType(ZQDeviceInfo.APP_ID),
    }),
  oobEnrollment: () => new OobEnrollmentStore(serviceBuilder),
  changeCodeSecStore: () => new ChangeCodeSecStore(),
  // Gets `endFormerSession` as a callback, so the package of the store needs no import from this
  // application.
  authInfoStore: () => new AuthInfoStore(serviceBuilder, endFormerSession),
  authenticationNavigationStore: () => new AuthenticationNavigationStore(),
  // `setupSocle` reads this store for its interceptor, so it is created during the start and not
  // by a screen.
  zoneSecuStore: () => new ZoneSecuStore(),
  lastCnxStore: () => new LastCnxStore(),
  xtorStore: () => new XtorStore(),
  performanceStore: () => new PerformanceStore(),
  screenshotStore: () => new ScreenshotStore(),
};

/**
 * Maps each maker to the type that it returns: `accountsStore: () => new AccountsStore()` becomes
 * `readonly accountsStore: AccountsStore`. The parameter is `never` so that makers fit whatever
 * root they ask for. With `RootStore` written here, the type would depend on itself.
 */
type MadeBy<Makers extends Record<string, (root: never) => object>> = {
  readonly [Name in keyof Makers]: ReturnType<Makers[Name]>;
};
/**
 * The stores that need no other. The makers below take this as their root and must name anything
 * more that they use, which keeps each dependency visible.
 */
type OwnStores = MadeBy<typeof makers>;

/**
 * When a maker reads a store from `root`, that store is created first. Two makers must therefore
 * never read each other while they run: neither would be in `made` yet, and the calls would repeat
 * until the stack overflows.
 */
const makersFromOthers = {
  // The first read of `operationDetailsStore` also creates `operationsStore`, unless it exists
  // already, and both names then lead to the same list of operations.
  operationDetailsStore: (root: OwnStores) => new OperationDetailsStore(root.operationsStore),
  abmOperationsStore: (root: OwnStores) => new ABMOperationsStore(root.accountsStore),
  pelagioAccountsStore: (root: OwnStores) => new PelagioAccountsStore(root.accountsStore),
  // The reset is looked up when the callback runs, not when the store is made. `OwnStores` has no
  // reset functions, so the type names the one that is needed.
  vupriStore: (root: OwnStores & { readonly resetAfterTransfer: () => void }) =>
    new VupriStore(root.signatureStore, () => root.resetAfterTransfer()),
  // `signatureStore` is read at once, but `tiersStore` and `vupriStore` only inside the callback.
  // Opening this store alone therefore doesn't create those two.
  addBeneficiaryStore: (root: OwnStores & { readonly vupriStore: VupriStore }) =>
    new AddBeneficiaryStore(root.signatureStore, (added) => {
      // A deletion under way stays: the customer must still read if it fails.
      root.tiersStore.resetBeneficiaryList();
      root.vupriStore.forgetAccounts();
      // `added` can be missing. The list and the accounts are forgotten in either case, but only a
      // known payee is noted.
      if (added) {
        root.vupriStore.noteNewPayee(added);
      }
    }),
};

export type Stores = OwnStores & MadeBy<typeof makersFromOthers>;
export type StoreName = keyof Stores;

/**
 * The type checks that there is a maker for each name and that the complete root offers what each
 * maker asks for. If both tables had the same name, the entry of `makersFromOthers` would win.
 */
const allMakers: Record<StoreName, (root: RootStore) => object> = { ...makers, ...makersFromOthers };

/**
 * Adds one function without parameters for each group of `resetGroups`, such as `root.resetAll()`.
 */
export type RootStore = Stores & Record<ResetGroup, () => void>;

/**
 * Creates the root store. It holds the stores of all features as long as the program runs, and a reset
 * empties them but keeps the objects. Each store is created when it is first read, so that the start doesn't
 * become slower with each feature. `setupSocle` reads those that have to listen from the start.
 */
export const makeRootStore = (): RootStore => {
  // Shared by the getters and the resets. A missing entry means that nobody has read the store
  // yet.
  const made: Partial<Record<StoreName, object>> = {};
  // Empty at first in spite of its type. This is sound because makers run on a later read, when
  // the loops below have filled it.
  const root = {} as RootStore;
  for (const name of Object.keys(allMakers) as StoreName[]) {
    // There is no setter, so a store can't be replaced from outside. As the property is
    // enumerable, copying the root with a spread would read each getter and so create all the
    // stores.
    Object.defineProperty(root, name, {
      enumerable: true,
      // `??=` runs the maker only while the entry is missing, so later reads return the same
      // object. If a maker throws, nothing is kept, and the next read tries again.
      get: () => (made[name] ??= allMakers[name](root)),
    });
  }
  for (const group of Object.keys(resetGroups) as ResetGroup[]) {
    // Passes `made` and not `root`, since reading through `root` would create stores just to empty
    // them. The action groups the changes, so observers react once, after the whole reset. A group
    // can't share its name with a store: assigning to a getter without a setter throws.
    root[group] = () => runInAction(() => resetGroups[group](made));
  }
  return root;
};

/** Creates the root store for the application. The start calls this once, before the first screen. */
export const createRootStore = (): RootStore => {
  // MobX then warns when observed state changes outside an action. This applies to the whole
  // program, which is why it isn't in `makeRootStore`, the function that tests call.
  configure({ enforceActions: 'observed' });
  const store = makeRootStore();
  // Comes before the return, so the root is already provided when `setupSocle` receives it.
  provideRootStore(store);
  return store;
};
