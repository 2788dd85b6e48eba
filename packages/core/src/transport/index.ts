export { buildAcceptLanguage } from './acceptLanguage';
export {
  isFailureResponse,
  isStatusFailure,
  isStatusSuccess,
  isSuccessResponse,
  type ServerAnswer,
  type ServerFailure,
  type ServerStatus,
  type StepUpDemand,
  type StepUpProcedure,
} from './envelope';
export { Fetcher, type FetchFunction, type FetchRequest, type PerformanceInspector } from './Fetcher';
export { mapToEither } from './mapToEither';
export { parseAnswer } from './parseAnswer';
export {
  SIGN_IN_MISSING,
  REPLAY,
  RequestFlag,
  RequestService,
  getRandomID,
  readEnvelope,
  type Call,
  type ResponseInterceptor,
} from './RequestService';
export { createSessionCheck } from './createSessionCheck';
export { RequestServiceBase, type TransportRequest, type TransportResult } from './RequestServiceBase';
