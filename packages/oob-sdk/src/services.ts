import type { ServerAnswer, ServiceBuilder } from '@zq/core';

export type OobCheckQuery = { a50_moyen: 'oob' };

export type OobCheckAnswer = ServerAnswer<{
  /** Phone number that receives the customer's codes by SMS. */
  ts?: string | null;
  /** Reason for which the customer can't activate a phone. Missing if they can. */
  unavailibility_reason?: string | null;
} | null>;

export const oobCheck = (serviceBuilder: ServiceBuilder) =>
  serviceBuilder.build<OobCheckQuery, OobCheckAnswer>({
    method: 'POST',
    endpoint: '/sec/oob_check.json',
    handleFetchUIErrors: false,
  });

export type ActivationCodeRequest = {
  n10_id_sse: string;
  a50_nom_du_terminal: string;
  /** Lets the phone read the code in the SMS. */
  autofill_google_hash?: string;
};

/** `jeton_ca` is the token that the SDK needs in addition to the code. */
export type ActivationCodeAnswer = ServerAnswer<{ jeton_ca?: string | null } | null>;

const requestCode = (endpoint: string, handleFetchUIErrors: boolean) => (serviceBuilder: ServiceBuilder) =>
  serviceBuilder.build<ActivationCodeRequest, ActivationCodeAnswer>({
    method: 'POST',
    endpoint,
    handleFetchUIErrors,
  });

/** Requests an activation code by SMS. */
export const sendCA = requestCode('/sec/oob_request_enrolment.json', false);
/**
 * Requests another activation code. If this fails, the transport shows the error, because the screen doesn't.
 */
export const reSendCA = requestCode('/sec/oob_request_enrolment_again.json', true);
