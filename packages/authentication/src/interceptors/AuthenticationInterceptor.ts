import {
  Option,
  REPLAY,
  RequestFlag,
  isFailureResponse,
  readEnvelope,
  type Call,
  type FetchRequest,
  type ResponseInterceptor,
  type ServerAnswer,
  type StepUpDemand,
  type TransportResult,
} from '@zq/core';
import { recordError } from '../errors/recordError';
import { countReplay, isRepeatedInVain } from '../pipeline/acts';
import { AuthenticationQueueManager } from '../pipeline/AuthenticationQueueManager';
import {
  AuthenticationTaskManager,
  type AuthenticationEndHandler,
} from '../pipeline/AuthenticationTaskManager';
import { SignInOverError } from '../pipeline/task';

type Handlers = {
  onAuthentSucceeded?: AuthenticationEndHandler;
  onAuthentFailure?: AuthenticationEndHandler;
};

const DEFAULT_FLAGS = RequestFlag.NORMAL_REQUEST | RequestFlag.REPLAY_AFTER_AUTH_SUCCESS;

/** Interceptor that runs the sign-in that the bank demands, and then has the request sent again. */
export class AuthenticationInterceptor implements ResponseInterceptor {
  constructor({ onAuthentSucceeded, onAuthentFailure }: Handlers = {}) {
    AuthenticationTaskManager.setAuthenticationTaskSuccessInterceptor(withoutWaiting(onAuthentSucceeded));
    AuthenticationTaskManager.setAuthenticationTaskFailureInterceptor(withoutWaiting(onAuthentFailure));
  }

  async intercept(result: TransportResult, request: FetchRequest, requestFlags: number, call: Call) {
    if (Option.isNone(result)) {
      return result;
    }
    return AuthenticationInterceptor.catchAuthenticationError(
      readEnvelope(result.value),
      () => result,
      request,
      requestFlags,
      call,
    );
  }

  static async catchAuthenticationError<Body extends Partial<ServerAnswer> | null>(
    body: Body,
    toResult: (body: Body) => TransportResult,
    _request: FetchRequest,
    requestFlags: number = DEFAULT_FLAGS,
    call: Call = {},
  ): Promise<TransportResult | typeof REPLAY> {
    if (!body?.chgtnivauth) {
      return toResult(body);
    }
    if (needsNewSignIn(body, body.chgtnivauth, requestFlags)) {
      throw new SignInOverError();
    }
    const isAuthenticated = await AuthenticationQueueManager.handleChgNivAuth({
      chgtnivauth: body.chgtnivauth,
      chgtnivauthReason: body.commun?.raison,
      isAuthResponse: (requestFlags & RequestFlag.AUTH_REQUEST) !== 0,
      mayOpenScreen: (requestFlags & RequestFlag.UNASKED) === 0,
      needsCustomer: isRepeatedInVain(call),
    });
    if (!isAuthenticated) {
      return Option.none();
    }
    if (!(requestFlags & RequestFlag.REPLAY_AFTER_AUTH_SUCCESS)) {
      return toResult(body);
    }
    countReplay(call);
    return REPLAY;
  }
}

/** Procedures by which a sign-in begins. The others only add a step to one. */
const FIRST_PROCEDURES: ReadonlySet<string> = new Set(['authniv1', 'authniv2', 'authbio']);

/**
 * True if the session ended during a further step, so that the bank demands a new sign-in. This demand must
 * not wait for the sign-in under way, because that one waits for this step. If the request checks a code, the
 * demand can also be for the next step of the same sign-in. The result is then false.
 */
const needsNewSignIn = (body: unknown, { list_proc }: StepUpDemand, requestFlags: number): boolean => {
  if (!(requestFlags & RequestFlag.SIGN_IN_STEP)) {
    return false;
  }
  const mayAskForNextStep = (requestFlags & RequestFlag.AUTH_REQUEST) !== 0;
  return (
    !mayAskForNextStep ||
    (isFailureResponse(body) && list_proc.some(({ type_proc }) => FIRST_PROCEDURES.has(type_proc)))
  );
};

/** Wraps a handler so that the request neither waits for it nor fails with it. */
const withoutWaiting =
  (handler?: AuthenticationEndHandler): AuthenticationEndHandler =>
  (...end) => {
    (async () => handler?.(...end))().catch(recordError('AuthenticationInterceptor#afterAuthentication'));
  };
