/*
 * Rerenders a component whenever the system's wish for less motion changes.
 */
import { useSyncExternalStore } from 'react';
import { reducedMotion } from './reducedMotion';

export const useReducedMotion = (): boolean =>
  useSyncExternalStore(reducedMotion.follow, reducedMotion.isAsked);
