import { buildWrapTrackClick, type EventValues } from '@zq/analytics';
import { AnalyticsService } from './service';

/** Returns a function that wraps a handler, so that it reports a press before it runs. */
export const wrapTrackClick = buildWrapTrackClick((clickKey: string, screen?: string, values?: EventValues) =>
  AnalyticsService.trackClick(clickKey, screen, values),
);
