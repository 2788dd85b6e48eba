import { RemoteData } from '@zq/core';
import { useRef } from 'react';

/**
 * A step in which customers type keeps what it was given until there is something newer: an earlier payment that ends now
 * has it asked for anew, but their text stays. Where the newest answer ends the step, nothing is kept.
 */
export const useKeptOnceLoaded = <Value>(data: RemoteData<Value>, isOver = false): RemoteData<Value> => {
  const kept = useRef(data);
  if (isOver || RemoteData.isSuccess(data) || !RemoteData.isSuccess(kept.current)) {
    kept.current = data;
  }
  return kept.current;
};
