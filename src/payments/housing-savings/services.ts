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

/** Error with an explanation that the bank sent instead of the data. */
export class PelFunctionalError extends AbstractUserFriendlyError {
  override name = 'PelFunctionalError';

  constructor(readonly userFriendlyMessage: string) {
    super('PelFunctionalError');
  }
}

/**
 * Loads data, and decrypts it if necessary. Every failure becomes a `TechnicalError`, because the screens
 * offer to try again in any case.
 */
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

/** Returns the plans, or the bank's explanation why there are none. The screen shows either. */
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
