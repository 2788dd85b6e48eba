/** "denied" can still be asked for; "blocked" is for the customer to change in the phone's settings. */
export type PermissionStatus = 'granted' | 'limited' | 'denied' | 'blocked' | 'unavailable';

/** The two kinds of storage belong to Android before its version 13; elsewhere they are granted. */
export type PermissionKind = 'camera' | 'photos' | 'contacts' | 'calendar' | 'storageRead' | 'storageWrite';

export type Permissions = {
  /** Shows nothing to the customer. */
  check: (kind: PermissionKind) => Promise<PermissionStatus>;
  request: (kind: PermissionKind, rationale?: Rationale) => Promise<PermissionStatus>;
  /** The application's own page. */
  openSettings: () => Promise<void>;
};

/** What Android says first to a customer who has refused before. */
export type Rationale = {
  title: string;
  message: string;
  buttonPositive: string;
  buttonNegative?: string;
  buttonNeutral?: string;
};
