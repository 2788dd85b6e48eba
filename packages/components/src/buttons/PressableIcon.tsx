import type { ImageStyle, StyleProp, ViewStyle } from 'react-native';
import { Icon, type IconSource } from '../icons';
import { useTheme, type Theme } from '../theme';
import { Touchable, type TouchableProps } from './Touchable';

export type PressableIconProps = Pick<
  TouchableProps,
  'accessible' | 'accessibilityLabel' | 'disabled' | 'hitSlop'
> & {
  icon: IconSource;
  /** Colour of the icon. Without a kind, the icon keeps its own colours. */
  kind?: keyof Theme['components']['pressableIcon'];
  onPress?: () => void;
  /** Style of the touch area. */
  innerStyle?: StyleProp<ViewStyle>;
  /** Style of the icon. */
  innerIconStyle?: StyleProp<ImageStyle>;
};

export const PressableIcon = ({ icon, kind, innerStyle, innerIconStyle, ...props }: PressableIconProps) => {
  const { pressableIcon } = useTheme().components;
  return (
    <Touchable hitSlop={10} {...props} style={innerStyle}>
      <Icon testID="icon" name={icon} style={[kind && pressableIcon[kind], innerIconStyle]} />
    </Touchable>
  );
};
