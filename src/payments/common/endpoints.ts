import { FORM_CONTENT_TYPE } from '@zq/core';

export const get = (endpoint: string) => ({ method: 'GET', endpoint }) as const;
export const post = (endpoint: string) =>
  ({ method: 'POST', endpoint, contentType: FORM_CONTENT_TYPE }) as const;
/** POST that changes nothing at the bank. */
export const check = (endpoint: string) => ({ ...post(endpoint), isCheck: true }) as const;
/**
 * For a service whose screen shows the failure itself. The transport would stay silent if another order ended
 * meanwhile, and the customer would wait for nothing.
 */
export const SHOWN_BY_SCREEN = { handleFetchUIErrors: false } as const;
