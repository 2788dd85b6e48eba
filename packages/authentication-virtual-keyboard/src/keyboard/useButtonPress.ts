import { useCallback, useRef } from 'react';
import { SECRET_CODE_LENGTH } from './geometry';
import { useSound, type OpenSound } from './useSound';

export type KeypadEntry = {
  /** Codes of the keys, in one block of `gridOffset` codes for each digit of the secret code. */
  grid: readonly string[];
  gridOffset: number;
  /** Start of the block for the next digit. */
  currentGridOffset: number;
  /** Codes of the keys pressed so far. */
  codsec: readonly string[];
  onBtnClick: (code: string, nextGridOffset: number) => void;
};

const openConfirmation: OpenSound = (audio) => audio.open(require('./assets/valider.wav'));

/**
 * Returns the function that handles a press on a key. A key has another code for each digit of the secret
 * code. Once the secret code is complete, a press adds nothing. The function stays the same, so that the keys
 * don't render again after each press.
 */
export const useButtonPress = (entry: KeypadEntry, isScreenReaderEnabled: boolean) => {
  const confirmation = useSound(isScreenReaderEnabled ? openConfirmation : undefined);
  const latest = useRef({ entry, confirmation });
  latest.current = { entry, confirmation };

  return useCallback((key: number): void => {
    const { entry } = latest.current;
    const code = entry.grid[entry.currentGridOffset + key];
    if (entry.codsec.length < SECRET_CODE_LENGTH && code !== undefined) {
      const currentGridOffset = entry.currentGridOffset + entry.gridOffset;
      entry.onBtnClick(code, currentGridOffset);
      // A busy phone can report several presses before the next render.
      latest.current.entry = { ...entry, codsec: [...entry.codsec, code], currentGridOffset };
    }
    latest.current.confirmation?.play();
  }, []);
};
