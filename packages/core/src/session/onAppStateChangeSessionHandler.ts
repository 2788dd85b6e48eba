import type { AppStateStatus } from 'react-native';
import { appStateHolder } from './appStateHolder';
import { SessionManager } from './SessionManager';

/**
 * Returns a listener for the states of the application. It calls `onSessionExpired` when the application
 * returns after too long a time in the background.
 */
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
