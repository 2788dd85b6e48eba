import {
  ConsumedError,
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

/** How a customer signs, as the bank decides it for each operation. */
export type SignInfo = {
  sign_proc: string;
  /** Why they can't; nothing or an empty text when they can. */
  unavailibility_reason?: string | null;
  /** Registered phones. */
  terminal?: { nom?: string | null }[] | null;
  /** The security phone as the bank shows it, with a part of it masked. */
  ts?: string | null;
};

type ApprovalRequest = {
  'id-transaction': string;
  expiration_date_hh?: string | null;
  expiration_date_mm?: string | null;
  unavailibility_reason?: string | null;
};

/** Without a reason if the bank gave none, or no answer came. */
type SignatureFailure = Error & { raison?: string | null };
export type SignInfoOutcome = Either<SignatureFailure, ServerAnswer<SignInfo>>;

class SignatureServiceError extends TechnicalError {
  override name = 'SignatureServiceError';

  constructor(readonly raison?: string | null) {
    super(raison ?? undefined);
  }
}

const toError = (failure?: ServerFailure): Error =>
  failure ? new SignatureServiceError(failure.commun?.raison) : new ConsumedError(new TechnicalError());

/** Returns the name of the customer's registered phone, if they have one. */
export const findTerminalName = ({ terminal }: SignInfo): string | undefined =>
  terminal?.[0]?.nom || undefined;

/** Asks beforehand how the customer signs. With `isQuiet`, the caller alone shows a failure, if the customer needs that. */
export const buildGetSignInfoService = (serviceBuilder: ServiceBuilder, isQuiet = false) =>
  serviceBuilder.build<SignInfoQuery, ServerAnswer<SignInfo>>(
    { method: 'GET', endpoint: '/sec/sign_info.json', ...WITH_DATA, handleFetchUIErrors: !isQuiet },
    (failure) => new SignatureServiceError(failure?.commun?.raison),
  );

export const buildPostSignInfoService = (serviceBuilder: ServiceBuilder, prefix: string) =>
  serviceBuilder.build<SignInfoQuery, ServerAnswer<SignInfo>>(
    { method: 'POST', endpoint: `${prefix}/sec/sign_info.json`, ...WITH_DATA },
    toError,
  );

/** Has the bank ask for an approval on the customer's registered phone, which may be this one. */
export const buildSendOOB = (serviceBuilder: ServiceBuilder, prefix: string) =>
  serviceBuilder.build<{ b64_jeton_transaction: string; trans_inapp?: false }, ServerAnswer<ApprovalRequest>>(
    { method: 'POST', endpoint: `${prefix}/sec/oob_sendsign.json`, ...WITH_DATA },
    toError,
  );

/** Takes the request for an approval back. Nobody waits for the answer: it must not call for a sign-in. */
export const buildAbortOOB = (serviceBuilder: ServiceBuilder, prefix: string) =>
  serviceBuilder.build<{ n10_id_transaction: string }, ServerAnswer>({
    method: 'POST',
    endpoint: `${prefix}/sec/oob_abortsign.json`,
    handleFetchUIErrors: false,
    fetch: (request) => RequestServiceBase.fetch(request),
  });
