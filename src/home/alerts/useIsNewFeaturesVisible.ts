import { storage, tuple } from '@zq/core';
import { useState } from 'react';

/**
 * Returns `[isVisible, hide]` for the card about new features. Once hidden, it never comes back on this
 * device.
 */
export const useIsNewFeaturesVisible = () => {
  const [isVisible, setIsVisible] = useState(() => storage.Global.getItem('isNewFeaturesVisible', false));
  const hide = () => {
    storage.Global.setItem('isNewFeaturesVisible', false);
    setIsVisible(false);
  };
  return tuple(isVisible, hide);
};
