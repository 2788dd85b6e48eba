export { analyticsConstant } from './analyticsConstant';
export { adjustData, setupSDKAdjust } from './attribution';
export { BatchService } from './BatchService';
export { isConsentAnswered, saveConsent, shouldCmpBeDisplayed } from './consentDue';
export { Clicks, Screens, type ClickKey, type ScreenKey } from './keys';
export { AnalyticsService } from './service';
export {
  PrivacyCat,
  allRefusedPrivacy,
  getUserPrivacyConsent,
  isUserHasAcceptedAdjustCookies,
  isUserHasAcceptedAnalyticsPrivacy,
  isUserHasAcceptedPrivacyCategory,
  type PrivacyConsent,
} from './privacyConsent';
export { trackDeeplink } from './trackDeeplink';
export { askForTracking as checkIfUserGrantediOSTrackingTransparencyPermission } from '@zq/platform';
export { commonPartnerValues, commonValues } from './valueGroups';
export { wrapTrackClick } from './wrapTrackClick';
