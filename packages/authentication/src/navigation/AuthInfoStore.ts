import {
  Either,
  RemoteData,
  RemoteField,
  TechnicalError,
  type ServerAnswer,
  type ServiceBuilder,
} from '@zq/core';
import { buildGetAuthInfoService } from './getAuthInfoService';

/** Authentication level that opens the accounts. */
export const FULL_LEVEL = 300;

/** Outcome of the last check of the customer's authentication level. */
export class AuthInfoStore {
  readonly getAuthInfoService;
  private readonly authInfo = new RemoteField<ServerAnswer>();

  constructor(
    serviceBuilder: ServiceBuilder,
    /** Ends the session at the bank if nobody has signed in, and then returns true. */
    private readonly endFormerSession = async () => false,
  ) {
    this.getAuthInfoService = buildGetAuthInfoService(serviceBuilder);
  }

  get remoteGetAuthInfo(): RemoteData<ServerAnswer> {
    return this.authInfo.data;
  }

  /**
   * Checks the level. The customer signs in on the way if they need to, even if the bank still knows the
   * session of somebody who has gone. Returns true if the check has succeeded, unless a newer check or `clear`
   * has replaced it. Throws the error that stopped the check, for example if this device has none of the
   * procedures that the bank offers.
   */
  getAuthInfo = async (niv_authent: string, urlPrefix = '', signal?: AbortSignal): Promise<boolean> => {
    const outcome = await this.authInfo.load(async (isWanted) => {
      // If the first try ends a former session, the second one demands a sign-in.
      for (let triesLeft = 2; triesLeft > 0; triesLeft--) {
        const answer = await this.getAuthInfoService({ niv_authent }, { urlPrefix, signal });
        // The end of a session drops all requests. An older check would drop the newest one, so only the newest
        // one may end the session.
        const mayEndSession = Number(niv_authent) >= FULL_LEVEL && Either.isRight(answer) && isWanted();
        if (!mayEndSession || !(await this.endFormerSession())) {
          return answer;
        }
      }
      return Either.left(new TechnicalError());
    });
    if (Either.isLeft(outcome)) {
      if (outcome.left.cause) {
        throw outcome.left.cause;
      }
      return false;
    }
    return RemoteData.isSuccess(this.remoteGetAuthInfo) && this.remoteGetAuthInfo.value === outcome.right;
  };

  clear = (): void => this.authInfo.reset();
}
