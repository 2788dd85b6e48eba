import { useFocusDataStore } from '@zq/core';
import { useStores } from '@/shared/store/access';
import type { OrderRecord } from './OrderRecord';

/** What is known of an order, by its reference. */
export const useOrder = (refSI: string): OrderRecord => useStores().permanentTransferStore.orders.of(refSI);

/** The order itself, and how to ask for it anew. */
export const useOrderDetail = (refSI: string) =>
  useFocusDataStore(useOrder(refSI).detail, ({ donnees }) => donnees);
