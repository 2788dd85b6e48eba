import { ZQDeviceInfo, orientation } from '@zq/platform';
import { useEffect } from 'react';

/** Keeps phones upright. Tablets can turn. */
export const useTabletOrientationLocker = (): void =>
  useEffect(() => {
    const setting = ZQDeviceInfo.IS_TABLET ? orientation.unlock() : orientation.lockToPortrait();
    // A split screen refuses the change, and doesn't need it.
    setting.catch(() => {});
  });
