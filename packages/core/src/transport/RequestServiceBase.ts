import { crashlytics } from '@zq/platform';
import { HTTPError, NetworkError, ResponseFormatError, type AbstractUserFriendlyError } from '../errors';
import { Either, Option } from '../result';
import { isFailureResponse, type ServerFailure } from './envelope';
import { Fetcher, type FetchRequest } from './Fetcher';

/**
 * None: nothing usable came back, and the customer has been told unless the caller switched that off.
 * Some left: the bank refused, with its envelope copied onto an error. Some right: the parsed answer.
 */
export type TransportResult<Answer = unknown> = Option<Either<ServerFailure, Answer>>;

export type TransportRequest = {
  request: FetchRequest;
  options?: RequestInit;
  /** Shows transport failures through the global handler; true when absent. */
  handleUIErrors?: boolean;
  requestId?: string;
};

type ErrorHandler = (error: AbstractUserFriendlyError) => void;

/** Sends a request and classifies its answer, without interceptors. */
export class RequestServiceBase {
  private static errorHandler: ErrorHandler = () => {};

  static setErrorHandler(handler: ErrorHandler) {
    RequestServiceBase.errorHandler = handler;
  }

  static async fetch<Answer = unknown>(transportRequest: TransportRequest): Promise<TransportResult<Answer>> {
    const { request, options, handleUIErrors = true, requestId } = transportRequest;
    const report = (error: AbstractUserFriendlyError) =>
      handleUIErrors && RequestServiceBase.errorHandler(error);
    try {
      const response = await Fetcher.fetch(request, options);
      if (!response.ok) {
        report(new HTTPError(`HTTP ${response.status}`));
        return Option.none();
      }
      const answer = await RequestServiceBase.consumeResponse<Answer>(response, requestId, handleUIErrors);
      return Option.fold(answer, Option.none, (value): TransportResult<Answer> =>
        Option.some(isFailureResponse(value) ? Either.left(toServerFailure(value)) : Either.right(value)),
      );
    } catch (error) {
      if (isAbort(error, options)) {
        return Option.none();
      }
      if (handleUIErrors) {
        crashlytics.recordError(fetchError(request, error), 'RequestServiceBase#fetch');
        report(new NetworkError());
      }
      return Option.none();
    }
  }

  static async consumeResponse<Answer>(
    response: Response,
    _requestId?: string,
    handleUIErrors = true,
  ): Promise<Option<Answer>> {
    const body = await response.text();
    try {
      return Option.some(JSON.parse(body) as Answer);
    } catch {
      if (handleUIErrors) {
        RequestServiceBase.errorHandler(new ResponseFormatError());
      }
      return Option.none();
    }
  }
}

const toServerFailure = (answer: unknown): ServerFailure => {
  const failure = new Error() as ServerFailure;
  for (const member in answer as object) {
    (failure as unknown as Record<string, unknown>)[member] = (answer as Record<string, unknown>)[member];
  }
  return failure;
};

const isAbort = (error: unknown, options?: RequestInit) =>
  options?.signal?.aborted === true || (error as Error | undefined)?.name === 'AbortError';

const fetchError = (request: FetchRequest, error: unknown) => {
  const url = typeof request === 'string' ? request : request.url;
  const { message, stack } = error instanceof Error ? error : new Error(String(error));
  return new Error(
    `RequestServiceBase Fetch error: URL: ${url}, Message: ${message}, Stack: ${stack ?? 'no stack trace'}`,
  );
};
