import { useFocusEffect } from '@react-navigation/native';
import { useLatest } from '@zq/platform';
import { useCallback } from 'react';

/** Reports a list when it gets the focus, and again when the reported values change. */
export const useReportList = <Values extends object>(
  values: Values,
  report: (values: Values) => unknown,
  isEnabled = true,
): void => {
  const latestReport = useLatest(report);
  const told = JSON.stringify(values);

  useFocusEffect(
    useCallback(() => {
      if (!isEnabled) {
        return undefined;
      }
      // Waits until the operations are on screen.
      const turn = setTimeout(() => latestReport.current(JSON.parse(told) as Values));
      return () => clearTimeout(turn);
    }, [told, isEnabled, latestReport]),
  );
};
