import { SessionManager, appStateHolder, onAppStateChangeSessionHandler } from '@zq/core';
import { AppState } from 'react-native';

/**
 * Calls `onExpired` if the application returns after such a long time in the background that the session has
 * ended. Returns a function that stops watching.
 */
export const watchSession = (onExpired: () => void): (() => void) => {
  const endIfExpired = onAppStateChangeSessionHandler({
    onSessionExpired: () => {
      if (!appStateHolder.isNavigationPendingOnStart()) {
        onExpired();
      }
    },
  });
  const states = AppState.addEventListener('change', (state) => {
    endIfExpired(state);
    if (state === 'active' && !SessionManager.hasLastBackgroundTimeExpired()) {
      // The customer has returned in time, so the time in the background no longer counts.
      SessionManager.resetLastBackgroundTime();
    }
  });
  return () => states.remove();
};
