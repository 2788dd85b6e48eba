import { useStores } from '@/shared/store/access';

/** One operation of the account that is being viewed, for observers. */
export const useOperationDetails = (idOpe?: string, typePrestation?: string) =>
  useStores().operationDetailsStore.remoteOperationsDetails(idOpe, typePrestation);
