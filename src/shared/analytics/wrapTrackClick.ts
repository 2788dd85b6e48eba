import { buildWrapTrackClick, type EventValues } from '@zq/analytics';
import { AnalyticsService } from './service';

/** Makes handlers that report a press before they do their work. */
export const wrapTrackClick = buildWrapTrackClick((clickKey: string, screen?: string, values?: EventValues) =>
  AnalyticsService.trackClick(clickKey, screen, values),
);
