import { followedValue } from '@zq/platform';
import { useEffect } from 'react';
import { useIsOnTop } from './screenHooks';

const countInFront = followedValue(0);

/**
 * Marks a component that asks for a decision with buttons at the bottom. While it is in front, messages that
 * can wait don't show, because they could cover the buttons.
 */
export const useDecisionInFront = (): void => {
  const isOnTop = useIsOnTop();
  useEffect(() => {
    if (!isOnTop) {
      return undefined;
    }
    countInFront.set(countInFront.get() + 1);
    return () => countInFront.set(countInFront.get() - 1);
  }, [isOnTop]);
};

export const useIsDecisionInFront = (): boolean => countInFront.useValue() > 0;
