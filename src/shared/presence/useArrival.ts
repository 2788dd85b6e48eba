import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import { useIsAtStep } from './useIsAtStep';

const nothing = () => {};

/**
 * Runs `arrive` when the customer comes to a step, and the function that it returned when they leave. A
 * sign-in that the step itself has opened doesn't count as leaving. If the customer gives it up,
 * `arrive` doesn't run again.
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
  // The step can also close while a sign-in covers it.
  useEffect(() => leave, [leave]);
};
