/*
 * Closes the trace that led to the sign-in screen and opens the next one whenever the screen gains
 * focus. The returned object lets the screen add steps to that trace or drop it.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useMemo } from 'react';
import { useStores } from '@/store/access';

/** Measures a sign-in from here to the home screen. One that takes a detour is forgotten. */
export const useSignInTrace = () => {
  const { performanceStore } = useStores();
  const trace = useMemo(
    () => ({
      putStep: (attr: string, value: string) => performanceStore.putStep({ id: 'auth_vk', attr, value }),
      forget: () => performanceStore.deleteTrace({ id: 'auth_vk' }),
    }),
    [performanceStore],
  );

  useFocusEffect(
    useCallback(() => {
      // The steps run in order: auth_main takes its last step before it stops, and auth_vk has
      // started before step_1 is put.
      const start = async () => {
        performanceStore.putStep({ id: 'auth_main', attr: 'step_2', value: 'to VKAuth' });
        await performanceStore.stop({ id: 'auth_main' });
        await performanceStore.start({ id: 'auth_vk' });
        trace.putStep('step_1', 'start VKAuth');
      };
      void start();
    }, [performanceStore, trace]),
  );

  return trace;
};
