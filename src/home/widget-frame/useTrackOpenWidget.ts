import { customSlugify } from '@zq/analytics';
import { trackClickHere } from '@/shared/analytics/trackClickHere';
import { useStores } from '@/shared/store/access';
import type { WidgetRecord } from '../widgetConfiguration';

/** Gives what reports that a widget was pressed, and where among the customer's widgets it stood. */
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
