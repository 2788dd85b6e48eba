import { Either, RequestServiceBase, useSDKContext, type ServiceBuilder } from '@zq/core';
import { useMemo } from 'react';

/** Ends the session at the bank. No interceptor sees the answer: signing out never asks to sign in. */
export const buildLogout = (serviceBuilder: ServiceBuilder) => {
  const logout = serviceBuilder.build<void, unknown>({
    method: 'GET',
    endpoint: '/logout.json',
    fetch: (request) => RequestServiceBase.fetch(request),
  });
  return async (): Promise<boolean> => Either.isRight(await logout());
};

export const useLogoutService = () => {
  const { serviceBuilder } = useSDKContext();
  return useMemo(() => buildLogout(serviceBuilder), [serviceBuilder]);
};
