import type { BiometricSensor } from './biometrics/types';
import type { CalendarEvent } from './calendar/types';
import type { PhoneContact } from './contacts/types';
import type { EngagementUser } from './engagement/types';
import type { UpdateCheck } from './in-app-updates/types';
import type { LocalNotification, ReceivedNotification } from './notifications/types';
import type { OobProfile } from './oob-sdk/types';
import type { PermissionKind, PermissionStatus } from './permissions/types';
import type { Shortcut } from './shortcuts/types';

type Received = {
  tagEvents: { name: string; event: Record<string, unknown> }[];
  screenViews: Record<string, unknown>[];
  analyticsEvents: { name: string; parameters?: object }[];
  replayedScreens: string[];
  errors: { message: string; origin?: string }[];
  breadcrumbs: string[];
  traces: { id: string; attributes: Record<string, string>; duration: number }[];
  requests: { url: string; method: string; status: number | null; duration: number }[];
  openedLinks: string[];
  /** Opens a link in the running application, as a phone would. */
  openApplicationLink?: (link: string) => void;
  shortcuts: Shortcut[];
  /** Taps the shortcut with this title. */
  tapShortcut?: (title: string) => void;
  sharedTexts: string[];
  calendarEvents: CalendarEvent[];
  openedDocuments: { name: string; size: number }[];
  /** Calls of the SDK that finds out which advertisement brought a customer. */
  attribution: unknown[][];
  /** Latest orientation that the application has requested. A browser doesn't turn. */
  orientation: 'free' | 'portrait' | 'landscape';
  engagementUser: EngagementUser | null;
  engagementEvents: { name: string; label: string }[];
  /** True if the customer was asked whether notifications may appear. */
  isAskedForNotifications: boolean;
  /** Sends the application a notification, or the customer's tap on one. */
  receiveNotification?: (notification: Partial<ReceivedNotification>) => void;
  postedNotifications: LocalNotification[];
} & Equipment;

/** Equipment that a journey can give the browser, even before the application starts. */
type Equipment = {
  biometricSensor: BiometricSensor | null;
  oobProfiles: OobProfile[];
  /** Answers of the customer. A permission without an answer is granted. */
  permissions: Partial<Record<PermissionKind, PermissionStatus>>;
  /** People in the phone's contacts. Fields that don't matter can be left out. */
  contacts: Partial<PhoneContact>[];
  /** Identifiers of other applications on the device. */
  installedApps?: string[];
  /** Newer version that the store offers. */
  storeOffer?: UpdateCheck;
  /** Notification whose tap started the application. */
  launchingNotification?: Partial<ReceivedNotification>;
};

declare global {
  // eslint-disable-next-line no-var
  var __platform: Partial<Received> | undefined;
}

/**
 * Everything that the stand-ins for phone and vendor services have received. Journeys and developers read it
 * in `__platform`.
 */
export const received: Received = {
  tagEvents: [],
  screenViews: [],
  analyticsEvents: [],
  replayedScreens: [],
  errors: [],
  breadcrumbs: [],
  traces: [],
  requests: [],
  openedLinks: [],
  shortcuts: [],
  sharedTexts: [],
  calendarEvents: [],
  openedDocuments: [],
  attribution: [],
  orientation: 'free',
  engagementUser: null,
  engagementEvents: [],
  isAskedForNotifications: false,
  postedNotifications: [],
  biometricSensor: null,
  oobProfiles: [],
  permissions: {},
  contacts: [],
  ...globalThis.__platform,
};
globalThis.__platform = received;
