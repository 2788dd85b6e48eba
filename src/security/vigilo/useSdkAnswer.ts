import { Either, RemoteData } from '@zq/core';
import { OobSdkReturnCode, OobSdkReturnLabel, type OOBSDKResponse } from '@zq/oob-sdk';
import { crashlytics } from '@zq/platform';
import { useState } from 'react';

const BROKEN: OOBSDKResponse = {
  sdkReturnCode: OobSdkReturnCode.ERROR_TECHNICAL,
  sdkReturnLabel: OobSdkReturnLabel.ERROR_TECHNICAL,
};

/**
 * Waits for an answer of the SDK. If the call throws, returns a technical error instead, so that the customer
 * reads a message and nothing waits for ever.
 */
export const answerOf = (call: Promise<OOBSDKResponse>): Promise<OOBSDKResponse> =>
  call.catch((error: Error) => {
    crashlytics.recordError(error, 'vigilo#answerOf');
    return BROKEN;
  });

type Ask<A, E> = () => Promise<Either<E, A>>;

/**
 * Returns `{ data, load, drop, reset }` for what one screen asks the SDK. Only the newest answer counts, and
 * none after `drop` or `reset`.
 */
export const useSdkAnswer = <A, E = OOBSDKResponse>() => {
  const [data, setData] = useState<RemoteData<A, E | OOBSDKResponse>>(RemoteData.initial);
  const [{ load, drop, reset }] = useState(() => {
    let newest: Promise<unknown> | undefined;
    const drop = () => {
      newest = undefined;
    };
    return {
      load: async (ask: Ask<A, E>): Promise<void> => {
        const asked = ask().catch((error: Error) => {
          crashlytics.recordError(error, 'vigilo#useSdkAnswer');
          return Either.left(BROKEN);
        });
        newest = asked;
        setData(RemoteData.pending(asked));
        const answer = await asked;
        if (newest === asked) {
          setData(RemoteData.fromEither<E | OOBSDKResponse, A>(answer));
        }
      },
      drop,
      reset: () => {
        drop();
        setData(RemoteData.initial());
      },
    };
  });
  return { data, load, drop, reset };
};
