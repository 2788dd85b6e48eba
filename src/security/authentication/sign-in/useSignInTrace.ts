/*
 * Hands the measurement over each time the screen gains focus: the trace `auth_main` gets a step
 * and stops, then the trace named by `id` starts. The caller receives `putStep` and `forget`, both
 * bound to that same `id`.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useMemo } from 'react';
import { useStores } from '@/shared/store/access';

type SignInTrace = { id: 'auth_vk' | 'auth_bio'; screen: string };

/**
 * Measures the time from this sign-in screen to the home page. `forget` ends this if the
 * customer takes a detour.
 */
export const useSignInTrace = ({ id, screen }: SignInTrace) => {
  const { performanceStore } = useStores();
  // Memoised because the focus effect depends on it: a new object at each render would run the
  // effect again and restart the trace.
  const trace = useMemo(
    () => ({
      putStep: (attr: string, value: string) => performanceStore.putStep({ id, attr, value }),
      forget: () => performanceStore.deleteTrace({ id }),
    }),
    [performanceStore, id],
  );

  useFocusEffect(
    useCallback(() => {
      const start = async () => {
        performanceStore.putStep({ id: 'auth_main', attr: 'step_2', value: `to ${screen}` });
        await performanceStore.stop({ id: 'auth_main' });
        await performanceStore.start({ id });
        trace.putStep('step_1', `start ${screen}`);
      };
      void start();
    }, [performanceStore, trace, id, screen]),
  );

  return trace;
};
