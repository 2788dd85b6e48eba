import { RemoteData } from '@zq/core';
import { useRef } from 'react';
import { useIsAwaited } from '@/shared/motion/useIsAwaited';
import { useStores } from '@/shared/store/access';
import { useAlertesNonLues } from './alerts/useAlertesNonLues';

/** Milliseconds for which accounts that are already loaded wait for the alerts. */
const PATIENCE_OF_ACCOUNTS_MS = 200;

/**
 * True while the home page waits for the alerts. They appear above the accounts and would push them down
 * later. `isLoading` is true while the page has nothing else to draw anyway. Call this hook from an observer.
 */
export const useAreAlertesAwaited = (isLoading: boolean): boolean => {
  const [alertes] = useAlertesNonLues();
  const areMissing = !RemoteData.isSettled(alertes);
  const areAccountsThere = RemoteData.isSettled(useStores().accountsStore.remoteAccountsList);
  const isScreenWaiting = useIsAwaited(areMissing);
  const areAccountsWaiting = useIsAwaited(areMissing && areAccountsThere, PATIENCE_OF_ACCOUNTS_MS);
  const areAwaited = areAccountsThere ? areAccountsWaiting : isScreenWaiting;
  // Once drawn, the page stays where the customer has scrolled it, even if the alerts are loaded again.
  const isDrawn = useRef(false);
  isDrawn.current = !isLoading && (isDrawn.current || !areAwaited);
  return areAwaited && !isDrawn.current;
};
