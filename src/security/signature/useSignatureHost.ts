import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { useCallback, useContext, useEffect, useLayoutEffect, useMemo, useSyncExternalStore } from 'react';
import { useStores } from '@/shared/store/access';

/** Makes this screen one that can show the panels of a signature, and tells whether they belong here now. */
export const useSignatureHost = (): boolean => {
  const { hosts } = useStores().signatureStore;
  const step = useContext(NavigationRouteContext)?.key;
  const isOnTop = useIsOnTop();

  const host = useMemo(() => ({ step }), [step]);

  // What takes the place of another one at the same step is there before that one goes.
  useLayoutEffect(() => hosts.add(host), [hosts, host]);
  useEffect(() => () => hosts.remove(host), [hosts, host]);

  return isOnTop && (hosts.asking === undefined || hosts.asking === step);
};

/** Also outside of a navigator, where nothing covers it. */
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
