import { isMissing } from '@zq/core';
import { rootStore } from '@/shared/store/access';
import { fetchBookedOperations } from './operations/fetchBookedOperations';

/**
 * Requests the operations of an account before their screen opens, so that they are already loading when it
 * appears.
 */
export const askForOperations = (idTechnique: string, idTechniquePourMobile?: string | null) => {
  const { operationsStore } = rootStore();
  // The last list of operations ends its own search, except if the customer left it before it was drawn.
  // Without this line, that search would continue in the new list.
  operationsStore.endSearch();
  operationsStore.setActivePrestation(idTechnique);
  if (isMissing(operationsStore.remoteCurrentOperationsList)) {
    void fetchBookedOperations(idTechnique);
  }
  if (idTechniquePourMobile && isMissing(operationsStore.remoteRefundOperations)) {
    void operationsStore.fetchRefundOperations(idTechniquePourMobile);
  }
};

/** Does the same for a product of the bank's older back end. */
export const askForProductOperations = (idTechniquePourMobile: string) => {
  const { abmOperationsStore } = rootStore();
  abmOperationsStore.setActivePrestation(idTechniquePourMobile);
  abmOperationsStore.setIsOperationFuture(false);
  if (isMissing(abmOperationsStore.decryptedOperations)) {
    void abmOperationsStore.fetchOperationsDetail(idTechniquePourMobile);
  }
};
