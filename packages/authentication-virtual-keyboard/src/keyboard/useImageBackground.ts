import { useSDKContext } from '@zq/core';
import { useMemo } from 'react';
import type { ImageSourcePropType } from 'react-native';

const DEFAULT_VISUEL = 'mobv4_ws';

type ImageBackgroundSettings = {
  baseUrl: string;
  crypto: string;
  isScreenReaderEnabled: boolean;
  vkVisuel?: string;
};

/**
 * Returns the picture that the server draws for a keypad, never from a cache. If the keys say their digits,
 * returns a picture without digits, so that nobody else can read them.
 */
export const useImageBackground = ({
  baseUrl,
  crypto,
  isScreenReaderEnabled,
  vkVisuel = DEFAULT_VISUEL,
}: ImageBackgroundSettings): ImageSourcePropType => {
  const { userAgent, acceptLanguage } = useSDKContext();
  return useMemo(
    () =>
      isScreenReaderEnabled
        ? (require('./assets/accessible-keyboard.png') as ImageSourcePropType)
        : {
            uri: `${baseUrl}/sec/vk/gen_ui?modeClavier=0&cryptogramme=${crypto}&vk_visuel=${vkVisuel}`,
            cache: 'reload',
            headers: { 'User-Agent': userAgent, 'Accept-Language': acceptLanguage },
          },
    [baseUrl, crypto, isScreenReaderEnabled, vkVisuel, userAgent, acceptLanguage],
  );
};
