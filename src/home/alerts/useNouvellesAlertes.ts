import { RemoteData, tuple } from '@zq/core';
import { useStores } from '@/shared/store/access';

/**
 * Returns `[nouvelles, resetCompteur]`: the number of new alerts with the place they lead to, and the
 * function to call once the customer has looked.
 */
export const useNouvellesAlertes = () => {
  const { nouvellesAlertes, resetCompteurNouvellesAlertes } = useStores().alerteStore;
  return tuple(
    RemoteData.selectRemoteData(nouvellesAlertes, ({ donnees }) => donnees),
    resetCompteurNouvellesAlertes,
  );
};
