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
