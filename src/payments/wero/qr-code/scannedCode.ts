import { toDecimal } from '@zq/components';
import type { DecodedCode, WeroPerson } from '../services/records';

/**
 * Reason for a scan. SCAN: only to see the code. The other two: to name the payee or the payer in a tunnel.
 */
export type ScanUseCase = 'SCAN' | 'SCAN_ON_TRANSFER' | 'SCAN_ON_REQUEST';

/** Returns the amount in euros, or null if the QR code leaves the amount to the payer. */
export const readAmount = ({ amount }: Pick<DecodedCode, 'amount'>): number | null => {
  const hundredths = /^\d+$/.test(amount ?? '') ? Number(amount) : 0;
  return hundredths > 0 ? toDecimal(hundredths, 2) : null;
};

/** True if the QR code asks for euros, the only currency of the payments. */
export const isPayable = ({ currency }: Pick<DecodedCode, 'currency'>): boolean =>
  !currency || currency === 'EUR';

export const toPerson = ({ displayName, shareId }: DecodedCode): WeroPerson => ({
  displayName: displayName ?? '',
  shareId,
  isContactFromWero: false,
});
