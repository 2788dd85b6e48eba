import { useContextualHelpContext } from '@zq/components';
import { useEffect } from 'react';
import { settleTour, type HomeTour } from './dueTour';

/** Whichever guided tour comes to its end while this is mounted, this one of the home screen is not offered again. */
export const useEndOfTour = (tour: HomeTour): void => {
  const { hasOnboardingOnScreen, copilotEvents, clearOnboarding } = useContextualHelpContext();
  useEffect(
    () =>
      hasOnboardingOnScreen
        ? copilotEvents?.on('stop', () => {
            settleTour[tour]();
            clearOnboarding();
          })
        : undefined,
    [tour, hasOnboardingOnScreen, copilotEvents, clearOnboarding],
  );
};
