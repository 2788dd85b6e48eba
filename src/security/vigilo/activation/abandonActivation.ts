import { ReactNavigationHelper } from '@zq/core';
import { OobSDKWrapper } from '@zq/oob-sdk';
import { OobRoutes } from '@/shared/navigation/packageRoutes';

/** Leaves nothing of an activation on the phone, as far as the SDK lets us. */
export const abandonActivation = async (): Promise<void> => {
  await Promise.allSettled([OobSDKWrapper.cancelActivation(), OobSDKWrapper.deactivate(true)]);
};

/** The same, and back to where an activation can begin anew. */
export const startOver = async (provenance: string): Promise<void> => {
  await abandonActivation();
  ReactNavigationHelper.navigate(OobRoutes.ENTRY, { provenance });
};
