import { Either, getDeviceUniqueId, createSessionCheck } from '@zq/core';
import { ZQDeviceInfo } from '@zq/platform';
import { followOrder } from '@/payments/common/followOrder';
import { Routes } from '@/shared/navigation/routes';
import { useStores } from '@/shared/store/access';
import type { RequestAccount, WeroMessage, WeroPerson } from '../services/records';
import { weroRequestPaymentService } from '../services/services';
import { tunnelOrder } from '../tunnelOrder';
import { openTunnelSuccess, reloadOperations } from '../tunnelStack';

type MoneyRequest = {
  receiver: RequestAccount;
  payer: WeroPerson;
  amount: string;
  weroMessage: WeroMessage | null;
};

/** Returns `[ask, isRunning]`. `ask` sends a request of money, and then opens the page for its outcome. */
export const useWeroRequestPayment = () => {
  const { resetAfterSettingsWero, weroGetPlafondDemandeDataStore, weroRequestStore: store } = useStores();

  const ask = ({ receiver, payer, amount, weroMessage }: MoneyRequest) =>
    store.sending.run(async () => {
      const isCustomerThere = createSessionCheck();
      const order = tunnelOrder(store, 'demande', Routes.WeroSummaryRequest);
      const answer = await weroRequestPaymentService({
        an200_montant: amount,
        an200_title: weroMessage?.reaction,
        an200_message: weroMessage?.motif,
        an200_idCompte: receiver.idCompte,
        // Undefined leaves the field out. Null would be sent as an empty field.
        an200_payerShareId: payer.shareId || undefined,
        an200_proxyValue: payer.proxyValue,
        an200_deviceId: await getDeviceUniqueId(),
        an200_appId: ZQDeviceInfo.APP_ID,
      });
      if (!isCustomerThere(answer)) {
        return;
      }
      weroGetPlafondDemandeDataStore.clear();
      if (Either.isLeft(answer)) {
        // The account may have been taken out of Wero on another phone.
        resetAfterSettingsWero();
      }
      reloadOperations();
      followOrder(answer, {
        ...order,
        participle: 'envoyée',
        done: ({ donnees }) => openTunnelSuccess(Routes.WeroRequestSuccess, donnees),
      });
    });

  return [ask, store.sending.isRunning] as const;
};
