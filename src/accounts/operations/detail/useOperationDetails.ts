import { useStores } from '@/shared/store/access';

/** Returns an operation of the account on screen, for an observer component. */
export const useOperationDetails = (idOpe?: string, typePrestation?: string) =>
  useStores().operationDetailsStore.remoteOperationsDetails(idOpe, typePrestation);
