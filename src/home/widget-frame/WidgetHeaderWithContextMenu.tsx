/*
 * Shows a widget's title beside a button that opens `WidgetContextMenu` in a modal. A press
 * reports the click, opens the menu and then reports the menu as a screen, both times with the
 * same widget name.
 */
import { customSlugify } from '@zq/analytics';
import { PressableIcon, TitleWithLine, Wrapper, useModalContext } from '@zq/components';
import { StyleSheet, View } from 'react-native';
import { AnalyticsService } from '@/shared/analytics';
import { trackClickHere } from '@/shared/analytics/trackClickHere';
import { openContextMenu } from '@/web/webview/ContextMenu';
import type { WidgetRecord } from '../widgetConfiguration';
import { WidgetContextMenu, type WidgetMenuOptions } from './WidgetContextMenu';

type Props = WidgetMenuOptions & { config: WidgetRecord; children: string };

/** Title of a widget, with the button that opens its menu. */
export const WidgetHeaderWithContextMenu = ({
  config,
  children,
  showMenuHideWidget = true,
  showMenuConfigureAccounts = true,
  ...options
}: Props) => {
  // The menu gets this function as `onRequestClose`, which is how its entries close the modal that
  // holds them.
  const { closeModal } = useModalContext();

  const openMenu = () => {
    const widgetName = customSlugify(config.label);
    trackClickHere('WidgetContextMenuButton', { widgetName });
    // The two flags with defaults are no longer in `options`, so they are passed by name. Without
    // that they would be undefined in the menu, and their entries would vanish.
    openContextMenu(
      'PRI_ContextMenuWidget',
      <WidgetContextMenu
        {...options}
        showMenuHideWidget={showMenuHideWidget}
        showMenuConfigureAccounts={showMenuConfigureAccounts}
        config={config}
        onRequestClose={closeModal}
      />,
    );
    // `void` marks that nothing waits for the report.
    void AnalyticsService.trackScreen('WidgetContextMenu', { widgetName });
  };

  return (
    <Wrapper marginHorizontal kind="small" style={styles.header}>
      <View style={styles.title}>
        <TitleWithLine kind="secondary">{children}</TitleWithLine>
      </View>
      <PressableIcon
        icon="ico_context_menu"
        kind="dark"
        accessibilityLabel="ouvrir le menu de gestion des widgets"
        onPress={openMenu}
      />
    </Wrapper>
  );
};

/**
 * `flexShrink` lets a long title give way, so that it doesn't push the menu button out of the row.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'flex-start' },
  title: { flexShrink: 1 },
});
