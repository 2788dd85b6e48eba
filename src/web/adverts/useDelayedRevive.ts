import { useEffect, useState } from 'react';
import { reviveSdk } from './reviveSdk';
import { useRevive } from './useRevive';
import type { ReviveZoneName } from './zones';

export const REVIVE_DELAY_MS = 3_000;

/** `useRevive` for a screen that needs its first seconds for itself: until then nothing is asked for, or shown. */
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
