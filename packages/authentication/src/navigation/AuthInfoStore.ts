import { Either, RemoteData, RemoteField, type ServerAnswer, type ServiceBuilder } from '@zq/core';
import { buildGetAuthInfoService } from './getAuthInfoService';

const FULL_LEVEL = 300;

/** Outcome of the last check of the customer's authentication level. */
export class AuthInfoStore {
  readonly getAuthInfoService;
  private readonly authInfo = new RemoteField<ServerAnswer>();

  constructor(
    serviceBuilder: ServiceBuilder,
    /** Told of whoever has the level that opens the accounts, also when they needed no sign-in for it. */
    private readonly noteCustomer = () => {},
  ) {
    this.getAuthInfoService = buildGetAuthInfoService(serviceBuilder);
  }

  get remoteGetAuthInfo(): RemoteData<ServerAnswer> {
    return this.authInfo.data;
  }

  /**
   * True when this check succeeded and nothing has replaced or cleared it meanwhile. Throws what stopped the check
   * before the bank could decide, for example that it offered no way to sign in.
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
