import { useRoute } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { useTask } from '@/shared/presence/useTask';
import type { SingleChange } from './SingleChange';
import { useOnceClosed } from './useOnceClosed';

type IsWanted = Parameters<Parameters<typeof useTask>[0]>[0];

/**
 * [start, whether it is under way]: a task with which a form sends back, changed, all that it began with. The work says
 * when it sends it, and gives whether the bank has done it, or nothing when it never got it. Then everybody asks the bank
 * anew; only what is typed in a form that was refused stays for as long as that is open.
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
        // An earlier refusal has put it off.
        onceClosed(nothing);
      } else if (isDone === false) {
        onceClosed(forget);
      }
    }),
  );
};

/** Gives what carries a change out for this step. */
export const useSender = (change: SingleChange) => {
  const { key } = useRoute();
  useEffect(() => () => change.noteClosed(key), [change, key]);
  return useCallback((work: Parameters<SingleChange['run']>[1]) => change.run(key, work), [change, key]);
};

const nothing = () => {};

/** For observers: whether a change from another step is on its way to the bank. */
export const useIsWaiting = (change: SingleChange): boolean => change.isAwaitedAt(useRoute().key);
