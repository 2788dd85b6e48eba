/*
 * Makes the stores of the app on demand and empties them by group. A getter goes through `member`,
 * which looks its name up in one map and calls the factory only when nothing is there; a factory
 * that reads other getters gets those members made first. The reset functions give the same map to
 * `runResetGroup`, which finds members by the names in its table. Those names are plain strings,
 * so a getter, its key in the map and its steps in the table have to be spelled alike.
 * `createRootStore` configures MobX, makes the root and hands it to the access module.
 */
import { AuthInfoStore, AuthenticationNavigationStore, ZoneSecuStore } from '@zq/authentication';
import { DataStore, ENV, PerformanceStore, ScreenshotStore, getAppType, serviceBuilder } from '@zq/core';
import { OobEnrollmentStore } from '@zq/oob-sdk';
import { ZQDeviceInfo } from '@zq/platform';
import { configure, runInAction } from 'mobx';
import { ABMOperationsStore } from '@/abm/ABMOperationsStore';
import { LifeInsuranceOperationsStore } from '@/abm/LifeInsuranceOperationsStore';
import { PelagioAccountsStore } from '@/abm/PelagioAccountsStore';
import { AccountsStore } from '@/accounts/AccountsStore';
import { OperationsCardStore } from '@/accounts/cards/outstanding/OperationsCardStore';
import { ExternalAccountsStore } from '@/accounts/external/ExternalAccountsStore';
import { categoriesService, getCarboInfoService } from '@/accounts/services';
import { ReviveStore } from '@/adverts/ReviveStore';
import { AlerteStore } from '@/alerts/AlerteStore';
import { KwiboStore } from '@/assistant/KwiboStore';
import { LastCnxStore } from '@/authentication/last-connection/LastCnxStore';
import { buildCardDetailDataStore, buildCardHubDataStore, buildPlafondCardDataStore } from '@/cards/services';
import { ContactStore } from '@/contact/ContactStore';
import { XtorStore } from '@/deep-links/XtorStore';
import { AbmAccountsStore } from '@/gauge/AbmAccountsStore';
import { GaugeSettingsStore } from '@/gauge/GaugeSettingsStore';
import { GaugeStore } from '@/gauge/GaugeStore';
import { SaveGaugeSettingsStore } from '@/gauge/SaveGaugeSettingsStore';
import { CashbackStore } from '@/home/cashback/CashbackStore';
import { WidgetConfigStore } from '@/home/WidgetConfigStore';
import {
  pelDetailVirementService,
  pelHistoriqueService,
  pelListeComptesService,
} from '@/housing-savings/services';
import { OperationDetailsStore } from '@/operations/detail/OperationDetailsStore';
import { OperationsStore } from '@/operations/OperationsStore';
import { buildLastOperationsStore } from '@/operations/services';
import { ChangeCodeSecStore } from '@/others/secret-code/ChangeCodeSecStore';
import { AppRatingStore } from '@/rating/AppRatingStore';
import { SignatureStore } from '@/signature/SignatureStore';
import { PermanentTransferStore } from '@/transfers/follow-up/PermanentTransferStore';
import { TiersStore } from '@/transfers/beneficiaries/TiersStore';
import { AddBeneficiaryStore } from '@/transfers/new-beneficiary/AddBeneficiaryStore';
import {
  CountriesVupriService,
  DetailsBeneficiaryVupriService,
  DetailsEditBeneficiaryVupriService,
} from '@/transfers/services/beneficiaries';
import {
  orderDetailModificationPermanentTransferVupriService,
  orderDetailVupriService,
  ordersListVupriService,
} from '@/transfers/services/services';
import { VupriStore } from '@/transfers/store/VupriStore';
import { WeroStore } from '@/wero/WeroStore';
import {
  weroControleSelEliService,
  weroDecodeQrCodeService,
  weroGeneratingQrCodeService,
  weroGetPlafondDemandeService,
  weroListAccountsService,
  weroListQrCodeService,
  weroPendingMoneyRequestService,
} from '@/wero/services/services';
import { ContactsDataStore } from '@/wero/stores/ContactsDataStore';
import { WeroRequestStore } from '@/wero/stores/WeroRequestStore';
import { WeroTransferStore } from '@/wero/stores/WeroTransferStore';
import { provideRootStore } from './access';
import { runResetGroup, type ResetGroup } from './resetGroups';

/**
 * The single owner of every feature's store. It lives as long as the program, and so does each member once it is
 * made: a reset empties members in place. A member is made when it is first read, so that the start does not grow
 * with the features; one that has to listen from the start is therefore read by `setupSocle`.
 */
export class RootStore {
  /**
   * The resets are arrow functions held in fields, so they can be passed on as callbacks without
   * losing their root. This one leaves what the same customer may need again, such as
   * `alerteStore` and `zoneSecuStore`, for which `resetAll` has further steps.
   */
  readonly reset = this.emptying('reset');
  readonly resetAll = this.emptying('resetAll');
  /**
   * Empties the same members as `resetAll` except `authInfoStore`, which still holds what it had.
   */
  readonly resetAfterSignOut = this.emptying('resetAfterSignOut');
  /**
   * Leaves `authenticationNavigationStore`, `performanceStore` and `xtorStore` alone as well,
   * because the sign-in under way still needs them; otherwise it has the steps of
   * `resetAfterSignOut`.
   */
  readonly resetForNewcomer = this.emptying('resetForNewcomer');
  readonly resetWero = this.emptying('resetWero');
  readonly resetTunnelWero = this.emptying('resetTunnelWero');
  readonly resetAfterSettingsWero = this.emptying('resetAfterSettingsWero');
  readonly resetAfterTransfer = this.emptying('resetAfterTransfer');
  readonly resetCBO = this.emptying('resetCBO');
  readonly resetForPage = this.emptying('resetForPage');
  readonly resetPendingMoney = this.emptying('resetPendingMoney');

  /**
   * Keyed by getter name. It is a plain Map and not an observable one, so filling it during a
   * render sets off no reaction. The fields above are initialised before it, which works because
   * they read it only once they are called.
   */
  private readonly members = new Map<string, object>();

  get authInfoStore() {
    return this.member('authInfoStore', () => new AuthInfoStore(serviceBuilder));
  }
  get accountsStore() {
    return this.member('accountsStore', () => new AccountsStore());
  }
  get zoneSecuStore() {
    return this.member('zoneSecuStore', () => new ZoneSecuStore());
  }
  get lastCnxStore() {
    return this.member('lastCnxStore', () => new LastCnxStore());
  }
  get lastOperationsStore() {
    return this.member('lastOperationsStore', () => buildLastOperationsStore(serviceBuilder));
  }
  get operationsStore() {
    return this.member('operationsStore', () => new OperationsStore());
  }
  /**
   * Keeps a reference to the very `operationsStore` that the root hands out. That stays right
   * after a reset only because resets empty members in place; replacing an instance in the map
   * would leave this store with the old one.
   */
  get operationDetailsStore() {
    return this.member('operationDetailsStore', () => new OperationDetailsStore(this.operationsStore));
  }
  get operationsCardStore() {
    return this.member('operationsCardStore', () => new OperationsCardStore());
  }
  get externalAccountsStore() {
    return this.member('externalAccountsStore', () => new ExternalAccountsStore());
  }
  get carboInfoDataStore() {
    return this.member('carboInfoDataStore', () => new DataStore(getCarboInfoService));
  }
  get abmOperationsStore() {
    return this.member('abmOperationsStore', () => new ABMOperationsStore(this.accountsStore));
  }
  get lifeInsuranceOperationsStore() {
    return this.member('lifeInsuranceOperationsStore', () => new LifeInsuranceOperationsStore());
  }
  get pelagioAccountsStore() {
    return this.member('pelagioAccountsStore', () => new PelagioAccountsStore(this.accountsStore));
  }
  get pelListeComptesDataStore() {
    return this.member('pelListeComptesDataStore', () => new DataStore(pelListeComptesService));
  }
  get pelHistoriqueDataStore() {
    return this.member('pelHistoriqueDataStore', () => new DataStore(pelHistoriqueService));
  }
  /**
   * Unlike the two `pel` stores above, this one survives a plain `reset`: its step is in
   * `keptForCustomer`.
   */
  get pelDetailVirementDataStore() {
    return this.member('pelDetailVirementDataStore', () => new DataStore(pelDetailVirementService));
  }
  get categoriesDataStore() {
    return this.member('categoriesDataStore', () => new DataStore(categoriesService));
  }
  /**
   * The first read also makes `signatureStore`, `accountsStore` and `operationsStore`, in that
   * order, unless they are there already. None of the three may read `vupriStore` in its own
   * factory: neither would be in the map yet, and the two would call each other without end.
   */
  get vupriStore() {
    return this.member(
      'vupriStore',
      () => new VupriStore(this.signatureStore, this.accountsStore, this.operationsStore),
    );
  }
  /**
   * Emptied by `resetAfterTransfer` too, unlike the order details below, so that the list is not
   * shown as it was before the transfer.
   */
  get ordersListVupriDataStore() {
    return this.member('ordersListVupriDataStore', () => new DataStore(ordersListVupriService));
  }
  get orderDetailVupriDataStore() {
    return this.member('orderDetailVupriDataStore', () => new DataStore(orderDetailVupriService));
  }
  get orderDetailModificationPermanentTransferVupriDataStore() {
    return this.member(
      'orderDetailModificationPermanentTransferVupriDataStore',
      () => new DataStore(orderDetailModificationPermanentTransferVupriService),
    );
  }
  get addBeneficiaryStore() {
    return this.member(
      'addBeneficiaryStore',
      () =>
        new AddBeneficiaryStore(this.signatureStore, () => {
          // Both stores are looked up when the callback runs, so making `addBeneficiaryStore`
          // makes only `signatureStore` along with it. A store that nobody has read by then is
          // made here and reset at once.
          this.tiersStore.reset();
          this.vupriStore.reset();
        }),
    );
  }
  get countriesVupriDataStore() {
    return this.member('countriesVupriDataStore', () => new DataStore(CountriesVupriService));
  }
  get tiersStore() {
    return this.member('tiersStore', () => new TiersStore());
  }
  get detailsBeneficiaryVupriDataStore() {
    return this.member(
      'detailsBeneficiaryVupriDataStore',
      () => new DataStore(DetailsBeneficiaryVupriService),
    );
  }
  get detailsEditBeneficiaryVupriDataStore() {
    return this.member(
      'detailsEditBeneficiaryVupriDataStore',
      () => new DataStore(DetailsEditBeneficiaryVupriService),
    );
  }
  get permanentTransferStore() {
    return this.member('permanentTransferStore', () => new PermanentTransferStore());
  }
  get cardHubStore() {
    return this.member('cardHubStore', () => buildCardHubDataStore(serviceBuilder));
  }
  get cardDetailStore() {
    return this.member('cardDetailStore', () => buildCardDetailDataStore(serviceBuilder));
  }
  get plafondCardStore() {
    return this.member('plafondCardStore', () => buildPlafondCardDataStore(serviceBuilder));
  }
  get gaugeStore() {
    return this.member('gaugeStore', () => new GaugeStore());
  }
  get abmAccountsStore() {
    return this.member('abmAccountsStore', () => new AbmAccountsStore());
  }
  get gaugeSettingsStore() {
    return this.member('gaugeSettingsStore', () => new GaugeSettingsStore());
  }
  get saveGaugeSettingsStore() {
    return this.member('saveGaugeSettingsStore', () => new SaveGaugeSettingsStore());
  }
  get performanceStore() {
    return this.member('performanceStore', () => new PerformanceStore());
  }
  get widgetConfigStore() {
    return this.member('widgetConfigStore', () => new WidgetConfigStore());
  }
  get authenticationNavigationStore() {
    return this.member('authenticationNavigationStore', () => new AuthenticationNavigationStore());
  }
  get xtorStore() {
    return this.member('xtorStore', () => new XtorStore());
  }
  /**
   * The key has no `Store` at its end, and the step in the reset table is written the same way.
   */
  get oobEnrollment() {
    return this.member('oobEnrollment', () => new OobEnrollmentStore(serviceBuilder));
  }
  /**
   * The reset table has two steps for this member, `reset` and then `resetCsaJetonTransaction`, so
   * both operations have to stay on the store.
   */
  get signatureStore() {
    return this.member('signatureStore', () => {
      const appType = getAppType(ZQDeviceInfo.APP_ID);
      return new SignatureStore({ serviceBuilder, zqSiteBaseUrl: ENV.zqSiteBaseUrl, appType });
    });
  }
  get screenshotStore() {
    return this.member('screenshotStore', () => new ScreenshotStore());
  }

  get appRatingStore() {
    return this.member('appRatingStore', () => new AppRatingStore());
  }
  get reviveStore() {
    return this.member('reviveStore', () => new ReviveStore());
  }
  get cashbackStore() {
    return this.member('cashbackStore', () => new CashbackStore());
  }
  get weroTransferStore() {
    return this.member('weroTransferStore', () => new WeroTransferStore());
  }
  get weroRequestStore() {
    return this.member('weroRequestStore', () => new WeroRequestStore());
  }
  get weroListAccountsRequestDataStore() {
    return this.member('weroListAccountsRequestDataStore', () => new DataStore(weroControleSelEliService));
  }
  get weroGetPlafondDemandeDataStore() {
    return this.member('weroGetPlafondDemandeDataStore', () => new DataStore(weroGetPlafondDemandeService));
  }
  get weroGeneratingQrCodeDataStore() {
    return this.member('weroGeneratingQrCodeDataStore', () => new DataStore(weroGeneratingQrCodeService));
  }
  get weroListQrCodeDataStore() {
    return this.member('weroListQrCodeDataStore', () => new DataStore(weroListQrCodeService));
  }
  get weroDecodeQrCodeDataStore() {
    return this.member('weroDecodeQrCodeDataStore', () => new DataStore(weroDecodeQrCodeService));
  }
  /**
   * Not part of `resetWero`: it has a group of its own, `resetPendingMoney`, and is otherwise
   * emptied by the resets that are built on the sign-out steps.
   */
  get weroPendingMoneyRequestServiceDataStore() {
    return this.member(
      'weroPendingMoneyRequestServiceDataStore',
      () => new DataStore(weroPendingMoneyRequestService),
    );
  }
  get weroListAccountsDataStore() {
    return this.member('weroListAccountsDataStore', () => new DataStore(weroListAccountsService));
  }
  /**
   * Easily confused with `contactStore` below. This one is emptied when the customer changes, and
   * its step calls `reset`, whereas the members made directly from `DataStore` are emptied with
   * `clear`.
   */
  get contactsDataStore() {
    return this.member('contactsDataStore', () => new ContactsDataStore());
  }
  /**
   * Emptied by `resetWero` but not by `resetTunnelWero`, so what it holds outlasts a single
   * transfer or request.
   */
  get weroStore() {
    return this.member('weroStore', () => new WeroStore());
  }
  get alerteStore() {
    return this.member('alerteStore', () => new AlerteStore());
  }
  get kwiboStore() {
    return this.member('kwiboStore', () => new KwiboStore());
  }

  /**
   * No reset group names it, so its content stays for the whole run. Nothing that belongs to one
   * customer may be put in it.
   */
  get contactStore() {
    return this.member('contactStore', () => new ContactStore());
  }
  get changeCodeSecStore() {
    return this.member('changeCodeSecStore', () => new ChangeCodeSecStore());
  }

  /**
   * Returns the same instance for a name on each read. `name` has to be the name of the getter:
   * with another one the store would work, but the steps of the reset table would pass over it
   * without a word. Two getters with one name would share whichever store was made first.
   */
  private member<Store extends object>(name: string, make: () => Store): Store {
    const known = this.members.get(name) as Store | undefined;
    // The factory runs before the entry is written. Members that it reads are therefore in the map
    // ahead of this one, and a factory that throws leaves no entry, so the next read tries again.
    const store = known ?? make();
    this.members.set(name, store);
    return store;
  }

  /**
   * Binds a group to a function and looks at nothing until that function is called. It passes the
   * map and not the root, so a reset never makes a member just to empty it. `runInAction` batches
   * the steps: reactions run after the last one and do not see, for instance, emptied accounts
   * beside operations that are still full. Work that a step starts asynchronously falls outside of
   * the batch and is not waited for.
   */
  private emptying(group: ResetGroup) {
    return () => runInAction(() => runResetGroup(this.members, group));
  }
}

/** The start calls this once, before the first screen. */
export const createRootStore = (): RootStore => {
  // With `observed`, MobX warns when state that something observes is changed outside of an
  // action; state that nobody observes yet may be set freely. It comes first so that it holds for
  // each store made afterwards.
  configure({ enforceActions: 'observed' });
  const store = new RootStore();
  // The root has made no member yet. Code that gets it through the access module makes them as it
  // reads them.
  provideRootStore(store);
  return store;
};
