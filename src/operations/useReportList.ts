import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';

/** Reports a list when it comes to the front, and again when what is told of it changes. */
export const useReportList = <Values extends object>(
  values: Values,
  report: (values: Values) => unknown,
  isEnabled = true,
): void => {
  const latest = useRef({ values, report });
  latest.current = { values, report };
  const told = JSON.stringify(values);

  useFocusEffect(
    useCallback(() => {
      if (!isEnabled || !told) {
        return undefined;
      }
      // The operations come on screen first.
      const turn = setTimeout(() => latest.current.report(latest.current.values));
      return () => clearTimeout(turn);
    }, [told, isEnabled]),
  );
};
