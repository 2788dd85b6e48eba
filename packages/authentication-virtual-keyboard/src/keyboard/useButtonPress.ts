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

/** A key stands for another code at each position, and for nothing once the secret code is complete. */
export const useButtonPress = (
  { grid, gridOffset, currentGridOffset, codsec, onBtnClick }: KeypadEntry,
  isScreenReaderEnabled: boolean,
) => {
  const confirmation = useSound(isScreenReaderEnabled ? openConfirmation : undefined);

  return (key: number): void => {
    const code = grid[currentGridOffset + key];
    if (codsec.length < SECRET_CODE_LENGTH && code !== undefined) {
      onBtnClick(code, currentGridOffset + gridOffset);
    }
    confirmation?.play();
  };
};
