import { FORM_CONTENT_TYPE } from '@zq/core';

export const get = (endpoint: string) => ({ method: 'GET', endpoint }) as const;
export const post = (endpoint: string) =>
  ({ method: 'POST', endpoint, contentType: FORM_CONTENT_TYPE }) as const;
