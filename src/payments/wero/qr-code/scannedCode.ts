import { toDecimal } from '@zq/components';
import type { DecodedCode, WeroPerson } from '../services/records';

/**
 * Reason for a scan. SCAN: outside a tunnel, so the customer then chooses what to do. The other two: to name
 * the payee or the payer in a tunnel.
 */
export type ScanUseCase = 'SCAN' | 'SCAN_ON_TRANSFER' | 'SCAN_ON_REQUEST';

/** Returns the amount in euros. Null if the QR code has no valid amount. The payer then types one. */
export const readAmount = ({ amount }: Pick<DecodedCode, 'amount'>): number | null => {
  const hundredths = /^\d+$/.test(amount ?? '') ? Number(amount) : 0;
  return hundredths > 0 ? toDecimal(hundredths, 2) : null;
};

/** True if the QR code asks for euros, the only currency of the payments, or names no currency. */
export const isPayable = ({ currency }: Pick<DecodedCode, 'currency'>): boolean =>
  !currency || currency === 'EUR';

export const toPerson = ({ displayName, shareId }: DecodedCode): WeroPerson => ({
  displayName: displayName ?? '',
  shareId,
  isContactFromWero: false,
});
