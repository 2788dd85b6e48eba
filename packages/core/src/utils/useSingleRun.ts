import { useRef, useState } from 'react';

/** [run, whether it runs]: until the work has ended, another press starts nothing. */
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
