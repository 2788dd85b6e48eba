import { RequestFlag, type ServerAnswer, type ServiceBuilder } from '@zq/core';

/**
 * Builds the service that returns a secured identifier for this installation. The part after the
 * first "@" is needed to enrol customers for pushes. A failure shows no message, because customers
 * don't notice the enrolment.
 */
export const secureTokenService = (serviceBuilder: ServiceBuilder) =>
  serviceBuilder.build<{ a50_installId: string }, ServerAnswer<{ token: string }>>({
    method: 'GET',
    endpoint: '/abm/peps/v2/peps_securedCustomId.json',
    requestFlags: RequestFlag.UNASKED,
    handleFetchUIErrors: false,
  });
