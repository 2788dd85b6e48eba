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
          // In a browser the thumb of a switch that is on has a colour of its own.
          activeThumbColor: thumbColor,
          ios_backgroundColor: falseColor,
        };
  return <Switch {...colors} {...props} style={[Platform.OS === 'web' && styles.browser, props.style]} />;
};

// A browser's own is hard to touch.
const styles = StyleSheet.create({ browser: { height: 26 } });
