/** What the application and the device are, read once. */
export type DeviceInfo = {
  /** Identifier of the application in the stores. */
  APP_ID: string;
  APP_VERSION: string;
  APP_BUILD_VERSION: string;
  /** Same as `getUniqueId`, for those who can't wait; empty before that was first asked. */
  readonly DEVICE_ID: string;
  DEVICE_BRAND: string;
  DEVICE_MODEL: string;
  DEVICE_LOCALE: string;
  OS_NAME: string;
  OS_VERSION: string;
  IS_TABLET: boolean;
  IS_EMULATOR: boolean;
  /** Language tags, the favourite first. */
  USER_PREFERRED_LANGUAGES: string[];
};

/** What few ask of the device; null where it does not say. */
export type DeviceDescription = {
  /** Of its processor. */
  architectures: readonly string[];
  manufacturer: string | null;
  brand: string | null;
  /** As its owner calls it. */
  name: string | null;
  /** The maker's own, such as "iPhone17,1". */
  modelId: string | null;
  /** Of the application, as its icon shows it. */
  applicationName: string | null;
  /** By a PIN or a fingerprint. */
  isProtected: boolean | null;
};
