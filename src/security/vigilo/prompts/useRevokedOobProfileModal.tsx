/*
 * Shows an alert and deactivates the SDK's profile when the profile on this phone is no longer
 * usable. A revoked profile is enough by itself, while an absent one counts only if the SDK's
 * check at the start reported that profiles were cleared. A caller that learns of the revocation
 * in another way, as `OOBPendingTransactionsModal` does from its list, calls the returned
 * function.
 */
import { RemoteLogger } from '@zq/authentication';
import { Button, ButtonLabel, Modal, Paragraph, Wrapper } from '@zq/components';
import { ReactNavigationHelper, RemoteData, isForCompanies, useSDKContext, type AppType } from '@zq/core';
import {
  ErrorCode,
  OobSDKWrapper,
  OobSdkReturnCode,
  OobSdkReturnLabel,
  type OOBSDKResponse,
  type OobProfile,
} from '@zq/oob-sdk';
import { crashlytics } from '@zq/platform';
import { useCallback, useEffect } from 'react';
import { AppRoutes, OobRoutes, OobScreens } from '@/shared/navigation/packageRoutes';
import { useErrorMessages } from '../useErrorModal';

/**
 * Tells the customer if their profile on this phone was revoked or deleted, and offers to activate the phone
 * again. Returns the function that shows this message.
 */
export const useRevokedOobProfileModal = (
  profile: RemoteData<OobProfile, OOBSDKResponse | null>,
): (() => void) => {
  const { appType } = useSDKContext();
  const message = useErrorMessages()(ErrorCode.ERROR_REVOKED_STATUS);

  // Memoized because the effect below depends on it: a new function at each render would repeat
  // the alert and the deactivation.
  const show = useCallback(() => {
    // The alert doesn't wait for the deactivation, and a failure is only recorded.
    OobSDKWrapper.deactivate(true).catch((error: Error) =>
      crashlytics.recordError(error, 'useRevokedOobProfileModal'),
    );
    Modal.show({
      uniqueID: UNIQUE_ID,
      modalKind: 'alert',
      modalProps: { isVisible: true },
      modalChildren: (
        <>
          <Wrapper kind="regular">
            <Paragraph centered>{message}</Paragraph>
          </Wrapper>
          <Wrapper centered>
            <Button accessibilityLabel="Réactiver" onPress={() => reactivate(appType)}>
              <ButtonLabel>Réactiver</ButtonLabel>
            </Button>
          </Wrapper>
        </>
      ),
    });
  }, [appType, message]);

  useEffect(() => {
    if (RemoteData.isSuccess(profile) && profile.value.status === 'REVOKED') {
      show();
    }
    if (!RemoteData.isFailure(profile) || !hasNoProfile(profile.error)) {
      return undefined;
    }
    // The check is asynchronous. The flag keeps a late answer from showing the alert after the
    // screen is gone or the profile has changed.
    let isWanted = true;
    void wereProfilesCleared().then((wereCleared) => isWanted && wereCleared && show());
    return () => {
      isWanted = false;
    };
  }, [profile, show]);

  return show;
};

const UNIQUE_ID = 'OOB_useRevokedOobProfileModal';

/**
 * A failure without an answer (`null`) matches neither code, so it shows no alert.
 */
const hasNoProfile = (answer: OOBSDKResponse | null) =>
  answer?.sdkReturnCode === OobSdkReturnCode._10 || answer?.sdkReturnCode === OobSdkReturnCode.NO_PROFILES;

/**
 * True if the SDK reported a few minutes ago, at the start, that the profiles were deleted. Otherwise the
 * customer never had one here, and has lost nothing.
 */
const wereProfilesCleared = async (): Promise<boolean> => {
  // Without a stored answer, both fields are undefined and the result is false.
  const { sdkReturnCode, sdkReturnLabel } = (await OobSDKWrapper.getLastCheckSDKResponse()) ?? {};
  const wereCleared =
    sdkReturnLabel === OobSdkReturnLabel.PROFILES_CLEARED ||
    sdkReturnLabel === OobSdkReturnLabel.MIGRATED_PROFILES_CLEARED;
  if (wereCleared) {
    const line = `OOB profile cleared: ${sdkReturnCode ?? ''} (${sdkReturnLabel})`;
    crashlytics.log(line);
    void RemoteLogger.warn(line);
  }
  return wereCleared;
};

/**
 * Companies have their own screen for the configuration. Other customers go to the entry of the
 * activation, which is told where they come from.
 */
const reactivate = (appType: AppType) => {
  if (isForCompanies(appType)) {
    ReactNavigationHelper.navigate(AppRoutes.ConfigureVigilo);
  } else {
    ReactNavigationHelper.navigate(OobRoutes.ENTRY, {
      provenance: OobScreens.REACTIVATION_MODAL,
      onOobEnrollmentSuccess: () => ReactNavigationHelper.navigate(OobRoutes.ENTRY),
    });
  }
  Modal.close(UNIQUE_ID);
};
