import { useNavigation } from '@react-navigation/native';
import { useIsMountedRef } from '@zq/core';
import { useCallback } from 'react';

/** For what an answer does when it comes: tells whether the customer still has the asking screen before them. */
export const useIsOnScreen = (): (() => boolean) => {
  const navigation = useNavigation();
  const isMounted = useIsMountedRef();
  return useCallback(() => isMounted.current && navigation.isFocused(), [isMounted, navigation]);
};
