export { DataStore, RemoteField, computeCacheKey, useFocusDataStore, useLoadOnFocus } from './data-store';
export {
  AbstractError,
  AbstractUserFriendlyError,
  ConsumedError,
  HTTPError,
  InterruptionServiceError,
  NetworkError,
  ResponseFormatError,
  SlowNetworkError,
  TechnicalError,
  UnavailablePhoneError,
  isConsumedError,
} from './errors';
export { FBHttpMetrics, PerformanceStore, usePerfMonitoring } from './performance';
export { RemoteDataComponent, RemoteDataFlatListComponent, RemoteDataSectionListComponent } from './remote';
export { Either, Option, RemoteData } from './result';
export {
  FORM_CONTENT_TYPE,
  JSON_CONTENT_TYPE,
  SDKContext,
  SDKProvider,
  ServiceBuilder,
  encodeParameters,
  serviceBuilder,
  toTechnicalError,
  useSDKContext,
  type EndpointDescriptor,
  type ErrorMapper,
  type SDKConfiguration,
  type Service,
} from './services';
export { SessionManager, appStateHolder, onAppStateChangeSessionHandler } from './session';
export {
  Fetcher,
  REPLAY,
  RequestFlag,
  RequestService,
  RequestServiceBase,
  buildAcceptLanguage,
  getRandomID,
  isFailureResponse,
  isStatusFailure,
  isStatusSuccess,
  isSuccessResponse,
  mapToEither,
  type FetchFunction,
  type FetchRequest,
  type PerformanceInspector,
  type ResponseInterceptor,
  type ServerAnswer,
  type ServerFailure,
  type ServerStatus,
  type StepUpDemand,
  type StepUpProcedure,
  type TransportRequest,
  type TransportResult,
} from './transport';
