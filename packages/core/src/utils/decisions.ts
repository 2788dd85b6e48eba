import { NavigationContext } from '@react-navigation/native';
import { followedValue } from '@zq/platform';
import { useContext, useEffect } from 'react';

const inFront = followedValue<readonly symbol[]>([]);

const mark = (decision: symbol, isInFront: boolean) => {
  const others = inFront.get().filter((other) => other !== decision);
  inFront.set(isInFront ? [...others, decision] : others);
};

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

export const useIsDecisionInFront = (): boolean => inFront.useValue().length > 0;
