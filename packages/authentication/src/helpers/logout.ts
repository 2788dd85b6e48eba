import { Either, RequestServiceBase, useSDKContext, type ServiceBuilder } from '@zq/core';
import { useMemo } from 'react';

/**
 * Returns a function that ends the session at the bank. It bypasses the interceptors, because a sign-out must
 * not open a sign-in. A failure shows no message, because another customer may be signing in by then.
 */
export const buildLogout = (serviceBuilder: ServiceBuilder) => {
  const logout = serviceBuilder.build<void, unknown>({
    method: 'GET',
    endpoint: '/logout.json',
    handleFetchUIErrors: false,
    fetch: (request) => RequestServiceBase.fetch(request),
  });
  return async (): Promise<boolean> => Either.isRight(await logout());
};

export const useLogoutService = () => {
  const { serviceBuilder } = useSDKContext();
  return useMemo(() => buildLogout(serviceBuilder), [serviceBuilder]);
};
