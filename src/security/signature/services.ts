import {
  RequestServiceBase,
  TechnicalError,
  WITH_DATA,
  type Either,
  type ServerAnswer,
  type ServerFailure,
  type ServiceBuilder,
} from '@zq/core';
import type { ActionLevel } from './signing';

export type SignInfoQuery = {
  action_level: ActionLevel;
  b64_jeton_transaction?: string;
  n10_bool_tablette?: 0 | 1;
};

/** Way in which the customer signs an operation, as the bank has decided. */
export type SignInfo = {
  sign_proc: string;
  /** Reason why the customer can't sign. Missing or empty if they can. */
  unavailibility_reason?: string | null;
  /** Phones on which the customer can approve operations. */
  terminal?: { nom?: string | null }[] | null;
  /** Phone number that receives codes by SMS, partly masked. */
  ts?: string | null;
};

type ApprovalRequest = {
  'id-transaction'?: string | null;
  expiration_date_hh?: string | null;
  expiration_date_mm?: string | null;
  unavailibility_reason?: string | null;
};

/** Failure of a signature's service. It has no `raison` if the bank gave none, or if no answer came. */
type SignatureFailure = Error & { raison?: string | null };
export type SignInfoOutcome = Either<SignatureFailure, ServerAnswer<SignInfo>>;
export type ApprovalOutcome = Either<Error, ServerAnswer<ApprovalRequest>>;

class SignatureServiceError extends TechnicalError {
  override name = 'SignatureServiceError';

  constructor(readonly raison?: string | null) {
    super(raison ?? undefined);
  }
}

const toError = (failure?: ServerFailure): Error => new SignatureServiceError(failure?.commun?.raison);

/**
 * For the requests of a signature under way. `sign` shows their failure, or a page of the bank does. The
 * transport would stay silent if another order ended meanwhile, and the customer would wait for nothing.
 */
const SHOWN_BY_SIGNATURE = { handleFetchUIErrors: false } as const;

/** Returns the name of the customer's registered phone, if they have one. */
export const findTerminalName = ({ terminal }: SignInfo): string | undefined =>
  terminal?.[0]?.nom || undefined;

/**
 * Returns the service that asks beforehand how the customer signs. With `isQuiet`, the transport shows no
 * message if it fails, and the caller decides whether to show one.
 */
export const buildGetSignInfoService = (serviceBuilder: ServiceBuilder, isQuiet = false) =>
  serviceBuilder.build<SignInfoQuery, ServerAnswer<SignInfo>>(
    { method: 'GET', endpoint: '/sec/sign_info.json', ...WITH_DATA, handleFetchUIErrors: !isQuiet },
    toError,
  );

export const buildPostSignInfoService = (serviceBuilder: ServiceBuilder, prefix: string) =>
  serviceBuilder.build<SignInfoQuery, ServerAnswer<SignInfo>>(
    { method: 'POST', endpoint: `${prefix}/sec/sign_info.json`, ...WITH_DATA, ...SHOWN_BY_SIGNATURE },
    toError,
  );

/**
 * Returns the service that has the bank ask for an approval on the customer's registered phone,
 * which may be this one.
 */
export const buildSendOOB = (serviceBuilder: ServiceBuilder, prefix: string) =>
  serviceBuilder.build<{ b64_jeton_transaction: string; trans_inapp?: false }, ServerAnswer<ApprovalRequest>>(
    { method: 'POST', endpoint: `${prefix}/sec/oob_sendsign.json`, ...WITH_DATA, ...SHOWN_BY_SIGNATURE },
    toError,
  );

/**
 * Returns the service that cancels the request for an approval. It bypasses the interceptors, because nothing
 * waits for the answer and it must not open a sign-in.
 */
export const buildAbortOOB = (serviceBuilder: ServiceBuilder, prefix: string) =>
  serviceBuilder.build<{ n10_id_transaction: string }, ServerAnswer>({
    method: 'POST',
    endpoint: `${prefix}/sec/oob_abortsign.json`,
    handleFetchUIErrors: false,
    fetch: (request) => RequestServiceBase.fetch(request),
  });
