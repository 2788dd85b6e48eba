import { useFocusDataStore } from '@zq/core';
import { useStores } from '@/shared/store/access';
import type { OrderRecord } from './OrderRecord';

/** Returns the record of an order. */
export const useOrder = (refSI: string): OrderRecord => useStores().permanentTransferStore.orders.of(refSI);

/** Returns `[order, reload]`. */
export const useOrderDetail = (refSI: string) =>
  useFocusDataStore(useOrder(refSI).detail, ({ donnees }) => donnees);
