/*
 * Follows the window size; a height of 667 still counts as small.
 */
import { useWindowDimensions } from 'react-native';

const SMALL_DEVICE_HEIGHT = 667;

export const useDimensions = () => {
  const { width, height } = useWindowDimensions();
  return { width, height, isSmallDevice: height <= SMALL_DEVICE_HEIGHT };
};
