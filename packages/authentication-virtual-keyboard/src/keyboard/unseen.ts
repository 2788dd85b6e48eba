import type { ViewStyle } from 'react-native';

/** Style for an element that only screen readers find. `display: 'none'` would hide it from them as well. */
export const unseen: ViewStyle = {
  position: 'absolute',
  width: 1,
  height: 1,
  overflow: 'hidden',
  opacity: 0,
};
