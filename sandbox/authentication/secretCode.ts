import type { Customer } from '../world/Customer';
import type { World } from '../world/World';

const MOST_WRONG_CODES = 3;

/**
 * Returns the reason why a secret code is refused, or undefined if it is right. Three wrong codes in a row
 * block the customer's access.
 */
export const refusalOfCode = (
  { keypads }: World,
  customer: Customer,
  form: URLSearchParams,
): 'err_timeout_cv' | 'echec_authent' | 'max_attempt_reached' | undefined => {
  const code = keypads.read(form.get('cryptocvcs') ?? '', (form.get('codsec') ?? '').split(','));
  return code === undefined ? 'err_timeout_cv' : refusalOfDigits(customer, code);
};

export const refusalOfDigits = (customer: Customer, digits: string) => {
  if (customer.wrongCodes >= MOST_WRONG_CODES) {
    return 'max_attempt_reached';
  }
  if (digits !== customer.secretCode) {
    customer.wrongCodes++;
    return customer.wrongCodes < MOST_WRONG_CODES ? 'echec_authent' : 'max_attempt_reached';
  }
  customer.wrongCodes = 0;
  return undefined;
};
