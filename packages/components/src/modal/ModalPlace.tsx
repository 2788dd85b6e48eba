import { openWindows } from '@zq/platform';
import { useEffect, useId, useLayoutEffect } from 'react';
import { Platform } from 'react-native';
import { CommonModal } from './CommonModal';
import { useModalContext } from './modalContext';

/**
 * Place where an iPhone draws the modals. Every screen that opens as a window of its own needs one, because
 * only the window in front can show a modal above all others.
 */
export const ModalPlace = () => (Platform.OS === 'ios' ? <Place /> : null);

const Place = () => {
  const { place, openPlace } = useModalContext();
  const id = useId();
  useLayoutEffect(() => openPlace(id), [id, openPlace]);
  useEffect(() => openWindows.add(), []);
  return place === id ? <CommonModal /> : null;
};
