import { Platform, StyleSheet, Switch, type SwitchProps } from 'react-native';
import { useTheme } from '../theme';

export const CommonSwitch = (props: SwitchProps) => {
  const { falseColor, trueColor, thumbColor } = useTheme().components.common.commonSwitch;
  const colors =
    Platform.OS === 'android'
      ? { thumbColor: props.value ? trueColor : falseColor }
      : {
          trackColor: { false: falseColor, true: trueColor },
          thumbColor,
          // Browsers have a separate colour for the thumb of a switch that is on.
          activeThumbColor: thumbColor,
          ios_backgroundColor: falseColor,
        };
  return <Switch {...colors} {...props} style={[Platform.OS === 'web' && styles.browser, props.style]} />;
};

// A browser's default height is too small for a finger.
const styles = StyleSheet.create({ browser: { height: 26 } });
