import { FORM_CONTENT_TYPE, type ServerAnswer, type ServiceBuilder } from '@zq/core';
import type { BiometricTokenBlock } from '@/security/authentication/biometric/BiometricApi';
import type { ActionLevel, SignedParams } from '@/security/signature/signing';

/** Device and method for which the customer agrees to sign in by biometrics. */
export type ConsentQuery = {
  oob_terminal: string;
  bio_method_str: string;
  /** Date like "05/03/2026". */
  enrolment_date: string;
  bio_hash_database: string | null;
};

/** Transaction that the customer signs to prove their consent. */
export type ConsentTransaction = { b64_jeton_transaction: string; sign_level: ActionLevel };

export type ConsentProof = {
  pdc?: { status: string; token?: string | null } | null;
  bio?: BiometricTokenBlock | null;
};

const post = (endpoint: string) => ({ method: 'POST', endpoint, contentType: FORM_CONTENT_TYPE }) as const;

export const buildPdcTrans = (serviceBuilder: ServiceBuilder) =>
  serviceBuilder.build<ConsentQuery, ServerAnswer<ConsentTransaction>>(post('/sec/pdctrans.json'));

export const buildPdcSign = (serviceBuilder: ServiceBuilder) =>
  serviceBuilder.build<SignedParams & ConsentQuery, ServerAnswer<ConsentProof | null>>(
    post('/sec/pdcsign.json'),
  );
