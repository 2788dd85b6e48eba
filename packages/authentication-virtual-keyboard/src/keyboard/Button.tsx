import { StyleSheet } from 'react-native';
import { AccessibleFocusView } from './AccessibleFocusView';

type ButtonProps = {
  accessibilityLabel: string;
  onFocus?: () => void;
  onPress: () => void;
  width: number;
  height: number;
  testID?: string;
};

/** Invisible key over the picture of the keypad. A press darkens the picture below it. */
export const Button = ({ accessibilityLabel, onFocus, onPress, width, height, testID }: ButtonProps) => (
  <AccessibleFocusView
    accessibilityRole="button"
    accessibilityLabel={accessibilityLabel}
    onFocusStart={onFocus}
    onPress={onPress}
    style={({ pressed }) => [{ width, height }, pressed && styles.pressed]}
    testID={testID}
  />
);

const styles = StyleSheet.create({ pressed: { backgroundColor: 'rgba(0,0,0,0.18)' } });
