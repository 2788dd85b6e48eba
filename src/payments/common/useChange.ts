import { useRoute } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { useTask } from '@/shared/presence/useTask';
import type { ChangeLock } from './ChangeLock';
import { useRunWhenClosed } from './useRunWhenClosed';

type IsWanted = Parameters<Parameters<typeof useTask>[0]>[0];

/**
 * Returns `[start, isRunning]` for a form that sends back a whole record with one field changed. `work` calls
 * `noteSent` when it sends the change. It returns true if the bank has made the change, false if the bank
 * refused it or didn't answer, and undefined if the bank never got it.
 *
 * After a change, `forget` clears the record, so that it loads again. After false, this waits until the form
 * closes. Otherwise the form would lose what the customer has typed.
 */
export const useChange = <Args extends unknown[]>(
  change: ChangeLock,
  forget: () => void,
  work: (isWanted: IsWanted, noteSent: () => void, ...args: Args) => Promise<boolean | undefined>,
) => {
  const run = useChangeRunner(change);
  const runWhenClosed = useRunWhenClosed();
  return useTask((isWanted, ...args: Args) =>
    run(async (noteSent) => {
      const isDone = await work(isWanted, noteSent, ...args);
      if (isDone) {
        forget();
        // Drops the `forget` that an earlier try without success left for later.
        runWhenClosed(nothing);
      } else if (isDone === false) {
        runWhenClosed(forget);
      }
    }),
  );
};

/** Returns a function that runs a change from this step. */
export const useChangeRunner = (change: ChangeLock) => {
  const { key } = useRoute();
  useEffect(() => () => change.noteClosed(key), [change, key]);
  return useCallback((work: Parameters<ChangeLock['run']>[1]) => change.run(key, work), [change, key]);
};

const nothing = () => {};

/** True while a change from another step is on its way to the bank. Only for observer components. */
export const useIsWaiting = (change: ChangeLock): boolean => change.isAwaitedAt(useRoute().key);
