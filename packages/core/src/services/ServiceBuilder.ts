import { ConsumedError, SignInMissingError, TechnicalError, UnansweredError, recordFault } from '../errors';
import { Either } from '../result';
import {
  SIGN_IN_MISSING,
  RequestService,
  mapToEither,
  type ServerFailure,
  type TransportRequest,
  type TransportResult,
} from '../transport';
import { encodeParameters } from './encodeParameters';
import { readLists, type Lists } from './readLists';

export const JSON_CONTENT_TYPE = 'application/json';
export const FORM_CONTENT_TYPE = 'application/x-www-form-urlencoded;charset=UTF-8';

/** Description of one endpoint of the bank. */
export type EndpointDescriptor<Answer = unknown> = {
  endpoint: string;
  method: 'GET' | 'POST';
  contentType?: string;
  requestFlags?: number;
  /**
   * False if the transport must neither show nor report a failure, because the caller shows a message or the
   * customer needs none. For an order, the transport never shows a message.
   */
  handleFetchUIErrors?: boolean;
  /**
   * True for a POST that changes nothing at the bank, such as the check of a form, or that only prepares a
   * signature. If it fails late, no message shows over an order that the customer has made since.
   */
  isCheck?: boolean;
  /** True for a static file. If it is `null`, it counts as a file without content. */
  isFile?: boolean;
  /** Lists in the answer. If it has something else in their place, it counts as failed. */
  lists?: Lists<Answer>;
  /** Replaces the transport, for answers on which no interceptor may act. */
  fetch?: (request: TransportRequest & { requestFlags?: number }) => Promise<TransportResult>;
};

export type CallOptions = { signal?: AbortSignal } & Pick<TransportRequest, 'isHeard' | 'heldUntil'>;

/**
 * Answer as the bank may send it: each optional field can also be null. A default value doesn't replace null,
 * so every type that such a field reaches must allow it.
 */
export type Written<Value> = Value extends string | Date
  ? Value
  : Value extends object
    ? { [Name in keyof Value]: Written<Value[Name]> | (undefined extends Value[Name] ? null : never) }
    : Value;

/**
 * Function that requests an endpoint. Never rejects: a failure is the left value. Callers can leave the query
 * out only if `Query` includes `void`.
 */
export type Service<Query, Result> = (query: Query, options?: CallOptions) => Promise<Either<Error, Result>>;

/**
 * Returns the error for a refusal. Called without one, returns the error for a request without a usable
 * answer. If that is an `UnansweredError`, the service counts as an order.
 */
export type ErrorMapper = (failure?: ServerFailure) => Error;

/**
 * Returns a technical error for a refusal. If no usable answer came, the customer has already seen a message.
 */
export const toTechnicalError: ErrorMapper = (failure) =>
  failure ? new TechnicalError() : new ConsumedError(new TechnicalError());

export class ServiceBuilder {
  constructor(readonly baseUrl: string) {}

  build<Query extends object | void, Answer, Result = Written<Answer>>(
    descriptor: EndpointDescriptor<Answer>,
    toError: ErrorMapper = toTechnicalError,
    toResult: (answer: Written<Answer>) => Result = (answer) => answer as unknown as Result,
  ): Service<Query, Result> {
    const {
      requestFlags,
      handleFetchUIErrors,
      isCheck,
      isFile,
      lists,
      fetch = (request) => RequestService.fetch(request),
    } = descriptor;
    return async (query, options) => {
      try {
        const isOrder = toError() instanceof UnansweredError;
        const result = await fetch({
          ...this.encode(descriptor, query ?? undefined, options?.signal),
          requestFlags,
          isOrder,
          isCheck,
          isFile,
          handleUIErrors: handleFetchUIErrors,
          isHeard: options?.isHeard,
          heldUntil: options?.heldUntil,
        });
        return mapToEither<Answer, Either<Error, Result>>(
          () => Either.left(result === SIGN_IN_MISSING ? new SignInMissingError(toError()) : toError()),
          (failure) => Either.left(toError(failure)),
          (answer) => Either.right(toResult((lists ? readLists(answer, lists) : answer) as Written<Answer>)),
        )(result as TransportResult<Answer>);
      } catch (cause) {
        const [path] = descriptor.endpoint.split('?');
        recordFault(`Unexpected answer: ${path}`, cause, 'ServiceBuilder#build');
        return Either.left(withCause(cause));
      }
    };
  }

  private encode(
    descriptor: Pick<EndpointDescriptor, 'endpoint' | 'method' | 'contentType'>,
    query: object | undefined,
    signal?: AbortSignal,
  ) {
    const url = `${this.baseUrl}${descriptor.endpoint}`;
    if (descriptor.method === 'GET') {
      const queryString = query ? `?${encodeParameters(query, 'repeat')}` : '';
      return { request: url + queryString, options: { method: 'GET', signal } };
    }
    return {
      request: url,
      options: {
        method: 'POST',
        signal,
        headers: { 'Content-Type': descriptor.contentType ?? FORM_CONTENT_TYPE },
        body: encodeParameters(query ?? {}, 'comma'),
      },
    };
  }
}

/**
 * Returns a technical error for what an interceptor threw, for example if no step-up procedure is available.
 */
const withCause = (cause: unknown): TechnicalError => {
  const error = new TechnicalError(cause instanceof Error ? cause.message : undefined);
  error.cause = cause;
  return error;
};
