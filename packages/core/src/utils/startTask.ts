import { useLayoutEffect, useSyncExternalStore } from 'react';

/**
 * Returns a task that the first screen waits for, even if the task fails. `begin` starts it before the first
 * render, so that it is often done by then. Otherwise, `useIsDone` renders the screen again at its end.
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
