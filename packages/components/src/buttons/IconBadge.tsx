/*
 * Puts a count badge over any content and makes the whole pressable if it has an action. Otherwise
 * it renders a plain view, and `hitSlop` has no effect.
 */
import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { Badge, type BadgeKind } from './Badge';
import { Touchable, type TouchableProps } from './Touchable';

export type IconBadgeProps = Pick<TouchableProps, 'accessibilityLabel' | 'accessibilityRole' | 'hitSlop'> & {
  children?: ReactNode;
  count?: number;
  kind?: BadgeKind;
  onPress?: () => void;
  /** An icon that is not accessible cannot be pressed either. */
  accessible?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
};

export const IconBadge = ({
  children,
  count = 0,
  kind,
  onPress,
  accessible = true,
  accessibilityLabel,
  accessibilityRole = 'button',
  hitSlop = 10,
  containerStyle,
}: IconBadgeProps) => {
  // Role and label are dropped together when the icon is not accessible, so the view does not
  // carry a name.
  const name = accessible ? { accessibilityRole, accessibilityLabel } : undefined;
  // The comparison yields false for a count of 0. A bare 0 would be rendered as text outside a
  // `Text`, which React Native rejects.
  const content = (
    <>
      {children}
      {count > 0 && <Badge count={count} kind={kind} />}
    </>
  );
  // Without `onPress`, the surrounding control receives the press.
  return accessible && onPress ? (
    <Touchable {...name} onPress={onPress} hitSlop={hitSlop} style={containerStyle}>
      {content}
    </Touchable>
  ) : (
    <View {...name} accessible={accessible} style={containerStyle}>
      {content}
    </View>
  );
};
