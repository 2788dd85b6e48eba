import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';

/**
 * A record of what is stored, as it is when the screen is first drawn and whenever it comes back to the front. Only one
 * that has changed meanwhile draws the screen anew.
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
