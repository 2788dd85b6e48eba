import { useRoute } from '@react-navigation/native';
import { useTask } from '@/shared/presence/useTask';
import type { SingleChange } from './SingleChange';
import { useOnceClosed } from './useOnceClosed';

type IsWanted = Parameters<Parameters<typeof useTask>[0]>[0];

/**
 * [start, whether it is under way]: a task with which a form sends back, changed, all that it began with. The work says
 * when it sends it, and gives whether the bank has done it. Then everybody asks the bank anew; only what is typed in a
 * form that was refused stays for as long as that is open.
 */
export const useChange = <Args extends unknown[]>(
  change: SingleChange,
  forget: () => void,
  work: (isWanted: IsWanted, noteSent: () => void, ...args: Args) => Promise<boolean>,
) => {
  const { key } = useRoute();
  const onceClosed = useOnceClosed();
  return useTask((isWanted, ...args: Args) =>
    change.run(key, async (noteSent) => {
      let isSent = false;
      const send = () => {
        isSent = true;
        noteSent();
      };
      const isDone = await work(isWanted, send, ...args);
      if (isDone) {
        forget();
        // An earlier refusal has put it off.
        onceClosed(nothing);
      } else if (isSent) {
        onceClosed(forget);
      }
    }),
  );
};

const nothing = () => {};

/** For observers: whether a change from another step is on its way to the bank. */
export const useIsWaiting = (change: SingleChange): boolean => change.isAwaitedAt(useRoute().key);
