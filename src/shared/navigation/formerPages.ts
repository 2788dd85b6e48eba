import type { NavigationState, PartialState } from '@react-navigation/native';
import { RequestServiceBase } from '@zq/core';

type Pages = Pick<NavigationState | PartialState<NavigationState>, 'routes'>;

/** Number of customers who had left before each page opened, by the key of the page. */
const openedAfter = new Map<string, number>();

/** Records for which customer the pages were opened. Returns the same state. */
export const notePages = <State extends Pages | null>(state: State): State => {
  state?.routes.forEach(({ key }) => {
    if (key && !openedAfter.has(key)) {
      openedAfter.set(key, RequestServiceBase.departures);
    }
  });
  return state;
};

/**
 * True if `wanted` would open a page again whose customer has left. The arrows of a browser bring back whole
 * states of the navigation, with the parameters of all pages.
 */
export const hasFormerPages = (wanted: Pages, open: Pages): boolean =>
  wanted.routes.some(
    ({ key }) =>
      key &&
      !open.routes.some((page) => page.key === key) &&
      (openedAfter.get(key) ?? Infinity) < RequestServiceBase.departures,
  );

/** Keys of the pages that the application has closed, for example the steps of a finished payment. */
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

/**
 * Removes closed pages from a state. A busy browser can still have them in its history when the customer goes
 * back, and would reopen the steps of a finished order.
 */
export const withoutClosed = <State extends Pages>(wanted: State): State => {
  if (!hasClosed(wanted)) {
    return wanted;
  }
  const routes = wanted.routes
    .filter(({ key = '' }) => !closed.has(key))
    .map(({ state, ...page }) => {
      const left = state && withoutClosed(state);
      // A stack without a state opens its first screen.
      return left?.routes.length ? { ...page, state: left } : page;
    });
  const { index = routes.length - 1 } = wanted as { index?: number };
  return { ...wanted, routes, index: Math.min(index, routes.length - 1) };
};
