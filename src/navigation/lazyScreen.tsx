import { useEffect, useState, type ComponentType } from 'react';
import { ScreenFailure } from './ScreenFailure';
import { ScreenLoading } from './ScreenLoading';

type Lazy<Props extends object> = ComponentType<Props> & { preload: () => Promise<unknown> };

type Settings = {
  /** Loads the code of the screens that usually come next, while the customer reads or types on this one. */
  next?: () => Promise<unknown>;
  Loading?: ComponentType;
  Failure?: ComponentType<{ onRetry: () => void }>;
};

/** The screen's own work comes first. */
const PAUSE_BEFORE_NEXT_MS = 300;

/** What could not be fetched and is on screen: a header, for example, comes back together with its screen. */
const failures = new Set<() => void>();
const retryAll = () => failures.forEach((retry) => retry());

/**
 * A screen whose code is loaded when it is first opened, or earlier by `preload`. Once loaded it draws at once;
 * code that could not be fetched can be asked for again, which `React.lazy` does not offer.
 */
export const lazyScreen = <Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  { next, Loading = ScreenLoading, Failure = ScreenFailure }: Settings = {},
): Lazy<Props> => {
  let Loaded: ComponentType<Props> | undefined;
  let loading: Promise<void> | undefined;

  const preload = () =>
    (loading ??= load().then(
      (component) => {
        Loaded = component;
      },
      (error: unknown) => {
        loading = undefined;
        throw error;
      },
    ));

  const LazyScreen = (props: Props) => {
    const [state, setState] = useState<'loading' | 'failed' | 'loaded'>(Loaded ? 'loaded' : 'loading');

    useEffect(() => {
      let isShown = true;
      const settle = (outcome: 'failed' | 'loaded') => () => isShown && setState(outcome);
      if (state === 'loading') {
        preload().then(settle('loaded'), settle('failed'));
      }
      return () => {
        isShown = false;
      };
    }, [state]);

    useEffect(() => {
      const retry = () => setState('loading');
      if (state === 'failed') {
        failures.add(retry);
      }
      return () => {
        failures.delete(retry);
      };
    }, [state]);

    useEffect(() => {
      if (state !== 'loaded' || !next) {
        return undefined;
      }
      // Code that does not arrive now is asked for again by its own screen.
      const pause = setTimeout(() => void next().catch(() => {}), PAUSE_BEFORE_NEXT_MS);
      return () => clearTimeout(pause);
    }, [state]);

    if (Loaded) {
      return <Loaded {...props} />;
    }
    return state === 'failed' ? <Failure onRetry={retryAll} /> : <Loading />;
  };
  LazyScreen.preload = preload;
  return LazyScreen;
};

const Nothing = () => null;

/** For headers and other small pieces: nothing stands in their place until they are there. */
export const lazyPiece = <Props extends object>(load: () => Promise<ComponentType<Props>>) =>
  lazyScreen(load, { Loading: Nothing, Failure: Nothing });
