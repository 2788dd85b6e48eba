import { followedValue } from '@zq/platform';
import { useLayoutEffect } from 'react';

/**
 * Returns a task that the first screen waits for, even if the task fails. `begin` starts it before the first
 * render, so that it is often done by then. Otherwise, `useIsDone` renders the screen again at its end.
 */
export const startTask = (run: () => Promise<void>) => {
  const isDone = followedValue(false);
  let running: Promise<void> | undefined;

  const finish = () => isDone.set(true);
  const begin = (): Promise<void> => (running ??= run().then(finish, finish));
  const useIsDone = (): boolean => {
    useLayoutEffect(() => void begin(), []);
    return isDone.useValue();
  };
  return { begin, useIsDone };
};
