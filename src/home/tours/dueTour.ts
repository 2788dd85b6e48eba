import { useContextualHelpContext } from '@zq/components';
import { storage } from '@zq/core';
import { useKwiboTabbarSettings } from '@/shared/assistant/useKwiboTabbarSettings';
import { remoteConfig } from '@/shared/remote-config';

/** The whole home screen, for who has just installed the application; or the assistant's tab alone, after an update. */
export type HomeTour = 'accueil' | 'kwibo';

/** What the home screen still has to show the customer around. */
export const useDueTour = (): HomeTour | undefined => {
  // Read anew when a tour comes or goes.
  useContextualHelpContext();
  const { enabled } = useKwiboTabbarSettings();
  if (
    remoteConfig.getBoolean('display_new_accueil_introduction') &&
    !storage.Global.getItem('newAccueilTourAlreadyPlayed', true)
  ) {
    return 'accueil';
  }
  return enabled && storage.Global.getItem('shouldPlayKwiboOnboardingTour', false) ? 'kwibo' : undefined;
};

export const settleTour: Record<HomeTour, () => void> = {
  accueil: () => storage.Global.setItem('newAccueilTourAlreadyPlayed', true),
  kwibo: () => storage.Global.setItem('shouldPlayKwiboOnboardingTour', false),
};

/** How the two views of the assistant's tour are shown: it is short, and ends by its last button alone. */
export const KWIBO_STEP = {
  stopOnOutsideClick: false,
  withCloseButton: false,
  titleKind: 'secondary',
  labelKind: 'medium',
} as const;
