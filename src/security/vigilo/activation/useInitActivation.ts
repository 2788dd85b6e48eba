import { Either, RemoteData, TechnicalError, tuple } from '@zq/core';
import { ErrorCode, OobSDKWrapper, OobSdkReturnCode, type OOBSDKResponse } from '@zq/oob-sdk';
import { useCallback, useState } from 'react';
import { useStores } from '@/shared/store/access';
import { answerOf } from '../useSdkAnswer';

type Started = { oobSdkResponse: OOBSDKResponse };
type Refused = TechnicalError | { unavailibilityReason: string } | Started;

/** [how the start of an activation went, start it]. */
export const useInitActivation = () => {
  const { oobEnrollment } = useStores();
  const [state, setState] = useState<RemoteData<Started, Refused>>(RemoteData.initial);

  const run = useCallback(() => {
    const start = async (): Promise<Either<Refused, Started>> => {
      const check = await oobEnrollment.checkOobInfo();
      if (Either.isLeft(check)) {
        return Either.left(new TechnicalError(ErrorCode.OTHERS));
      }
      const reason = check.right.donnees?.unavailibility_reason;
      if (reason && reason !== ErrorCode.UNAVAILIBILITY_REASON_OOB_NON_ENROLE) {
        return Either.left({ unavailibilityReason: reason });
      }
      const oobSdkResponse = await answerOf(OobSDKWrapper.initActivation());
      return oobSdkResponse.sdkReturnCode === OobSdkReturnCode.OK
        ? Either.right({ oobSdkResponse })
        : Either.left({ oobSdkResponse });
    };
    const started = start();
    setState(RemoteData.pending(started));
    void started.then((outcome) => setState(RemoteData.fromEither(outcome)));
  }, [oobEnrollment]);

  return tuple(state, run);
};

/** What the customer is told of a start that went wrong. */
export const toErrorCode = (refused: Refused): string => {
  if (refused instanceof TechnicalError) {
    return ErrorCode.OTHERS;
  }
  return 'unavailibilityReason' in refused
    ? refused.unavailibilityReason
    : refused.oobSdkResponse.sdkReturnCode;
};
