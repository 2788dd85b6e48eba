import { Option } from '../result';
import type { FetchRequest } from './Fetcher';
import { RequestServiceBase, type TransportRequest, type TransportResult } from './RequestServiceBase';

export const RequestFlag = {
  NORMAL_REQUEST: 1,
  /** A call of a sign-in or step-up procedure itself. */
  AUTH_REQUEST: 2,
  /** Sent again once a step-up authentication that it triggered has succeeded. */
  REPLAY_AFTER_AUTH_SUCCESS: 4,
} as const;

const DEFAULT_FLAGS = RequestFlag.NORMAL_REQUEST | RequestFlag.REPLAY_AFTER_AUTH_SUCCESS;

export const REPLAY = 'REPLAY';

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

/**
 * A sign-in without a screen takes no time: with a bank that is never content, a request would go round for ever and
 * keep the bank busy.
 */
const MOST_SENDINGS = 10;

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
    for (let sent = 0; sent < MOST_SENDINGS; sent++) {
      const result = await RequestService.send({ ...request, requestId }, requestFlags);
      if (result !== REPLAY) {
        return result as TransportResult<Answer>;
      }
    }
    throw new Error(`The bank still held the request back after ${MOST_SENDINGS} sendings`);
  }

  private static async send(
    request: TransportRequest,
    requestFlags: number,
  ): Promise<TransportResult | typeof REPLAY> {
    let result: TransportResult = await RequestServiceBase.fetch(request).catch(() => Option.none());
    if (Option.isNone(result)) {
      return result;
    }
    for (const interceptor of RequestService.interceptors) {
      const next = await interceptor.intercept(result, request.request, requestFlags);
      if (next === REPLAY) {
        return REPLAY;
      }
      result = next;
    }
    return result;
  }
}
