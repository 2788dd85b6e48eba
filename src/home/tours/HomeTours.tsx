import { useFocusEffect } from '@react-navigation/native';
import { useContextualHelpContext } from '@zq/components';
import { useCallback, useRef } from 'react';
import { useScrollY } from '@/shared/scroll/ScrollYContext';
import type { HomeTour } from './dueTour';
import { KWIBO_ONBOARDING_CONFIG_CONTEXTUAL_HELP } from './steps';
import { useEndOfTour } from './useEndOfTour';
import { useWelcome } from './useWelcome';

/** Shows the customer around the home screen, each time they come there until they have seen it or declined. */
export const HomeTours = ({ due }: { due: HomeTour }) => {
  const { initOnboarding, startOnboarding } = useContextualHelpContext();
  const { resetY } = useScrollY();
  const welcome = useWelcome();
  useEndOfTour('accueil');

  const begin = () => {
    // Who has scrolled while the accounts came has hidden what the tour points at.
    resetY();
    if (due === 'accueil') {
      welcome();
    } else {
      initOnboarding(KWIBO_ONBOARDING_CONFIG_CONTEXTUAL_HELP);
      startOnboarding();
    }
  };
  const latest = useRef(begin);
  latest.current = begin;
  // A tour under way draws this anew, and must not begin again.
  useFocusEffect(useCallback(() => latest.current(), []));
  return null;
};
