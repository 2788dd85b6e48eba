/*
 * Leads a customer through a transfer in separate requests: the possible payers and payees, the
 * check of the form, the token and the signed save. The rules given to `takes` and `takesSigned`
 * describe the fields of the route that follows them. `checkTransfer` and `saveOrder` make the
 * decisions for the check and the save. Between these requests the prepared order stays in
 * `world.transfers`, where the client refers to it by id. Changes prepared in permanentRoutes.ts
 * end in the same save service, but without the token step.
 */
import { bankRoutes, signedIn } from '../bankRoutes';
import { failure, success } from '../envelope';
import { readForm } from '../readForm';
import {
  amount,
  anything,
  base64,
  day,
  flag,
  matching,
  one,
  optional,
  orEmpty,
  text,
  token,
} from '../requests/forms';
import { inOrder, together, where } from '../requests/rules';
import type { Customer } from '../world/Customer';
import { addDays, addMonths, toFrenchDay } from '../world/days';
import type { World } from '../world/World';
import { checkTransfer } from './checkTransfer';
import { periodicity } from './orderRecords';
import { outsideParties, ownParties } from './parties';
import { EXPIRED, saveOrder } from './saveOrder';
import { newId } from './Transfers';
import { nextWorkingDay } from './workingDays';

const DATA = '/icd/vupri/data';

/**
 * Accepts eight or eleven capitals and digits: the last three are optional, but only as a group,
 * so nine or ten characters fail.
 */
const bic = matching(/^[A-Z\d]{8}([A-Z\d]{3})?$/, 'a BIC');

/** Services of the transfer wizard, from the choice of the accounts to the signed order. */
export const transferRoutes = bankRoutes()
  .takes({ an200_isBack: one('false') })
  .get(`${DATA}/vupri-liste-comptes.json`, signedIn, (c) =>
    c.json(success(toAccounts(c.var.world, c.var.session.customer))),
  )
  .takes({ b64e200_idAccount: base64 })
  .get(`${DATA}/get-reference-vop-authsec.json`, signedIn, (c) => {
    const { world, session } = c.var;
    // Both kinds of party count, so the id may be that of an own account or of a beneficiary.
    const parties = [
      ...ownParties(session.customer, world.today),
      ...outsideParties(world, session.customer),
    ];
    const isKnown = parties.some(({ id }) => id === c.req.query('b64e200_idAccount'));
    // The id is new on each request, even for the same account.
    return c.json(isKnown ? success({ id: newId() }) : failure('err_is'));
  })
  .takes({ an200_bicEmetteur: bic, an200_bicBeneficiaire: bic })
  .get(`${DATA}/vupri-reachabilities.json`, signedIn, (c) => {
    const { world, session } = c.var;
    // Several beneficiaries can share a BIC, so this may hold more than one.
    const named = world.beneficiaries
      .of(session.customer)
      .filter(({ bic }) => bic === c.req.query('an200_bicBeneficiaire'));
    // One unreachable beneficiary makes the whole BIC unreachable. `every` is true for an empty
    // list, so a BIC that none of the customer's beneficiaries has is reported as reachable.
    return c.json(success({ atteignable: named.every(({ isReachable }) => isReachable) }));
  })
  .takes(
    {
      b64e200_idCompteEmetteur: base64,
      b64e200_idCompteBeneficiaire: base64,
      cl200_nomBeneficiaire: anything,
      an200_montant: amount,
      cl200_devise: one('EUR'),
      dt10_dateExecution: day,
      cl500_motif: anything,
      cl500_reference: anything,
      an200_typeVirement: one('SCT', 'TRF', 'INS', 'FLV', 'DCS', 'PEP', 'SRD', 'PVS', 'PEA', 'VPR'),
      an200_vespa: flag,
      cl200_periodicite_viper: orEmpty(periodicity),
      cl200_date_debut_viper: orEmpty(day),
      cl200_date_fin_viper: orEmpty(day),
      an200_deviceID: text,
      an200_verificationOfPayeeID: anything,
      an200_deviceModel: text,
    },
    inOrder,
    where(
      ({ an200_vespa, cl200_periodicite_viper, cl200_date_debut_viper }) =>
        an200_vespa === 'false' || !!(cl200_periodicite_viper && cl200_date_debut_viper),
      'a permanent transfer only with `cl200_periodicite_viper` and `cl200_date_debut_viper`',
    ),
  )
  .post(`${DATA}/vupri-check.json`, signedIn, async (c) =>
    c.json(checkTransfer(c.var.world, c.var.session.customer, await readForm(c.req))),
  )
  .takes({ b64e200_idVirement: base64 })
  .get(`${DATA}/vupri-generate-token.json`, signedIn, (c) => {
    const { world, session } = c.var;
    const order = world.transfers.find(session.customer, c.req.query('b64e200_idVirement'));
    // Covers two cases with one answer: no such order for this customer, and an order without an
    // operation to sign, such as a change of a permanent transfer.
    if (!order?.operation) {
      return c.json(EXPIRED);
    }
    // The token is kept on the order because `saveOrder` compares it with the one in the form. A
    // second request replaces it, and a form with a different earlier token is then refused.
    order.token = world.signatures.prepare(session.customer, order.operation);
    return c.json(success({ jeton: order.token, niveauSensibiliteSignature: 'TRES_SENSIBLE' }));
  })
  .takesSigned(
    {
      b64e200_idVirement: base64,
      an200_useAuthenticationFromService: optional(flag),
      cl1000_jtn: optional(token),
      an200_deviceID: optional(text),
      an200_deviceModel: text,
    },
    together('an200_useAuthenticationFromService', 'cl1000_jtn', 'an200_deviceID'),
  )
  .post(`${DATA}/vupri-save.json`, signedIn, async (c) => {
    const { world, session } = c.var;
    // The answer of `saveOrder` goes out as it is, whether it is a success, an expiry or a refused
    // signature.
    return c.json(saveOrder(world, session.customer, await readForm(c.req)));
  });

const toAccounts = (world: World, customer: Customer) => {
  const { today } = world;
  // Computed once and used twice: these accounts are offered as payers and also as payees, which
  // makes transfers between own accounts possible.
  const own = ownParties(customer, today);
  const payees = [...own, ...outsideParties(world, customer)];
  // One-off transfers can start today, permanent ones on a working day from tomorrow on. Both end
  // twelve months ahead. `customer.transferTerms` is spread last, so a value there replaces the
  // default of the same name above it, for instance to withdraw an authorization from one
  // customer.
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
