import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useSyncExternalStore } from 'react';

const inFront = new Set<symbol>();
const listeners = new Set<() => void>();

const mark = (decision: symbol, isInFront: boolean) => {
  if (isInFront) {
    inFront.add(decision);
  } else {
    inFront.delete(decision);
  }
  listeners.forEach((listener) => listener());
};

const follow = (listener: () => void) => {
  listeners.add(listener);
  return () => listeners.delete(listener);
};
const isAny = () => inFront.size > 0;

/** For what has the customer decide with buttons at the bottom: news that can wait then stays away from them. */
export const useDecisionInFront = (): void => {
  // A panel stands on no screen.
  const navigation = useContext(NavigationContext);
  useEffect(() => {
    const decision = Symbol('decision');
    mark(decision, navigation?.isFocused() ?? true);
    const stops = [
      navigation?.addListener('focus', () => mark(decision, true)),
      navigation?.addListener('blur', () => mark(decision, false)),
    ];
    return () => {
      stops.forEach((stop) => stop?.());
      mark(decision, false);
    };
  }, [navigation]);
};

export const useIsDecisionInFront = (): boolean => useSyncExternalStore(follow, isAny, isAny);
