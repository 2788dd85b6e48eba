/**
 * "denied": the application can ask again. "blocked": only the customer can change it, in the phone's
 * settings.
 */
export type PermissionStatus = 'granted' | 'limited' | 'denied' | 'blocked' | 'unavailable';

/**
 * Android asks for `storageRead` only before version 13, and for `storageWrite` only before version 10. Later
 * versions and other systems always grant them.
 */
export type PermissionKind = 'camera' | 'photos' | 'contacts' | 'calendar' | 'storageRead' | 'storageWrite';

export type Permissions = {
  /** Returns the current status without asking the customer. */
  check: (kind: PermissionKind) => Promise<PermissionStatus>;
  request: (kind: PermissionKind, rationale?: Rationale) => Promise<PermissionStatus>;
  /** Opens the application's own page in the settings. */
  openSettings: () => Promise<void>;
};

/** Texts that Android shows to a customer who has refused before, before it asks again. */
export type Rationale = {
  title: string;
  message: string;
  buttonPositive: string;
  buttonNegative?: string;
  buttonNeutral?: string;
};
