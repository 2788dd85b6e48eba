import { loadAudio, type Audio, type Sound } from '@zq/platform';
import { useEffect, useState } from 'react';

export type OpenSound = (audio: Audio) => Promise<Sound | undefined>;

/** Returns the sound that `open` loads. Shows no failure, because the keypad also works without sound. */
export const useSound = (open: OpenSound | undefined): Sound | undefined => {
  const [sound, setSound] = useState<Sound>();

  useEffect(() => {
    if (!open) {
      return undefined;
    }
    let isWanted = true;
    const opening = loadAudio()
      .then(open)
      .catch(() => undefined);
    void opening.then((opened) => isWanted && setSound(opened));
    return () => {
      isWanted = false;
      setSound(undefined);
      // Releases the sound even if it loads only after this.
      void opening.then((opened) => opened?.release());
    };
  }, [open]);

  return sound;
};
