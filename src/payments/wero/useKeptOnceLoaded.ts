import { RemoteData } from '@zq/core';
import { useRef } from 'react';

/**
 * A step in which customers type keeps what it was given until there is something newer: an earlier payment that ends now
 * has it asked for anew, but their text stays.
 */
export const useKeptOnceLoaded = <Value>(data: RemoteData<Value>): RemoteData<Value> => {
  const kept = useRef(data);
  if (RemoteData.isSuccess(data) || !RemoteData.isSuccess(kept.current)) {
    kept.current = data;
  }
  return kept.current;
};
