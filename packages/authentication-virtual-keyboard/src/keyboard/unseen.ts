import type { ViewStyle } from 'react-native';

/** For screen readers alone: what is hidden outright is hidden from them too. */
export const unseen: ViewStyle = {
  position: 'absolute',
  width: 1,
  height: 1,
  overflow: 'hidden',
  opacity: 0,
};
