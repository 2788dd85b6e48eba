import { Platform, type ViewStyle } from 'react-native';

/** Space for the frame around a focused control. */
const FRAME = 4;

/**
 * Returns a style for a list that scrolls under a header of this height. If the keyboard moves the focus, a
 * browser then shows the focused control below the header.
 */
export const clearOfHeader = (height: number): ViewStyle | undefined =>
  Platform.OS === 'web' ? ({ scrollPaddingTop: height + FRAME } as ViewStyle) : undefined;
