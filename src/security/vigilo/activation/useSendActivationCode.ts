import { getAndroidAppHash } from '@zq/authentication-csa';
import { Either, RemoteData, tuple, useSDKContext } from '@zq/core';
import { reSendCA, sendCA, type ActivationCodeAnswer } from '@zq/oob-sdk';
import { useCallback, useState } from 'react';
import { remoteConfig } from '@/shared/remote-config';
import { useStores } from '@/shared/store/access';

/** [the latest request, have the bank send a code by SMS: true when it has]. */
export const useSendActivationCode = () => {
  const { serviceBuilder } = useSDKContext();
  const { oobEnrollment } = useStores();
  const [state, setState] = useState<RemoteData<ActivationCodeAnswer>>(RemoteData.initial);

  const send = useCallback(
    async (resend: boolean): Promise<boolean> => {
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
      if (Either.isRight(outcome)) {
        oobEnrollment.setJetonCA(outcome.right.donnees?.jeton_ca ?? '');
      }
      setState(RemoteData.fromEither(outcome));
      return Either.isRight(outcome);
    },
    [oobEnrollment, serviceBuilder],
  );

  return tuple(state, send);
};
