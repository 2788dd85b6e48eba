import { useOnceClosed } from '@/payments/common/useOnceClosed';
import { useStores } from '@/shared/store/access';

const caches = ['pelDetailVirementDataStore', 'pelHistoriqueDataStore', 'pelListeComptesDataStore'] as const;

/** Gives what forgets all that a payment into a plan changes; what the screen itself shows goes with it. */
export const usePelInvalidateAllCache = (shown: (typeof caches)[number]): (() => void) => {
  const stores = useStores();
  const onceClosed = useOnceClosed();
  return () => {
    caches.filter((name) => name !== shown).forEach((name) => stores[name].clear());
    onceClosed(() => stores[shown].clear());
    stores.resetCBO();
    stores.resetAfterTransfer();
  };
};
