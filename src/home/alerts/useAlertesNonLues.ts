import { RemoteData, tuple, useLoadOnFocus } from '@zq/core';
import { useStores } from '@/shared/store/access';
import type { Alerte } from './services';

/** The alerts that wait for the customer, and what marks one as read. */
export const useAlertesNonLues = () => {
  const { alerteStore } = useStores();
  const { remoteAlertesNonLues, fetchAlertesNonLues, updateAlerteALue } = alerteStore;
  useLoadOnFocus(remoteAlertesNonLues, fetchAlertesNonLues);
  return tuple(
    RemoteData.selectRemoteData(remoteAlertesNonLues, ({ donnees }): Alerte[] => donnees?.listeAlertes ?? []),
    updateAlerteALue,
  );
};
