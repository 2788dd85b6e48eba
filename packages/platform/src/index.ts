export { attribution } from './attribution/attribution';
export type { AttributionSettings } from './attribution/types';
export { loadAudio } from './audio/loadAudio';
export type { Audio, Sound, SoundPart } from './audio/types';
export { biometrics } from './biometrics/biometrics';
export type { BiometricFailure } from './biometrics/types';
export { saveCalendarEvent } from './calendar/saveCalendarEvent';
export type { CalendarEvent } from './calendar/types';
export { Camera } from './camera/Camera';
export type { CameraProps } from './camera/types';
export { clipboard } from './clipboard/clipboard';
export { readContacts } from './contacts/readContacts';
export type { PhoneContact } from './contacts/types';
export { cookies } from './cookies/cookies';
export type { Cookie, CookieStore } from './cookies/types';
export { crashlytics } from './crash-reports/crashlytics';
export { recordOnce } from './crash-reports/recordOnce';
export { reportUnhandledPromises } from './crash-reports/reportUnhandledPromises';
export { toReport } from './crash-reports/toReport';
export { DatePicker } from './date-picker/DatePicker';
export type { DatePickerProps } from './date-picker/types';
export { describeDevice } from './device/deviceDescription';
export { ZQDeviceInfo, recogniseFoldingPhone } from './device/deviceInfo';
export { getUniqueId, syncUniqueId } from './device/uniqueId';
export { watchReturns } from './device/watchReturns';
export { engagement } from './engagement/engagement';
export { filePickers } from './file-pickers/filePickers';
export { emptyFolder } from './files/emptyFolder';
export { files } from './files/files';
export { followedValue } from './followedValue';
export { openKeyValueStore, openProtectedKeyValueStore } from './key-value-store/keyValueStore';
export type { KeyValueStore, ProtectedKeyValueStore } from './key-value-store/types';
export { inAppReview } from './in-app-review/inAppReview';
export { createInAppUpdates } from './in-app-updates/inAppUpdates';
export {
  IMMEDIATE_UPDATE,
  INSTALLED_STATUS,
  type CheckOptions,
  type InAppUpdates,
  type UpdateCheck,
  type UpdateOptions,
} from './in-app-updates/types';
export { inTime } from './inTime';
export { incomingLinks } from './links/incomingLinks';
export { openLink } from './links/openLink';
export { openNotificationSettings } from './links/openNotificationSettings';
export { notifications } from './notifications/notifications';
export type { LocalNotification, Payload, ReceivedNotification } from './notifications/types';
export { oobSdk } from './oob-sdk/oobSdk';
export type {
  OOBSDKResponse,
  OobContext,
  OobMetaContext,
  OobProfile,
  OobSdk,
  OobTransactionInfo,
  SeaTerminalInformation,
} from './oob-sdk/types';
export { orientation } from './orientation/orientation';
export { perf } from './performance/perf';
export type { HttpMetric, Trace } from './performance/types';
export { permissions } from './permissions/permissions';
export type { PermissionKind, PermissionStatus } from './permissions/types';
export { messaging } from './push/messaging';
export { uuidv4 } from './random/uuidv4';
export { reducedMotion } from './reduced-motion/reducedMotion';
export { useReducedMotion } from './reduced-motion/useReducedMotion';
export { remoteConfig } from './remote-config/remoteConfig';
export type { RemoteValues } from './remote-config/RemoteValues';
export { limitRequests } from './request-limit/limitRequests';
export { analytics } from './screen-analytics/analytics';
export { otherApps } from './other-apps/otherApps';
export { screenReader } from './screen-reader/screenReader';
export { screenshots } from './screenshots/screenshots';
export { searchEntries } from './search-entries/searchEntries';
export type { SearchEntry } from './search-entries/types';
export { ReplayMask } from './session-replay/ReplayMask';
export { sessionReplay } from './session-replay/sessionReplay';
export { shareText } from './share/shareText';
export { shortcuts } from './shortcuts/shortcuts';
export type { Shortcut } from './shortcuts/types';
export { smsRetriever } from './sms-retriever/smsRetriever';
export { KeyboardUtils } from './soft-keyboard/softKeyboard';
export { isKeyboardThirdPartyEnabled, openKeyboardSettings } from './soft-keyboard/thirdPartyKeyboard';
export { splashScreen } from './splash-screen/splashScreen';
export { showSystemAlert } from './system-alert/showSystemAlert';
export { openWindows } from './system-window/openWindows';
export { SystemWindow } from './system-window/SystemWindow';
export { tagManager } from './tag-management/tagManager';
export { askForTracking, isTrackingAllowed } from './tracking-permission/trackingPermission';
export { useLatest } from './useLatest';
export { getPendingApplePassesInfo } from './wallet/getPendingApplePassesInfo';
export { ApplePayView, canAddPaymentPass } from './wallet/paymentPasses';
export type { ApplePassInfo } from './wallet/types';
export { useGetPendingApplePassesInfo } from './wallet/useGetPendingApplePassesInfo';
export { clearPagePhotos } from './web-view/clearPagePhotos';
export { WebView } from './web-view/WebView';
export { WholeText } from './web-view/WholeText';
export type { LoadError, PageState, WebViewHandle, WebViewProps, WebViewSource } from './web-view/types';
export type {
  AnimationDocument,
  VectorAnimationHandle,
  VectorAnimationProps,
} from './vector-animation/types';
export { VectorAnimation } from './vector-animation/VectorAnimation';
