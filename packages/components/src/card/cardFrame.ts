import type { ViewStyle } from 'react-native';
import { lightTheme } from '../theme';
import { shadow } from '../tiles/shadow';

export const CARD_WIDTH = 233;
export const CARD_HEIGHT = 148;
export const CARD_RADIUS = 6;

/** The place of a card's picture, drawn over what follows it. */
export const cardFrame: ViewStyle = {
  width: CARD_WIDTH,
  height: CARD_HEIGHT,
  borderRadius: CARD_RADIUS,
  zIndex: 1,
  ...lightTheme.components.common.pageBackground,
  ...shadow,
};
