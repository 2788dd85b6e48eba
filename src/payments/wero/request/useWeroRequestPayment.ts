import { Either, rememberCustomer } from '@zq/core';
import { ZQDeviceInfo, getUniqueId } from '@zq/platform';
import { compareStructural } from 'mobx';
import { Routes } from '@/shared/navigation/routes';
import { useIsAtStep } from '@/shared/presence/useIsAtStep';
import { useStores } from '@/shared/store/access';
import { followSent } from '../components/followSent';
import type { RequestAccount, WeroMessage, WeroPerson } from '../services/records';
import { weroRequestPaymentService } from '../services/services';

type MoneyRequest = {
  receiver: RequestAccount;
  payer: WeroPerson;
  amount: string;
  weroMessage: WeroMessage | null;
};

/** [ask, whether a request is under way]: asks the payer once, and leads on to what became of it. */
export const useWeroRequestPayment = () => {
  const { weroRequestStore: store } = useStores();
  const isAtStep = useIsAtStep();

  const ask = ({ receiver, payer, amount, weroMessage }: MoneyRequest) =>
    store.sending.run(async () => {
      const isCustomerThere = rememberCustomer();
      const isAsSent = () => {
        const now = [store.beneficiary, store.transmitter, store.amount, store.weroMessage];
        return compareStructural(now, [receiver, payer, amount, weroMessage]);
      };
      const answer = await weroRequestPaymentService({
        an200_montant: amount,
        an200_title: weroMessage?.reaction,
        an200_message: weroMessage?.motif,
        an200_idCompte: receiver.idCompte,
        an200_payerShareId: payer.shareId,
        an200_proxyValue: payer.proxyValue,
        an200_deviceId: await getUniqueId(),
        an200_appId: ZQDeviceInfo.APP_ID,
      });
      if (!isCustomerThere(answer)) {
        return;
      }
      followSent(Either.isRight(answer) ? Either.right(answer.right.donnees) : answer, {
        tunnel: store,
        name: `Votre demande de ${amount.replace('.', ',')} € à ${payer.displayName}`,
        participle: 'envoyée',
        isHeld: isAsSent,
        isAtStep,
        success: Routes.WeroRequestSuccess,
      });
    });

  return [ask, store.sending.isRunning] as const;
};
