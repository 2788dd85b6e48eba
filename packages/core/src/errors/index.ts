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
  UnansweredError,
  UnavailablePhoneError,
  isConsumedError,
} from './errors';
