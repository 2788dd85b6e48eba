import { SessionManager, appStateHolder, onAppStateChangeSessionHandler } from '@zq/core';
import { AppState } from 'react-native';

/** Calls back when the application returns after so long in the background that the session has ended. */
export const watchSession = (onExpired: () => void): (() => void) => {
  const enterAnew = onAppStateChangeSessionHandler({
    onSessionExpired: () => {
      if (!appStateHolder.isNavigationPendingOnStart()) {
        onExpired();
      }
    },
  });
  const states = AppState.addEventListener('change', (state) => {
    enterAnew(state);
    if (state === 'active' && !SessionManager.hasLastBackgroundTimeExpired()) {
      // Back in time: the time in the background no longer counts, however long the customer now works.
      SessionManager.resetLastBackgroundTime();
    }
  });
  return () => states.remove();
};
