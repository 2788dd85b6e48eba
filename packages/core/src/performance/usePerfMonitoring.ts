/*
 * Turns performance collection on or off at mount and whenever `isActive` changes.
 */
import { perf } from '@zq/platform';
import { useEffect } from 'react';

export const usePerfMonitoring = ({ isActive }: { isActive: boolean }): void => {
  useEffect(() => {
    void perf.setPerformanceCollectionEnabled(isActive);
  }, [isActive]);
};
