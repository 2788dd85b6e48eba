import { ConsumedError, HeldBackError, TechnicalError, UnansweredError } from '../errors';
import { Either } from '../result';
import {
  HELD_BACK,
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

/** One row for each endpoint of the bank. */
export type EndpointDescriptor<Answer = unknown> = {
  endpoint: string;
  method: 'GET' | 'POST';
  contentType?: string;
  requestFlags?: number;
  /**
   * False if the transport must show no message when the service fails: its callers show their own, or customers need
   * none. Callers of an order always show their own.
   */
  handleFetchUIErrors?: boolean;
  /** What the application walks through: an answer with something else in its place counts as failed. */
  lists?: Lists<Answer>;
  /** Replaces the transport, for answers on which no interceptor may act. */
  fetch?: (request: TransportRequest & { requestFlags?: number }) => Promise<TransportResult>;
};

export type CallOptions = { signal?: AbortSignal } & Pick<TransportRequest, 'isHeard' | 'heldUntil'>;

/**
 * An answer as the bank writes it: what it may leave out can also be null. No default value of ours covers that, so the
 * types of all that is read have to admit it.
 */
export type Written<Value> = Value extends string | Date
  ? Value
  : Value extends object
    ? { [Name in keyof Value]: Written<Value[Name]> | (undefined extends Value[Name] ? null : never) }
    : Value;

/** Never rejects: a failure is the left value. What `Query` names has to be given, unless it includes `void`. */
export type Service<Query, Result> = (query: Query, options?: CallOptions) => Promise<Either<Error, Result>>;

/** Returns the error for a refusal. Without one no answer came: an `UnansweredError` then marks the service as an order. */
export type ErrorMapper = (failure?: ServerFailure) => Error;

/** Nothing: the customer has already seen why. A refusal: a plain technical failure. */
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
          // The transport advises another try, which would have the bank do twice what it may have done.
          handleUIErrors: handleFetchUIErrors ?? !isOrder,
          isHeard: options?.isHeard,
          heldUntil: options?.heldUntil,
        });
        return mapToEither<Answer, Either<Error, Result>>(
          () => Either.left(result === HELD_BACK ? new HeldBackError(toError()) : toError()),
          (failure) => Either.left(toError(failure)),
          (answer) => Either.right(toResult((lists ? readLists(answer, lists) : answer) as Written<Answer>)),
        )(result as TransportResult<Answer>);
      } catch (cause) {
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

/** An interceptor can throw (no step-up procedure is available, say); services still answer with a left. */
const withCause = (cause: unknown): TechnicalError => {
  const error = new TechnicalError(cause instanceof Error ? cause.message : undefined);
  error.cause = cause;
  return error;
};
