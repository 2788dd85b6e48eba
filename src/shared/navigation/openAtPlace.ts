import type { NavigationState, PartialState } from '@react-navigation/native';
import { HUBS, type TabName } from './inTab';
import { Routes } from './routes';

type Place = { screen?: string; params?: Place; initial?: boolean };
type AnyState = NavigationState | PartialState<NavigationState>;

/**
 * Turns the place that a caller has named inside the tabs into the state of the tabs. If their code loads
 * after their route has opened, they would ignore a place in the parameters.
 */
export const openAtPlace = <State extends AnyState | null>(state: State): State => {
  const isLost = state?.routes.some(isTabsToCome);
  return state && isLost ? { ...state, routes: state.routes.map(withPlace) } : state;
};

type Route = AnyState['routes'][number];

const isTabsToCome = ({ name, params, state }: Route): boolean =>
  name === Routes.MainAppSection && !state && !!(params as Place | undefined)?.params?.screen;

const withPlace = (route: Route): Route => {
  if (!isTabsToCome(route)) {
    return route;
  }
  const { screen: tab = '', params: place = {} } = route.params as Place;
  const { screen: name = '', params, initial } = place;
  const hub = HUBS[tab as TabName];
  const below = initial === false && hub && hub !== name ? [{ name: hub }] : [];
  return {
    ...route,
    params: undefined,
    state: { routes: [{ name: tab, state: { routes: [...below, { name, params }] } }] },
  };
};
