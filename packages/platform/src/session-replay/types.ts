import type { ViewProps } from 'react-native';

/** Service that replays how customers move through the screens. */
export type SessionReplay = {
  sendScreen: (name: string) => void;
  /** Receives every link that opens the application. Some connect the phone to a person who watches. */
  handleLink: (link: string) => void;
  optIn: () => void;
  optOut: () => void;
  stopTracking: () => void;
};

export type ReplayMaskProps = ViewProps & { isMasked?: boolean };
