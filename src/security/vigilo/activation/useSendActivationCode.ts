import { getAndroidAppHash } from '@zq/authentication-csa';
import { Either, RemoteData, createSessionCheck, tuple, useSDKContext } from '@zq/core';
import { reSendCA, sendCA, type ActivationCodeAnswer } from '@zq/oob-sdk';
import { useCallback, useRef, useState } from 'react';
import { remoteConfig } from '@/shared/remote-config';
import { useStores } from '@/shared/store/access';

/**
 * Returns `[state, send]`. `send` has the bank send a code by SMS, and returns whether it did. If the
 * customer gives up the sign-in that this needs, `send` returns undefined and the state stays as it was.
 */
export const useSendActivationCode = () => {
  const { serviceBuilder } = useSDKContext();
  const { oobEnrollment } = useStores();
  const [state, setState] = useState<RemoteData<ActivationCodeAnswer>>(RemoteData.initial);
  const settled = useRef(state);

  const send = useCallback(
    async (resend: boolean): Promise<boolean | undefined> => {
      const isCustomerThere = createSessionCheck();
      const request = (resend ? reSendCA : sendCA)(serviceBuilder);
      const hash = remoteConfig.getBoolean('autofill_otp_enabled')
        ? { autofill_google_hash: await getAndroidAppHash() }
        : undefined;
      const sent = request({
        n10_id_sse: oobEnrollment.idSSE,
        a50_nom_du_terminal: oobEnrollment.terminalName,
        ...hash,
      });
      setState(RemoteData.pending(sent));
      const outcome = await sent;
      if (!isCustomerThere(outcome)) {
        setState(settled.current);
        return undefined;
      }
      if (Either.isRight(outcome)) {
        oobEnrollment.setJetonCA(outcome.right.donnees?.jeton_ca ?? '');
      }
      settled.current = RemoteData.fromEither(outcome);
      setState(settled.current);
      return Either.isRight(outcome);
    },
    [oobEnrollment, serviceBuilder],
  );

  return tuple(state, send);
};
