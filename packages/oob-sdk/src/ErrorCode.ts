import { OobSdkReturnCode } from './returnCodes';

/** Codes for which customers get a message: those of the SDK, the bank's reasons, and our own. */
export const ErrorCode = {
  ...OobSdkReturnCode,
  /** Answers of the validation service about the secret code. */
  KO_PIN_INCORRECT: 'SEA_P_AUT_01',
  KO_PIN_MAX_TRY_REACHED: 'SEA_P_INT_01',
  /** The customer has not approved the sign-in in time. */
  AUTHENT_ERROR_TIMEOUT: 'AUTHENT_ERROR_TIMEOUT',
  /** Reasons for which the bank refuses to activate a phone. */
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
