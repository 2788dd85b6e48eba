import { useContextualHelpContext } from '@zq/components';
import { storage } from '@zq/core';
import { useKwiboTabbarSettings } from '@/shared/assistant/useKwiboTabbarSettings';
import { remoteConfig } from '@/shared/remote-config';

/**
 * "accueil": tour of the whole home page after an installation. "kwibo": tour of the assistant after an
 * update.
 */
export type HomeTour = 'accueil' | 'kwibo';

/** Returns the tour that the customer still has to see, or undefined. */
export const useDueTour = (): HomeTour | undefined => {
  // Renders again when a tour starts or ends, to read the stored flags again.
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

/** Look of the two steps of the assistant's tour. Only its last button ends the tour. */
export const KWIBO_STEP = {
  stopOnOutsideClick: false,
  withCloseButton: false,
  titleKind: 'secondary',
  labelKind: 'medium',
} as const;
