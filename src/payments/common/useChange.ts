import { useRoute } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { useTask } from '@/shared/presence/useTask';
import type { SingleChange } from './SingleChange';
import { useOnceClosed } from './useOnceClosed';

type IsWanted = Parameters<Parameters<typeof useTask>[0]>[0];

/**
 * Returns `[start, isRunning]` for a form that sends back a whole record with one field changed. `work` calls
 * `noteSent` when it sends the change. It returns true if the bank has made the change, false if the bank
 * refused it, and undefined if the bank never got it.
 *
 * After an answer, `forget` clears the record, so that it loads again. After a refusal, this waits until the
 * form closes. Otherwise the form would lose what the customer has typed.
 */
export const useChange = <Args extends unknown[]>(
  change: SingleChange,
  forget: () => void,
  work: (isWanted: IsWanted, noteSent: () => void, ...args: Args) => Promise<boolean | undefined>,
) => {
  const run = useSender(change);
  const onceClosed = useOnceClosed();
  return useTask((isWanted, ...args: Args) =>
    run(async (noteSent) => {
      const isDone = await work(isWanted, noteSent, ...args);
      if (isDone) {
        forget();
        // Drops the `forget` that an earlier refusal left for later.
        onceClosed(nothing);
      } else if (isDone === false) {
        onceClosed(forget);
      }
    }),
  );
};

/** Returns a function that runs a change from this step. */
export const useSender = (change: SingleChange) => {
  const { key } = useRoute();
  useEffect(() => () => change.noteClosed(key), [change, key]);
  return useCallback((work: Parameters<SingleChange['run']>[1]) => change.run(key, work), [change, key]);
};

const nothing = () => {};

/** True while a change from another step is on its way to the bank. Only for observer components. */
export const useIsWaiting = (change: SingleChange): boolean => change.isAwaitedAt(useRoute().key);
