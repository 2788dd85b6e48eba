/** Returns "06 12 34 56 78" for "0612345678". A number that the bank has masked or spaced stays as it is. */
export const formatPhoneNumber = (phoneNumber?: string | null): string =>
  (phoneNumber ?? '').replace(/(\w{2})(\w{2})(\w{2})(\w{2})(\w{2})/, '$1 $2 $3 $4 $5');
