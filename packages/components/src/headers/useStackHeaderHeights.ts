import { getDefaultHeaderHeight } from '@react-navigation/elements';
import { useMemo } from 'react';
import { Platform } from 'react-native';
import { useSafeAreaFrame, useSafeAreaInsets } from 'react-native-safe-area-context';

export type StackHeaderHeights = {
  statusBarHeight: number;
  /** Height of the row with the buttons and the title. */
  headerBarHeight: number;
  fullHeaderHeight: number;
};

export const useStackHeaderHeights = (): StackHeaderHeights => {
  const { width, height } = useSafeAreaFrame();
  const { top } = useSafeAreaInsets();
  return useMemo(() => {
    // On iPhones with a camera island, the inset is 5 points higher than the status bar.
    const statusBarHeight = Platform.OS === 'ios' && top > 50 ? top - 5 : top;
    const headerBarHeight = getDefaultHeaderHeight({ width, height }, false, 0);
    return { statusBarHeight, headerBarHeight, fullHeaderHeight: headerBarHeight + statusBarHeight };
  }, [width, height, top]);
};
