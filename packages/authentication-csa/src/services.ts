import { buildSignInService } from '@zq/authentication';
import {
  ConsumedError,
  RequestFlag,
  TechnicalError,
  type Either,
  type EndpointDescriptor,
  type ErrorMapper,
  type ServerAnswer,
  type ServerFailure,
  type Service,
  type ServiceBuilder,
} from '@zq/core';
import { generateError, type AbstractCsaError } from './errors';

type Operation = {
  csa_op: 'auth' | 'sign';
  /** Transaction token of the operation, in Base64. Only a signature has one. */
  context?: string;
};

type CsaService<Fields> = (
  ...call: Parameters<Service<Fields, ServerAnswer>>
) => Promise<Either<AbstractCsaError | ConsumedError, ServerAnswer>>;

/**
 * Returns a function that builds a service for codes. Its `prefix` goes before the path,
 * and comes from the bank.
 */
const csaService =
  <Fields extends Operation>(
    endpoint: string,
    options: Pick<EndpointDescriptor, 'handleFetchUIErrors' | 'isCheck' | 'requestFlags'>,
    toError: ErrorMapper,
  ) =>
  (serviceBuilder: ServiceBuilder, prefix = ''): CsaService<Fields> =>
    serviceBuilder.build<Fields, ServerAnswer>(
      { method: 'POST', endpoint: `${prefix}${endpoint}`, ...options },
      toError,
    ) as CsaService<Fields>;

const SEND = '/sec/csa/send.json';
const CHECK = '/sec/csa/check.json';

const toCsaError = (failure?: ServerFailure) => generateError(failure?.commun?.raison || 'err_tech');

/**
 * The signature shows its failures itself. The transport would stay silent if another order ended meanwhile, and
 * the panel would close without a word.
 */
const SHOWN_BY_SIGNATURE = { handleFetchUIErrors: false };

/** Builds the service that has the bank send a code for a signature. */
export const buildSendCsaService = csaService<Operation>(SEND, SHOWN_BY_SIGNATURE, toCsaError);
export const buildCheckCsaService = csaService<Operation & { code: string }>(
  CHECK,
  SHOWN_BY_SIGNATURE,
  toCsaError,
);

const toShownError = (failure?: ServerFailure) =>
  failure ? toCsaError(failure) : new ConsumedError(new TechnicalError('err_tech'));

/** Builds the service that has the bank send a code for a sign-in. */
export const buildSendSignInCodeService = csaService<Operation>(
  SEND,
  { requestFlags: RequestFlag.SIGN_IN_STEP, isCheck: true },
  toShownError,
);

/**
 * Completes a sign-in with a code. A customer who leaves before the answer is not signed
 * in: `signal` aborts then.
 */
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
