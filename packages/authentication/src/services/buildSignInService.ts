import { ConsumedError, RequestFlag, ServiceBuilder, type ServerAnswer, type Service } from '@zq/core';
import { sendSignIn } from './sentSignIn';

/** Gives an error for every reason of the bank; "err_tech" also stands for an answer that never came. */
export type GenerateError = (raison?: string | null, action?: string | null) => Error;

/**
 * The one way in which a sign-in is posted. Its answer is kept by the interceptors, and it is never sent again after a
 * further step. The base URL ends with the prefix of the step-up demand.
 */
export const buildSignInService = <Fields extends object>(
  baseUrl: string,
  endpoint: string,
  generateError: GenerateError,
): Service<Fields, ServerAnswer> => {
  const send = new ServiceBuilder(baseUrl).build<Fields, ServerAnswer>(
    { method: 'POST', endpoint, requestFlags: RequestFlag.AUTH_REQUEST },
    (failure) =>
      failure
        ? generateError(failure.commun?.raison, failure.commun?.action)
        : new ConsumedError(generateError('err_tech')),
  );
  return (fields, options) =>
    sendSignIn(`${baseUrl}${endpoint}`, (signal) => send(fields, { signal }), options?.signal);
};
