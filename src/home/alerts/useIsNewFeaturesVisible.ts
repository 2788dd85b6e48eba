import { storage, tuple } from '@zq/core';
import { useState } from 'react';

/** Whether the card that tells of news shows, and what hides it for good. */
export const useIsNewFeaturesVisible = () => {
  const [isVisible, setIsVisible] = useState(() => storage.Global.getItem('isNewFeaturesVisible', false));
  const hide = () => {
    storage.Global.setItem('isNewFeaturesVisible', false);
    setIsVisible(false);
  };
  return tuple(isVisible, hide);
};
