/** Part of a sound, with both values in seconds. */
export type SoundPart = { start: number; length: number };

export type Sound = {
  /** Length in seconds, or 0 while it is unknown. */
  readonly duration: number;
  /** Plays a part of the sound, or all of it. Stops the part that is still playing. */
  play: (part?: SoundPart) => void;
  release: () => void;
};

export type SoundDownload = {
  url: string;
  headers: Record<string, string>;
  /** Name of the file that stores the sound until its release. Browsers need none. */
  fileName: string;
  /** Aborts when the session ends, which cancels the download. */
  signal: AbortSignal;
};

/**
 * Loads sounds. Resolves to undefined if the device can't play any, and rejects if it can't load or read this
 * one.
 */
export type Audio = {
  download: (download: SoundDownload) => Promise<Sound | undefined>;
  /** Takes the number that `require` returns for a sound file of the application. */
  open: (asset: number) => Promise<Sound | undefined>;
};
