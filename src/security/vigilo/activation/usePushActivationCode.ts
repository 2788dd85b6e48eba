import { useIsMountedRef } from '@zq/core';
import { ErrorCode, OobSDKWrapper, OobSdkReturnCode } from '@zq/oob-sdk';
import { useCallback } from 'react';
import { OobScreens } from '@/shared/navigation/packageRoutes';
import { useStores } from '@/shared/store/access';
import { useErrorModal } from '../useErrorModal';
import { answerOf } from '../useSdkAnswer';
import { startOver } from './startOver';
import { useSendActivationCode } from './useSendActivationCode';

/**
 * Returns `[push]`. `push` hands the code from the SMS to the SDK. It returns true if the code was right, and
 * otherwise explains the error.
 */
export const usePushActivationCode = () => {
  const { oobEnrollment } = useStores();
  const [, send] = useSendActivationCode();
  const showError = useErrorModal();
  const isMounted = useIsMountedRef();

  const push = useCallback(
    async (code: string): Promise<boolean> => {
      const { jetonCA } = oobEnrollment;
      if (!jetonCA) {
        return false;
      }
      const { sdkReturnCode } = await answerOf(
        OobSDKWrapper.pushActivationDataForCodeActivation(code, jetonCA),
      );
      if (sdkReturnCode === OobSdkReturnCode.OK) {
        return true;
      }
      if (!isMounted.current) {
        return false;
      }
      const isExpired = sdkReturnCode === ErrorCode.ERROR_EXPIRED_OTP;
      showError({
        errorCode: sdkReturnCode,
        buttonText: isExpired ? "Renvoyer le code d'activation" : undefined,
        onUserClose: () => {
          if (isExpired) {
            void send(true);
          } else if (sdkReturnCode !== ErrorCode.ERROR_INCORRECT_OTP) {
            void startOver(OobScreens.ACTIVATION_JETON_ERROR_MODAL);
          }
        },
      });
      return false;
    },
    [isMounted, oobEnrollment, send, showError],
  );

  return [push] as const;
};
