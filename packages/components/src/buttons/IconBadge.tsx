import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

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
}: IconBadgeProps) => (
  <Touchable
    accessible={accessible}
    accessibilityRole={accessible ? accessibilityRole : undefined}
    accessibilityLabel={accessible ? accessibilityLabel : undefined}
    disabled={!accessible}
    onPress={onPress}
    hitSlop={hitSlop}
    style={containerStyle}
  >
    {children}
    {count > 0 && <Badge count={count} kind={kind} />}
  </Touchable>
);
