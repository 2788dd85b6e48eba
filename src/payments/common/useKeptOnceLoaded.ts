import { RemoteData } from '@zq/core';
import { useRef } from 'react';

/**
 * Returns the newest data, and the former value while that is loaded again. An earlier payment that ends now clears the
 * data of an open step, which would otherwise lose what the customer has typed. `isOver` is true if the newest answer ends
 * the step: its former value is then dropped.
 */
export const useKeptOnceLoaded = <Value>(data: RemoteData<Value>, isOver = false): RemoteData<Value> => {
  const kept = useRef(data);
  if (isOver || RemoteData.isSuccess(data) || !RemoteData.isSuccess(kept.current)) {
    kept.current = data;
  }
  return kept.current;
};
