import type { ViewProps } from 'react-native';

/** The service that replays how customers move through the screens. */
export type SessionReplay = {
  sendScreen: (name: string) => void;
  /** Some links are its own: they pair a phone with whoever watches. */
  handleLink: (link: string) => void;
  optIn: () => void;
  optOut: () => void;
  stopTracking: () => void;
};

export type ReplayMaskProps = ViewProps & { isMasked?: boolean };
