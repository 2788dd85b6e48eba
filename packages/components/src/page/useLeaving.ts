import { NavigationContext } from '@react-navigation/native';
import { useLatest } from '@zq/platform';
import { useContext, useEffect } from 'react';

/**
 * Runs `onLeave` if something takes the customer elsewhere while `isOpen`, such as a link or a notification. A
 * window of the system would otherwise stay over the next screen.
 */
export const useLeaving = (isOpen: boolean, onLeave: () => void): void => {
  // A page of the bank can be outside the screens. It has no navigation then, and the customer can't leave it
  // this way.
  const navigation = useContext(NavigationContext);
  const leave = useLatest(onLeave);
  useEffect(
    () => (isOpen ? navigation?.addListener('blur', () => leave.current()) : undefined),
    [navigation, isOpen, leave],
  );
};
