import { NavigationContext } from '@react-navigation/native';
import { useCallback, useContext, useEffect, useLayoutEffect, useState, useSyncExternalStore } from 'react';
import { useStores } from '@/shared/store/access';

/** Makes this screen one that can show the panels of a signature, and tells whether they belong here now. */
export const useSignatureHost = (): boolean => {
  const { hosts } = useStores().signatureStore;
  const [host] = useState(() => ({}));
  const isOnTop = useIsOnTop();

  useLayoutEffect(() => {
    if (isOnTop) {
      hosts.focus(host);
    }
    return () => hosts.blur(host);
  }, [host, hosts, isOnTop]);

  useEffect(() => () => hosts.forget(host), [host, hosts]);

  return isOnTop && (hosts.asking === undefined || hosts.asking === host);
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
