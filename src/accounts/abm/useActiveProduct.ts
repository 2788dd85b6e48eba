import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useStores } from '@/shared/store/access';
import type { ABMOperationsStore } from './ABMOperationsStore';

/**
 * Returns `[store, isActive]`. The store holds the list of one product at a time, and the focused screen
 * selects its own. `isActive` is false while the store holds another list. Without an id, any product counts
 * as active.
 */
export const useActiveProduct = (id?: string, isFuture?: boolean): [ABMOperationsStore, boolean] => {
  const { abmOperationsStore: store } = useStores();
  const isFocused = useIsFocused();
  const isActive =
    (id === undefined || store.currentIdPrestationTechnique === id) &&
    (isFuture === undefined || store.isOperationFuture === isFuture);

  useEffect(() => {
    if (!isFocused || isActive) {
      return;
    }
    if (id !== undefined) {
      store.setActivePrestation(id);
    }
    if (isFuture !== undefined) {
      store.setIsOperationFuture(isFuture);
    }
  }, [store, id, isFuture, isFocused, isActive]);

  return [store, isActive];
};
