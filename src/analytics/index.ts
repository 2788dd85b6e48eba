import { buildWrapTrackClick, type EventValues } from '@zq/analytics';
import { AnalyticsService } from './service';

export { analyticsConstant } from './analyticsConstant';
export { adjustData, setupSDKAdjust } from './attribution';
export { BatchService } from './BatchService';
export { Clicks, Screens, type ClickKey, type ScreenKey } from './keys';
export { AnalyticsService } from './service';
export {
  isUserHasAcceptedAdjustCookies,
  isUserHasAcceptedAnalyticsPrivacy,
  isUserHasAcceptedPrivacyCategory,
} from './privacyConsent';
export { trackDeeplink } from './trackDeeplink';
export { commonPartnerValues, commonValues } from './valueGroups';

/** Makes handlers that report a press before they do their work. */
export const wrapTrackClick = buildWrapTrackClick((clickKey: string, screen?: string, values?: EventValues) =>
  AnalyticsService.trackClick(clickKey, screen, values),
);
