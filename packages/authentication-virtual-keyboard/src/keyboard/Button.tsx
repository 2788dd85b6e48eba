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

/** One invisible key over the picture; a press darkens what is drawn beneath. */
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
