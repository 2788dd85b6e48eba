import { RemoteCommonError } from '@zq/components';
import { useEffect, useState, type ComponentType } from 'react';
import { ScreenLoading } from './ScreenLoading';

type Lazy<Props extends object> = ComponentType<Props> & { preload: () => Promise<unknown> };

/**
 * A screen whose code is loaded when it is first opened, or earlier by `preload`. Once loaded it draws at once;
 * code that could not be fetched can be asked for again, which `React.lazy` does not offer.
 */
export const lazyScreen = <Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  Loading?: ComponentType,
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

    if (Loaded) {
      return <Loaded {...props} />;
    }
    if (state === 'failed') {
      return <RemoteCommonError onPress={() => setState('loading')} />;
    }
    return Loading ? <Loading /> : <ScreenLoading />;
  };
  LazyScreen.preload = preload;
  return LazyScreen;
};

/** For headers and other small pieces: nothing stands in their place while they load. */
export const lazyPiece = <Props extends object>(load: () => Promise<ComponentType<Props>>) =>
  lazyScreen(load, () => null);
