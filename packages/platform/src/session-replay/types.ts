import type { ViewProps } from 'react-native';

/** Service that replays how customers move through the screens. */
export type SessionReplay = {
  sendScreen: (name: string) => void;
  /** Handles a link of the service itself, which connects a phone to a person who watches. */
  handleLink: (link: string) => void;
  optIn: () => void;
  optOut: () => void;
  stopTracking: () => void;
};

export type ReplayMaskProps = ViewProps & { isMasked?: boolean };
