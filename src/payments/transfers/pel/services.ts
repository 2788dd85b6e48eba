/*
 * Sends the three requests of a payment into a housing savings plan: prepare it, confirm it with a
 * signature, or cancel it with a signature. Each goes through `read`, which decrypts the answer
 * and passes failures on as the left side of an Either. The identifier in the prepared payment is
 * what the confirmation needs, so preparing comes first. Refusals that the bank explains in
 * `messageErreur` stay on the right side when preparing and confirming, where the caller must look
 * for them, while cancelling turns them into errors.
 */
import {
  AbstractUserFriendlyError,
  Either,
  FORM_CONTENT_TYPE,
  TechnicalError,
  UnansweredError,
  decryptResponseWithCaract,
  serviceBuilder,
  type ServerAnswer,
  type ServerFailure,
} from '@zq/core';
import type { Montant } from '@/accounts/montant';
import { PelFunctionalError } from '@/payments/housing-savings/services';
import type { SignedParams } from '@/security/signature/signing';

/**
 * Has a class of its own so that the customer reads to try the code again, not a general technical
 * message.
 */
export class MauvaisCodeSecretError extends AbstractUserFriendlyError {
  override name = 'MauvaisCodeSecretError';
  userFriendlyMessage = 'Saisie incorrecte, veuillez réessayer.';
}

export type PelPayment = {
  /** Besides the monthly payment. */
  a100_typeVersement: 'EXC';
  /** The plan, and the account that is debited. */
  b64_idPrestaB: string;
  b64_idPrestaE: string;
  /** "12,50" */
  a100_montant: string;
  a100_motif?: string;
};

/** A payment that is ready to be signed, or why it can't be made. */
export type PreparedPelPayment = Explanation & {
  /**
   * Optional, because a refusal can come with `messageErreur` alone. Check that message first.
   */
  idTransaction?: string;
  montant?: Montant;
  dateExecution?: string;
};

type Explanation = { messageErreur?: string | null };

const post = (name: string) =>
  ({ method: 'POST', endpoint: `/abm/pel/${name}.json`, contentType: FORM_CONTENT_TYPE }) as const;

/** When its answer is lost, the transport's advice to try again would have the customer pay twice. */
const postSigned = (name: string) => ({ ...post(name), handleFetchUIErrors: false });

/**
 * Without a failure to look at, the outcome is unknown. `UnansweredError` says so, and callers use
 * that class to send the customer to a place that shows what really happened.
 */
const toError = (failure?: Partial<ServerFailure>): Error => {
  if (!failure) {
    return new UnansweredError();
  }
  return failure.commun?.raison === 'mauvais_code_secret'
    ? new MauvaisCodeSecretError()
    : new TechnicalError();
};

/** An answer that nobody can read leaves open what the bank has done. */
const read = async <Content>(sent: Promise<Either<Error, ServerAnswer>>): Promise<Either<Error, Content>> => {
  const answer = await sent;
  if (Either.isLeft(answer)) {
    return answer;
  }
  // Decryption can fail after the bank has carried out the order. That is why its error becomes an
  // `UnansweredError`, which keeps only the message, and not a plain refusal.
  const content = await decryptResponseWithCaract<Content>(answer.right);
  return Either.isRight(content) ? content : Either.left(new UnansweredError(content.left.message));
};

const validate = serviceBuilder.build<PelPayment, ServerAnswer>(post('pel_validervirement'), toError);
const confirm = serviceBuilder.build<{ b64E_idTransaction: string } & SignedParams, ServerAnswer>(
  postSigned('pel_confirmervirement'),
  toError,
);
const cancel = serviceBuilder.build<{ b64E_idVirement: string } & SignedParams, ServerAnswer>(
  postSigned('pel_annulation'),
  toError,
);

export const pelValiderVirementService = (payment: PelPayment) => read<PreparedPelPayment>(validate(payment));

export const pelConfirmerVirementService = (query: Parameters<typeof confirm>[0]) =>
  read<Explanation | null>(confirm(query));

export const pelAnnulerVirementService = async (
  query: Parameters<typeof cancel>[0],
): Promise<Either<Error, unknown>> => {
  const answer = await read<Explanation | null>(cancel(query));
  // The check for an empty answer must come before `in`, which throws on null. An empty answer, or
  // one without the key, counts as success.
  if (Either.isLeft(answer) || !answer.right || !('messageErreur' in answer.right)) {
    return answer;
  }
  const { messageErreur } = answer.right;
  // The key alone means failure: `{ messageErreur: null }` gives a `TechnicalError`, and a text
  // gives a `PelFunctionalError` with that text.
  return Either.left(messageErreur ? new PelFunctionalError(messageErreur) : new TechnicalError());
};
