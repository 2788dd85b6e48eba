import { Pressable, StyleSheet } from 'react-native';

type ButtonProps = {
  accessibilityLabel: string;
  onPress: () => void;
  width: number;
  height: number;
  testID?: string;
};

/** One invisible key over the picture; a press darkens what is drawn beneath. */
export const Button = ({ accessibilityLabel, onPress, width, height, testID }: ButtonProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={accessibilityLabel}
    onPress={onPress}
    style={({ pressed }) => [{ width, height }, pressed && styles.pressed]}
    testID={testID}
  />
);

const styles = StyleSheet.create({ pressed: { backgroundColor: 'rgba(0,0,0,0.18)' } });
