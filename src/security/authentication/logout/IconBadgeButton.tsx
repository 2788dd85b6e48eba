/*
 * Wraps `IconBadge` so that a single condition, a handler being present and the button not being
 * disabled, decides both whether it reacts to a press and which role it announces.
 */
import { IconBadge } from '@zq/components';
import type { ComponentProps, ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

type Props = {
  icon: ReactNode;
  /**
   * Shown as 0 while the button is disabled, whatever the caller passes.
   */
  count?: number;
  disabled?: boolean;
  onPress?: () => void;
  /**
   * The names differ from those of `IconBadge`: `light` becomes its `dark`, and `dark` becomes its
   * `primary`.
   */
  kind?: 'light' | 'dark';
  accessibilityLabel: string;
  hitSlop?: ComponentProps<typeof IconBadge>['hitSlop'];
  containerStyle?: StyleProp<ViewStyle>;
};

/** Icon of a header, with a count. Screen readers announce it as an image if it can't be pressed. */
export const IconBadgeButton = ({
  icon,
  count = 0,
  disabled = false,
  onPress,
  kind = 'light',
  accessibilityLabel,
  hitSlop,
  containerStyle,
}: Props) => {
  const isPressable = !disabled && onPress !== undefined;
  return (
    <IconBadge
      onPress={isPressable ? onPress : undefined}
      count={disabled ? 0 : count}
      kind={kind === 'dark' ? 'primary' : 'dark'}
      accessible
      accessibilityLabel={accessibilityLabel}
      accessibilityRole={isPressable ? 'button' : 'image'}
      hitSlop={hitSlop}
      containerStyle={containerStyle}
    >
      {icon}
    </IconBadge>
  );
};
