import { CommonActions } from '@react-navigation/native';
import { ReactNavigationHelper } from '@zq/core';
import { OobSDKWrapper } from '@zq/oob-sdk';
import { OobRoutes } from '@/shared/navigation/packageRoutes';
import { isAtStep } from '@/shared/presence/useIsAtStep';

/**
 * Removes a failed activation from the phone, as far as the SDK allows. If the customer is still at its
 * steps, returns them to the start page of the authenticator.
 */
export const startOver = async (provenance: string): Promise<void> => {
  await OobSDKWrapper.abandonActivation();
  if ([OobRoutes.ACTIVATION_STEPS, OobRoutes.TUTORIAL].some(isAtStep)) {
    returnToEntry(provenance);
  }
};

/**
 * Returns to the start page of the authenticator. That screen keeps its other parameters, so the code that
 * opened it still gets the outcome of the activation.
 */
export const returnToEntry = (provenance: string): void =>
  ReactNavigationHelper.dispatch(
    CommonActions.navigate({ name: OobRoutes.ENTRY, params: { provenance }, merge: true }),
  );
