import { RemoteData } from '@zq/core';
import { useRef } from 'react';

/**
 * Returns the newest data, but keeps a loaded value while it loads again. An earlier payment can end at any
 * time and clear the data. Without the old value, the open form would close, and the customer would lose what
 * they have typed. If `isOver` is true, the newest answer ends the step, so the old value is dropped.
 */
export const useKeptOnceLoaded = <Value>(data: RemoteData<Value>, isOver = false): RemoteData<Value> => {
  const kept = useRef(data);
  if (isOver || RemoteData.isSuccess(data) || !RemoteData.isSuccess(kept.current)) {
    kept.current = data;
  }
  return kept.current;
};
