import { useFocusEffect } from '@react-navigation/native';
import { crashlytics, permissions } from '@zq/platform';
import { useCallback, useState } from 'react';
import { AppState } from 'react-native';

/**
 * Returns `[isGranted, refuse]`. Each visit asks for access to the camera. `isGranted` is false until the
 * phone has answered.
 */
export const useCameraAccess = () => {
  const [isGranted, setIsGranted] = useState(false);
  useFocusEffect(
    useCallback(() => {
      let isHere = true;
      const read = async (verb: 'request' | 'check') => {
        try {
          const status = await permissions[verb]('camera');
          if (isHere) {
            setIsGranted(status === 'granted');
          }
        } catch (error) {
          crashlytics.log(`access to camera log ${String(error)}`);
        }
      };
      void read('request');
      // The customer can give access in the phone's settings, and this screen stays open meanwhile.
      const watch = AppState.addEventListener('change', (state) => {
        if (state === 'active') {
          void read('check');
        }
      });
      return () => {
        isHere = false;
        watch.remove();
      };
    }, []),
  );
  const refuse = useCallback(() => setIsGranted(false), []);
  return [isGranted, refuse] as const;
};
