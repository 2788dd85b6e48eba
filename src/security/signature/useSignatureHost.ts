import { NavigationRouteContext } from '@react-navigation/native';
import { useIsOnTop } from '@zq/core';
import { useContext, useEffect, useLayoutEffect, useMemo } from 'react';
import { useStores } from '@/shared/store/access';

/**
 * Registers this screen as one that can show the panels of a signature. Returns true while it must show them.
 */
export const useSignatureHost = (): boolean => {
  const { hosts } = useStores().signatureStore;
  const step = useContext(NavigationRouteContext)?.key;
  const isOnTop = useIsOnTop();

  const host = useMemo(() => ({ step }), [step]);

  // Adds the host in a layout effect, which runs before the cleanup of other effects. If this host replaces
  // another one at the same step, the signature would otherwise be given up.
  useLayoutEffect(() => hosts.add(host), [hosts, host]);
  useEffect(() => () => hosts.remove(host), [hosts, host]);

  return isOnTop && (hosts.asking === undefined || hosts.asking === step);
};
