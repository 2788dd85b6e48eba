import { useFocusDataStore } from '@zq/core';
import { ZQDeviceInfo } from '@zq/platform';
import { useStores } from '@/shared/store/access';
import { useDeviceId } from '../useDeviceId';

/** Returns `[data, refresh]` for the QR codes that others scan to find the customer. */
export const useWeroListQrCode = () => {
  const deviceId = useDeviceId();
  return useFocusDataStore(
    useStores().weroListQrCodeDataStore,
    ({ donnees }) => donnees,
    { an200_idDevice: deviceId ?? '', cl200_idApp: ZQDeviceInfo.APP_ID },
    deviceId !== null,
  );
};
