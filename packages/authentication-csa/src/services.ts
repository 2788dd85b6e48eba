import { sendSignIn } from '@zq/authentication';
import {
  ConsumedError,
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
  <Fields extends Operation>(endpoint: string) =>
  (serviceBuilder: ServiceBuilder, prefix = ''): CsaService<Fields> =>
    serviceBuilder.build<Fields, ServerAnswer>(
      { method: 'POST', endpoint: `${prefix}${endpoint}` },
      toRefusal,
    ) as CsaService<Fields>;

/** Has the bank send a code to the customer's security phone. */
export const buildSendCsaService = csaService<Operation>('/sec/csa/send.json');

const CHECK = '/sec/csa/check.json';
export const buildCheckCsaService = csaService<Operation & { code: string }>(CHECK);

/** Completes a sign-in with a code, unless the signal of its screen ends first. */
export const signInByCode = (
  code: string,
  serviceBuilder: ServiceBuilder,
  prefix: string,
  signal?: AbortSignal,
) => {
  const check = buildCheckCsaService(serviceBuilder, prefix);
  const address = `${serviceBuilder.baseUrl}${prefix}${CHECK}`;
  return sendSignIn(address, (options) => check({ csa_op: 'auth', code }, options), { signal });
};

const toRefusal = (failure?: ServerFailure) =>
  failure
    ? generateError(failure.commun?.raison || 'err_tech')
    : new ConsumedError(new TechnicalError('err_tech'));
