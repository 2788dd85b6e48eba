import { useIsMountedRef } from '@zq/core';
import { useCallback, useEffect, useRef } from 'react';
import { useStores } from '@/shared/store/access';

const caches = ['pelDetailVirementDataStore', 'pelHistoriqueDataStore', 'pelListeComptesDataStore'] as const;

/**
 * Gives what forgets all that a payment into a plan changes. What an open screen shows would be loaded again at once,
 * over what the customer has typed or read there: it goes when the screen closes.
 */
export const usePelInvalidateAllCache = (shown?: (typeof caches)[number]): (() => void) => {
  const stores = useStores();
  const isMounted = useIsMountedRef();
  const isDue = useRef(false);

  useEffect(
    () => () => {
      if (shown && isDue.current) {
        stores[shown].clear();
      }
    },
    [stores, shown],
  );

  return useCallback(() => {
    isDue.current = true;
    const toClear = caches.filter((name) => name !== shown || !isMounted.current);
    toClear.forEach((name) => stores[name].clear());
    stores.resetCBO();
    stores.resetAfterTransfer();
  }, [stores, shown, isMounted]);
};
