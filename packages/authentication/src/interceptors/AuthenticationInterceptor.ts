import {
  Either,
  Option,
  REPLAY,
  RequestFlag,
  type FetchRequest,
  type ResponseInterceptor,
  type ServerAnswer,
  type TransportResult,
} from '@zq/core';
import { recordError } from '../errors/recordError';
import { AuthenticationQueueManager } from '../pipeline/AuthenticationQueueManager';
import {
  AuthenticationTaskManager,
  type AuthenticationEndHandler,
} from '../pipeline/AuthenticationTaskManager';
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

  async intercept(result: TransportResult, request: FetchRequest, requestFlags: number) {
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
        ),
      (answer) =>
        AuthenticationInterceptor.catchAuthenticationError(
          answer as Partial<ServerAnswer>,
          (body) => Option.some(Either.right(body)),
          request,
          requestFlags,
        ),
    );
  }

  static async catchAuthenticationError<Body extends Partial<ServerAnswer>>(
    body: Body,
    toResult: (body: Body) => TransportResult,
    _request: FetchRequest,
    requestFlags: number = DEFAULT_FLAGS,
  ): Promise<TransportResult | typeof REPLAY> {
    if (!body?.chgtnivauth) {
      return toResult(body);
    }
    const isAuthenticated = await AuthenticationQueueManager.handleChgNivAuth({
      chgtnivauth: body.chgtnivauth,
      chgtnivauthReason: body.commun?.raison,
      isAuthResponse: (requestFlags & RequestFlag.AUTH_REQUEST) !== 0,
    });
    if (!isAuthenticated) {
      return Option.none();
    }
    return requestFlags & RequestFlag.REPLAY_AFTER_AUTH_SUCCESS ? REPLAY : toResult(body);
  }
}

/** What the application does after an authentication neither delays the held request nor fails it. */
const withoutWaiting =
  (handler?: AuthenticationEndHandler): AuthenticationEndHandler =>
  (...end) => {
    (async () => handler?.(...end))().catch(recordError('AuthenticationInterceptor#afterAuthentication'));
  };
