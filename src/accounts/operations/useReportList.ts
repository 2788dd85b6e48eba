import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';

/** Reports a list when it comes to the front, and again when what is told of it changes. */
export const useReportList = <Values extends object>(
  values: Values,
  report: (values: Values) => unknown,
  isEnabled = true,
): void => {
  const latestReport = useRef(report);
  latestReport.current = report;
  const told = JSON.stringify(values);

  useFocusEffect(
    useCallback(() => {
      if (!isEnabled) {
        return undefined;
      }
      // The operations come on screen first.
      const turn = setTimeout(() => latestReport.current(JSON.parse(told) as Values));
      return () => clearTimeout(turn);
    }, [told, isEnabled]),
  );
};
