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
  /** Brings the running application a link, as a phone would. */
  openApplicationLink?: (link: string) => void;
  shortcuts: Shortcut[];
  /** Taps the shortcut of this title. */
  tapShortcut?: (title: string) => void;
  sharedTexts: string[];
  calendarEvents: CalendarEvent[];
  openedDocuments: { name: string; size: number }[];
  /** Calls of the SDK that tells which advertisement brought a customer. */
  attribution: unknown[][];
  /** How the page was last asked to turn; a browser keeps it as it is. */
  orientation: 'free' | 'portrait' | 'landscape';
  engagementUser: EngagementUser | null;
  engagementEvents: { name: string; label: string }[];
  /** Whether the customer was asked if notifications may show. */
  isAskedForNotifications: boolean;
  /** Brings the application a notification, or the customer's tap on one. */
  receiveNotification?: (notification: Partial<ReceivedNotification>) => void;
  postedNotifications: LocalNotification[];
} & Equipment;

/** What a journey can give the browser; it may be there before the application starts. */
type Equipment = {
  biometricSensor: BiometricSensor | null;
  oobProfiles: OobProfile[];
  /** What the customer has answered; whatever is not there is granted. */
  permissions: Partial<Record<PermissionKind, PermissionStatus>>;
  /** The people in the phone's contacts, as far as they matter. */
  contacts: Partial<PhoneContact>[];
  /** Identifiers of other applications on the device. */
  installedApps?: string[];
  /** The newer version that the store offers. */
  storeOffer?: UpdateCheck;
  /** The notification whose tap started the application. */
  launchingNotification?: Partial<ReceivedNotification>;
};

declare global {
  // eslint-disable-next-line no-var
  var __platform: Partial<Received> | undefined;
}

/** What the stand-ins for the vendors' services were given, for a journey or a developer's console to read. */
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
