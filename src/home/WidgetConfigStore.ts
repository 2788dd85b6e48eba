import { filterAsync, storage } from '@zq/core';
import { action, computed, makeObservable, observable, observableRef, runInAction } from 'mobx';
import type { Prestation } from '@/accounts/prestation';
import {
  widgetConfiguration,
  type WidgetConfig,
  type WidgetId,
  type WidgetRecord,
} from './widgetConfiguration';
import { getUserWidgetsOrder, saveWidgetsOrder } from './widgetOrder';

/**
 * Storage key. Its value names the widgets that the customer's products called for when the order was saved.
 * If these change, a new list replaces the saved order.
 */
const FINGERPRINT = 'prestationWidgetConfigDisplayedHash';

/** Store with the widgets of the home page, in the customer's order. */
export class WidgetConfigStore {
  /** Widgets that this customer may have. It holds all widgets until that is known. */
  widgetConfiguration = widgetConfiguration;
  userWidgets: readonly WidgetConfig[] = [];
  /** True until it is known which widgets to show. */
  isLoading = true;

  private customer = {};

  constructor() {
    makeObservable(this, {
      widgetConfiguration: observableRef,
      userWidgets: observableRef,
      isLoading: observable,
      availableWidgets: computed,
      currentWidgetOrder: computed,
      setUserWidgets: action,
      reset: action,
    });
  }

  /** Widgets that the customer can still add. */
  get availableWidgets(): WidgetConfig[] {
    return this.widgetConfiguration.filter(({ id }) => !this.currentWidgetOrder.includes(id));
  }

  get currentWidgetOrder(): WidgetId[] {
    return this.userWidgets.map(({ id }) => id);
  }

  /** Returns the position, starting at 1, or 0 if the customer doesn't have the widget. */
  getCurrentWidgetPosition = (id: WidgetId): number => this.currentWidgetOrder.indexOf(id) + 1;

  /** Restores the saved order. If none is saved, the list waits for the accounts. */
  initializeUserWidgets = async (): Promise<void> => {
    if (this.userWidgets.length === 0) {
      await this.forThisCustomer(() => {});
    }
  };

  /** Builds a new list if none is saved, or if the customer's products now call for other widgets. */
  initializeWidgetsOnAccountsSuccess = (accounts: readonly Prestation[]): Promise<void> =>
    this.forThisCustomer((defaults) => {
      const products = this.getPrestationWidgetsToDisplay(accounts);
      const ids = products.map(({ id }) => String(id));
      const fingerprint = ids.toSorted().join(',');
      if (!getUserWidgetsOrder() || storage.User.getItem(FINGERPRINT) !== fingerprint) {
        this.saveUserWidgets([...products.toSorted(byOrdre), ...defaults]);
        storage.User.setItem(FINGERPRINT, fingerprint);
      }
      this.isLoading = false;
    });

  /**
   * Shows the default widgets if no order is saved. They aren't saved either, so the next answer can still
   * build the list.
   */
  initializeWidgetsOnAccountsFailure = (): Promise<void> =>
    this.forThisCustomer((defaults) => {
      if (!getUserWidgetsOrder()) {
        this.setUserWidgets(defaults);
      }
      this.isLoading = false;
    });

  /** Returns the widgets of the products that the customer holds. */
  getPrestationWidgetsToDisplay = (accounts: readonly Prestation[]): WidgetConfig[] => {
    if (accounts.length === 0) {
      return this.widgetConfiguration.slice(0, 1);
    }
    const familles = new Set<string>(accounts.map(({ typePrestation }) => typePrestation));
    return this.widgetConfiguration.filter(({ type }) => familles.has(type)).toSorted((a, b) => a.id - b.id);
  };

  /** Shows these widgets, each once, without saving their order. */
  setUserWidgets = (widgets: readonly WidgetConfig[]): void => {
    const known = this.widgetConfiguration.map(({ id }) => id);
    const ids = widgets.map(({ id }) => id);
    this.userWidgets = widgets.filter(({ id }, place) => known.includes(id) && ids.indexOf(id) === place);
  };

  saveUserWidgets = (widgets: readonly WidgetConfig[]): void => {
    this.setUserWidgets(widgets);
    saveWidgetsOrder(this.currentWidgetOrder);
  };

  addWidget = (widget: WidgetConfig): void => this.saveUserWidgets([...this.userWidgets, widget]);

  removeWidget = (widget: WidgetRecord): void =>
    this.saveUserWidgets(this.userWidgets.filter(({ id }) => id !== widget.id));

  reset = (): void => {
    this.customer = {};
    this.widgetConfiguration = widgetConfiguration;
    this.userWidgets = [];
    this.isLoading = true;
  };

  /**
   * Finds out which widgets this customer may have, restores the saved order if the list is empty, and then
   * calls `goOn` with the default widgets. Does nothing if the customer has changed in the meantime.
   */
  private async forThisCustomer(goOn: (defaults: WidgetConfig[]) => void): Promise<void> {
    const { customer } = this;
    const available = await filterAsync([...widgetConfiguration], (widget) => widget.isAvailable());
    const defaults = await filterAsync(available, (widget) => widget.displayByDefault());
    if (customer !== this.customer) {
      return;
    }
    runInAction(() => {
      this.widgetConfiguration = available;
      this.restoreOrder();
      goOn(defaults.toSorted(byOrdre));
    });
  }

  private restoreOrder(): void {
    const saved = getUserWidgetsOrder();
    if (saved && this.userWidgets.length === 0) {
      this.saveUserWidgets(
        saved.flatMap((id) => this.widgetConfiguration.find((widget) => widget.id === id) ?? []),
      );
      this.isLoading = false;
    }
  }
}

const byOrdre = (a: WidgetRecord, b: WidgetRecord) => a.ordre - b.ordre;
