import type { ServerAnswer, ServiceBuilder } from '@zq/core';

/** Gives the secured identifier under which an installation is enrolled for push: what follows the first "@". */
export const secureTokenService = (serviceBuilder: ServiceBuilder) =>
  serviceBuilder.build<{ a50_installId: string }, ServerAnswer<{ token: string }>>({
    method: 'GET',
    endpoint: '/abm/peps/v2/peps_securedCustomId.json',
  });
