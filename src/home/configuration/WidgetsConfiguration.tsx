/*
 * Connects the customer's widgets to the list in which they are arranged: the chosen ones become
 * rows, the others go to the footer. Hiding, adding and dragging all end in functions of
 * `useUserWidgets`. The list appears only after loading, so no change can be made to an incomplete
 * one.
 */
import { useFocusEffect } from '@react-navigation/native';
import { customSlugify } from '@zq/analytics';
import { Page, Wrapper } from '@zq/components';
import { observer } from 'mobx-react-lite';
import { useCallback } from 'react';
import { AnalyticsService } from '@/shared/analytics';
import { trackClickHere } from '@/shared/analytics/trackClickHere';
import { ScreenLoading } from '@/shared/navigation/ScreenLoading';
import { useFirstPress } from '../useFirstPress';
import { useUserWidgets } from '../useUserWidgets';
import type { WidgetConfig } from '../widgetConfiguration';
import { DraggableWidgets } from './DraggableWidgets';
import { HeaderWidgetConf } from './HeaderWidgetConf';
import { WidgetFooter } from './WidgetFooter';

/** Screen on which the customer arranges the home page. Each change is saved at once. */
export const WidgetsConfiguration = observer(() => {
  const { isLoading, userWidgets, availableWidgets, addWidget, removeWidget, saveUserWidgets } =
    useUserWidgets();

  // `useCallback` keeps the function the same between renders, so the screen is tracked each time
  // it gets the focus and not after each change to the list.
  useFocusEffect(
    useCallback(() => {
      void AnalyticsService.trackScreen('WidgetsConfigurationScreen');
    }, []),
  );

  // After a press, the other rows move. Presses are ignored until then, because they could hit the wrong row.
  const onFirstPress = useFirstPress(ROWS_MOVE_MS);
  // Shares its guard with `add`, so a press on one also holds back the other. The tracking lies
  // inside, so an ignored press isn't counted.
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

  // Must stay below the hooks, which have to run on each render.
  if (isLoading) {
    return <ScreenLoading />;
  }
  return (
    <Page>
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

/**
 * Longer than the 200 ms that a row takes to glide to its new place.
 */
const ROWS_MOVE_MS = 400;
