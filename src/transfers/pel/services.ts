/*
 * Sends the requests that check, confirm and cancel a PEL payment. They all go through `post`,
 * which sends a form, decrypts the answer and returns an `Either`, with separate errors for a
 * refusal and for an answer that is missing or unreadable. Cancelling also looks inside an answer
 * that arrived well, since a refusal can be written there.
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
import { PelFunctionalError } from '@/housing-savings/services';
import type { SignedParams } from '@/signature/signing';

/**
 * A class of its own lets the caller tell a wrong code from other refusals.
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
  idTransaction?: string;
  montant?: Montant;
  dateExecution?: string;
};

type Explanation = { messageErreur?: string | null };

/** An answer that nobody can read leaves open what the bank has done. */
const post = <Query extends object, Content>(
  endpoint: string,
  toRefusal: (failure: ServerFailure) => Error = () => new TechnicalError(),
) => {
  // With no failure to look at, the request counts as unanswered and `toRefusal` is not asked.
  // Otherwise `toRefusal` picks the error, a `TechnicalError` by default.
  const send = serviceBuilder.build<Query, ServerAnswer>(
    { method: 'POST', endpoint, contentType: FORM_CONTENT_TYPE },
    (failure) => (failure ? toRefusal(failure) : new UnansweredError()),
  );
  return async (query: Query): Promise<Either<Error, Content>> => {
    const answer = await send(query);
    if (Either.isLeft(answer)) {
      return answer;
    }
    // Decryption can fail although the request succeeded. The error then keeps the message of that
    // failure but becomes an `UnansweredError`, so that it is not mistaken for a refusal.
    const content = await decryptResponseWithCaract<Content>(answer.right);
    return Either.isRight(content) ? content : Either.left(new UnansweredError(content.left.message));
  };
};

export const pelValiderVirementService = post<PelPayment, PreparedPelPayment>(
  '/abm/pel/pel_validervirement.json',
);

export const pelConfirmerVirementService = post<
  { b64E_idTransaction: string } & SignedParams,
  Explanation | null
>('/abm/pel/pel_confirmervirement.json', ({ commun }) =>
  commun?.raison === 'mauvais_code_secret' ? new MauvaisCodeSecretError() : new TechnicalError(),
);

const cancel = post<{ b64E_idVirement: string } & SignedParams, Explanation | null>(
  '/abm/pel/pel_annulation.json',
);

export const pelAnnulerVirementService = async (
  query: Parameters<typeof cancel>[0],
): Promise<Either<Error, unknown>> => {
  const answer = await cancel(query);
  // Empty content, or content without the key `messageErreur`, is a success. Once the key is there
  // the cancellation has failed: a text becomes the message of a `PelFunctionalError`, while null
  // or an empty text gives a `TechnicalError`.
  if (Either.isLeft(answer) || !answer.right || !('messageErreur' in answer.right)) {
    return answer;
  }
  const { messageErreur } = answer.right;
  return Either.left(messageErreur ? new PelFunctionalError(messageErreur) : new TechnicalError());
};
