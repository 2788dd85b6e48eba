import { useLatest } from '@zq/platform';
import { memo, useRef, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { Button } from './Button';
import { Fingers } from './Fingers';
import { SPOKEN_KEY_LABEL, getKeyLabel } from './geometry';

type ButtonGridProps = {
  numberOfButtons: number;
  buttonWidth: number;
  buttonHeight: number;
  /** Says the digit on a key. Undefined while there is no sound. */
  onButtonFocus?: (key: number) => void;
  onButtonPress: (key: number) => void;
};

export const ButtonGrid = memo(
  ({ numberOfButtons, buttonWidth, buttonHeight, onButtonFocus, onButtonPress }: ButtonGridProps) => {
    const grid = useRef<View>(null);
    const latest = useLatest(onButtonPress);
    const [fingers] = useState(() => new Fingers(grid, (key) => latest.current(key)));

    return (
      <View
        ref={grid}
        {...fingers.handlers}
        role="group"
        aria-label="Clavier du code secret"
        style={styles.grid}
      >
        {Array.from({ length: numberOfButtons }, (_, key) => (
          <Button
            key={key}
            accessibilityLabel={onButtonFocus ? SPOKEN_KEY_LABEL : getKeyLabel(key)}
            onFocus={() => onButtonFocus?.(key)}
            onPress={() => fingers.press(key)}
            width={buttonWidth}
            height={buttonHeight}
            testID={`vk-button-${key + buttonHeight + buttonWidth}`}
          />
        ))}
      </View>
    );
  },
);

const styles = StyleSheet.create({
  grid: {
    ...StyleSheet.absoluteFill,
    // A phone set to a language written from right to left would mirror the keys, but not the picture. A
    // browser mirrors neither.
    ...(Platform.OS !== 'web' && { direction: 'ltr' }),
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
  },
});
