import { useLayoutEffect, useSyncExternalStore } from 'react';

/**
 * A task that the first screen waits for, whatever its outcome. Begun before the first render, it is often done by
 * then; otherwise the screen follows in the same breath.
 */
export const startTask = (run: () => Promise<void>) => {
  const listeners = new Set<() => void>();
  let isDone = false;
  let running: Promise<void> | undefined;

  const finish = () => {
    isDone = true;
    listeners.forEach((listener) => listener());
  };
  const begin = (): Promise<void> => (running ??= run().then(finish, finish));
  const subscribe = (listener: () => void) => {
    listeners.add(listener);
    return () => listeners.delete(listener);
  };
  const useIsDone = (): boolean => {
    useLayoutEffect(() => void begin(), []);
    return useSyncExternalStore(
      subscribe,
      () => isDone,
      () => isDone,
    );
  };
  return { begin, useIsDone };
};
