import { useFocusEffect } from '@react-navigation/native';
import { getDeviceUniqueId, storage } from '@zq/core';
import { useCallback, useState } from 'react';

/** Returns the identifier by which the bank knows on which phone Wero was set up. Null until it is read. */
export const useDeviceId = (): string | null => {
  const [id, setId] = useState(() => storage.User.getItem('deviceUniqueId'));
  useFocusEffect(
    useCallback(() => {
      let isWanted = true;
      const read = async () => {
        const known = await getDeviceUniqueId();
        if (isWanted) {
          setId(known);
        }
      };
      void read();
      return () => {
        isWanted = false;
      };
    }, []),
  );
  return id;
};
