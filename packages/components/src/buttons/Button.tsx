import { Children, cloneElement, isValidElement, type ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useTheme } from '../theme';
import { ButtonIcon, type ButtonIconProps } from './ButtonIcon';
import { ButtonLabel, type ButtonKind, type ButtonLabelProps } from './ButtonLabel';
import { buttonSizes, type ButtonSize } from './sizes';
import { Touchable } from './Touchable';

export type ButtonProps = {
  kind?: ButtonKind;
  size?: ButtonSize;
  disabled?: boolean;
  /**
   * Shows a spinner while the press is carried out. The button keeps its size and ignores further presses.
   */
  loading?: boolean;
  loadingSize?: 'small' | 'large';
  /** Makes the button as wide as its parent. */
  stretch?: boolean;
  onPress?: () => void;
  children?: ReactNode;
  accessible?: boolean;
  accessibilityLabel?: string;
  testID?: string;
};

export const Button = ({
  kind = 'primary',
  size: wantedSize = 'regular',
  disabled = false,
  loading = false,
  loadingSize = 'small',
  stretch = false,
  onPress,
  children,
  accessible = true,
  ...props
}: ButtonProps) => {
  const { icon, buttonStyles } = useTheme().components.button;
  const look = buttonStyles[kind];
  // A round button gets its size from its kind. The size `flex` has no icon margin, so the icon is centred.
  const size = kind === 'circle' ? 'flex' : wantedSize;

  const box = {
    ...props,
    accessible,
    accessibilityRole: 'button' as const,
    'aria-busy': loading,
    'aria-disabled': disabled && !loading,
    style: [
      styles.button,
      buttonSizes[size].container,
      stretch && styles.stretched,
      look.container,
      disabled && look.disabled,
    ],
  };

  const content = (
    <>
      {/* Android would remove this view once it is opaque again, and move the label out of it. If the screen is
          closing at that moment, the application crashes. */}
      <View testID="button-content" collapsable={false} style={[styles.content, loading && styles.hidden]}>
        {Children.map(children, (child) => dress(child, kind, size))}
      </View>
      {loading && (
        <ActivityIndicator
          testID="button-activity-indicator"
          aria-hidden
          size={loadingSize}
          color={look.icon?.tintColor ?? look.label?.color ?? icon.tintColor}
          style={StyleSheet.absoluteFill}
        />
      )}
    </>
  );

  return onPress ? (
    <Touchable
      {...box}
      hitSlop={buttonSizes[size].hitSlop}
      disabled={disabled && !loading}
      onPress={loading ? ignorePress : onPress}
    >
      {content}
    </Touchable>
  ) : (
    <View {...box}>{content}</View>
  );
};

const ignorePress = () => undefined;

// Labels and icons take the kind and size of the button, unless they set their own.
const dress = (child: ReactNode, kind: ButtonKind, size: ButtonSize): ReactNode =>
  isValidElement<ButtonLabelProps | ButtonIconProps>(child) &&
  (child.type === ButtonLabel || child.type === ButtonIcon)
    ? cloneElement(child, { kind: child.props.kind ?? kind, size: child.props.size ?? size })
    : child;

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    // In a row, a long label would otherwise run out of the screen instead of wrapping.
    maxWidth: '100%',
    borderRadius: 24,
  },
  stretched: { alignSelf: 'stretch', minWidth: 0 },
  content: { flexDirection: 'row', alignItems: 'center', flexShrink: 1 },
  hidden: { opacity: 0 },
});
