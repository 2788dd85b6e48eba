/** In seconds. */
export type SoundPart = { start: number; length: number };

export type Sound = {
  /** In seconds; 0 as long as it isn't known. */
  readonly duration: number;
  /** Plays a part, or all of it; what was still heard of this sound stops at once. */
  play: (part?: SoundPart) => void;
  release: () => void;
};

export type SoundDownload = {
  url: string;
  headers: Record<string, string>;
  /** Of the file that holds the sound until its release, where the device needs one. */
  fileName: string;
};

/** Gives nothing where the device can't play sounds; fails when it can't get or read this one. */
export type Audio = {
  download: (download: SoundDownload) => Promise<Sound | undefined>;
  /** Takes what `require` gives for a sound file of the application. */
  open: (asset: number) => Promise<Sound | undefined>;
};
