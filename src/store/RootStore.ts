import { AuthInfoStore, AuthenticationNavigationStore, ZoneSecuStore } from '@zq/authentication';
import { PerformanceStore, ScreenshotStore, serviceBuilder } from '@zq/core';
import { configure, runInAction } from 'mobx';
import { AccountsStore } from '@/accounts/AccountsStore';
import { LastCnxStore } from '@/authentication/last-connection/LastCnxStore';
import { XtorStore } from '@/deep-links/XtorStore';
import { WidgetConfigStore } from '@/home/WidgetConfigStore';
import { OperationsStore } from '@/operations/OperationsStore';
import { buildLastOperationsStore } from '@/operations/services';
import { provideRootStore } from './access';
import { runResetGroup, type ResetGroup } from './resetGroups';

configure({ enforceActions: 'observed' });

const emptying = (root: object, group: ResetGroup) => () => runInAction(() => runResetGroup(root, group));

/**
 * The single owner of every feature's store. Made once, lives as long as the program: a reset empties members in
 * place, so that a reference to one stays valid.
 */
export class RootStore {
  readonly reset = emptying(this, 'reset');
  readonly resetAll = emptying(this, 'resetAll');
  readonly resetAfterSignOut = emptying(this, 'resetAfterSignOut');
  readonly resetWero = emptying(this, 'resetWero');
  readonly resetTunnelWero = emptying(this, 'resetTunnelWero');
  readonly resetAfterSettingsWero = emptying(this, 'resetAfterSettingsWero');
  readonly resetAfterTransfer = emptying(this, 'resetAfterTransfer');
  readonly resetCBO = emptying(this, 'resetCBO');
  readonly resetPendingMoney = emptying(this, 'resetPendingMoney');

  readonly authInfoStore = new AuthInfoStore(serviceBuilder);
  readonly accountsStore = new AccountsStore();
  readonly zoneSecuStore = new ZoneSecuStore();
  readonly lastCnxStore = new LastCnxStore();
  readonly lastOperationsStore = buildLastOperationsStore(serviceBuilder);
  readonly operationsStore = new OperationsStore();
  readonly performanceStore = new PerformanceStore();
  readonly widgetConfigStore = new WidgetConfigStore();
  readonly authenticationNavigationStore = new AuthenticationNavigationStore();
  readonly xtorStore = new XtorStore();
  readonly screenshotStore = new ScreenshotStore();
}

/** The start calls this once, before the first screen. */
export const createRootStore = (): RootStore => {
  const store = new RootStore();
  provideRootStore(store);
  return store;
};
