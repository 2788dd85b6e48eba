import { crashlytics, toReport } from '@zq/platform';
import { HTTPError, NetworkError, ResponseFormatError, type AbstractUserFriendlyError } from '../errors';
import { Either, Option } from '../result';
import { isFailureResponse, type ServerFailure } from './envelope';
import { Fetcher, type FetchRequest } from './Fetcher';
import { parseAnswer } from './parseAnswer';

/**
 * Result of a request.
 * - None: no usable answer came. The customer has seen a message, unless the caller switched that off.
 * - Left: the bank refused. The error has all fields of the answer.
 * - Right: the parsed answer.
 */
export type TransportResult<Answer = unknown> = Option<Either<ServerFailure, Answer>>;

export type TransportRequest = {
  request: FetchRequest;
  options?: RequestInit;
  /** False if the transport must neither show nor report that the request fails. */
  handleUIErrors?: boolean;
  /** True if the customer has the bank do something with this request. See `silenceEarlierReads`. */
  isOrder?: boolean;
  /** True for a POST that changes nothing at the bank, or that only prepares a signature. */
  isCheck?: boolean;
  /** True for a static file of the bank. It can be `null`, which counts as no answer from a service. */
  isFile?: boolean;
  /** Returns false once the customer no longer waits for the answer. A failure then shows no message. */
  isHeard?: () => boolean;
  requestId?: string;
  /** Holds back the answer, and the message of a failure, until this promise resolves. */
  heldUntil?: Promise<unknown>;
};

type ErrorHandler = (error: AbstractUserFriendlyError) => void;

/** Sends a request and classifies its answer, without interceptors. */
export class RequestServiceBase {
  private static errorHandler: ErrorHandler = () => {};
  /** Number of calls of `abortAll`. An answer is only wanted if this has stayed the same since its request. */
  static departures = 0;
  private static orders = 0;
  /**
   * True from an order until the next press. The application itself sends the requests in between, so their
   * failures show no message.
   */
  private static isSilent = false;

  static setErrorHandler(handler: ErrorHandler) {
    RequestServiceBase.errorHandler = handler;
  }

  /**
   * Drops everything that was sent during the customer's session, because it has ended. Call this before their
   * cookies are removed. A late answer must not reach the next customer's screens or cookies. Callers get
   * `Option.none()`, and no message shows.
   *
   * Requests whose answer nobody waits for go on. `sendSignIn` needs the answer to a sign-in that the customer
   * has left, to end its session. With `isUnheardToo`, these are dropped as well.
   */
  static abortAll(options?: { isUnheardToo?: boolean }) {
    RequestServiceBase.departures += 1;
    RequestServiceBase.isSilent = false;
    Fetcher.dropRequests(options);
  }

  /**
   * Hides failures of other requests around an order. The customer would take such a message for a failure of
   * the order, and pay again. This concerns requests that were sent before the order, and those that the
   * application then sends by itself until `noteAct`. The transport calls this for its own orders. Code that
   * gives the bank an order in another way, for example through one of its pages, must call it too.
   */
  static silenceEarlierReads() {
    RequestServiceBase.orders += 1;
    RequestServiceBase.isSilent = true;
  }

  /** Shows failures again, because the customer has pressed something and must know if that fails. */
  static noteAct() {
    RequestServiceBase.isSilent = false;
  }

  static fetch<Answer = unknown>(transportRequest: TransportRequest): Promise<TransportResult<Answer>> {
    const { options, isOrder, isHeard, heldUntil } = transportRequest;
    if (isOrder) {
      RequestServiceBase.silenceEarlierReads();
    }
    return Fetcher.duringSession(
      async (signal) => {
        const sent = { ...transportRequest, options: { ...options, signal } };
        const result = await RequestServiceBase.exchange<Answer>(sent);
        await heldUntil;
        if (signal.aborted) {
          return Option.none();
        }
        if (isOrder) {
          // The outcome shows only now, and no message must cover it. So this also hides failures of requests
          // that were sent during the wait, and undoes a `noteAct` from that time.
          RequestServiceBase.silenceEarlierReads();
        }
        return result;
      },
      { signal: options?.signal, isHeard },
    );
  }

  private static async exchange<Answer>(
    transportRequest: TransportRequest,
  ): Promise<TransportResult<Answer>> {
    const {
      request,
      options,
      handleUIErrors = true,
      isOrder = false,
      isCheck = false,
      isFile,
      isHeard = () => true,
      requestId,
      heldUntil,
    } = transportRequest;
    const { orders, isSilent } = RequestServiceBase;
    // A change, such as a new category, shows its failure even around an order. The customer would otherwise
    // believe that it is saved.
    const isChange = options?.method === 'POST' && !isCheck;
    // For an order, the message would be dangerous. It advises another try, and the bank could carry out the
    // order twice.
    const mustShow = () =>
      !isOrder && isHeard() && (isChange || (!isSilent && orders === RequestServiceBase.orders));
    const report = async (error: AbstractUserFriendlyError) => {
      await heldUntil;
      if (handleUIErrors && !options?.signal?.aborted && mustShow()) {
        RequestServiceBase.errorHandler(error);
      }
    };
    try {
      const response = await Fetcher.fetch(request, options);
      if (!response.ok) {
        await report(new HTTPError(`HTTP ${response.status}`));
        return Option.none();
      }
      const answer = await RequestServiceBase.consumeResponse<Answer>(response, requestId, false, isFile);
      if (Option.isNone(answer)) {
        await report(new ResponseFormatError());
      }
      return Option.fold(answer, Option.none, (value): TransportResult<Answer> =>
        Option.some(isFailureResponse(value) ? Either.left(toServerFailure(value)) : Either.right(value)),
      );
    } catch (error) {
      if (isAbort(error, options)) {
        return Option.none();
      }
      if (handleUIErrors) {
        const lost = isOrder ? toReport(ORDER_LOST, error) : fetchError(request, error);
        crashlytics.recordError(lost, 'RequestServiceBase#fetch');
        await report(new NetworkError());
      }
      return Option.none();
    }
  }

  static async consumeResponse<Answer>(
    response: Response,
    _requestId?: string,
    handleUIErrors = true,
    isFile = false,
  ): Promise<Option<Answer>> {
    const body = await response.text();
    try {
      const answer = parseAnswer(body) as Answer;
      if (answer !== null || isFile) {
        return Option.some(answer);
      }
    } catch {
      // The body isn't JSON.
    }
    if (handleUIErrors) {
      RequestServiceBase.errorHandler(new ResponseFormatError());
    }
    return Option.none();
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

/** Report of a lost order. It says neither which order it was nor what the failure's message says about it. */
const ORDER_LOST = 'RequestServiceBase Fetch error: an order got no answer';

/**
 * Returns the error for the crash reports. The query of the address is left out, because it
 * names customers and accounts.
 */
const fetchError = (request: FetchRequest, error: unknown) => {
  const [url] = (typeof request === 'string' ? request : request.url).split('?');
  const { message, stack } = error instanceof Error ? error : new Error(String(error));
  return new Error(
    `RequestServiceBase Fetch error: URL: ${url}, Message: ${message}, Stack: ${stack ?? 'no stack trace'}`,
  );
};
