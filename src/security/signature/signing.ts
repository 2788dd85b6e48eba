import type { Either } from '@zq/core';

/** Sensitivity of an operation. Some services of the bank send the names, others and its pages the values. */
export const ActionLevel = { NORMAL: '50', SENSIBLE: '100', TRES_SENSIBLE: '200' } as const;
export type ActionLevel = (typeof ActionLevel)[keyof typeof ActionLevel];

/** VK: secret code. OOB: approval on a registered phone. CSAT: code sent by SMS. */
export type SignatureProcedure = 'VK' | 'OOB' | 'CSAT';

/** Operation to sign. Pages of the bank send it with the same field names. */
export type SignRequest = {
  action_level: ActionLevel;
  /** Transaction token, if the operation has one. */
  b64_jeton_transaction?: string;
  /** Name of the operation, shown above the keys if there is no `texte`. */
  titre?: string;
  /** HTML page that describes the operation above the keys. */
  texte?: string;
  /** Path that goes before the paths of the signature's services. */
  sas_prefix?: string;
};

export type VkSignedParams = { codsec: readonly string[]; cryptocvcs: string; vk_op: 'sign' };
export type OobSignedParams = { n10_id_transaction: string; b64_jeton_transaction: string; oob_op: 'sign' };
export type CsaSignedParams = { code: string; context: string; csa_op: 'sign' };

/** Fields that prove the signature. A signed request must include all of them. */
export type SignedParams = VkSignedParams | OobSignedParams | CsaSignedParams;

/**
 * Signed fields, or the reason of a failure. Undefined if the customer gave up or has
 * already read the reason.
 */
export type SignatureOutcome = Either<{ reason: string }, SignedParams> | undefined;
