import { getStateFromPath, type LinkingOptions } from '@react-navigation/native';
import { SessionManager, appStateHolder, onAppStateChangeSessionHandler } from '@zq/core';
import { AppState, Linking } from 'react-native';
import { Routes } from '@/navigation/routes';

const ENTRY_LINK = 'zqaction://entry';

/** Tells the navigation kit which links open the application, and where they lead. */
export const linking: LinkingOptions<Record<string, object | undefined>> = {
  prefixes: ['zqaction://', 'zorvan://'],
  config: {
    initialRouteName: Routes.AppEntryLoading,
    screens: {
      [Routes.AppEntryLoading]: { path: '*', parse: { sessionExpired: Boolean } },
    },
  },
  // Route parameters can hold functions and customers' data: the address bar always shows the start.
  getPathFromState: () => '/',
  getStateFromPath: (path, options) => getStateFromPath(path, options),
  subscribe: (follow) => {
    const links = Linking.addEventListener('url', ({ url }) => {
      appStateHolder.setNavigationMayPendingOnStart(true);
      follow(url);
    });
    const enterAnew = onAppStateChangeSessionHandler({
      onSessionExpired: () => {
        if (!appStateHolder.isNavigationPendingOnStart()) {
          follow(`${ENTRY_LINK}?sessionExpired=true`);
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
    return () => {
      links.remove();
      states.remove();
    };
  },
};
