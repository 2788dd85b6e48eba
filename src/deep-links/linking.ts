import { getStateFromPath, type LinkingOptions } from '@react-navigation/native';
import { appStateHolder } from '@zq/core';
import { Linking } from 'react-native';
import { Routes } from '@/navigation/routes';
import { watchSession } from './watchSession';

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
  // Phones only: in a browser the kit follows the address alone.
  subscribe: (follow) => {
    const links = Linking.addEventListener('url', ({ url }) => {
      appStateHolder.setNavigationMayPendingOnStart(true);
      follow(url);
    });
    const stopWatching = watchSession(() => follow(`${ENTRY_LINK}?sessionExpired=true`));
    return () => {
      links.remove();
      stopWatching();
    };
  },
};
