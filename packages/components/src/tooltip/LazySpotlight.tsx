import { useEffect, useState, type ComponentType } from 'react';
import type { SpotlightProps } from './Spotlight';

let Loaded: ComponentType<SpotlightProps> | undefined;

export const loadSpotlight = async (): Promise<void> => {
  Loaded ??= (await import('./Spotlight')).Spotlight;
};

/** Few customers ask for an explanation: the code that draws it is fetched with the first one. */
export const LazySpotlight = (props: SpotlightProps) => {
  const [isLoaded, setIsLoaded] = useState(Loaded !== undefined);
  const { onClose } = props;
  useEffect(() => {
    if (!isLoaded) {
      // Without it there is nothing to see: closed again, the explanation can be asked for once more.
      loadSpotlight().then(
        () => setIsLoaded(true),
        () => onClose?.(),
      );
    }
  }, [isLoaded, onClose]);
  return isLoaded && Loaded ? <Loaded {...props} /> : null;
};
