import { RemoteData, tuple, useLoadOnFocus } from '@zq/core';
import { useStores } from '@/shared/store/access';
import type { Alerte } from './services';

/** Returns `[alertes, markAsRead]`. Loads the unread alerts if the focused screen finds none. */
export const useAlertesNonLues = () => {
  const { alerteStore } = useStores();
  const { remoteAlertesNonLues, fetchAlertesNonLues, updateAlerteALue } = alerteStore;
  useLoadOnFocus(remoteAlertesNonLues, fetchAlertesNonLues);
  return tuple(
    RemoteData.selectRemoteData(remoteAlertesNonLues, ({ donnees }): Alerte[] => donnees?.listeAlertes ?? []),
    updateAlerteALue,
  );
};
