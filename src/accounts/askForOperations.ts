import { RemoteData } from '@zq/core';
import { rootStore } from '@/shared/store/access';
import { fetchBookedOperations } from './operations/fetchBookedOperations';

/** The screen then finds its operations under way, instead of asking for them once it is drawn. */
export const askForOperations = (idTechnique: string, idTechniquePourMobile?: string | null) => {
  const { operationsStore } = rootStore();
  // Its list may have been left before it was drawn: the search would go on in this one.
  operationsStore.endSearch();
  operationsStore.setActivePrestation(idTechnique);
  if (RemoteData.isInitial(operationsStore.remoteCurrentOperationsList)) {
    void fetchBookedOperations(idTechnique);
  }
  if (idTechniquePourMobile && RemoteData.isInitial(operationsStore.remoteRefundOperations)) {
    void operationsStore.fetchRefundOperations(idTechniquePourMobile);
  }
};

/** The same for the products of the older back end. */
export const askForProductOperations = (idTechniquePourMobile: string) => {
  const { abmOperationsStore } = rootStore();
  abmOperationsStore.setActivePrestation(idTechniquePourMobile);
  abmOperationsStore.setIsOperationFuture(false);
  if (RemoteData.isInitial(abmOperationsStore.decryptedOperations)) {
    void abmOperationsStore.fetchOperationsDetail(idTechniquePourMobile);
  }
};
