import { useFocusEffect } from '@react-navigation/native';
import { customSlugify } from '@zq/analytics';
import { Page, Spinner, Wrapper } from '@zq/components';
import { observer } from 'mobx-react-lite';
import { useCallback } from 'react';
import { StyleSheet } from 'react-native';
import { AnalyticsService } from '@/shared/analytics';
import { trackClickHere } from '@/shared/analytics/trackClickHere';
import { useFirstPress } from '../useFirstPress';
import { useUserWidgets } from '../useUserWidgets';
import type { WidgetConfig } from '../widgetConfiguration';
import { DraggableWidgets } from './DraggableWidgets';
import { HeaderWidgetConf } from './HeaderWidgetConf';
import { WidgetFooter } from './WidgetFooter';

/** The customer arranges the home screen; each change is saved as it is made. */
export const WidgetsConfiguration = observer(() => {
  const { isLoading, userWidgets, availableWidgets, addWidget, removeWidget, saveUserWidgets } =
    useUserWidgets();

  useFocusEffect(
    useCallback(() => {
      void AnalyticsService.trackScreen('WidgetsConfigurationScreen');
    }, []),
  );

  // The other rows then move under the finger.
  const onFirstPress = useFirstPress(ROWS_MOVE_MS);
  const hide = (widget: WidgetConfig) =>
    onFirstPress(() => {
      removeWidget(widget);
      trackClickHere('HideWidgetContextMenu', { widgetName: customSlugify(widget.label) });
    });
  const add = (widget: WidgetConfig) =>
    onFirstPress(() => {
      addWidget(widget);
      trackClickHere('AddWidgetItemButton', { libelleWidget: widget.label });
    });

  if (isLoading) {
    return (
      <Page forceInset={UNDER_THE_HEADER} style={styles.centred}>
        <Spinner size="large" />
      </Page>
    );
  }
  return (
    <Page forceInset={UNDER_THE_HEADER}>
      <DraggableWidgets
        widgets={userWidgets}
        onReorder={saveUserWidgets}
        onHide={hide}
        header={<HeaderWidgetConf />}
        footer={
          <Wrapper marginVertical={32}>
            <WidgetFooter data={availableWidgets} onPressAddWidget={add} />
          </Wrapper>
        }
      />
    </Page>
  );
});

const ROWS_MOVE_MS = 400;

const UNDER_THE_HEADER = { vertical: 'never' } as const;

const styles = StyleSheet.create({ centred: { alignItems: 'center', justifyContent: 'center' } });
