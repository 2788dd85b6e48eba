import { crashlytics } from '@zq/platform';
import { HTTPError, NetworkError, ResponseFormatError, type AbstractUserFriendlyError } from '../errors';
import { Either, Option } from '../result';
import { isFailureResponse, type ServerFailure } from './envelope';
import { Fetcher, type FetchRequest } from './Fetcher';
import { parseAnswer } from './parseAnswer';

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
  /** True for something that the customer has the bank do: see `noteOrder`. */
  isOrder?: boolean;
  /** Whether whoever asked is still there to be told that no answer came. */
  isHeard?: () => boolean;
  requestId?: string;
  /** Nobody hears of an answer before, nor of its failure. */
  heldUntil?: Promise<unknown>;
};

type ErrorHandler = (error: AbstractUserFriendlyError) => void;

/** Sends a request and classifies its answer, without interceptors. */
export class RequestServiceBase {
  private static errorHandler: ErrorHandler = () => {};
  private static readonly underWay = new Set<AbortController>();
  /** How many customers have gone since the program started. */
  static departures = 0;
  private static orders = 0;
  /** True from an order until the next press. The application sends by itself what it requests in between. */
  private static isUnasked = false;

  static setErrorHandler(handler: ErrorHandler) {
    RequestServiceBase.errorHandler = handler;
  }

  /**
   * A request belongs to the customer for whom it was sent. Once they are gone, no late answer may reach an
   * interceptor, a dialog or the cookies: whoever awaits one gets none, and nobody is told.
   */
  static abortAll() {
    RequestServiceBase.departures += 1;
    RequestServiceBase.isUnasked = false;
    RequestServiceBase.underWay.forEach((controller) => controller.abort());
    RequestServiceBase.underWay.clear();
  }

  /**
   * Keeps the messages of other failures off the outcome of an order. There a message would read as the failure of the
   * order, and the customer would pay again. No message shows for a request that was sent before, nor for what the
   * application requests by itself until `noteAct`. The transport calls this for its own orders. Others must call it if
   * the bank gets an order in another way, for example from one of its pages.
   */
  static noteOrder() {
    RequestServiceBase.orders += 1;
    RequestServiceBase.isUnasked = true;
  }

  /** Shows failures again: the customer has pressed something, and wants to know if what they ask for fails. */
  static noteAct() {
    RequestServiceBase.isUnasked = false;
  }

  static async fetch<Answer = unknown>(transportRequest: TransportRequest): Promise<TransportResult<Answer>> {
    const controller = followSignal(transportRequest.options?.signal);
    RequestServiceBase.underWay.add(controller);
    if (transportRequest.isOrder) {
      RequestServiceBase.noteOrder();
    }
    const options = { ...transportRequest.options, signal: controller.signal };
    const result = await RequestServiceBase.exchange<Answer>({ ...transportRequest, options });
    await transportRequest.heldUntil;
    RequestServiceBase.underWay.delete(controller);
    if (controller.signal.aborted) {
      return Option.none();
    }
    if (transportRequest.isOrder) {
      // The outcome shows now, and the customer may have pressed something while they waited for it.
      RequestServiceBase.noteOrder();
    }
    return result;
  }

  private static async exchange<Answer>(
    transportRequest: TransportRequest,
  ): Promise<TransportResult<Answer>> {
    const {
      request,
      options,
      handleUIErrors = true,
      isHeard = () => true,
      requestId,
      heldUntil,
    } = transportRequest;
    const { orders, isUnasked } = RequestServiceBase;
    // A POST changes something, say a category. Without a message the customer would believe that it is saved.
    const isNews = () =>
      isHeard() && (options?.method === 'POST' || (!isUnasked && orders === RequestServiceBase.orders));
    const report = async (error: AbstractUserFriendlyError) => {
      await heldUntil;
      if (handleUIErrors && !options?.signal?.aborted && isNews()) {
        RequestServiceBase.errorHandler(error);
      }
    };
    try {
      const response = await Fetcher.fetch(request, options);
      if (!response.ok) {
        await report(new HTTPError(`HTTP ${response.status}`));
        return Option.none();
      }
      const answer = await RequestServiceBase.consumeResponse<Answer>(response, requestId, false);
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
        crashlytics.recordError(fetchError(request, error), 'RequestServiceBase#fetch');
        await report(new NetworkError());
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
      return Option.some(parseAnswer(body) as Answer);
    } catch {
      if (handleUIErrors) {
        RequestServiceBase.errorHandler(new ResponseFormatError());
      }
      return Option.none();
    }
  }
}

/** Aborted with the caller's own signal, or alone. */
const followSignal = (signal?: AbortSignal | null): AbortController => {
  const controller = new AbortController();
  if (signal?.aborted) {
    controller.abort();
  }
  signal?.addEventListener('abort', () => controller.abort());
  return controller;
};

const toServerFailure = (answer: unknown): ServerFailure => {
  const failure = new Error() as ServerFailure;
  for (const member in answer as object) {
    (failure as unknown as Record<string, unknown>)[member] = (answer as Record<string, unknown>)[member];
  }
  return failure;
};

const isAbort = (error: unknown, options?: RequestInit) =>
  options?.signal?.aborted === true || (error as Error | undefined)?.name === 'AbortError';

/** What an address asks for names customers and their accounts, which are nobody's business who reads the reports. */
const fetchError = (request: FetchRequest, error: unknown) => {
  const [url] = (typeof request === 'string' ? request : request.url).split('?');
  const { message, stack } = error instanceof Error ? error : new Error(String(error));
  return new Error(
    `RequestServiceBase Fetch error: URL: ${url}, Message: ${message}, Stack: ${stack ?? 'no stack trace'}`,
  );
};
