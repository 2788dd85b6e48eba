import {
  Either,
  Option,
  REPLAY,
  RequestFlag,
  isFailureResponse,
  type FetchRequest,
  type ResponseInterceptor,
  type ServerAnswer,
  type StepUpDemand,
  type TransportResult,
} from '@zq/core';
import { recordError } from '../errors/recordError';
import { countReplay, needsCustomer } from '../pipeline/acts';
import { AuthenticationQueueManager } from '../pipeline/AuthenticationQueueManager';
import {
  AuthenticationTaskManager,
  type AuthenticationEndHandler,
} from '../pipeline/AuthenticationTaskManager';
import { SignInOverError } from '../pipeline/task';
import { isLeftSignIn } from '../services/sendSignIn';

type Handlers = {
  onAuthentSucceeded?: AuthenticationEndHandler;
  onAuthentFailure?: AuthenticationEndHandler;
};

const DEFAULT_FLAGS = RequestFlag.NORMAL_REQUEST | RequestFlag.REPLAY_AFTER_AUTH_SUCCESS;

/** Meets the bank's demand for a higher authentication level, and has the request sent again afterwards. */
export class AuthenticationInterceptor implements ResponseInterceptor {
  constructor({ onAuthentSucceeded, onAuthentFailure }: Handlers = {}) {
    AuthenticationTaskManager.setAuthenticationTaskSuccessInterceptor(withoutWaiting(onAuthentSucceeded));
    AuthenticationTaskManager.setAuthenticationTaskFailureInterceptor(withoutWaiting(onAuthentFailure));
  }

  async intercept(result: TransportResult, request: FetchRequest, requestFlags: number, call: object) {
    if (Option.isNone(result) || isLeftSignIn(request)) {
      return result;
    }
    return Either.fold(
      result.value,
      (failure) =>
        AuthenticationInterceptor.catchAuthenticationError(
          failure,
          (body) => Option.some(Either.left(body)),
          request,
          requestFlags,
          call,
        ),
      (answer) =>
        AuthenticationInterceptor.catchAuthenticationError(
          answer as Partial<ServerAnswer>,
          (body) => Option.some(Either.right(body)),
          request,
          requestFlags,
          call,
        ),
    );
  }

  static async catchAuthenticationError<Body extends Partial<ServerAnswer>>(
    body: Body,
    toResult: (body: Body) => TransportResult,
    _request: FetchRequest,
    requestFlags: number = DEFAULT_FLAGS,
    call: object = {},
  ): Promise<TransportResult | typeof REPLAY> {
    if (!body?.chgtnivauth) {
      return toResult(body);
    }
    if (isSignInOver(body, body.chgtnivauth, requestFlags)) {
      throw new SignInOverError();
    }
    const isAuthenticated = await AuthenticationQueueManager.handleChgNivAuth({
      chgtnivauth: body.chgtnivauth,
      chgtnivauthReason: body.commun?.raison,
      isAuthResponse: (requestFlags & RequestFlag.AUTH_REQUEST) !== 0,
      needsCustomer: needsCustomer(call),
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
 * True if a further step meets the demand for a new sign-in: its session has ended. The demand would wait for the sign-in
 * to which the step belongs. The check of a code can also demand the next step of the same sign-in.
 */
const isSignInOver = (body: unknown, { list_proc }: StepUpDemand, requestFlags: number): boolean => {
  if (!(requestFlags & RequestFlag.SIGN_IN_STEP)) {
    return false;
  }
  const mayAskForNextStep = (requestFlags & RequestFlag.AUTH_REQUEST) !== 0;
  return (
    !mayAskForNextStep ||
    (isFailureResponse(body) && list_proc.some(({ type_proc }) => FIRST_PROCEDURES.has(type_proc)))
  );
};

/** What the application does after an authentication neither delays the held request nor fails it. */
const withoutWaiting =
  (handler?: AuthenticationEndHandler): AuthenticationEndHandler =>
  (...end) => {
    (async () => handler?.(...end))().catch(recordError('AuthenticationInterceptor#afterAuthentication'));
  };
