import { RemoteData } from '@zq/core';
import { useRef } from 'react';
import { useIsAwaited } from '@/accounts/loading/useIsAwaited';
import { useStores } from '@/shared/store/access';
import { useAlertesNonLues } from './alerts/useAlertesNonLues';

/** The accounts are what the customer has come for. */
const PATIENCE_OF_ACCOUNTS_MS = 200;

/**
 * Whether the home screen still waits for the alerts, for an observer. They stand above the accounts, or take no room at
 * all: the accounts would move when they come. `isLoading` says that it has nothing to draw yet anyway.
 */
export const useAreAlertesAwaited = (isLoading: boolean): boolean => {
  const [alertes] = useAlertesNonLues();
  const areMissing = !RemoteData.isSettled(alertes);
  const areAccountsThere = RemoteData.isSettled(useStores().accountsStore.remoteAccountsList);
  const isScreenWaiting = useIsAwaited(areMissing);
  const areAccountsWaiting = useIsAwaited(areMissing && areAccountsThere, PATIENCE_OF_ACCOUNTS_MS);
  const areAwaited = areAccountsThere ? areAccountsWaiting : isScreenWaiting;
  // What has been drawn stays where its customer has scrolled it, also when the alerts are asked for anew.
  const isDrawn = useRef(false);
  isDrawn.current = !isLoading && (isDrawn.current || !areAwaited);
  return areAwaited && !isDrawn.current;
};
