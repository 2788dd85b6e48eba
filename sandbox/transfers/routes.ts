import { bankRoutes, signedIn } from '../bankRoutes';
import { failure, success } from '../envelope';
import { readForm } from '../readForm';
import type { Customer } from '../world/Customer';
import { addDays, addMonths, toFrenchDay } from '../world/days';
import type { World } from '../world/World';
import { checkTransfer } from './checkTransfer';
import { outsideParties, ownParties } from './parties';
import { EXPIRED, saveOrder } from './saveOrder';
import { newId } from './Transfers';
import { nextWorkingDay } from './workingDays';

const DATA = '/icd/vupri/data';

/** Services of the transfer wizard, from the choice of the accounts to the signed order. */
export const transferRoutes = bankRoutes()
  .get(`${DATA}/vupri-liste-comptes.json`, signedIn, (c) =>
    c.json(success(toAccounts(c.var.world, c.var.session.customer))),
  )
  .get(`${DATA}/get-reference-vop-authsec.json`, signedIn, (c) => {
    const { world, session } = c.var;
    const parties = [
      ...ownParties(session.customer, world.today),
      ...outsideParties(world, session.customer),
    ];
    const isKnown = parties.some(({ id }) => id === c.req.query('b64e200_idAccount'));
    return c.json(isKnown ? success({ id: newId() }) : failure('err_is'));
  })
  .get(`${DATA}/vupri-reachabilities.json`, signedIn, (c) => {
    const { world, session } = c.var;
    const named = world.beneficiaries
      .of(session.customer)
      .filter(({ bic }) => bic === c.req.query('an200_bicBeneficiaire'));
    return c.json(success({ atteignable: named.every(({ isReachable }) => isReachable) }));
  })
  .post(`${DATA}/vupri-check.json`, signedIn, async (c) =>
    c.json(checkTransfer(c.var.world, c.var.session.customer, await readForm(c.req))),
  )
  .get(`${DATA}/vupri-generate-token.json`, signedIn, (c) => {
    const { world, session } = c.var;
    const order = world.transfers.find(session.customer, c.req.query('b64e200_idVirement'));
    if (!order?.operation) {
      return c.json(EXPIRED);
    }
    order.token = world.signatures.prepare(session.customer, order.operation);
    return c.json(success({ jeton: order.token, niveauSensibiliteSignature: 'TRES_SENSIBLE' }));
  })
  .post(`${DATA}/vupri-save.json`, signedIn, async (c) => {
    const { world, session } = c.var;
    return c.json(saveOrder(world, session.customer, await readForm(c.req)));
  });

const toAccounts = (world: World, customer: Customer) => {
  const { today } = world;
  const own = ownParties(customer, today);
  const payees = [...own, ...outsideParties(world, customer)];
  return {
    sctIsAuthorized: true,
    instantPaymentIsAuthorized: true,
    viperIsAuthorized: true,
    vopDisabled: false,
    elligibleIP: true,
    viperData: {
      available: true,
      premiereDateDebutPossible: toFrenchDay(nextWorkingDay(addDays(today, 1))),
      derniereDateDebutPossible: toFrenchDay(addMonths(today, 12)),
    },
    listeEmetteursBeneficiaires: {
      premiereDateExecutionPossible: toFrenchDay(today),
      derniereDateExecutionPossible: toFrenchDay(addMonths(today, 12)),
      // With a single account and no beneficiary, there is nobody to pay, so no account is offered as payer.
      listeDetailEmetteurs: payees.length > 1 ? own.map(({ record }) => record) : [],
      listeDetailBeneficiaires: payees.map(({ record }) => record),
    },
    ...customer.transferTerms,
  };
};
