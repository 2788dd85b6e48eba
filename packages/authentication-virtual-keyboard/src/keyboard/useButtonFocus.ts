import { Fetcher } from '@zq/core';
import type { SoundPart } from '@zq/platform';
import { useMemo } from 'react';
import { NUMBER_OF_KEYS } from './geometry';
import { useSound, type OpenSound } from './useSound';

/** The track says the keys in their order, each in an equal part that ends in silence. */
export const getPartOfKey = (key: number, duration: number): SoundPart => ({
  start: (key * duration) / NUMBER_OF_KEYS,
  length: duration / 14,
});

type ButtonFocusSettings = { baseUrl: string; crypto: string; isScreenReaderEnabled: boolean };

/** Says what is on a key, out of the track that the server speaks for one cryptogram. Nothing while there is none. */
export const useButtonFocus = ({ baseUrl, crypto, isScreenReaderEnabled }: ButtonFocusSettings) => {
  const openTrack = useMemo<OpenSound | undefined>(
    () =>
      isScreenReaderEnabled
        ? (audio) =>
            audio.download({
              url: `${baseUrl}/sec/vk/gen_ui?modeClavier=2&cryptogramme=${crypto}&vk_visuel=mobv4_ws`,
              headers: { 'User-Agent': Fetcher.userAgent, 'Accept-Language': Fetcher.acceptLanguage },
              fileName: 'vk_soundtrack.mp3',
            })
        : undefined,
    [baseUrl, crypto, isScreenReaderEnabled],
  );
  const track = useSound(openTrack);

  return useMemo(
    () =>
      track &&
      ((key: number): void => {
        if (track.duration > 0) {
          track.play(getPartOfKey(key, track.duration));
        }
      }),
    [track],
  );
};
