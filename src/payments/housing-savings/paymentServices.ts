import {
  AbstractUserFriendlyError,
  Either,
  TechnicalError,
  decryptResponseWithCaract,
  serviceBuilder,
  type ErrorMapper,
  type ServerAnswer,
} from '@zq/core';
import type { Montant } from '@/accounts/montant';
import { check, post } from '@/payments/common/endpoints';
import { UnansweredOrderError } from '@/security/signature/signedErrors';
import type { SignedParams } from '@/security/signature/signing';
import { PelFunctionalError } from './services';

export class MauvaisCodeSecretError extends AbstractUserFriendlyError {
  override name = 'MauvaisCodeSecretError';
  userFriendlyMessage = 'Saisie incorrecte, veuillez réessayer.';
}

export type PelPayment = {
  /** Payment besides the monthly ones. */
  a100_typeVersement: 'EXC';
  /** Plan that receives the money. */
  b64_idPrestaB: string;
  /** Account that is debited. */
  b64_idPrestaE: string;
  /** For example "12,50". */
  a100_montant: string;
  a100_motif?: string;
};

/** Payment that the bank has checked, and that the customer can now sign. */
export type PreparedPelPayment = {
  idTransaction?: string | null;
  montant?: Montant | null;
  dateExecution?: string | null;
};

const PEL = '/abm/pel';

/**
 * Returns the error for a signed request. After a wrong or blocked code, no money has moved. Any other
 * refusal leaves this open: the device may have sent the request twice, and the bank then refuses the second
 * copy.
 */
const toSignedError: ErrorMapper = (failure) => {
  switch (failure?.commun?.raison) {
    case 'mauvais_code_secret':
      return new MauvaisCodeSecretError();
    case 'code_secret_bloque':
      return new TechnicalError();
    default:
      return new UnansweredOrderError();
  }
};

/**
 * Returns the content of an answer, decrypted if necessary. If the bank explains instead why it did nothing,
 * returns that as an error.
 */
const read = async <Content extends object>(
  sent: Promise<Either<Error, ServerAnswer>>,
  unreadable: Error,
): Promise<Either<Error, Content | null>> => {
  const answer = await sent;
  if (Either.isLeft(answer)) {
    return answer;
  }
  const content = await decryptResponseWithCaract<Partial<Explanation> | null>(answer.right);
  if (Either.isLeft(content)) {
    return Either.left(unreadable);
  }
  const { messageErreur } = content.right ?? {};
  return messageErreur
    ? Either.left(new PelFunctionalError(messageErreur))
    : (content as Either<Error, Content | null>);
};

/**
 * Reads the answer to a signed request. If it can't be decrypted, the bank may still have carried out the
 * order.
 */
const readSigned = <Content extends object>(sent: Promise<Either<Error, ServerAnswer>>) =>
  read<Content>(sent, new UnansweredOrderError());

type Explanation = { messageErreur: string | null };

const validate = serviceBuilder.build<PelPayment, ServerAnswer>(
  check(`${PEL}/pel_validervirement.json`),
  () => new TechnicalError(),
);
const confirm = serviceBuilder.build<{ b64E_idTransaction: string } & SignedParams, ServerAnswer>(
  post(`${PEL}/pel_confirmervirement.json`),
  toSignedError,
);
const cancel = serviceBuilder.build<{ b64E_idVirement: string } & SignedParams, ServerAnswer>(
  post(`${PEL}/pel_annulation.json`),
  toSignedError,
);

export const pelValiderVirementService = (payment: PelPayment) =>
  read<PreparedPelPayment>(validate(payment), new TechnicalError());

export const pelConfirmerVirementService = (query: Parameters<typeof confirm>[0]) =>
  readSigned(confirm(query));

/**
 * Cancels a payment. If the answer contains `messageErreur`, nothing was cancelled, even if that field is
 * empty.
 */
export const pelAnnulerVirementService = async (
  query: Parameters<typeof cancel>[0],
): Promise<Either<Error, unknown>> => {
  const answer = await readSigned<Explanation>(cancel(query));
  return Either.isRight(answer) && answer.right && 'messageErreur' in answer.right
    ? Either.left(new TechnicalError())
    : answer;
};
