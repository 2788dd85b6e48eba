import { showErrorModal } from '@zq/components';
import { checkOneOfTheseRights } from '@/payments/common/navigation';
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
