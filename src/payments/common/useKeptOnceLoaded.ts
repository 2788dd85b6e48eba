import { RemoteData } from '@zq/core';
import { useRef } from 'react';

/**
 * Returns the newest data, but keeps a loaded value until the next one has loaded. Otherwise an earlier
 * payment that ends now, and clears the data, would close the form of an open step with all that the customer
 * has typed. If `isOver` is true, the newest answer ends the step, so the old value goes.
 */
export const useKeptOnceLoaded = <Value>(data: RemoteData<Value>, isOver = false): RemoteData<Value> => {
  const kept = useRef(data);
  if (isOver || RemoteData.isSuccess(data) || !RemoteData.isSuccess(kept.current)) {
    kept.current = data;
  }
  return kept.current;
};
