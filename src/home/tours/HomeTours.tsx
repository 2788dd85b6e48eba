import { useFocusEffect } from '@react-navigation/native';
import { useContextualHelpContext } from '@zq/components';
import { useCallback, useRef } from 'react';
import { useScrollY } from '@/shared/scroll/ScrollYContext';
import type { HomeTour } from './dueTour';
import { KWIBO_ONBOARDING_CONFIG_CONTEXTUAL_HELP } from './steps';
import { useEndOfTour } from './useEndOfTour';
import { useWelcome } from './useWelcome';

/**
 * Shows the customer around the home screen, each time they come there until they have seen it or declined. What a
 * notification or a link opens meanwhile takes the tour away.
 */
export const HomeTours = ({ due }: { due: HomeTour }) => {
  const { initOnboarding, startOnboarding } = useContextualHelpContext();
  const { resetY } = useScrollY();
  const welcome = useWelcome();
  useEndOfTour('accueil');

  /** Gives what ends it. */
  const begin = () => {
    // Who has scrolled while the accounts came has hidden what the tour points at.
    resetY();
    if (due === 'accueil') {
      return welcome();
    }
    const end = initOnboarding(KWIBO_ONBOARDING_CONFIG_CONTEXTUAL_HELP);
    startOnboarding();
    return end;
  };
  const latest = useRef(begin);
  latest.current = begin;
  // A tour under way draws this anew, and must not begin again.
  useFocusEffect(useCallback(() => latest.current(), []));
  return null;
};
