import type { ServerAnswer, ServiceBuilder } from '@zq/core';

export type OobCheckQuery = { a50_moyen: 'oob' };

export type OobCheckAnswer = ServerAnswer<{
  /** The customer's security phone number. */
  ts?: string | null;
  /** Nothing when the customer may activate a phone. */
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

/** With the token that goes to the SDK together with the code. */
export type ActivationCodeAnswer = ServerAnswer<{ jeton_ca?: string | null } | null>;

const requestCode = (endpoint: string, handleFetchUIErrors: boolean) => (serviceBuilder: ServiceBuilder) =>
  serviceBuilder.build<ActivationCodeRequest, ActivationCodeAnswer>({
    method: 'POST',
    endpoint,
    handleFetchUIErrors,
  });

/** Has the bank send an activation code by SMS. */
export const sendCA = requestCode('/sec/oob_request_enrolment.json', false);
/** The same for another code: nobody but the transport tells the customer that it could not be asked for. */
export const reSendCA = requestCode('/sec/oob_request_enrolment_again.json', true);
