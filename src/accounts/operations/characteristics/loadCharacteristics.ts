import { Either } from '@zq/core';
import { fetchCharacteristicAccount, fetchIdTransaction } from '@/accounts/services';
import type { CharacteristicsAnswer } from './records';

/** Each consultation has a transaction id of its own, which the bank gives for one account. */
export const loadCharacteristics = async (
  idTechnique: string,
): Promise<Either<Error, CharacteristicsAnswer>> => {
  const transaction = await fetchIdTransaction(idTechnique);
  return Either.isLeft(transaction)
    ? transaction
    : fetchCharacteristicAccount(idTechnique, transaction.right.donnees);
};
