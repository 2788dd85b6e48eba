import { loadAudio, type Audio, type Sound } from '@zq/platform';
import { useEffect, useState } from 'react';

export type OpenSound = (audio: Audio) => Promise<Sound | undefined>;

/** A sound as long as there is a way to open it. The keypad also works without: no failure is shown. */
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
      // Also one that arrives later.
      void opening.then((opened) => opened?.release());
    };
  }, [open]);

  return sound;
};
