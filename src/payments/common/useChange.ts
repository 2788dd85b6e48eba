import { useRoute } from '@react-navigation/native';
import { useTask } from '@/shared/presence/useTask';
import type { SingleChange } from './SingleChange';
import { useOnceClosed } from './useOnceClosed';

type IsWanted = Parameters<Parameters<typeof useTask>[0]>[0];

/**
 * [start, whether it is under way]: a task in which a form sends back, changed, what it began with. It gives whether the
 * bank has done it. Whatever the answer, everybody then asks the bank anew; but while a form stays open that was refused,
 * so does what is typed there.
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
      } else if (isSent) {
        onceClosed(forget);
      }
    }),
  );
};

/** For observers: whether a change from another step is on its way to the bank. */
export const useIsWaiting = (change: SingleChange): boolean => change.isAwaitedAt(useRoute().key);
