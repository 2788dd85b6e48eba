import { useSyncExternalStore } from 'react';

/** Creates a value outside the components, which code can follow and components can use. */
export const followedValue = <Value>(first: Value) => {
  let value = first;
  const listeners = new Set<() => void>();

  const get = () => value;
  const set = (next: Value): void => {
    value = next;
    listeners.forEach((listener) => listener());
  };
  /** Runs `onChange` after each change. Returns a function that stops this. */
  const follow = (onChange: () => void) => {
    listeners.add(onChange);
    return () => void listeners.delete(onChange);
  };
  /** Returns the value, and renders the component again after each change. */
  const useValue = () => useSyncExternalStore(follow, get, get);
  return { get, set, follow, useValue };
};
