import { useEffect, useState, type ComponentType } from 'react';
import { ErrorBoundary } from './ErrorBoundary';
import { retryAll, waitForRetry } from './retry';
import { ScreenFailure } from './ScreenFailure';
import { ScreenLoading } from './ScreenLoading';

type Lazy<Props extends object> = ComponentType<Props> & { preload: () => Promise<unknown> };

type Settings = {
  /** Loads the code of the screens that usually come next, while the customer reads or types on this one. */
  next?: () => Promise<unknown>;
  Loading?: ComponentType;
  Failure?: ComponentType<{ onRetry: () => void }>;
};

/** Milliseconds until `next` runs, because the screen's own work comes first. */
const PAUSE_BEFORE_NEXT_MS = 300;

/**
 * Creates a screen whose code loads when it first opens, or earlier by `preload`. Unlike `React.lazy`, it can
 * load the code again after a failure, and renders at once if the code is already there. If the screen fails
 * to render, everything around it stays.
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

    useEffect(() => (state === 'failed' ? waitForRetry(() => setState('loading')) : undefined), [state]);

    useEffect(() => {
      if (state !== 'loaded' || !next) {
        return undefined;
      }
      // If this fails, each screen loads its own code when it opens.
      const pause = setTimeout(() => void next().catch(() => {}), PAUSE_BEFORE_NEXT_MS);
      return () => clearTimeout(pause);
    }, [state]);

    const failure = <Failure onRetry={retryAll} />;
    if (Loaded) {
      return (
        <ErrorBoundary fallback={failure}>
          <Loaded {...props} />
        </ErrorBoundary>
      );
    }
    return state === 'failed' ? failure : <Loading />;
  };
  LazyScreen.preload = preload;
  return LazyScreen;
};

const Nothing = () => null;

/**
 * Creates a header or another small component whose code loads when it is first used. Until then, nothing is
 * shown.
 */
export const lazyPiece = <Props extends object>(load: () => Promise<ComponentType<Props>>) =>
  lazyScreen(load, { Loading: Nothing, Failure: Nothing });
