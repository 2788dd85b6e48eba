import { rootStore } from '@/shared/store/access';

/** Loads an account's booked operations. If their balance is new, all other balances are updated, too. */
export const fetchBookedOperations = async (idTechnique: string): Promise<void> => {
  const { accountsStore, operationsStore, resetBalancesElsewhere } = rootStore();
  await operationsStore.fetchOperationsDetail(idTechnique, true);
  const balance = operationsStore.getFromRemoteOperationsList('soldePrestationAssociee', true);
  const isWanted = operationsStore.currentIdPrestationTechnique === idTechnique && balance != null;
  if (isWanted && (await accountsStore.noteBalance(idTechnique, balance))) {
    resetBalancesElsewhere();
  }
};
