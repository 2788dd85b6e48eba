import { FORM_CONTENT_TYPE } from '@zq/core';

export const get = (endpoint: string) => ({ method: 'GET', endpoint }) as const;
export const post = (endpoint: string) =>
  ({ method: 'POST', endpoint, contentType: FORM_CONTENT_TYPE }) as const;

/**
 * For checks and tokens: without its data an answer leads nowhere, and counts as failed. Never for what moves money, of
 * which such an answer would say that it was refused.
 */
export const WITH_DATA = { lists: { donnees: {} } } as const;
