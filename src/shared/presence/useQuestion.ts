import { useCallback, useMemo, useRef, useState } from 'react';
import { useIsAtStep } from './useIsAtStep';

/** Of all that a customer asks at a step, the newest question alone counts. */
export const useQuestion = () => {
  const isAtStep = useIsAtStep();
  const newest = useRef<object | null>(null);
  /** What the customer waits for. */
  const [subject, setSubject] = useState<string | null>(null);

  /** The customer no longer wants to know. */
  const drop = useCallback(() => {
    newest.current = null;
    setSubject(null);
  }, []);

  /** Gives the answer; nothing when the customer has asked something else meanwhile, or has left the step. */
  const ask = useCallback(
    async <Answer>(asked: string, start: () => Promise<Answer>): Promise<Answer | undefined> => {
      const question = {};
      newest.current = question;
      setSubject(asked);
      const answer = await start();
      if (newest.current !== question) {
        return undefined;
      }
      drop();
      return isAtStep() ? answer : undefined;
    },
    [drop, isAtStep],
  );

  const isAsking = useCallback(() => newest.current !== null, []);

  return useMemo(() => ({ subject, ask, drop, isAsking }), [subject, ask, drop, isAsking]);
};

export type Question = ReturnType<typeof useQuestion>;
