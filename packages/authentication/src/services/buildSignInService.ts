import { ConsumedError, RequestFlag, ServiceBuilder, type Either, type ServerAnswer } from '@zq/core';
import { sendSignIn, type SignInTerms } from './sendSignIn';

/** Gives an error for every reason of the bank; "err_tech" also stands for an answer that never came. */
export type GenerateError = (raison?: string | null, action?: string | null) => Error;

type SignInService<Fields> = (fields: Fields, terms?: SignInTerms) => Promise<Either<Error, ServerAnswer>>;

/**
 * A sign-in that the bank answers with the customer's data: the interceptors keep them, and it is never sent again after a
 * further step. The base URL ends with the prefix of the step-up demand.
 */
export const buildSignInService = <Fields extends object>(
  baseUrl: string,
  endpoint: string,
  generateError: GenerateError,
): SignInService<Fields> => {
  const send = new ServiceBuilder(baseUrl).build<Fields, ServerAnswer>(
    { method: 'POST', endpoint, requestFlags: RequestFlag.AUTH_REQUEST },
    (failure) =>
      failure
        ? generateError(failure.commun?.raison, failure.commun?.action)
        : new ConsumedError(generateError('err_tech')),
  );
  return (fields, terms) => sendSignIn(`${baseUrl}${endpoint}`, (options) => send(fields, options), terms);
};
