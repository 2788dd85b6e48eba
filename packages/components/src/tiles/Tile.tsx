import type { PropsWithChildren } from 'react';
import {
  StyleSheet,
  View,
  type AccessibilityState,
  type StyleProp,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { Touchable, type TouchableProps } from '../buttons/Touchable';
import { lightTheme } from '../theme';
import { shadow } from './shadow';

const BORDER_RADIUS = 8;

/** Corner radius of `Tile`, for styles written as text. */
export const TILE_BORDER_RADIUS = `${BORDER_RADIUS}px`;

type Look = {
  disabled?: boolean | null;
  isShadowVisible?: boolean;
  withPadding?: boolean;
  /** The first tile of a block has its upper corners rounded, the last one its lower corners. */
  isFirstItem?: boolean;
  isLastItem?: boolean;
  kindColor?: string;
  innerStyle?: StyleProp<ViewStyle>;
};

export type TileProps = PropsWithChildren<Look> &
  Pick<
    ViewProps,
    | 'accessible'
    | 'accessibilityLabel'
    | 'accessibilityHint'
    | 'accessibilityRole'
    | 'accessibilityState'
    | 'accessibilityElementsHidden'
    | 'importantForAccessibility'
    | 'testID'
  > & { onPress?: () => void };

/** Card behind a row or a block. The tiles of one block join into a single rounded shape. */
export const Tile = ({
  disabled = false,
  isShadowVisible = true,
  withPadding = true,
  isFirstItem = true,
  isLastItem = true,
  onPress,
  accessibilityRole,
  accessibilityState,
  ...props
}: TileProps) => {
  const tile = {
    ...props,
    ...ariaState(accessibilityState ?? { disabled: disabled || undefined }),
    'aria-hidden': props.accessibilityElementsHidden,
    disabled,
    isShadowVisible,
    withPadding,
    isFirstItem,
    isLastItem,
  };
  return onPress ? (
    <StyledTouchableOpacity {...tile} accessibilityRole={accessibilityRole ?? 'button'} onPress={onPress} />
  ) : (
    <ShadowBox {...tile} accessibilityRole={accessibilityRole} />
  );
};

/**
 * Body of a tile that can be pressed. Unlike `Tile`, it has no padding, shadow or rounded corners by default.
 */
export const StyledTouchableOpacity = ({ style, ...props }: Look & TouchableProps) => (
  <Touchable {...props} style={[tileStyle(props), style]} />
);

/**
 * Body of a tile that can't be pressed. Unlike `Tile`, it has no padding, shadow or rounded corners by
 * default.
 */
export const ShadowBox = ({ style, ...props }: Look & ViewProps) => (
  <View {...props} style={[tileStyle(props), style]} />
);

const tileStyle = (look: Look): StyleProp<ViewStyle> => [
  styles.tile,
  look.withPadding && styles.padded,
  look.kindColor === 'primary' && styles.primary,
  look.disabled && styles.disabled,
  look.isFirstItem && styles.first,
  look.isLastItem && styles.last,
  look.isShadowVisible && shadow,
  look.isFirstItem && look.isShadowVisible && styles.raised,
  look.innerStyle,
];

/**
 * Returns the state as `aria-…` props, the only names that browsers know. Phones know these and the others.
 */
const ariaState = ({ disabled, selected, checked, busy, expanded }: AccessibilityState) => ({
  'aria-disabled': disabled,
  'aria-selected': selected,
  'aria-checked': checked,
  'aria-busy': busy,
  'aria-expanded': expanded,
});

const { common, lineSeparator } = lightTheme.components;

const styles = StyleSheet.create({
  tile: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    backgroundColor: common.tile.backgroundColor,
    borderBottomWidth: 1,
    borderBottomColor: lineSeparator.light.borderBottomColor,
  },
  padded: { paddingHorizontal: 12, paddingVertical: 16 },
  primary: { backgroundColor: common.tile.backGroundColorPrimary },
  disabled: { opacity: 0.5 },
  first: { borderTopLeftRadius: BORDER_RADIUS, borderTopRightRadius: BORDER_RADIUS },
  last: {
    borderBottomLeftRadius: BORDER_RADIUS,
    borderBottomRightRadius: BORDER_RADIUS,
    borderBottomWidth: 0,
  },
  raised: { marginTop: 4 },
});
