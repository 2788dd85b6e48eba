/** Version of the application in the store, and whether it is newer. */
export type UpdateCheck = {
  shouldUpdate: boolean;
  storeVersion: string;
  /** Record of the store itself. Only on iPhones. */
  other?: { trackViewUrl?: string; currentVersionReleaseDate?: string };
};

export type CheckOptions = { curVersion: string; bundleId?: string };

/** Kind of update for Android that starts at once. The application is closed in the meantime. */
export const IMMEDIATE_UPDATE = 1;
/** Status that Android reports once the new version is installed. */
export const INSTALLED_STATUS = 4;

/** Android needs the kind of the update, an iPhone the texts of its question. */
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
  /** Runs `listener` with each status of an update that the customer has accepted. */
  addIntentSelectionListener: (listener: (status: unknown) => void) => void;
};
