import { storage } from '@zq/core';
import { useEffect, useState } from 'react';
import { remoteConfig } from '@/shared/remote-config';

/** One customer in five is asked. */
const SHARE = 0.2;

export const millisecondsToDays = (duration: number): number => duration / 86_400_000;

/** Whether to ask this time; null while nobody is asked at all. Drawn once, when the component appears. */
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
    last !== 0 && millisecondsToDays(now - last) <= remoteConfig.getNumber('rate_number_of_days_delay');
  if (isTooSoon || Math.random() >= SHARE) {
    return false;
  }
  storage.Global.setItem('lastAppReviewRequest', now);
  return true;
};
