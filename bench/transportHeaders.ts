/** Headers without which the bank refuses a request. The application's own transport adds them. */
export const transportHeaders = {
  Accept: 'application/json',
  'Accept-Language': 'fr',
  'X-Requested-With': 'XMLHttpRequest',
};
