import { RemoteData, tuple } from '@zq/core';
import { useStores } from '@/shared/store/access';

/** How many alerts are new and where they lead, and what says that the customer has looked. */
export const useNouvellesAlertes = () => {
  const { nouvellesAlertes, resetCompteurNouvellesAlertes } = useStores().alerteStore;
  return tuple(
    RemoteData.selectRemoteData(nouvellesAlertes, ({ donnees }) => donnees),
    resetCompteurNouvellesAlertes,
  );
};
