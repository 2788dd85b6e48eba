import type { EndpointDescriptor, ServerAnswer, ServiceBuilder } from '@zq/core';

type LevelQuery = { niv_authent: string };

/**
 * Asks the bank whether the customer has reached an authentication level. Through the ordinary transport the missing
 * step is made inside the call; a `fetch` without interceptors gives the bank's demand in the answer instead.
 */
export const buildGetAuthInfoService =
  (serviceBuilder: ServiceBuilder, fetch?: EndpointDescriptor['fetch']) =>
  (query: LevelQuery, { urlPrefix = '' }: { urlPrefix?: string } = {}) =>
    serviceBuilder.build<LevelQuery, ServerAnswer>({
      method: 'GET',
      endpoint: `${urlPrefix}/sec/auth_info.json`,
      fetch,
    })(query);
