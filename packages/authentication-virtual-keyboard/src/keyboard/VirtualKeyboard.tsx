import { Spinner } from '@zq/components';
import { useSDKContext } from '@zq/core';
import { crashlytics } from '@zq/platform';
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { ButtonGrid } from './ButtonGrid';
import { KEYBOARD, KEY_HEIGHT, KEY_WIDTH, NUMBER_OF_KEYS } from './geometry';
import { useButtonFocus } from './useButtonFocus';
import { useButtonPress, type KeypadEntry } from './useButtonPress';
import { useImageBackground } from './useImageBackground';

/** Who draws the keypad: the bank's site, or the out-of-band server. */
export type KeyboardKind = 'SAS' | 'OOB';

type VirtualKeyboardProps = KeypadEntry & {
  /** Cryptogram of the grid: the server draws its keys for it. */
  crypto: string;
  /** The customer listens: the keys are spoken instead of drawn. */
  isScreenReaderEnabled: boolean;
  visuel?: string;
  authServicePrefix?: string;
  kind?: KeyboardKind;
  onImageError?: () => void;
};

/**
 * The scrambled keypad. The application never knows its figures: the server draws them in one picture, and a key
 * only stands for a place in the server's grid.
 */
export const VirtualKeyboard = ({
  crypto,
  isScreenReaderEnabled,
  visuel,
  authServicePrefix = '',
  kind = 'SAS',
  onImageError,
  ...entry
}: VirtualKeyboardProps) => {
  const { zqSiteBaseUrl, oobSiteBaseUrl } = useSDKContext();
  const baseUrl = (kind === 'SAS' ? zqSiteBaseUrl : oobSiteBaseUrl) + authServicePrefix;
  const source = useImageBackground({ baseUrl, crypto, isScreenReaderEnabled, vkVisuel: visuel });
  const [settledCrypto, setSettledCrypto] = useState<string>();
  const handleFocus = useButtonFocus({ baseUrl, crypto, isScreenReaderEnabled });
  const handlePress = useButtonPress(entry, isScreenReaderEnabled);

  const handleImageError = (reason: unknown) => {
    setSettledCrypto(crypto);
    crashlytics.recordError(
      new Error(
        `VKImageBackground failed to load (imageSource: ${JSON.stringify(source)}): ${String(reason)}`,
      ),
      'VKImageLoadError',
    );
    onImageError?.();
  };

  return (
    <View style={styles.keyboard}>
      {settledCrypto !== crypto && <Spinner size="large" />}
      <Image
        source={source}
        resizeMode="stretch"
        style={styles.picture}
        onLoad={() => setSettledCrypto(crypto)}
        onError={({ nativeEvent }) => handleImageError(nativeEvent.error)}
        accessible={false}
      />
      <ButtonGrid
        numberOfButtons={NUMBER_OF_KEYS}
        buttonWidth={KEY_WIDTH}
        buttonHeight={KEY_HEIGHT}
        onButtonFocus={handleFocus}
        onButtonPress={handlePress}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  keyboard: {
    width: KEYBOARD.WIDTH,
    height: KEYBOARD.HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
  },
  picture: { position: 'absolute', width: KEYBOARD.WIDTH, height: KEYBOARD.HEIGHT },
});
