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

/** Names the families of products for which the saved order was built. */
const FINGERPRINT = 'prestationWidgetConfigDisplayedHash';

/** The widgets of the home screen, in the customer's order. */
export class WidgetConfigStore {
  /** The widgets that this customer may have; all of them until that is known. */
  widgetConfiguration = widgetConfiguration;
  userWidgets: readonly WidgetConfig[] = [];
  /** Until it is known which widgets to show. */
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

  /** What the customer can add. */
  get availableWidgets(): WidgetConfig[] {
    return this.widgetConfiguration.filter(({ id }) => !this.currentWidgetOrder.includes(id));
  }

  get currentWidgetOrder(): WidgetId[] {
    return this.userWidgets.map(({ id }) => id);
  }

  /** From 1; 0 for a widget that the customer does not have. */
  getCurrentWidgetPosition = (id: WidgetId): number => this.currentWidgetOrder.indexOf(id) + 1;

  /** Brings the saved order back. Without one the list waits for the accounts. */
  initializeUserWidgets = async (): Promise<void> => {
    if (this.userWidgets.length === 0) {
      await this.forThisCustomer(() => {});
    }
  };

  /** Builds the list anew when the customer starts or stops holding a family of products. */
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

  /** Shows the default widgets but saves nothing, so that the next answer still decides. */
  initializeWidgetsOnAccountsFailure = (): Promise<void> =>
    this.forThisCustomer((defaults) => {
      if (!getUserWidgetsOrder()) {
        this.setUserWidgets(defaults);
      }
      this.isLoading = false;
    });

  /** The widgets of the products that the customer holds. */
  getPrestationWidgetsToDisplay = (accounts: readonly Prestation[]): WidgetConfig[] => {
    if (accounts.length === 0) {
      return this.widgetConfiguration.slice(0, 1);
    }
    const familles = new Set<string>(accounts.map(({ typePrestation }) => typePrestation));
    return this.widgetConfiguration.filter(({ type }) => familles.has(type)).toSorted((a, b) => a.id - b.id);
  };

  /** Shows these widgets, each once, without saving their order. */
  setUserWidgets = (widgets: readonly WidgetConfig[]): void => {
    const known = new Set(this.widgetConfiguration.map(({ id }) => id));
    // A widget that was shown leaves the set, so that a second one of its id finds no place.
    this.userWidgets = widgets.filter(({ id }) => known.delete(id));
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
   * Finds out what this customer may have, shows the saved order if it is not on screen yet, then goes on with the
   * default widgets. Does nothing if another customer has come meanwhile.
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
