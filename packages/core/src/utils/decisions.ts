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

/**
 * Marks a component that asks for a decision with buttons at the bottom. While it is in front, messages that
 * can wait don't show, because they could cover the buttons.
 */
export const useDecisionInFront = (): void => {
  // A panel is outside the screens, so it has no navigation.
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
