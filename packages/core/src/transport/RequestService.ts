import { Either, Option } from '../result';
import type { ServerAnswer } from './envelope';
import type { FetchRequest } from './Fetcher';
import { RequestServiceBase, type TransportRequest, type TransportResult } from './RequestServiceBase';

export const RequestFlag = {
  NORMAL_REQUEST: 1,
  /** A call of a sign-in or step-up procedure itself. */
  AUTH_REQUEST: 2,
  /** Sent again once a step-up authentication that it triggered has succeeded. */
  REPLAY_AFTER_AUTH_SUCCESS: 4,
  /** Asks for whoever signs in: sent again also when that is not the customer for whom it was sent first. */
  ANY_CUSTOMER: 8,
  /** Belongs to a sign-in under way. That sign-in is over if the bank demands another one for this request. */
  SIGN_IN_STEP: 16,
} as const;

const DEFAULT_FLAGS = RequestFlag.NORMAL_REQUEST | RequestFlag.REPLAY_AFTER_AUTH_SUCCESS;

export const REPLAY = 'REPLAY';

/** The answer was a demand, say for a sign-in, that was not met: the bank has done nothing. */
export const HELD_BACK = Option.none();

/**
 * Sees every usable answer. It gives the result to pass on, none to swallow it, or "REPLAY" to send the request
 * again. It must pass on a none that an earlier interceptor gave.
 */
export type ResponseInterceptor = {
  intercept: (
    result: TransportResult,
    request: FetchRequest,
    requestFlags: number,
    /** Stays the same object each time a request is sent again. */
    call: object,
  ) => Promise<TransportResult | typeof REPLAY>;
};

let lastId = 0;
/** "1" to "100", then anew. */
export const getRandomID = (): string => {
  lastId = (lastId % 100) + 1;
  return String(lastId);
};

export class RequestService {
  private static readonly interceptors: ResponseInterceptor[] = [];

  static registerResponseInterceptor(interceptor: ResponseInterceptor) {
    RequestService.interceptors.push(interceptor);
  }

  static async fetch<Answer = unknown>(
    transportRequest: TransportRequest & { requestFlags?: number },
    call: object = {},
  ): Promise<TransportResult<Answer>> {
    const { requestFlags = DEFAULT_FLAGS, requestId = getRandomID(), ...request } = transportRequest;
    const { departures } = RequestServiceBase;
    const answer = await RequestServiceBase.fetch({ ...request, requestId }).catch(() => Option.none());
    if (Option.isNone(answer)) {
      return answer;
    }
    if (request.heldUntil && hasDemand(answer)) {
      // The customer has met this demand while the answer was held back.
      return RequestService.fetch({ ...request, heldUntil: undefined, requestFlags, requestId }, call);
    }
    let result: TransportResult = answer;
    for (const interceptor of RequestService.interceptors) {
      const next = await interceptor.intercept(result, request.request, requestFlags, call);
      if (next === REPLAY) {
        // In the next customer's session it would read their accounts, or move their money.
        const isTheirs = departures === RequestServiceBase.departures;
        if (!isTheirs && !(requestFlags & RequestFlag.ANY_CUSTOMER)) {
          return Option.none();
        }
        return RequestService.fetch({ ...request, requestFlags, requestId }, call);
      }
      result = next;
    }
    return Option.isNone(result) ? HELD_BACK : (result as TransportResult<Answer>);
  }
}

const hasDemand = (result: TransportResult): boolean =>
  Option.isSome(result) &&
  Boolean(
    Either.fold(
      result.value,
      ({ chgtnivauth }) => chgtnivauth,
      (answer) => (answer as Partial<ServerAnswer> | null)?.chgtnivauth,
    ),
  );
