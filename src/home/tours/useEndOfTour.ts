import { useContextualHelpContext } from '@zq/components';
import { useEffect } from 'react';
import { settleTour, type HomeTour } from './dueTour';

/** Marks this tour of the home page as seen when any guided tour ends. */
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
