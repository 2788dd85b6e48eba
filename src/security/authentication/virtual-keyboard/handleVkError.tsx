import {
  EchecAuthentErrorModal,
  isAutreClientJetonError,
  isEchecAuthentError,
  isPortalAction,
  type VirtualKeyboardFormHandle,
} from '@zq/authentication-virtual-keyboard';
import { Modal } from '@zq/components';
import { ENV, isConsumedError, isSignInMissing, userFriendlyMessageOf } from '@zq/core';
import { crashlytics } from '@zq/platform';
import { AnalyticsService, Clicks, Screens } from '@/shared/analytics';
import { AutreClientJetonErrorModal } from './AutreClientJetonErrorModal';

type ModalSettings = Parameters<typeof Modal.show>[0];

/** Shows why the sign-in was refused. When the customer closes the message, the keypad is renewed. */
export const handleVkError = (
  error: Error | undefined,
  keyboard: { readonly current: VirtualKeyboardFormHandle | null },
  restartTimeout: () => void,
): void => {
  if (isSignInMissing(error)) {
    // The bank has accepted the code, but the customer hasn't met its further demand. They need a new keypad,
    // because this one is used up.
    keyboard.current?.renew();
  }
  if (!error || isConsumedError(error)) {
    return;
  }
  crashlytics.recordError(error, '<VKAuthentication/>: handleVkError');
  Modal.show(
    getRefusalModal(error, () => {
      // The keypad may have closed meanwhile, because the customer edits their number. It
      // will open with new keys.
      if (keyboard.current) {
        keyboard.current.renew();
        restartTimeout();
      }
    }),
  );
};

const getRefusalModal = (error: Error, onClose: () => void): ModalSettings => {
  const settings = getPopinParamsInfo(error, onClose);
  if (isAutreClientJetonError(error)) {
    return {
      ...settings,
      uniqueID: 'PRI_AutreClientJetonError',
      modalChildren: <AutreClientJetonErrorModal onClose={onClose} />,
    };
  }
  if (!isEchecAuthentError(error)) {
    return settings;
  }
  const refusal = {
    ...settings,
    uniqueID: 'PRI_EchecAuthentError',
    modalChildren: (
      <EchecAuthentErrorModal
        error={error}
        link={`${ENV.zqWebsiteBaseUrl}/securite/code-client-et-code-secret`}
        appType="PRI"
        analyticsService={AnalyticsService}
        trackingClics={Clicks}
        trackingScreens={Screens}
      />
    ),
  };
  return isPortalAction(error.action) ? { ...refusal, modalKind: 'info', contentProps: {} } : refusal;
};

/** Returns the usual message for a refusal, with its sentence and one button. */
export const getPopinParamsInfo = (error: Error, onClose: () => void): ModalSettings => ({
  uniqueID: 'PRI_VkAuthenticationError',
  modalKind: 'error',
  modalProps: { isVisible: true },
  modalChildren: userFriendlyMessageOf(error) || "erreur d'authentification",
  contentProps: { primaryButton: { text: 'Fermer', onPress: onClose }, isCloseIconHidden: true },
  onUserClose: onClose,
});
