import { Either, RequestServiceBase, useSDKContext, type ServiceBuilder } from '@zq/core';
import { useMemo } from 'react';

/**
 * Ends the session at the bank. No interceptor sees the answer: signing out never asks to sign in. Nor does the customer
 * hear of a failure: somebody else may be here by then.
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
