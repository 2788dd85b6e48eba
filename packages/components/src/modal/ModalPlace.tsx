import { openWindows } from '@zq/platform';
import { useEffect, useId, useLayoutEffect } from 'react';
import { Platform } from 'react-native';
import { CommonModal } from './CommonModal';
import { useModalContext } from './modalContext';

/**
 * Belongs into every screen that an iPhone opens as a window of its own: only from the one in front can a modal open
 * over all of them.
 */
export const ModalPlace = () => (Platform.OS === 'ios' ? <Place /> : null);

const Place = () => {
  const { place, openPlace } = useModalContext();
  const id = useId();
  useLayoutEffect(() => openPlace(id), [id, openPlace]);
  useEffect(() => openWindows.add(), []);
  return place === id ? <CommonModal /> : null;
};
