import { StyleSheet, View } from 'react-native';
import { Button } from './Button';
import { getKeyLabel } from './geometry';

type ButtonGridProps = {
  numberOfButtons: number;
  buttonWidth: number;
  buttonHeight: number;
  onButtonPress: (key: number) => void;
};

export const ButtonGrid = ({
  numberOfButtons,
  buttonWidth,
  buttonHeight,
  onButtonPress,
}: ButtonGridProps) => (
  <View role="group" aria-label="Clavier du code secret" style={styles.grid}>
    {Array.from({ length: numberOfButtons }, (_, key) => (
      <Button
        key={key}
        accessibilityLabel={getKeyLabel(key)}
        onPress={() => onButtonPress(key)}
        width={buttonWidth}
        height={buttonHeight}
        testID={`vk-button-${key + buttonHeight + buttonWidth}`}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  grid: {
    ...StyleSheet.absoluteFill,
    // The picture is never mirrored, so neither are the keys.
    direction: 'ltr',
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
  },
});
