import { useFocusDataStore } from '@zq/core';
import { useStores } from '@/shared/store/access';

/** [what the text of a code says, ask anew]. */
export const useWeroDecodeQrCode = (an200_url: string) =>
  useFocusDataStore(useStores().weroDecodeQrCodeDataStore, ({ donnees }) => donnees, { an200_url });
