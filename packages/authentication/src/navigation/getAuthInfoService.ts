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
 * Builds the service that asks whether the customer has reached an authentication level. By default, the
 * customer signs in during the call if they haven't reached it. With a `fetch` that bypasses the
 * interceptors, the answer contains the bank's demand instead.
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

/** Turns a refusal with the bank's demand into an answer, for callers that only want to know the level. */
const takeDemandForAnswer = (result: TransportResult): TransportResult =>
  Option.isSome(result) && Either.isLeft(result.value) && result.value.left.chgtnivauth
    ? Option.some(Either.right(result.value.left))
    : result;
