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

/** Steps that the application has closed itself, say because they have led to a payment. */
const closed = new Set<string>();

export const noteClosed = (before: Pages, after: Pages | null): void => {
  before.routes.forEach(({ key }) => {
    if (key && after && !after.routes.some((page) => page.key === key)) {
      closed.add(key);
    }
  });
};

const hasClosed = ({ routes }: Pages): boolean =>
  routes.some(({ key = '', state }) => closed.has(key) || (state && hasClosed(state)));

/** A browser that is busy still has the entries of such steps when its customer goes back: what is done stays done. */
export const withoutClosed = <State extends Pages>(wanted: State): State => {
  if (!hasClosed(wanted)) {
    return wanted;
  }
  const routes = wanted.routes
    .filter(({ key = '' }) => !closed.has(key))
    .map(({ state, ...page }) => {
      const left = state && withoutClosed(state);
      // A stack without any page begins anew.
      return left?.routes.length ? { ...page, state: left } : page;
    });
  const { index = routes.length - 1 } = wanted as { index?: number };
  return { ...wanted, routes, index: Math.min(index, routes.length - 1) };
};
