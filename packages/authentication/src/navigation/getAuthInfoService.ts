import {
  Either,
  Option,
  RequestFlag,
  type EndpointDescriptor,
  type ServerAnswer,
  type ServiceBuilder,
  type TransportResult,
} from '@zq/core';

const { NORMAL_REQUEST, REPLAY_AFTER_AUTH_SUCCESS, ANY_CUSTOMER } = RequestFlag;

type LevelQuery = { niv_authent: string };

/**
 * Asks the bank whether the customer has reached an authentication level. Through the ordinary transport the missing
 * step is made inside the call; a `fetch` without interceptors gives the bank's demand in the answer instead.
 */
export const buildGetAuthInfoService =
  (serviceBuilder: ServiceBuilder, fetch?: EndpointDescriptor['fetch']) =>
  (query: LevelQuery, { urlPrefix = '', signal }: { urlPrefix?: string; signal?: AbortSignal } = {}) =>
    serviceBuilder.build<LevelQuery, ServerAnswer>({
      method: 'GET',
      endpoint: `${urlPrefix}/sec/auth_info.json`,
      requestFlags: NORMAL_REQUEST | REPLAY_AFTER_AUTH_SUCCESS | ANY_CUSTOMER,
      fetch: fetch && (async (request) => takeDemandForAnswer(await fetch(request))),
    })(query, { signal });

/** The bank refuses with its demand, but to whoever only wants to know the level that is an answer like another. */
const takeDemandForAnswer = (result: TransportResult): TransportResult =>
  Option.isSome(result) && Either.isLeft(result.value) && result.value.left.chgtnivauth
    ? Option.some(Either.right(result.value.left))
    : result;
