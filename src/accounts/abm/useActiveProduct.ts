import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useStores } from '@/shared/store/access';
import type { ABMOperationsStore } from './ABMOperationsStore';

/**
 * The store holds one list at a time: that of the screen in front. Tells whether what it holds is the caller's; without
 * an id the screen takes what is there.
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
