export { ErrorCode } from './ErrorCode';
export { configureErrorMessages, vigiloTitles } from './errorMessages';
export { formatUtcDate, isBlank } from './formatters';
export { getSeaTerminalInformation } from './getSeaTerminalInformation';
export { OobEnrollmentStore } from './OobEnrollmentStore';
export { OobSDKWrapper, oobModule } from './OobSDKWrapper';
export { registerForOobPushNotification } from './registerForOobPushNotification';
export { getOwnerSeaID, keepOwner } from './registration';
export { OobSdkReturnCode, OobSdkReturnLabel } from './returnCodes';
export { isOOBSDKResponse } from './sequentializeMethodCalls';
export { reSendCA, sendCA, type ActivationCodeAnswer } from './services';
export type {
  OOBSDKResponse,
  OobContext,
  OobMetaContext,
  OobProfile,
  OobTransactionInfo,
  SeaTerminalInformation,
} from '@zq/platform';
