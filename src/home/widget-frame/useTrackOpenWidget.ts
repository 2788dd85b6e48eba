import { customSlugify } from '@zq/analytics';
import { trackClickHere } from '@/shared/analytics/trackClickHere';
import { useStores } from '@/shared/store/access';
import type { WidgetRecord } from '../widgetConfiguration';

/** Returns a function that reports a press on a widget, with the position of the widget on the home page. */
export const useTrackOpenWidget = (config?: WidgetRecord) => {
  const { widgetConfigStore } = useStores();
  return () => {
    if (config) {
      trackClickHere('OpenWidget', {
        nomWidget: customSlugify(config.label),
        position: String(widgetConfigStore.getCurrentWidgetPosition(config.id)),
      });
    }
  };
};
