/*
 * Waits for the draw of `useShouldRequestOrEnabledAppReview`, then asks through the system's
 * dialog or through a modal with `RateApplicationModalContent`. The draw starts as null and is set
 * after mounting, so the effect does nothing on its first run.
 */
import { useModalContext } from '@zq/components';
import { storage } from '@zq/core';
import { inAppReview } from '@zq/platform';
import { useEffect } from 'react';
import { Platform } from 'react-native';
import { remoteConfig } from '@/shared/remote-config';
import { RateApplicationModalContent } from './RateApplicationModalContent';
import { useShouldRequestOrEnabledAppReview } from './useShouldRequestOrEnabledAppReview';

/** Opens the dialog that asks for a rating: the system's own, or ours. Renders nothing itself. */
export const RequestAppReview = ({ resetAppRating }: { resetAppRating?: () => void }) => {
  const isWanted = useShouldRequestOrEnabledAppReview();
  const { setModalSettings, closeModal } = useModalContext();

  useEffect(() => {
    if (!isWanted || Platform.OS === 'web') {
      return;
    }
    if (isAskedBySystem()) {
      // Without the catch, a dialog that fails to open would leave an unhandled rejection.
      inAppReview.show().catch(() => {});
    } else if (storage.Global.getItem('canRequestAppReview', true)) {
      // Reached only without an earlier refusal. Hiding or dismissing the modal calls
      // `resetAppRating`, and the store's lowered flag then makes `AppRating` remove this
      // component.
      setModalSettings({
        uniqueID: 'RateApp_RequestAppReview',
        modalKind: 'simpleDialog',
        modalProps: { isVisible: true, onModalHide: resetAppRating },
        onDismiss: resetAppRating,
        modalChildren: <RateApplicationModalContent closeModal={closeModal} />,
      });
    }
    // oxlint-disable-next-line react/exhaustive-deps -- only a new draw asks again
  }, [isWanted]);
  return null;
};

/**
 * On Android, both the remote switch and an available review dialog are needed. On iOS, neither is
 * checked.
 */
const isAskedBySystem = (): boolean =>
  Platform.OS === 'ios' ||
  (remoteConfig.getBoolean('rate_inapp_android_enabled') && inAppReview.isAvailable());
