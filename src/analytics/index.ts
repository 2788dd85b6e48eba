import { buildWrapTrackClick, type EventValues } from '@zq/analytics';
import { PriAnalyticsService } from './PriAnalyticsService';

export { analyticsConstant } from './analyticsConstant';
export { Clicks, Screens, type ClickKey, type ScreenKey } from './keys';
export { isUserHasAcceptedAnalyticsPrivacy, isUserHasAcceptedPrivacyCategory } from './privacyConsent';
export { commonPartnerValues, commonValues } from './valueGroups';

export const AnalyticsService = new PriAnalyticsService();

/** Makes handlers that report a press before they do their work. */
export const wrapTrackClick = buildWrapTrackClick((clickKey: string, screen?: string, values?: EventValues) =>
  AnalyticsService.trackClick(clickKey, screen, values),
);
