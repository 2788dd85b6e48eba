import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { useCallback, useContext, useEffect, useLayoutEffect, useMemo, useSyncExternalStore } from 'react';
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

/** Returns true while the screen is in front. Outside a navigator it always is. */
export const useIsOnTop = (): boolean => {
  const navigation = useContext(NavigationContext);
  const subscribe = useCallback(
    (onChange: () => void) => {
      const subscriptions = (['focus', 'blur'] as const).map((event) =>
        navigation?.addListener(event, onChange),
      );
      return () => subscriptions.forEach((unsubscribe) => unsubscribe?.());
    },
    [navigation],
  );
  return useSyncExternalStore(subscribe, () => navigation?.isFocused() ?? true);
};
