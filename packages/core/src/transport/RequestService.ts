import { Option } from '../result';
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
  ): Promise<TransportResult<Answer>> {
    const { requestFlags = DEFAULT_FLAGS, requestId = getRandomID(), ...request } = transportRequest;
    const { departures } = RequestServiceBase;
    const answer = await RequestServiceBase.fetch({ ...request, requestId }).catch(() => Option.none());
    if (Option.isNone(answer)) {
      return answer;
    }
    let result: TransportResult = answer;
    for (const interceptor of RequestService.interceptors) {
      const next = await interceptor.intercept(result, request.request, requestFlags);
      if (next === REPLAY) {
        // In the next customer's session it would read their accounts, or move their money.
        const isTheirs = departures === RequestServiceBase.departures;
        if (!isTheirs && !(requestFlags & RequestFlag.ANY_CUSTOMER)) {
          return Option.none();
        }
        return RequestService.fetch({ ...request, requestFlags, requestId });
      }
      result = next;
    }
    return Option.isNone(result) ? HELD_BACK : (result as TransportResult<Answer>);
  }
}
