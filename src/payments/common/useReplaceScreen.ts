import { useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import type { Navigation, RouteName } from '@/shared/navigation/routes';

/**
 * Returns a function that replaces this screen with another one. It works only once, and only while this
 * screen is open.
 */
export const useReplaceScreen = (): ((route: RouteName) => void) => {
  const navigation = useNavigation<Navigation>();
  const isOpen = useRef(false);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);
  return useCallback(
    (route) => {
      if (isOpen.current) {
        isOpen.current = false;
        navigation.replace(route);
      }
    },
    [navigation],
  );
};
