import { Either, RemoteData, TechnicalError, createSessionCheck, tuple, useIsMountedRef } from '@zq/core';
import { ErrorCode, OobSDKWrapper, OobSdkReturnCode, type OOBSDKResponse } from '@zq/oob-sdk';
import { useCallback, useState } from 'react';
import { useStores } from '@/shared/store/access';
import { answerOf } from '../useSdkAnswer';

type Started = { oobSdkResponse: OOBSDKResponse };
type Refused = TechnicalError | { unavailibilityReason: string } | Started;

/**
 * Returns `[state, run]`, where `run` starts an activation. If the customer gives up the sign-in that this
 * needs, the state becomes initial again. Calls `onActive` instead if the phone is active.
 */
export const useInitActivation = (onActive: () => void) => {
  const { oobEnrollment } = useStores();
  const isMounted = useIsMountedRef();
  const [state, setState] = useState<RemoteData<Started, Refused>>(RemoteData.initial);

  const run = useCallback(() => {
    const isCustomerThere = createSessionCheck();
    const start = async (): Promise<Either<Refused, Started> | undefined> => {
      const isActive = await OobSDKWrapper.confirmActivation();
      if (Either.isLeft(isActive)) {
        return Either.left({ oobSdkResponse: isActive.left });
      }
      if (isActive.right) {
        onActive();
        return undefined;
      }
      const check = await oobEnrollment.checkOobInfo();
      if (Either.isLeft(check)) {
        return isCustomerThere(check) ? Either.left(new TechnicalError(ErrorCode.OTHERS)) : undefined;
      }
      const reason = check.right.donnees?.unavailibility_reason;
      if (reason && reason !== ErrorCode.UNAVAILIBILITY_REASON_OOB_NON_ENROLE) {
        return Either.left({ unavailibilityReason: reason });
      }
      if (!isMounted.current) {
        // The customer has left, and may have activated the phone since. A new activation would replace that one.
        return undefined;
      }
      const oobSdkResponse = await answerOf(OobSDKWrapper.initActivation());
      return oobSdkResponse.sdkReturnCode === OobSdkReturnCode.OK
        ? Either.right({ oobSdkResponse })
        : Either.left({ oobSdkResponse });
    };
    const started = start();
    setState(RemoteData.pending(started));
    void started.then((outcome) => setState(outcome ? RemoteData.fromEither(outcome) : RemoteData.initial()));
  }, [isMounted, oobEnrollment, onActive]);

  return tuple(state, run);
};

/** Returns the code whose message explains to the customer why the activation didn't start. */
export const toErrorCode = (refused: Refused): string => {
  if (refused instanceof TechnicalError) {
    return ErrorCode.OTHERS;
  }
  return 'unavailibilityReason' in refused
    ? refused.unavailibilityReason
    : refused.oobSdkResponse.sdkReturnCode;
};
