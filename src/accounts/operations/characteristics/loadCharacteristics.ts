import { Either } from '@zq/core';
import { fetchCharacteristicAccount, fetchIdTransaction } from '@/accounts/services';
import type { CharacteristicsAnswer } from './records';

/**
 * Loads the characteristics of an account. Each request needs a new transaction id, which is valid for one
 * account.
 */
export const loadCharacteristics = async (
  idTechnique: string,
): Promise<Either<Error, CharacteristicsAnswer>> => {
  const transaction = await fetchIdTransaction(idTechnique);
  return Either.isLeft(transaction)
    ? transaction
    : fetchCharacteristicAccount(idTechnique, transaction.right.donnees);
};
