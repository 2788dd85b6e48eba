import {
  getStateFromPath,
  type InitialState,
  type LinkingOptions,
  type PathConfigMap,
} from '@react-navigation/native';
import { decodeQuery } from '@zq/core';
import { crashlytics, splashScreen } from '@zq/platform';
import { Routes } from '@/shared/navigation/routes';
import { harmlessPayload } from './harmlessPayload';
import { readLinkParameters } from './linkParameters';
import { operationsTabs, rootScreens, tabs } from './linkPlaces';
import { redirect } from './redirect';

type Screens = PathConfigMap<Record<string, object | undefined>>;

const operations = { path: tabs.Accueil.screens.OperationsDetail, screens: operationsTabs };

/** Screens by path. Whatever is not named leads to the tab's first screen, or to the entry. */
export const config = {
  initialRouteName: Routes.AppEntryLoading,
  screens: {
    [Routes.AppEntryLoading]: '*',
    [Routes.MainAppSection]: {
      initialRouteName: Routes.Accueil,
      screens: Object.fromEntries(
        Object.entries(tabs).map(([tab, { path, hub, screens }]) => [
          tab,
          {
            path,
            initialRouteName: hub,
            screens: {
              [hub]: { path: '', alias: ['*'] },
              ...screens,
              ...(tab === Routes.Accueil && { [Routes.OperationsDetail]: operations }),
            },
          },
        ]),
      ),
    },
    ...rootScreens,
  } as Screens,
} satisfies LinkingOptions<Record<string, object | undefined>>['config'];

/** The screens that a path stands for, with what the path may give them. */
export const getLinkState = (path: string, options = config): InitialState | undefined => {
  const [, place, query] = /^([^?#]*)\??(.*)$/s.exec(path) ?? ['', '', ''];
  if (/^\/*$/.test(place)) {
    return undefined;
  }
  const state = getStateFromPath(place, options);
  if (!state) {
    crashlytics.recordError(new Error(`Unhandled deep link: ${place}`), 'linking#getStateFromPath');
    return undefined;
  }
  splashScreen.hide();
  if (giveParameters(state, query)) {
    return state;
  }
  const page = { DEB_idview: 'A2A', DEB_url: decodeQuery(query).url as string };
  const isOpenOutside = redirect(harmlessPayload(page));
  return isOpenOutside ? undefined : { routes: [{ name: Routes.AppEntryLoading }] };
};

type Route = { name: string; path?: string; params?: object; state?: InitialState };

/** False when the link names no page for a screen that has none of its own. */
const giveParameters = (state: InitialState, query: string): boolean => {
  const route = state.routes[state.index ?? state.routes.length - 1] as Route;
  const parameters = readLinkParameters(route.name, query);
  if (!parameters) {
    return false;
  }
  if (Object.keys(parameters).length > 0) {
    route.params = { ...parameters, ...route.params };
  }
  if (route.state) {
    return giveParameters(route.state, query);
  }
  giveCampaign(route, query);
  // A browser would show it in the address bar.
  delete route.path;
  return true;
};

const giveCampaign = (target: Route, query: string) => {
  const { xtor } = decodeQuery(query);
  if (xtor && typeof xtor === 'string') {
    target.params = { ...target.params, xtor };
  }
};
