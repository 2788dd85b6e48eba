import { RemoteData } from '@zq/core';
import { useRef } from 'react';

/**
 * What a step was given stays while it is open, until there is something newer. An earlier payment that ends now has it
 * asked for anew, but not over what the customer has typed since.
 */
export const useKeptOnceLoaded = <Value>(data: RemoteData<Value>): RemoteData<Value> => {
  const kept = useRef(data);
  if (RemoteData.isSuccess(data) || !RemoteData.isSuccess(kept.current)) {
    kept.current = data;
  }
  return kept.current;
};
