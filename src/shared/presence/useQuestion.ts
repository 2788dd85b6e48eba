import { useCallback, useMemo, useRef, useState } from 'react';
import { useIsAtStep } from './useIsAtStep';

/**
 * Returns the functions for questions that a customer asks the bank at one step. Only
 * the newest question counts.
 */
export const useQuestion = () => {
  const isAtStep = useIsAtStep();
  const newest = useRef<object | null>(null);
  /** Subject of the question under way. */
  const [subject, setSubject] = useState<string | null>(null);

  /** Drops the question, because the customer no longer wants to know the answer. */
  const drop = useCallback(() => {
    newest.current = null;
    setSubject(null);
  }, []);

  /**
   * Returns the answer, or undefined if the customer has asked something else meanwhile or has left the step.
   */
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
