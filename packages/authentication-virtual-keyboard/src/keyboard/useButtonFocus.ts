import { Fetcher } from '@zq/core';
import type { SoundPart } from '@zq/platform';
import { useMemo } from 'react';
import { NUMBER_OF_KEYS } from './geometry';
import { useSound, type OpenSound } from './useSound';

/**
 * Returns the part of the sound track for one key. All keys have parts of equal length, which end in silence.
 */
export const getPartOfKey = (key: number, duration: number): SoundPart => ({
  start: (key * duration) / NUMBER_OF_KEYS,
  length: duration / 14,
});

type ButtonFocusSettings = { baseUrl: string; crypto: string; isScreenReaderEnabled: boolean };

/**
 * Returns a function that says the digit on a key. The server makes the sound track for each keypad. Without
 * a track, returns undefined.
 */
export const useButtonFocus = ({ baseUrl, crypto, isScreenReaderEnabled }: ButtonFocusSettings) => {
  const openTrack = useMemo<OpenSound | undefined>(
    () =>
      isScreenReaderEnabled
        ? (audio) =>
            Fetcher.duringSession((signal) =>
              audio.download({
                url: `${baseUrl}/sec/vk/gen_ui?modeClavier=2&cryptogramme=${crypto}&vk_visuel=mobv4_ws`,
                headers: { 'User-Agent': Fetcher.userAgent, 'Accept-Language': Fetcher.acceptLanguage },
                fileName: 'vk_soundtrack.mp3',
                signal,
              }),
            )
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
