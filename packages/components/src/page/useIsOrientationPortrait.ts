/*
 * Compares the current window size, so a square window counts as portrait.
 */
import { useWindowDimensions } from 'react-native';

export const useIsOrientationPortrait = (): boolean => {
  const { width, height } = useWindowDimensions();
  return height >= width;
};
