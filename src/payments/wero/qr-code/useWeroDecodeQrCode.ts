import { useFocusDataStore } from '@zq/core';
import { useStores } from '@/shared/store/access';

/** Returns `[data, refresh]` for the content of a QR code. */
export const useWeroDecodeQrCode = (an200_url: string) =>
  useFocusDataStore(useStores().weroDecodeQrCodeDataStore, ({ donnees }) => donnees, { an200_url });
