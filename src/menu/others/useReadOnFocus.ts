import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';

/**
 * Returns the value of `read`, which runs again whenever the screen comes to the front. The screen renders
 * again only if the value has changed.
 */
export const useReadOnFocus = <Value extends object>(read: () => Value): Value => {
  const [value, setValue] = useState(read);
  useFocusEffect(
    useCallback(() => {
      const now = read();
      setValue((known) => (JSON.stringify(known) === JSON.stringify(now) ? known : now));
    }, [read]),
  );
  return value;
};
