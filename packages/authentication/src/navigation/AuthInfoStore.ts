import { Either, RemoteData, RemoteField, type ServerAnswer, type ServiceBuilder } from '@zq/core';
import { buildGetAuthInfoService } from './getAuthInfoService';

const FULL_LEVEL = 300;

/** Outcome of the last check of the customer's authentication level. */
export class AuthInfoStore {
  readonly getAuthInfoService;
  private readonly authInfo = new RemoteField<ServerAnswer>();

  constructor(
    serviceBuilder: ServiceBuilder,
    /** Runs if a check finds the level that opens the accounts, even if no sign-in was needed. */
    private readonly noteCustomer = () => {},
  ) {
    this.getAuthInfoService = buildGetAuthInfoService(serviceBuilder);
  }

  get remoteGetAuthInfo(): RemoteData<ServerAnswer> {
    return this.authInfo.data;
  }

  /**
   * Checks the level. The customer signs in on the way if they need to. Returns true if the check has
   * succeeded, unless a newer check or `clear` has replaced it. Throws the error that stopped the check, for
   * example if this device has none of the procedures that the bank offers.
   */
  getAuthInfo = async (niv_authent: string, urlPrefix = '', signal?: AbortSignal): Promise<boolean> => {
    const outcome = await this.authInfo.load(() =>
      this.getAuthInfoService({ niv_authent }, { urlPrefix, signal }),
    );
    if (Either.isLeft(outcome)) {
      if (outcome.left.cause) {
        throw outcome.left.cause;
      }
      return false;
    }
    const isReached =
      RemoteData.isSuccess(this.remoteGetAuthInfo) && this.remoteGetAuthInfo.value === outcome.right;
    if (isReached && Number(niv_authent) >= FULL_LEVEL) {
      this.noteCustomer();
    }
    return isReached;
  };

  clear = (): void => this.authInfo.reset();
}
