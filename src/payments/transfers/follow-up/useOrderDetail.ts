import { useFocusDataStore } from '@zq/core';
import { useStores } from '@/shared/store/access';
import type { OrderDetailAnswer } from '../services/records';

/** An order by its reference, and how to ask for it anew. */
export const useOrderDetail = (refSI: string) =>
  useFocusDataStore(useStores().orderDetailVupriDataStore, ({ donnees }: OrderDetailAnswer) => donnees, {
    an200_idVirement: refSI,
  });
