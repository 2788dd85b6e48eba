import { useFocusEffect } from '@react-navigation/native';
import { ZQDeviceInfo, getUniqueId } from '@zq/platform';
import { useCallback, useState } from 'react';

/** By this id the bank knows on which phone Wero was set up. Null until it was read for the first time. */
export const useDeviceId = (): string | null => {
  const [id, setId] = useState<string | null>(() => ZQDeviceInfo.DEVICE_ID || null);
  useFocusEffect(
    useCallback(() => {
      let isWanted = true;
      const read = async () => {
        const known = await getUniqueId();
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
