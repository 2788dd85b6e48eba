import { useFocusDataStore } from '@zq/core';
import { ZQDeviceInfo } from '@zq/platform';
import { useStores } from '@/shared/store/access';
import { useDeviceId } from '../useDeviceId';

/** Returns `[data, refresh]` for the QR code of a request. `refresh` makes another code. */
export const useWeroGeneratingQrCode = (idEpiMoyenPaiement: string, amount: string) => {
  const deviceId = useDeviceId();
  return useFocusDataStore(
    useStores().weroGeneratingQrCodeDataStore,
    ({ donnees }) => donnees,
    {
      cl200_appId: ZQDeviceInfo.APP_ID,
      cl200_paymentMeansId: idEpiMoyenPaiement,
      cl200_deviceId: deviceId ?? '',
      an200_montant: amount,
    },
    deviceId !== null,
  );
};
