import { buildSignInService } from '@zq/authentication';
import {
  ConsumedError,
  RequestFlag,
  TechnicalError,
  type Either,
  type ServerAnswer,
  type ServerFailure,
  type Service,
  type ServiceBuilder,
} from '@zq/core';
import { generateError, type AbstractCsaError } from './errors';

type Operation = {
  csa_op: 'auth' | 'sign';
  /** For a signature: the operation's transaction token, in Base64. */
  context?: string;
};

type CsaService<Fields> = (
  ...call: Parameters<Service<Fields, ServerAnswer>>
) => Promise<Either<AbstractCsaError | ConsumedError, ServerAnswer>>;

/** Both are given the prefix that a step-up demand puts before the paths of the sign-in. */
const csaService =
  <Fields extends Operation>(endpoint: string, requestFlags?: number) =>
  (serviceBuilder: ServiceBuilder, prefix = ''): CsaService<Fields> =>
    serviceBuilder.build<Fields, ServerAnswer>(
      { method: 'POST', endpoint: `${prefix}${endpoint}`, requestFlags },
      toRefusal,
    ) as CsaService<Fields>;

const SEND = '/sec/csa/send.json';
const CHECK = '/sec/csa/check.json';

/** Has the bank send a code to the customer's security phone. */
export const buildSendCsaService = csaService<Operation>(SEND);
export const buildCheckCsaService = csaService<Operation & { code: string }>(CHECK);

/** Has the bank send the code that completes a sign-in. */
export const buildSendSignInCodeService = csaService<Operation>(SEND, RequestFlag.SIGN_IN_STEP);

/** Completes a sign-in with a code, unless the signal of its screen ends first. */
export const signInByCode = (
  code: string,
  serviceBuilder: ServiceBuilder,
  prefix: string,
  signal?: AbortSignal,
): Promise<Either<AbstractCsaError | ConsumedError, ServerAnswer>> => {
  const check = buildSignInService<Operation & { code: string }, AbstractCsaError>(
    `${serviceBuilder.baseUrl}${prefix}`,
    CHECK,
    (raison) => generateError(raison || 'err_tech'),
    RequestFlag.AUTH_REQUEST | RequestFlag.SIGN_IN_STEP,
  );
  return check({ csa_op: 'auth', code }, { signal });
};

const toRefusal = (failure?: ServerFailure) =>
  failure
    ? generateError(failure.commun?.raison || 'err_tech')
    : new ConsumedError(new TechnicalError('err_tech'));
