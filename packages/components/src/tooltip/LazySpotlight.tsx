import { useEffect, useState, type ComponentType } from 'react';
import type { SpotlightProps } from './Spotlight';

let Loaded: ComponentType<SpotlightProps> | undefined;

export const loadSpotlight = async (): Promise<void> => {
  Loaded ??= (await import('./Spotlight')).Spotlight;
};

/** Loads the code of `Spotlight` when it is first needed, because few customers open an explanation. */
export const LazySpotlight = (props: SpotlightProps) => {
  const [isLoaded, setIsLoaded] = useState(Loaded !== undefined);
  const { onClose } = props;
  useEffect(() => {
    if (!isLoaded) {
      // If the code can't be loaded, the explanation closes, so that the customer can open it again.
      loadSpotlight().then(
        () => setIsLoaded(true),
        () => onClose?.(),
      );
    }
  }, [isLoaded, onClose]);
  return isLoaded && Loaded ? <Loaded {...props} /> : null;
};
