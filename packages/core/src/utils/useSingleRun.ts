import { useRef, useState } from 'react';

/** Returns `[run, isRunning]`. `run` does nothing until the work of an earlier call has ended. */
export const useSingleRun = <Args extends unknown[]>(work: (...args: Args) => Promise<void>) => {
  const isRunning = useRef(false);
  const [isLoading, setIsLoading] = useState(false);

  const run = async (...args: Args): Promise<void> => {
    if (isRunning.current) {
      return;
    }
    isRunning.current = true;
    setIsLoading(true);
    try {
      await work(...args);
    } finally {
      isRunning.current = false;
      setIsLoading(false);
    }
  };

  return [run, isLoading] as const;
};
