import { useRef } from 'react';

/**
 * Returns a reference to the value of the newest render. Callbacks that outlive their render, such as those
 * of a listener or a timer, read it there. The reference itself never changes.
 */
export const useLatest = <Value>(value: Value): { readonly current: Value } => {
  const latest = useRef(value);
  latest.current = value;
  return latest;
};
