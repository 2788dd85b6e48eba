import { storage, wasClockAhead } from '@zq/core';
import { useEffect, useState } from 'react';
import { remoteConfig } from '@/shared/remote-config';

/** One customer in five is asked. */
const SHARE = 0.2;

export const millisecondsToDays = (duration: number): number => duration / 86_400_000;

/**
 * Returns whether to ask for a rating, or null if the bank has switched it off. Decides once, when the
 * component mounts.
 */
export const useShouldRequestOrEnabledAppReview = (): boolean | null => {
  const [isWanted, setIsWanted] = useState<boolean | null>(null);
  useEffect(() => {
    if (remoteConfig.getBoolean('rate_application_enabled')) {
      setIsWanted(draw());
    }
  }, []);
  return isWanted;
};

const draw = (): boolean => {
  const last = storage.Global.getItem('lastAppReviewRequest', 0);
  const now = Date.now();
  const isTooSoon =
    last !== 0 &&
    !wasClockAhead(last) &&
    millisecondsToDays(now - last) <= remoteConfig.getNumber('rate_number_of_days_delay');
  if (isTooSoon || Math.random() >= SHARE) {
    return false;
  }
  storage.Global.setItem('lastAppReviewRequest', now);
  return true;
};
