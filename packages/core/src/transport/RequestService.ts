import { Either, Option } from '../result';
import type { ServerAnswer, ServerFailure } from './envelope';
import type { FetchRequest } from './Fetcher';
import { RequestServiceBase, type TransportRequest, type TransportResult } from './RequestServiceBase';

export const RequestFlag = {
  NORMAL_REQUEST: 1,
  /** Request of a sign-in or step-up procedure itself. */
  AUTH_REQUEST: 2,
  /** Request that is sent again after the step-up that it has triggered. */
  REPLAY_AFTER_AUTH_SUCCESS: 4,
  /** Request that is sent again after a sign-in even if another customer has signed in. */
  ANY_CUSTOMER: 8,
  /** Request of a sign-in under way. If the bank demands a new sign-in for it, the current one is over. */
  SIGN_IN_STEP: 16,
  /** Request that the customer hasn't asked for and doesn't notice. It opens no sign-in screen. */
  UNASKED: 32,
} as const;

const DEFAULT_FLAGS = RequestFlag.NORMAL_REQUEST | RequestFlag.REPLAY_AFTER_AUTH_SUCCESS;

export const REPLAY = 'REPLAY';

/**
 * Result of a request whose answer was a demand, for example to sign in, that the customer didn't meet. The bank
 * has done nothing. The same goes for a read that the end of a session has dropped.
 */
export const SIGN_IN_MISSING = Option.none();

/** Request of a caller. It stays the same each time the request is sent again. */
export type Call = {
  /**
   * Number of times that the request was sent again since the customer's last act, the number of that act, and
   * when the request was last sent again.
   */
  replays?: { count: number; sinceAct: number; lastAt: number };
  /** Counts the repetitions after hidden security zones. A sign-in has repetitions of its own. */
  hiddenZones?: Pick<Call, 'replays'>;
};

/**
 * Function that sees every usable answer. It returns the result to pass on, or "REPLAY" to send the request
 * again. To drop the answer, it returns `Option.none()`, which later interceptors must return as well.
 */
export type ResponseInterceptor = {
  intercept: (
    result: TransportResult,
    request: FetchRequest,
    requestFlags: number,
    call: Call,
  ) => Promise<TransportResult | typeof REPLAY>;
};

let lastId = 0;
/** Returns "1" to "100" in turn, and then starts again. */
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
    call: Call = {},
  ): Promise<TransportResult<Answer>> {
    const { requestFlags = DEFAULT_FLAGS, requestId = getRandomID(), ...request } = transportRequest;
    const { departures } = RequestServiceBase;
    const answer = await RequestServiceBase.fetch({ ...request, requestId }).catch(() => Option.none());
    if (Option.isNone(answer)) {
      // Giving up a sign-in ends the session, but the home page can stay open. What it was reading must load after
      // the next sign-in.
      const isRead = request.options?.method === 'GET' && !request.isOrder;
      return isRead && departures !== RequestServiceBase.departures ? SIGN_IN_MISSING : answer;
    }
    if (request.heldUntil && hasDemand(answer)) {
      // The bank demanded a step-up that the customer has taken while the answer was held back.
      return RequestService.fetch({ ...request, heldUntil: undefined, requestFlags, requestId }, call);
    }
    let result: TransportResult = answer;
    for (const interceptor of RequestService.interceptors) {
      // The answer to a sign-in that the customer has left must not store any data or open another screen. They
      // can also leave while an interceptor holds the answer back.
      if (request.isHeard?.() === false) {
        break;
      }
      const next = await interceptor.intercept(result, request.request, requestFlags, call);
      if (next === REPLAY) {
        // If another customer has signed in meanwhile, this request would read their
        // accounts or move their money.
        const isTheirs = departures === RequestServiceBase.departures;
        if (!isTheirs && !(requestFlags & RequestFlag.ANY_CUSTOMER)) {
          return Option.none();
        }
        return RequestService.fetch({ ...request, requestFlags, requestId }, call);
      }
      result = next;
    }
    return Option.isNone(result) ? SIGN_IN_MISSING : (result as TransportResult<Answer>);
  }
}

const hasDemand = (result: TransportResult): boolean =>
  Option.isSome(result) && Boolean(readEnvelope(result.value)?.chgtnivauth);

/** Returns the envelope of an answer or a refusal. An answer can also be a file without one. */
export const readEnvelope = (answer: Either<ServerFailure, unknown>): Partial<ServerAnswer> | null =>
  Either.isLeft(answer) ? answer.left : (answer.right as Partial<ServerAnswer> | null);
