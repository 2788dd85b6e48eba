import { useFocusDataStore } from '@zq/core';
import { ZQDeviceInfo } from '@zq/platform';
import { useStores } from '@/shared/store/access';
import { useDeviceId } from '../useDeviceId';

/** [the codes by which others find the customer, ask anew]. */
export const useWeroListQrCode = () => {
  const deviceId = useDeviceId();
  return useFocusDataStore(
    useStores().weroListQrCodeDataStore,
    ({ donnees }) => donnees,
    { an200_idDevice: deviceId ?? '', cl200_idApp: ZQDeviceInfo.APP_ID },
    deviceId !== null,
  );
};
