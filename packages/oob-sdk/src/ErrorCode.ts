import { OobSdkReturnCode } from './returnCodes';

/** Every code that has a message for the customer: the SDK's, the bank's reasons, and our own. */
export const ErrorCode = {
  ...OobSdkReturnCode,
  /** The validation service on the secret code. */
  KO_PIN_INCORRECT: 'SEA_P_AUT_01',
  KO_PIN_MAX_TRY_REACHED: 'SEA_P_INT_01',
  /** The time to approve a sign-in is over. */
  AUTHENT_ERROR_TIMEOUT: 'AUTHENT_ERROR_TIMEOUT',
  /** Why the bank does not let the customer activate. */
  UNAVAILIBILITY_REASON_OOB_TS_NON_ENROLE: 'ts_non_enrole',
  UNAVAILIBILITY_REASON_OOB_TS_NON_ACTIVE: 'ts_non_active',
  UNAVAILIBILITY_REASON_OOB_TS_BLACKLISTE: 'ts_blackliste',
  UNAVAILIBILITY_REASON_OOB_SUPERVISION: 'supervision',
  UNAVAILIBILITY_REASON_OOB_NON_ENROLE: 'oob_non_enrole',
  UNAVAILIBILITY_REASON_OOB_MAX_ENROLE: 'oob_nb_max_enrolements',
  OOB_ENROLEMENT_TIMEOUT: 'oob_enrolement_timeout',
  OOB_ENROLEMENT_TABLET_DISABLED: 'oob_enrolement_tablet_disabled',
  OTHERS: 'others',
} as const;
