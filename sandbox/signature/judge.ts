import { refusalOfCode } from '../authentication/secretCode';
import { failure } from '../envelope';
import type { Customer } from '../world/Customer';
import type { World } from '../world/World';
import { PROCEDURES, type Procedure } from './Signatures';

type Failure = ReturnType<typeof failure>;

type SignedOperation = {
  /** Transaction token, if the operation has one. */
  token?: string;
  /** Sensitivity of the operation: 50, 100 or 200. */
  level?: number;
};

/**
 * Returns the answer to a request that isn't signed as its operation requires, or undefined if it is. Every
 * service with signed fields calls this once. The signature is then used up, even if the operation fails.
 */
export const refusalOfSignature = (
  world: World,
  customer: Customer,
  form: URLSearchParams,
  { token = '', level = 50 }: SignedOperation = {},
): Failure | undefined => {
  const procedure = procedureOf(form);
  const isStrongEnough =
    procedure !== undefined &&
    PROCEDURES.indexOf(procedure) >= PROCEDURES.indexOf(world.signatures.procedureFor(customer, level));
  return isStrongEnough ? judges[procedure](world, customer, form, token) : INVALID;
};

/** Does the same for a secret code only, which pages of the bank can request. */
export const refusalOfSignedCode = (
  world: World,
  customer: Customer,
  form: URLSearchParams,
): Failure | undefined => {
  const raison = refusalOfCode(world, customer, form);
  return raison && REFUSALS[raison];
};

const INVALID = failure('signature_invalide', {
  action: 'La signature de votre opération n’est plus valide. Veuillez la renouveler.',
});

const REFUSALS = {
  err_timeout_cv: INVALID,
  echec_authent: failure('mauvais_code_secret', { action: 'Saisie incorrecte, veuillez réessayer.' }),
  max_attempt_reached: failure('code_secret_bloque', {
    action: 'Votre code secret est bloqué après trois saisies incorrectes.',
  }),
};

const procedureOf = (form: URLSearchParams): Procedure | undefined => {
  const operations = { VK: 'vk_op', CSAT: 'csa_op', OOB: 'oob_op' };
  return PROCEDURES.find((procedure) => form.get(operations[procedure]) === 'sign');
};

type Judge = (world: World, customer: Customer, form: URLSearchParams, token: string) => Failure | undefined;

const judges: Record<Procedure, Judge> = {
  VK: refusalOfSignedCode,
  CSAT: ({ signatures }, customer, form, token) =>
    form.get('context') === token && signatures.useCode(customer, token, form.get('code') ?? '')
      ? undefined
      : INVALID,
  OOB: (world, customer, form, token) =>
    form.get('b64_jeton_transaction') === token &&
    world.signatures.useApproval(world, customer, token, form.get('n10_id_transaction') ?? '')
      ? undefined
      : INVALID,
};
