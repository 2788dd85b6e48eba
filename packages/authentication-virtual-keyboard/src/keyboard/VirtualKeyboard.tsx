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

/** Server that draws the keypad. SAS: the bank's site. OOB: the server for approvals on a phone. */
export type KeyboardKind = 'SAS' | 'OOB';

type VirtualKeyboardProps = KeypadEntry & {
  /** Identifies the keypad, so that the server draws the right picture. */
  crypto: string;
  /** True if the keys say their digits instead of showing them. */
  isScreenReaderEnabled: boolean;
  visuel?: string;
  authServicePrefix?: string;
  kind?: KeyboardKind;
  onImageError?: () => void;
};

/**
 * Scrambled keypad. The application never knows its digits. The server draws them in one picture, and each
 * key only has a code from the server's grid.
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
