import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import { useIsAtStep } from './useIsAtStep';

const nothing = () => {};

/**
 * Runs whenever the customer comes to a step, and what it gives when they leave it. A sign-in that the step itself has
 * called for only covers it: what was asked goes on, and is not asked again by itself if they give the sign-in up.
 */
export const useArrival = (arrive: () => (() => void) | void): void => {
  const isAtStep = useIsAtStep();
  const leaveStep = useRef<() => void>(undefined);
  const leave = useCallback(() => {
    leaveStep.current?.();
    leaveStep.current = undefined;
  }, []);

  useFocusEffect(
    useCallback(() => {
      leaveStep.current ??= arrive() ?? nothing;
      return () => {
        if (!isAtStep()) {
          leave();
        }
      };
    }, [arrive, isAtStep, leave]),
  );
  // The step can also go while it is covered.
  useEffect(() => leave, [leave]);
};
