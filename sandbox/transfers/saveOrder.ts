/*
 * Finds the prepared order, tests its token, then the signature, and only then runs its
 * `carryOut`.
 */
import { failure, success } from '../envelope';
import { refusalOfSignature } from '../signature/judge';
import type { Customer } from '../world/Customer';
import type { World } from '../world/World';

/** Carries out a checked order once, if the request has its token and a valid signature. */
export const saveOrder = (world: World, customer: Customer, form: URLSearchParams) => {
  const id = form.get('b64e200_idVirement') ?? '';
  const order = world.transfers.find(customer, id);
  // An order without an operation needs no token. A missing order also passes this line, hence the
  // separate test below. If no token was ever generated, `undefined` differs from the form's null
  // and the order is refused.
  const isItsToken = order?.operation === undefined || order.token === form.get('cl1000_jtn');
  if (!order || !isItsToken) {
    return EXPIRED;
  }
  const refusal = refusalOfSignature(world, customer, form, {
    token: order.token,
    level: form.get('an200_useAuthenticationFromService') === 'true' ? 200 : order.level,
  });
  if (refusal) {
    return refusal;
  }
  // Used up before it is carried out, so a repeated save no longer finds it. A refused signature
  // returns earlier and leaves it available.
  world.transfers.useUp(id);
  order.carryOut();
  return success({ idVirement: id });
};

export const EXPIRED = failure('err_funct_23506', {
  action: 'Votre demande a expiré. Veuillez la renouveler.',
});
