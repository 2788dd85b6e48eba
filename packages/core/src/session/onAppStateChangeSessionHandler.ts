import type { AppStateStatus } from 'react-native';
import { appStateHolder } from './appStateHolder';
import { SessionManager } from './SessionManager';

/** Makes the listener of application states that notices an expired session on the way back to the foreground. */
export const onAppStateChangeSessionHandler =
  ({ onSessionExpired }: { onSessionExpired: () => void }) =>
  (state: AppStateStatus) => {
    if (state === 'background') {
      SessionManager.saveCurrentBackgroundTime();
      appStateHolder.setNavigationMayPendingOnStart(false);
    } else if (state === 'active' && SessionManager.hasLastBackgroundTimeExpired()) {
      onSessionExpired();
    }
  };
