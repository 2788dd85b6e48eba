import { CommonActions } from '@react-navigation/native';
import { ReactNavigationHelper } from '@zq/core';
import { OobSDKWrapper } from '@zq/oob-sdk';
import { OobRoutes } from '@/shared/navigation/packageRoutes';
import { isAtStep } from '@/shared/presence/useIsAtStep';

/** Leaves nothing of an activation that went wrong on the phone, as far as the SDK lets us, and has its customer begin anew. */
export const startOver = async (provenance: string): Promise<void> => {
  await Promise.allSettled([OobSDKWrapper.cancelActivation(), OobSDKWrapper.deactivate(true)]);
  if ([OobRoutes.ACTIVATION_STEPS, OobRoutes.TUTORIAL].some(isAtStep)) {
    returnToEntry(provenance);
  }
};

/** To where an activation can begin anew. Whoever called for it still hears how it ends. */
export const returnToEntry = (provenance: string): void =>
  ReactNavigationHelper.dispatch(
    CommonActions.navigate({ name: OobRoutes.ENTRY, params: { provenance }, merge: true }),
  );
