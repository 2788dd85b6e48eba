/** The service that replays how customers move through the screens. */
export type SessionReplay = {
  sendScreen: (name: string) => void;
  optIn: () => void;
  optOut: () => void;
  stopTracking: () => void;
};
