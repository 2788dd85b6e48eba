export { MAX_CSA_CODE_LENGTH, isCsaCodeValid } from './code';
export { csaAuthenticationTask, type CsaAuthenticationParameters } from './csaAuthenticationTask';
export {
  CsaBlocageGlobalError,
  CsaBloqueError,
  CsaIncorrectError,
  CsaPerimeError,
  CsaTechnicalError,
  TsNonActiveError,
  TsNonDeclareError,
} from './errors';
export { formatPhoneNumber } from './formatPhoneNumber';
export { getAndroidAppHash, listenOtpSmsRetriever } from './listenOtpSmsRetriever';
export { buildCheckCsaService, buildSendCsaService } from './services';
export { ChangePhoneNumberModal } from './steps/ChangePhoneNumberModal';
export { CsaAuthenticationSteps } from './steps/CsaAuthenticationSteps';
export { CsaHeader } from './steps/CsaHeader';
export { CsaStep1 } from './steps/CsaStep1';
export { CsaStep2 } from './steps/CsaStep2';
export { PhoneNumber } from './steps/PhoneNumber';
export { SmsCodeField } from './steps/SmsCodeField';
export { webviewBridges } from './webviewBridges';
