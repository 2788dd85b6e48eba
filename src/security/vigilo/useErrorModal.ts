import { customSlugify, useAnalyticsContext } from '@zq/analytics';
import { useModalContext } from '@zq/components';
import { useSDKContext } from '@zq/core';
import { configureErrorMessages } from '@zq/oob-sdk';
import { useCallback, useMemo } from 'react';
import { useVigiloTitle } from './useVigiloTitle';

export const useErrorMessages = (): ReturnType<typeof configureErrorMessages> => {
  const { appType } = useSDKContext();
  const vigiloTitle = useVigiloTitle();
  return useMemo(() => configureErrorMessages(appType, vigiloTitle), [appType, vigiloTitle]);
};

export type ErrorModal = {
  errorCode?: string | null;
  /** Runs when the customer closes the message, by its button or in another way. */
  onUserClose?: () => void;
  buttonText?: string;
};

/**
 * Returns a function that explains an error code to the customer. A newer message replaces the current one.
 */
export const useErrorModal = (): ((modal: ErrorModal) => void) => {
  const { setModalSettings } = useModalContext();
  const { trackScreen } = useAnalyticsContext();
  const toMessage = useErrorMessages();

  return useCallback(
    ({ errorCode, onUserClose, buttonText = 'Fermer' }) => {
      const message = toMessage(errorCode);
      if (errorCode) {
        trackScreen.oobModalError(customSlugify(message));
      }
      requestAnimationFrame(() =>
        setModalSettings({
          uniqueID: 'OOB_useErrorModal',
          modalProps: { isVisible: true },
          modalKind: 'error',
          contentProps: { primaryButton: { text: buttonText, onPress: onUserClose } },
          modalChildren: message,
          onUserClose,
        }),
      );
    },
    [setModalSettings, toMessage, trackScreen],
  );
};
