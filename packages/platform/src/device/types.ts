/** Facts about the application and the device, which are read once. */
export type DeviceInfo = {
  /** Identifier of the application in the stores. */
  APP_ID: string;
  APP_VERSION: string;
  APP_BUILD_VERSION: string;
  /** Same as `getUniqueId`, but available at once. Empty until `getUniqueId` has run for the first time. */
  readonly DEVICE_ID: string;
  DEVICE_BRAND: string;
  DEVICE_MODEL: string;
  DEVICE_LOCALE: string;
  OS_NAME: string;
  OS_VERSION: string;
  /** Correct from the first screen on. Until then, an open folding phone counts as a tablet. */
  IS_TABLET: boolean;
  IS_EMULATOR: boolean;
  /** Language tags, starting with the preferred one. */
  USER_PREFERRED_LANGUAGES: string[];
};

/** Facts that are seldom needed. Null if the device doesn't reveal them. */
export type DeviceDescription = {
  /** Architectures of the processor. */
  architectures: readonly string[];
  manufacturer: string | null;
  brand: string | null;
  /** Name that the owner gave the device. */
  name: string | null;
  /** Name that the manufacturer gave the model, such as "iPhone17,1". */
  modelId: string | null;
  /** Name of the application below its icon. */
  applicationName: string | null;
  /** True if a PIN, a pattern or biometrics protect the device. */
  isProtected: boolean | null;
};
