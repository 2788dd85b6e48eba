import {
  AbstractUserFriendlyError,
  Either,
  TechnicalError,
  decryptResponseWithCaract,
  serviceBuilder,
  type ServerAnswer,
  type Written,
} from '@zq/core';
import type { PelDetailVirement, PelHistorique, PelListeComptes } from './records';

/** The bank says itself why it gives nothing. */
export class PelFunctionalError extends AbstractUserFriendlyError {
  override name = 'PelFunctionalError';

  constructor(readonly userFriendlyMessage: string) {
    super('PelFunctionalError');
  }
}

/** What comes may be encrypted. Every failure is the same to the screens, which offer to try again. */
const read = async <Content>(endpoint: string, query?: object): Promise<Either<Error, Written<Content>>> => {
  const request = serviceBuilder.build<object | void, ServerAnswer>(
    { method: 'GET', endpoint },
    () => new TechnicalError(),
  );
  const answer = await request(query);
  if (Either.isLeft(answer)) {
    return answer;
  }
  const content = await decryptResponseWithCaract<Content | null>(answer.right);
  return Either.isRight(content) && content.right === null
    ? Either.left(new TechnicalError())
    : (content as Either<Error, Written<Content>>);
};

/** An explanation in the place of the plans is an answer like any other. */
export const pelListeComptesService = () => read<PelListeComptes>('/abm/pel/pel_listecomptecouples.json');

export const pelHistoriqueService = async () =>
  refuseExplanation(
    await read<PelHistorique>('/abm/pel/pel_historique.json'),
    (message) => new PelFunctionalError(message),
  );

export const pelDetailVirementService = async (query: { b64E_idVirement: string }) =>
  refuseExplanation(
    await read<PelDetailVirement>('/abm/pel/pel_detailvirement.json', query),
    (message) => new TechnicalError(message),
  );

const refuseExplanation = <Content extends object>(
  outcome: Either<Error, Content>,
  toError: (message: string) => Error,
): Either<Error, Content> =>
  Either.isRight(outcome) && 'messageErreur' in outcome.right
    ? Either.left(toError(outcome.right.messageErreur as string))
    : outcome;
