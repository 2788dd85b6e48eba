import type { NavigationState, PartialState } from '@react-navigation/native';
import { RequestServiceBase } from '@zq/core';

type Pages = Pick<NavigationState | PartialState<NavigationState>, 'routes'>;

/** How many customers had left when each page was opened. */
const openedAfter = new Map<string, number>();

/** Remembers for whom these pages were opened. */
export const notePages = <State extends Pages | null>(state: State): State => {
  state?.routes.forEach(({ key }) => {
    if (key && !openedAfter.has(key)) {
      openedAfter.set(key, RequestServiceBase.departures);
    }
  });
  return state;
};

/**
 * The arrows of a browser bring back whole states of the navigation, with all that each page was given. True when that
 * would open a page again whose customer has left since.
 */
export const hasFormerPages = (wanted: Pages, open: Pages): boolean =>
  wanted.routes.some(
    ({ key }) =>
      key &&
      !open.routes.some((page) => page.key === key) &&
      (openedAfter.get(key) ?? Infinity) < RequestServiceBase.departures,
  );
