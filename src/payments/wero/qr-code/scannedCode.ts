import { toDecimal } from '@zq/components';
import type { DecodedCode, WeroPerson } from '../services/records';

/** How a code came to be scanned: on its own, or to name the person in one of the tunnels. */
export type ScanUseCase = 'SCAN' | 'SCAN_ON_TRANSFER' | 'SCAN_ON_REQUEST';

/** In euros; null when the code leaves the amount to whoever pays. */
export const readAmount = ({ amount }: Pick<DecodedCode, 'amount'>): number | null => {
  const hundredths = /^\d+$/.test(amount ?? '') ? Number(amount) : 0;
  return hundredths > 0 ? toDecimal(hundredths, 2) : null;
};

/** Every payment goes out in euros. */
export const isPayable = ({ currency }: Pick<DecodedCode, 'currency'>): boolean =>
  !currency || currency === 'EUR';

export const toPerson = ({ displayName, shareId }: DecodedCode): WeroPerson => ({
  displayName: displayName ?? '',
  shareId,
  isContactFromWero: false,
});
