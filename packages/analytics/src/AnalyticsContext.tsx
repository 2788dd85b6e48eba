import { createContext, useContext, useMemo, type ReactNode } from 'react';

type Tracking = { track(...values: unknown[]): unknown }['track'];

/** Tracking functions by name. Some may be in groups. */
export type TrackingCatalogue = { readonly [name: string]: Tracking };
export type AnalyticsContextValue = { trackScreen: TrackingCatalogue; trackClick: TrackingCatalogue };

export const defaultAnalyticsContext: AnalyticsContextValue = { trackScreen: {}, trackClick: {} };

export const AnalyticsContext = createContext(defaultAnalyticsContext);

/** Lets packages call tracking functions by name, even those that the application doesn't have. */
export const AnalyticsContextProvider = ({
  value: { trackScreen, trackClick },
  children,
}: {
  value: { trackScreen: object; trackClick: object };
  children: ReactNode;
}) => {
  const guarded = useMemo(
    () => ({ trackScreen: safeMethodCalls(trackScreen), trackClick: safeMethodCalls(trackClick) }),
    [trackScreen, trackClick],
  );
  return <AnalyticsContext.Provider value={guarded}>{children}</AnalyticsContext.Provider>;
};

export const useAnalyticsContext = (): AnalyticsContextValue => useContext(AnalyticsContext);

/** Returns the catalogue with a function that does nothing for every missing name. */
const safeMethodCalls = (catalogue: object): TrackingCatalogue =>
  new Proxy(catalogue, {
    get: (target, name) => {
      const member: unknown = Reflect.get(target, name);
      if (typeof member === 'object' && member !== null) {
        return safeMethodCalls(member);
      }
      return name in target ? member : () => {};
    },
  }) as TrackingCatalogue;
