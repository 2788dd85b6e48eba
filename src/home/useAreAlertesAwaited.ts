import { RemoteData } from '@zq/core';
import { useRef } from 'react';
import { useIsAwaited } from '@/accounts/loading/useIsAwaited';
import { useStores } from '@/shared/store/access';
import { useAlertesNonLues } from './alerts/useAlertesNonLues';

/** The accounts are what the customer has come for. */
const PATIENCE_OF_ACCOUNTS_MS = 200;

/**
 * Whether the home screen still waits for the alerts, for an observer. They stand above the accounts, or take no room at
 * all: the accounts would move when they come.
 */
export const useAreAlertesAwaited = (): boolean => {
  const [alertes] = useAlertesNonLues();
  const areMissing = !RemoteData.isSettled(alertes);
  const areAccountsThere = RemoteData.isSettled(useStores().accountsStore.remoteAccountsList);
  const isScreenWaiting = useIsAwaited(areMissing);
  const areAccountsWaiting = useIsAwaited(areMissing && areAccountsThere, PATIENCE_OF_ACCOUNTS_MS);
  const areAwaited = isScreenWaiting && (!areAccountsThere || areAccountsWaiting);
  // Accounts that have been drawn stay where their customer has scrolled them, also when the alerts are asked for anew.
  const areAccountsShown = useRef(false);
  areAccountsShown.current = areAccountsThere && (areAccountsShown.current || !areAwaited);
  return areAwaited && !areAccountsShown.current;
};
