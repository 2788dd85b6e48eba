import { useSDKContext } from '@zq/core';
import { useMemo } from 'react';
import type { ImageURISource } from 'react-native';

const DEFAULT_VISUEL = 'mobv4_ws';

type ImageBackgroundSettings = { baseUrl: string; crypto: string; vkVisuel?: string };

/** The picture that the server draws for one cryptogram; always a new one, never from a cache. */
export const useImageBackground = ({
  baseUrl,
  crypto,
  vkVisuel = DEFAULT_VISUEL,
}: ImageBackgroundSettings): ImageURISource => {
  const { userAgent, acceptLanguage } = useSDKContext();
  return useMemo(
    () => ({
      uri: `${baseUrl}/sec/vk/gen_ui?modeClavier=0&cryptogramme=${crypto}&vk_visuel=${vkVisuel}`,
      cache: 'reload',
      headers: { 'User-Agent': userAgent, 'Accept-Language': acceptLanguage },
    }),
    [baseUrl, crypto, vkVisuel, userAgent, acceptLanguage],
  );
};
