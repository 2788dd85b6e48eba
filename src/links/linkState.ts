import {
  getStateFromPath,
  type InitialState,
  type LinkingOptions,
  type PathConfigMap,
} from '@react-navigation/native';
import { decodeQuery } from '@zq/core';
import { crashlytics } from '@zq/platform';
import { Routes } from '@/shared/navigation/routes';
import { harmlessPayload } from './harmlessPayload';
import { readLinkParameters } from './linkParameters';
import { operationsTabs, rootScreens, tabs } from './linkPlaces';
import type { RedirectPayload } from './redirectPayload';

type Screens = PathConfigMap<Record<string, object | undefined>>;

const operations = { path: tabs.Accueil.screens.OperationsDetail, screens: operationsTabs };

/** Screens by path. An unknown path leads to the first screen of its tab, or to the entry screen. */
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

type LinkTarget = {
  /** Screens that the path opens, with the parameters that it may pass to them. */
  state: InitialState;
  /** Page that the path's own screen can't show. `state` only opens if no other place can show it either. */
  page?: RedirectPayload;
};

/** Returns what a path opens, or undefined if it names no place. */
export const getLinkTarget = (path: string): LinkTarget | undefined => {
  const [, place, query] = /^([^?#]*)\??(.*)$/s.exec(path) ?? ['', '', ''];
  if (/^\/*$/.test(place)) {
    return undefined;
  }
  const state = getStateFromPath(place, config);
  if (!state) {
    // The path isn't reported, because it can name a customer or their account.
    crashlytics.recordError(new Error('Unhandled deep link'), 'linking#getStateFromPath');
    return undefined;
  }
  if (giveParameters(state, query)) {
    return { state };
  }
  const page = harmlessPayload({ DEB_idview: 'A2A', DEB_url: decodeQuery(query).url as string });
  return { state: { routes: [{ name: Routes.AppEntryLoading }] }, page };
};

type Route = { name: string; path?: string; params?: object; state?: InitialState };

/**
 * Adds the parameters of a link to its screens. Returns false if a screen needs a page and the link names
 * none that it may open.
 */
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
  // A browser would show the path in the address bar.
  delete route.path;
  return true;
};

const giveCampaign = (target: Route, query: string) => {
  const { xtor } = decodeQuery(query);
  if (xtor && typeof xtor === 'string') {
    target.params = { ...target.params, xtor };
  }
};
