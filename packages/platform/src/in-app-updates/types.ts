/** What the store has of the application. */
export type UpdateCheck = {
  shouldUpdate: boolean;
  storeVersion: string;
  /** The store's own record, on an iPhone. */
  other?: { trackViewUrl?: string; currentVersionReleaseDate?: string };
};

export type CheckOptions = { curVersion: string; bundleId?: string };

/** How Android updates: at once, with the application closed meanwhile. */
export const IMMEDIATE_UPDATE = 1;
/** What Android reports once the new version is there. */
export const INSTALLED_STATUS = 4;

/** Android needs the kind, an iPhone the texts of its question. */
export type UpdateOptions =
  | { updateType: typeof IMMEDIATE_UPDATE }
  | {
      title: string;
      message: string;
      buttonUpgradeText: string;
      buttonCancelText: string;
      forceUpgrade: boolean;
      bundleId?: string;
    };

export type InAppUpdates = {
  checkNeedsUpdate: (options: CheckOptions) => Promise<UpdateCheck>;
  startUpdate: (options: UpdateOptions) => Promise<void>;
  /** Tells each step of an update that the customer has agreed to. */
  addIntentSelectionListener: (listener: (status: unknown) => void) => void;
};
