import { useFocusEffect } from '@react-navigation/native';
import { useContextualHelpContext } from '@zq/components';
import { useLatest } from '@zq/platform';
import { useCallback } from 'react';
import { useScrollY } from '@/shared/scroll/ScrollYContext';
import type { HomeTour } from './dueTour';
import { KWIBO_ONBOARDING_CONFIG_CONTEXTUAL_HELP } from './steps';
import { useEndOfTour } from './useEndOfTour';
import { useWelcome } from './useWelcome';

/**
 * Starts a guided tour of the home page. It starts at each visit until the customer has finished or declined
 * it. If a notification or a link opens another screen, the tour closes.
 */
export const HomeTours = ({ due }: { due: HomeTour }) => {
  const { initOnboarding, startOnboarding } = useContextualHelpContext();
  const { resetY } = useScrollY();
  const welcome = useWelcome();
  useEndOfTour('accueil');

  /** Starts the tour. Returns a function that ends it. */
  const begin = () => {
    // Shows the header, to which the tour points. The customer may have scrolled while the accounts were
    // loading.
    resetY();
    if (due === 'accueil') {
      return welcome();
    }
    const end = initOnboarding(KWIBO_ONBOARDING_CONFIG_CONTEXTUAL_HELP);
    startOnboarding();
    return end;
  };
  const latest = useLatest(begin);
  // A running tour renders this component again, but must not start again.
  useFocusEffect(useCallback(() => latest.current(), [latest]));
  return null;
};
