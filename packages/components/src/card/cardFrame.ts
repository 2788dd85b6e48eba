import type { ViewStyle } from 'react-native';
import { lightTheme } from '../theme';
import { shadow } from '../tiles/shadow';

export const CARD_WIDTH = 233;
export const CARD_HEIGHT = 148;
export const CARD_RADIUS = 6;

/** Frame around a card's picture. It is drawn over the content that follows. */
export const cardFrame: ViewStyle = {
  width: CARD_WIDTH,
  height: CARD_HEIGHT,
  borderRadius: CARD_RADIUS,
  zIndex: 1,
  ...lightTheme.components.common.pageBackground,
  ...shadow,
};
