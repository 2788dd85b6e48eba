import type { Either } from '@zq/core';

/** How sensitive an operation is. The bank names the members, and pages of the bank send the values. */
export const ActionLevel = { NORMAL: '50', SENSIBLE: '100', TRES_SENSIBLE: '200' } as const;
export type ActionLevel = (typeof ActionLevel)[keyof typeof ActionLevel];

/** By the secret code, by an approval on a registered phone, or by a code that comes by SMS. */
export type SignatureProcedure = 'VK' | 'OOB' | 'CSAT';

/** What is to be signed, under the names that pages of the bank use. */
export type SignRequest = {
  action_level: ActionLevel;
  /** Transaction token of the operation, for those that have one. */
  b64_jeton_transaction?: string;
  /** Names the operation above the keys, unless `texte` describes it in HTML. */
  titre?: string;
  texte?: string;
  /** Put before the paths of the signature's services: a path itself. */
  sas_prefix?: string;
};

export type VkSignedParams = { codsec: readonly string[]; cryptocvcs: string; vk_op: 'sign' };
export type OobSignedParams = { n10_id_transaction: string; b64_jeton_transaction: string; oob_op: 'sign' };
export type CsaSignedParams = { code: string; context: string; csa_op: 'sign' };

/** The fields that make a request a signed one: all of them go with it. */
export type SignedParams = VkSignedParams | OobSignedParams | CsaSignedParams;

/** Nothing when the customer gave up, or has already been told why it failed. */
export type SignatureOutcome = Either<{ reason: string }, SignedParams> | undefined;
