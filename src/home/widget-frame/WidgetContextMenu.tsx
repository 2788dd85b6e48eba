/*
 * Builds the menu of one widget: the flags in the props choose the entries, and "Gérer les
 * widgets" is there whatever they say. The handler of each entry closes the menu itself through
 * `onRequestClose`, besides reporting the press and doing its work. Navigation goes through
 * helpers that aren't tied to a screen, so the menu needs no navigation prop.
 */
import { customSlugify } from '@zq/analytics';
import { ReactNavigationHelper } from '@zq/core';
import type { ClickKey } from '@/shared/analytics';
import { trackClickHere } from '@/shared/analytics/trackClickHere';
import { hideItemLayoutAnimation } from '@/shared/motion/hideItemLayoutAnimation';
import { openInTab } from '@/shared/navigation/inTab';
import { Routes } from '@/shared/navigation/routes';
import { useStores } from '@/shared/store/access';
import { ContextMenu, ContextMenuItem } from '@/web/webview/ContextMenu';
import type { WidgetRecord } from '../widgetConfiguration';

/** Entries that the menu can have in addition to "Gérer les widgets". */
export type WidgetMenuOptions = {
  /**
   * Off for the current accounts, which `widgetConfiguration` marks as not removable.
   */
  showMenuHideWidget?: boolean;
  showMenuBudgetManagement?: boolean;
  showMenuConfigureAccounts?: boolean;
  /**
   * `WeroWidget` sets this only for customers who are enrolled.
   */
  showWeroManagement?: boolean;
  showAddBank?: boolean;
};

type Props = WidgetMenuOptions & { config: WidgetRecord; onRequestClose: () => void };

/**
 * A flag that is left out hides its entry here. The defaults that show some entries are set in
 * `WidgetHeaderWithContextMenu`.
 */
export const WidgetContextMenu = ({ config, onRequestClose, ...options }: Props) => {
  const { widgetConfigStore, externalAccountsStore, resetAfterSettingsWero } = useStores();
  // Adds the widget's name to a click. It comes from the label in the configuration, not from the
  // title on screen.
  const track = (click: ClickKey) => trackClickHere(click, { widgetName: customSlugify(config.label) });

  const hide = () => {
    track('HideWidgetContextMenu');
    onRequestClose();
    widgetConfigStore.removeWidget(config);
    hideItemLayoutAnimation();
  };
  const manageBudget = () => {
    track('WidgetContextMenuManageBudget');
    onRequestClose();
    ReactNavigationHelper.navigate(Routes.BudgetManagement);
  };
  const manageWidgets = () => {
    onRequestClose();
    ReactNavigationHelper.navigate(Routes.WidgetsConfiguration);
    track('HandleWidgetContextMenu');
  };
  const configureAccounts = () => {
    onRequestClose();
    ReactNavigationHelper.navigate(Routes.AccountSettings);
    track('SetUpMyAccountsWidgetContextMenu');
  };
  const configureWero = () => {
    onRequestClose();
    // Runs before the settings open, so that the screen doesn't start from what this call resets.
    resetAfterSettingsWero();
    openInTab(Routes.Virements, Routes.WeroSettings);
    track('SetUpMyAccountsWidgetContextMenu');
  };
  const addBank = () => {
    // Calls `trackClickHere` directly, because this click is reported without the name of a
    // widget.
    trackClickHere('AddABankDepuisWidget');
    onRequestClose();
    ReactNavigationHelper.navigate(Routes.AddExternalBank);
    // The home page loads the list again once the customer is back, with the bank they added.
    externalAccountsStore.reset();
  };
  // Serves the close button alone. The entries call `onRequestClose` directly, so
  // 'CloseWidgetContextMenu' is reported only when the customer leaves without a choice.
  const close = () => {
    track('CloseWidgetContextMenu');
    onRequestClose();
  };

  return (
    <ContextMenu onRequestClose={close}>
      {options.showMenuHideWidget && (
        <ContextMenuItem icon="ico_widget_hide" label="Masquer ce widget" onPress={hide} />
      )}
      {options.showMenuBudgetManagement && (
        <ContextMenuItem icon="ico_budget" label="Gestion de budget" onPress={manageBudget} />
      )}
      <ContextMenuItem icon="ico_widget_manage" label="Gérer les widgets" onPress={manageWidgets} />
      {options.showMenuConfigureAccounts && (
        <ContextMenuItem
          icon="ico_settings"
          label="Paramétrer mes comptes et services"
          onPress={configureAccounts}
        />
      )}
      {options.showWeroManagement && (
        <ContextMenuItem icon="ico_settings" label="Paramétrer Wero" onPress={configureWero} />
      )}
      {options.showAddBank && <ContextMenuItem icon="ico_add" label="Ajouter une banque" onPress={addBank} />}
    </ContextMenu>
  );
};
