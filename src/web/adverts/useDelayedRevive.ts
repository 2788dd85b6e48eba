import { useEffect, useState } from 'react';
import { reviveSdk } from './reviveSdk';
import { useRevive } from './useRevive';
import type { ReviveZoneName } from './zones';

export const REVIVE_DELAY_MS = 3_000;

/**
 * Works like `useRevive`, but loads and shows nothing during the delay. The screen needs its first seconds
 * for itself.
 */
export const useDelayedRevive = (zone: ReviveZoneName, delay = REVIVE_DELAY_MS) =>
  useRevive(zone, useHasPassed(delay));

export const useDelayedTrackRevive = reviveSdk.useTrackRevive;

const useHasPassed = (delay: number): boolean => {
  const [passed, setPassed] = useState<number>();
  useEffect(() => {
    const wait = setTimeout(() => setPassed(delay), delay);
    return () => clearTimeout(wait);
  }, [delay]);
  return passed === delay;
};
