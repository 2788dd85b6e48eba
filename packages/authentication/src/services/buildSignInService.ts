import {
  ConsumedError,
  Either,
  Option,
  RequestFlag,
  RequestService,
  ServiceBuilder,
  type ServerAnswer,
  type TransportResult,
} from '@zq/core';
import { sendSignIn, type SignInTerms } from './sendSignIn';

/** Returns an error for every reason of the bank. "err_tech" also stands for an answer that never came. */
export type GenerateError<Refusal extends Error = Error> = (
  raison?: string | null,
  action?: string | null,
) => Refusal;

type SignInService<Fields, Refusal> = (
  fields: Fields,
  terms?: SignInTerms,
) => Promise<Either<Refusal | ConsumedError, ServerAnswer>>;

/**
 * Builds a service that signs a customer in. The interceptors store the customer's data that comes with the
 * answer. The request isn't sent again after a further step. `baseUrl` ends with the prefix that the bank
 * gave when it demanded the sign-in.
 */
export const buildSignInService = <Fields extends object, Refusal extends Error = Error>(
  baseUrl: string,
  endpoint: string,
  generateError: GenerateError<Refusal>,
  requestFlags: number = RequestFlag.AUTH_REQUEST,
): SignInService<Fields, Refusal> => {
  const send = new ServiceBuilder(baseUrl).build<Fields, ServerAnswer>(
    {
      method: 'POST',
      endpoint,
      requestFlags,
      fetch: async (request) => takeMetDemandForSuccess(await RequestService.fetch(request)),
    },
    (failure) =>
      failure
        ? generateError(failure.commun?.raison, failure.commun?.action)
        : new ConsumedError(generateError('err_tech')),
  );
  return (fields, terms) =>
    sendSignIn((options) => send(fields, options), terms) as ReturnType<SignInService<Fields, Refusal>>;
};

/**
 * Turns a refusal that demands a further step into a success. It only arrives here after the customer has
 * taken that step, so the bank has accepted them.
 */
const takeMetDemandForSuccess = (result: TransportResult): TransportResult => {
  if (Option.isNone(result) || Either.isRight(result.value) || !result.value.left.chgtnivauth) {
    return result;
  }
  const { commun, chgtnivauth } = result.value.left;
  return Option.some(
    Either.right({ commun: { ...commun, statut: 'OK', raison: '' }, donnees: null, chgtnivauth }),
  );
};
