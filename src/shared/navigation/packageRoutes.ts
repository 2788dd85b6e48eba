/**
 * Lists the screen names of the packages and turns them into route tables, whose values form one
 * union type for the typed navigation. `as const` matters in both lists: with plain strings, the
 * union would accept any text after a prefix.
 */
const oobScreens = [
  'ENTRY',
  'TRANSACTION_LIST',
  'SETTINGS',
  'TABBED_OPERATION_SETTINGS',
  'TUTORIAL',
  'VALIDATE_TRANSACTION',
  'VALIDATE_TRANSACTION_SUCCESS',
  'ACTIVATION_STEPS',
  'CHANGE_PHONE_NUMBER',
  'TRANSACTIONS_HISTORY',
  'TRANSACTION_DETAIL',
  'POOLING_TRANSACTION',
  'POOLING_TRANSACTION_SUCCESS',
  'SSE_INFO',
] as const;

const biometricScreens = [
  'BIOMETRIC_ENTRY',
  'BIOMETRIC_CONDITIONS_OF_USE',
  'BIOMETRIC_ACTIVATION_SUCCESS',
] as const;

/**
 * For example, the prefix 'OOBSDK/' and the key 'ENTRY' give { ENTRY: 'OOBSDK/ENTRY' }.
 * `Object.fromEntries` forgets which key has which value, so the cast restores the exact names.
 */
const prefixed = <Key extends string, Prefix extends string>(prefix: Prefix, keys: readonly Key[]) =>
  Object.fromEntries(keys.map((key) => [key, `${prefix}${key}`])) as { [Name in Key]: `${Prefix}${Name}` };

/** Routes of the screens that turn the phone into an authenticator. */
export const OobRoutes = prefixed('OOBSDK/', oobScreens);

/** Places from which customers open `OobRoutes.ENTRY`. */
export const OobScreens = {
  ACTIVATION_ERROR_MODAL: 'activation-error-modal',
  ACTIVATION_JETON_ERROR_MODAL: 'activation-jeton-error-modal',
  BRIDGE_ACTIVATE_OOB: 'webview',
  DEACTIVATION_SUCCESS_MODAL: 'deactivation-success-modal',
  MANDATORY_ACTIVATION_MODAL: 'mandatory-activation-modal',
  OPTIONAL_ACTIVATION_MODAL: 'optional-activation-modal',
  REACTIVATION_MODAL: 'pop-in-revocation',
  SECURITY_DEACTIVATION_MODAL: 'pop-in-desactivation',
  BIOMETRIC_ENTRY: 'biometrie',
  ON_NEW_DEVICE_ACTIVATION: 'on-new-device-activation',
} as const;

/**
 * Route that the applications for companies open instead of `OobRoutes.ENTRY`. This application doesn't have
 * it.
 */
export const AppRoutes = { ConfigureVigilo: 'ConfigureVigilo' } as const;

/**
 * `BiometricRoutes.BIOMETRIC_ENTRY` is the route 'BIOSDK/BIOMETRIC_ENTRY', whereas the key of the
 * same name in `OobScreens` gives an origin, not a route.
 */
export const BiometricRoutes = prefixed('BIOSDK/', biometricScreens);

/**
 * These names have no prefix, so they must differ from every other route name.
 */
export const MultiProfileRoutes = {
  PROFILE_LIST: 'PROFILE_LIST',
  ADD_PROFILE: 'ADD_PROFILE',
  RENAME_PROFILE: 'RENAME_PROFILE',
  DELETE_PROFILE: 'DELETE_PROFILE',
  PROFILE_LIST_BEFORE_GAUGE: 'PROFILE_LIST_BEFORE_GAUGE',
} as const;

/** Routes of the consent screens. */
export const CmpRoutes = { MAIN: 'CmpMain', PARAMETERS: 'CmpParameters' } as const;

type ValueOf<Table> = Table[keyof Table];

/**
 * `OobScreens` and `AppRoutes` are left out, so typed navigation rejects their values. A new table
 * of routes has to be added here before screens can navigate to it.
 */
export type PackageRouteName =
  | ValueOf<typeof OobRoutes>
  | ValueOf<typeof BiometricRoutes>
  | ValueOf<typeof MultiProfileRoutes>
  | ValueOf<typeof CmpRoutes>;
