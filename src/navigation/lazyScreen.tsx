import { useEffect, useState, type ComponentType } from 'react';
import { ScreenFailure } from './ScreenFailure';
import { ScreenLoading } from './ScreenLoading';

type Lazy<Props extends object> = ComponentType<Props> & { preload: () => Promise<unknown> };

/** What could not be fetched and is on screen: a header, for example, comes back together with its screen. */
const failures = new Set<() => void>();
const retryAll = () => failures.forEach((retry) => retry());

/**
 * A screen whose code is loaded when it is first opened, or earlier by `preload`. Once loaded it draws at once;
 * code that could not be fetched can be asked for again, which `React.lazy` does not offer.
 */
export const lazyScreen = <Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  Loading: ComponentType = ScreenLoading,
  Failure: ComponentType<{ onRetry: () => void }> = ScreenFailure,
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
  lazyScreen(load, Nothing, Nothing);
