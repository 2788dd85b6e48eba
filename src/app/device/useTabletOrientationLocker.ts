import { ZQDeviceInfo, orientation } from '@zq/platform';
import { useEffect } from 'react';

/** Phones stay upright, tablets turn as they like. */
export const useTabletOrientationLocker = (): void =>
  useEffect(() => {
    const setting = ZQDeviceInfo.IS_TABLET ? orientation.unlock() : orientation.lockToPortrait();
    // A split screen refuses it, and needs it not.
    setting.catch(() => {});
  });
