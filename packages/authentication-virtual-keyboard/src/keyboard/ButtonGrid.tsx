import { memo } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { Button } from './Button';
import { SPOKEN_KEY_LABEL, getKeyLabel } from './geometry';

type ButtonGridProps = {
  numberOfButtons: number;
  buttonWidth: number;
  buttonHeight: number;
  /** Says what is on a key; absent while nothing can be heard. */
  onButtonFocus?: (key: number) => void;
  onButtonPress: (key: number) => void;
};

export const ButtonGrid = memo(
  ({ numberOfButtons, buttonWidth, buttonHeight, onButtonFocus, onButtonPress }: ButtonGridProps) => (
    <View role="group" aria-label="Clavier du code secret" style={styles.grid}>
      {Array.from({ length: numberOfButtons }, (_, key) => (
        <Button
          key={key}
          accessibilityLabel={onButtonFocus ? SPOKEN_KEY_LABEL : getKeyLabel(key)}
          onFocus={() => onButtonFocus?.(key)}
          onPress={() => onButtonPress(key)}
          width={buttonWidth}
          height={buttonHeight}
          testID={`vk-button-${key + buttonHeight + buttonWidth}`}
        />
      ))}
    </View>
  ),
);

const styles = StyleSheet.create({
  grid: {
    ...StyleSheet.absoluteFill,
    // The picture is never mirrored, so neither are the keys. A browser mirrors nothing on its own.
    ...(Platform.OS !== 'web' && { direction: 'ltr' }),
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
  },
});
