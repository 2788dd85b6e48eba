import { Either, RemoteData, RemoteField, type ServerAnswer, type ServiceBuilder } from '@zq/core';
import { computed, makeObservable } from 'mobx';
import { buildGetAuthInfoService } from './getAuthInfoService';

/** Outcome of the last check of the customer's authentication level. */
export class AuthInfoStore {
  readonly getAuthInfoService;
  private readonly authInfo = new RemoteField<ServerAnswer>();

  constructor(serviceBuilder: ServiceBuilder) {
    this.getAuthInfoService = buildGetAuthInfoService(serviceBuilder);
    makeObservable(this, { unsafeIsUserAuthenticated: computed });
  }

  get remoteGetAuthInfo(): RemoteData<ServerAnswer> {
    return this.authInfo.data;
  }

  get unsafeIsUserAuthenticated(): boolean {
    return RemoteData.isSuccess(this.remoteGetAuthInfo);
  }

  /**
   * True when this check succeeded and nothing has replaced or cleared it meanwhile. Throws what stopped the check
   * before the bank could decide, for example that it offered no way to sign in.
   */
  getAuthInfo = async (niv_authent: string, urlPrefix = ''): Promise<boolean> => {
    const outcome = await this.authInfo.load(() => this.getAuthInfoService({ niv_authent }, { urlPrefix }));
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
