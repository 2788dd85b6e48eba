import { useEffect, useState, type ComponentType } from 'react';
import type { SpotlightProps } from './Spotlight';

let Loaded: ComponentType<SpotlightProps> | undefined;

export const loadSpotlight = async (): Promise<void> => {
  Loaded ??= (await import('./Spotlight')).Spotlight;
};

/** Few customers ask for an explanation: the code that draws it is fetched with the first one. */
export const LazySpotlight = (props: SpotlightProps) => {
  const [isLoaded, setIsLoaded] = useState(Loaded !== undefined);
  useEffect(() => {
    // Without it there is nothing to see, and nothing in the way.
    loadSpotlight().then(
      () => setIsLoaded(true),
      () => {},
    );
  }, []);
  return isLoaded && Loaded ? <Loaded {...props} /> : null;
};
