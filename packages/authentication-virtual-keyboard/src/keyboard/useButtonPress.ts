import { useCallback, useRef } from 'react';
import { SECRET_CODE_LENGTH } from './geometry';
import { useSound, type OpenSound } from './useSound';

export type KeypadEntry = {
  /** The server's codes: one block of `gridOffset` codes for each position of the secret code. */
  grid: readonly string[];
  gridOffset: number;
  /** Where the block of the position being typed starts. */
  currentGridOffset: number;
  /** The codes recorded so far. */
  codsec: readonly string[];
  onBtnClick: (code: string, nextGridOffset: number) => void;
};

const openConfirmation: OpenSound = (audio) => audio.open(require('./assets/valider.wav'));

/**
 * A key stands for another code at each position, and for nothing once the secret code is complete. What a press does
 * stays the same function, so that the keys need not be drawn again for each figure.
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
      // A busy phone hands over several presses at once, before anything is drawn anew.
      latest.current.entry = { ...entry, codsec: [...entry.codsec, code], currentGridOffset };
    }
    latest.current.confirmation?.play();
  }, []);
};
