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

/** What only diagnostic lines tell of the device; null where it does not say. */
export type DeviceDescription = {
  /** Of its processor. */
  architectures: readonly string[];
  manufacturer: string | null;
  brand: string | null;
  name: string | null;
  /** By a PIN or a fingerprint. */
  isProtected: boolean | null;
};
