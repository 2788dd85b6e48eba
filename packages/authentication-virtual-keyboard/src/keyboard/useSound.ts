import { loadAudio, type Audio, type Sound } from '@zq/platform';
import { useEffect, useState } from 'react';

export type OpenSound = (audio: Audio) => Promise<Sound | undefined>;

/**
 * Returns the sound that `open` loads. Tries several times, because blind customers can't type their code on a
 * silent keypad. Shows no failure, because all others can type without the sound.
 */
export const useSound = (open: OpenSound | undefined): Sound | undefined => {
  const [sound, setSound] = useState<Sound>();

  useEffect(() => {
    if (!open) {
      return undefined;
    }
    let isWanted = true;
    let opened: Sound | undefined;
    let pause: ReturnType<typeof setTimeout> | undefined;

    const load = async (triesLeft: number) => {
      try {
        opened = await open(await loadAudio());
        if (isWanted) {
          setSound(opened);
        } else {
          opened?.release();
        }
      } catch {
        if (isWanted && triesLeft > 1) {
          pause = setTimeout(() => void load(triesLeft - 1), 1_000);
        }
      }
    };
    void load(5);

    return () => {
      isWanted = false;
      clearTimeout(pause);
      setSound(undefined);
      opened?.release();
    };
  }, [open]);

  return sound;
};
