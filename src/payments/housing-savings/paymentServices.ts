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
  /** Besides the monthly payment. */
  a100_typeVersement: 'EXC';
  /** The plan, and the account that is debited. */
  b64_idPrestaB: string;
  b64_idPrestaE: string;
  /** "12,50" */
  a100_montant: string;
  a100_motif?: string;
};

/** A payment that is ready to be signed. */
export type PreparedPelPayment = {
  idTransaction?: string | null;
  montant?: Montant | null;
  dateExecution?: string | null;
};

const PEL = '/abm/pel';

/** A wrong code moves no money. Any other refusal can be that of a request which the device has sent twice. */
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

/** In the place of its answer the bank can say why it did not do what was asked. */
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

/** An answer that nobody can read leaves open what the bank has done. */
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

/** Whatever an explanation says, or leaves out, there is one only when nothing was cancelled. */
export const pelAnnulerVirementService = async (
  query: Parameters<typeof cancel>[0],
): Promise<Either<Error, unknown>> => {
  const answer = await readSigned<Explanation>(cancel(query));
  return Either.isRight(answer) && answer.right && 'messageErreur' in answer.right
    ? Either.left(new TechnicalError())
    : answer;
};
