export {
  AnalyticsContext,
  AnalyticsContextProvider,
  defaultAnalyticsContext,
  useAnalyticsContext,
  type AnalyticsContextValue,
} from './AnalyticsContext';
export { AnalyticsService, type EventTables } from './AnalyticsService';
export type { EventDescription, EventTable, EventValues } from './eventDescription';
export { buildWrapTrackClick, customSlugify, mappedEvent } from './eventValues';
export { TagManagerSdk, type LocalConsent } from './TagManagerSdk';
export { useFirebaseAnalytics } from './useFirebaseAnalytics';
export { ENV_CHANNEL, ENV_WORK, HIT_TYPE, PAGE_SECTION } from './vocabulary';
