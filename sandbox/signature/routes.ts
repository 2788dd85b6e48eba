/*
 * Tells a signed-in customer how to sign an operation of a given level, and includes the services
 * for approvals by phone. Each `takes` declares the parameters of the route after it. GET reads
 * the level from the address and POST from the form, then both build their answer with `signInfo`.
 */
import { SAS } from '../authentication/answers';
import type { Session } from '../authentication/Sessions';
import { bankRoutes, signedIn } from '../bankRoutes';
import { success } from '../envelope';
import { readForm } from '../readForm';
import { bit, one, operationToken, optional } from '../requests/forms';
import type { World } from '../world/World';
import { signatureApprovalRoutes } from './approvalRoutes';

/** Services for signatures. Pages can also call them with a prefix in front of the address. */
export const signatureRoutes = bankRoutes()
  .route('/', signatureApprovalRoutes)
  .takes({ action_level: one('50', '100', '200') })
  .get('/sec/sign_info.json', signedIn, (c) => c.json(signInfo(c.var, c.req.query('action_level'))))
  .takes({
    action_level: one('50', '100', '200'),
    b64_jeton_transaction: optional(operationToken),
    n10_bool_tablette: bit,
  })
  .post('/sec/sign_info.json', signedIn, async (c) =>
    c.json(signInfo(c.var, (await readForm(c.req)).get('action_level'))),
  );

type SignedIn = { world: World; session: Session };

/**
 * Each call uses up one queued refusal, so asking again can give another answer. Unless a
 * procedure is forced or the customer needs a security code, level 50 gives VK, and 100 or 200
 * give OOB.
 */
const signInfo = ({ world, session: { customer } }: SignedIn, level?: string | null) =>
  success(
    {
      sign_proc: world.signatures.procedureFor(customer, Number(level)),
      unavailibility_reason: world.signatures.refusals.shift() ?? null,
      terminal: world.phones.activePhonesOf(customer).map(({ name }) => ({ nom: name })),
      ts: customer.securityPhone,
    },
    SAS,
  );
