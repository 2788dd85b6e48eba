import { useLayoutEffect } from 'react';
import { Platform } from 'react-native';
import { CommonModal } from './CommonModal';
import { useModalContext } from './modalContext';

/**
 * Belongs into every screen that an iPhone opens as a window of its own: nothing but that screen can open a modal over
 * it there.
 */
export const ModalPlace = () => (Platform.OS === 'ios' ? <OwnHost /> : null);

const OwnHost = () => {
  const { leaveToOther } = useModalContext();
  useLayoutEffect(leaveToOther, [leaveToOther]);
  return <CommonModal />;
};
