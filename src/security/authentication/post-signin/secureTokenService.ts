import type { ServerAnswer, ServiceBuilder } from '@zq/core';

/**
 * Returns the secured identifier under which an installation is enrolled for pushes: what follows the first "@". Customers
 * hear nothing of the enrolment, nor of its failure.
 */
export const secureTokenService = (serviceBuilder: ServiceBuilder) =>
  serviceBuilder.build<{ a50_installId: string }, ServerAnswer<{ token: string }>>({
    method: 'GET',
    endpoint: '/abm/peps/v2/peps_securedCustomId.json',
    handleFetchUIErrors: false,
  });
