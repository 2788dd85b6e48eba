/*
 * Lays out a widget's row: an animated tile, a container for its leading content, and an icon with
 * a gap after it. Each part puts the caller's style last, so that it can override the defaults.
 */
import type { ComponentProps } from 'react';
import { Animated, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { Icon, type IconProps } from '../icons';
import { lightTheme } from '../theme';
import { shadow } from '../tiles/shadow';
import { RowWrapper } from '../typography/wrappers';

type StyledTileProps = ComponentProps<typeof Animated.View> & {
  /** Can't change the shadow, the border and the corners. */
  innerStyle?: StyleProp<ViewStyle>;
};

/**
 * The order decides what wins: `innerStyle` can change the height of 60, for example, but `shadow`
 * and `frame` come after it. `style` overrides them all and may hold animated values.
 */
export const StyledTile = ({ innerStyle, style, ...props }: StyledTileProps) => (
  <Animated.View {...props} style={[styles.tile, innerStyle, shadow, styles.frame, style]} />
);

export const StyledContentContainer = (props: ComponentProps<typeof RowWrapper>) => (
  <RowWrapper {...props} style={[styles.content, props.style]} />
);

export const StyledIcon = ({ style, ...props }: IconProps) => (
  <Icon {...props} style={[styles.icon, style]} />
);

const styles = StyleSheet.create({
  tile: {
    flexDirection: 'row',
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 60,
    marginTop: 4,
    paddingHorizontal: 12,
    backgroundColor: lightTheme.components.common.tile.backgroundColor,
  },
  frame: { borderWidth: 0, borderRadius: 4 },
  content: { alignItems: 'center', flexShrink: 1 },
  icon: { marginRight: 12 },
});
