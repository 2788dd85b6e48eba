export { AccesBloqueError, AccesSuspenduError, PasAccesBadError } from './errors/accessRefusals';
export { ZoneNotPassedError, isZoneNotPassed } from './errors/ZoneNotPassedError';
export { handleAuthenticationErrorWithTag } from './errors/handleAuthenticationErrorWithTag';
export { findRefusal, refusal, type Refusal } from './errors/refusal';
export {
  CODE_CLIENT_MAX_LENGTH,
  hasNewDeviceProcedure,
  isUserIdEtoile,
  isUserIdLengthValid,
  isUserIdValid,
} from './helpers/customerNumber';
export { buildLogout, useLogoutService } from './helpers/logout';
export { removeAllNavIDCookies } from './helpers/navigationCookies';
export { isARestoredDevice } from './helpers/restoredDevice';
export { AuthenticationInterceptor } from './interceptors/AuthenticationInterceptor';
export { AuthSasDataResponseInterceptor } from './interceptors/AuthSasDataResponseInterceptor';
export { ZoneSecuInterceptor, type BlockedRequest } from './interceptors/ZoneSecuInterceptor';
export { EctLogger } from './loggers/EctLogger';
export { RemoteLogger } from './loggers/RemoteLogger';
export {
  buildAuthAndNavigationServiceConfigurer,
  type AuthAndNavigationService,
  type AuthAndNavigationServiceConfigurer,
} from './navigation/authAndNavigationServiceConfigurer';
export { AuthenticationNavigationStore } from './navigation/AuthenticationNavigationStore';
export { AuthInfoStore, FULL_LEVEL } from './navigation/AuthInfoStore';
export { AuthNavigationHelper } from './navigation/AuthNavigationHelper';
export { buildGetAuthInfoService } from './navigation/getAuthInfoService';
export { endOpenSignIn } from './navigation/endOpenSignIn';
export {
  buildNavigateWithAuthentication,
  useEndAuthenticationNavigation,
  useNavigateWithAuthentication,
  type NavigateWithAuthentication,
} from './navigation/navigateWithAuthentication';
export { usePerformAuthentication } from './navigation/usePerformAuthentication';
export type { SecurityZone } from './navigation/SecurityZone';
export { ZoneSecuStore } from './navigation/ZoneSecuStore';
export { countReplay, isRepeatedInVain } from './pipeline/acts';
export { AuthenticationQueueManager } from './pipeline/AuthenticationQueueManager';
export {
  AuthenticationTaskManager,
  type AuthenticationEndHandler,
} from './pipeline/AuthenticationTaskManager';
export {
  SignInProgress,
  openSignInScreen,
  type SignInScreenParameters,
  type SignInStep,
} from './pipeline/openSignInScreen';
export {
  AuthenticationTaskCancelResult,
  CanceledAuthentError,
  NoProcedureError,
  SignInOverError,
  isSignInOver,
  type AuthenticationResult,
  type AuthenticationTask,
  type AuthenticationTaskContext,
} from './pipeline/task';
export { buildSignInService } from './services/buildSignInService';
export { sendSignIn, type SignInTerms } from './services/sendSignIn';
export {
  InscriptionObligatoireError,
  JetonARegenererError,
  JetonAuthentAutresError,
  JetonError,
  JetonExpireError,
  JetonTechnicalError,
  PasJetonError,
  TiersDesactiveError,
  VersionAppError,
} from './token/errors';
export { JetonAuthentService } from './token/JetonAuthentService';
export { tokenAuthenticationTask } from './token/tokenAuthenticationTask';
