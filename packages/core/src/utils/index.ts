export {
  Patterns,
  currentDate,
  currentTimestamp,
  formatDate,
  formatDateFr,
  formatDateMoisLettreFr,
  formatDisplayDateFr,
  formatTo_D_MMMM_YYYY,
  formatToDateUtc,
  isDateExpired,
  parseDateFrToUtc,
  parseDateOptionFrToDate,
  toParisClock,
  wasClockAhead,
  type DateValue,
} from './dates';
export { countCharacters } from './countCharacters';
export { createTurns } from './createTurns';
export { Deferred } from './Deferred';
export {
  callPhoneNumber,
  getAppType,
  isForCompanies,
  isIOS,
  openLinkInExternalBrowser,
  statusBarHeight,
  type AppType,
} from './device';
export { isSameOrigin } from './isSameOrigin';
export { jsStringEscape, toLiteral } from './jsStringEscape';
export { filterAsync, tuple } from './lists';
export { Matcher } from './Matcher';
export {
  decodeQuery,
  decodeText,
  encodeQuery,
  encodeText,
  withoutFields,
  type QueryValue,
} from './queryText';
export { ReactNavigationHelper } from './ReactNavigationHelper';
export {
  useAccessibilityInfo,
  useAnswerOnFocus,
  useFocusTimeout,
  useIsMountedRef,
  useIsOnTop,
} from './screenHooks';
export { ScreenshotStore } from './ScreenshotStore';
export {
  clearSessionCookies,
  holdRequestsOfStart,
  isSessionCookie,
  readSettledCookies,
  useClearSessionCookies,
} from './sessionCookies';
export { startTask } from './startTask';
export { Base64, parseJson, prependUrlSlashIfNecessary } from './texts';
export { toPlainSpaces, withWesternDigits, withoutBlanks, removeInvisibleCharacters } from './typedText';
export { useDecisionInFront, useIsDecisionInFront } from './decisions';
export { useAllowScreenshot } from './useAllowScreenshot';
export { useFocusUnlessSpoken } from './useFocusUnlessSpoken';
export { useKeyboardIsUp } from './useKeyboardIsUp';
export { useSingleRun } from './useSingleRun';
