import { showErrorModal } from '@zq/components';
import { checkOneOfTheseRights } from '@/payments/common/navigation';
import { isOutsideSepa } from './isOutsideSepa';
import { MSG_ACCES_VIREMENT_KO } from './texts';

/** "VII" allows transfers, "VIE" those outside the SEPA zone, and "GRI" new beneficiaries. */
type Right = 'VII' | 'VIE' | 'GRI';

/** Returns true if the customer has a right. Otherwise, a message says that they can't use the function. */
export const requireRight = (right: Right): boolean =>
  checkOneOfTheseRights(right)((isAllowed) => {
    if (!isAllowed) {
      showErrorModal({ message: MSG_ACCES_VIREMENT_KO });
    }
    return isAllowed;
  });

/**
 * Returns true if the customer has the right to transfers with an account of this format. Otherwise, a message
 * says that they can't use the function.
 */
export const requireRightToPay = (format?: string | null): boolean =>
  requireRight(isOutsideSepa(format) ? 'VIE' : 'VII');
