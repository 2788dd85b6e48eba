import type { NavigationTarget } from '@/shared/navigation/inTab';
import { currentStepKey } from '@/shared/presence/useIsAtStep';
import { navigateWithAuthenticationTo } from './navigateWithAuthenticationTo';
import { untilElsewhere } from './untilElsewhere';

/**
 * Leads from a signed-out screen to one that needs a sign-in, unless the customer goes elsewhere
 * before the sign-in opens.
 */
export const openSignedIn = async ({ name, params }: NavigationTarget): Promise<void> => {
  await navigateWithAuthenticationTo(name, { ...params }, untilElsewhere(currentStepKey() ?? '').signal);
};
