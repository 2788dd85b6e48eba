/*
 * Serves transfers from a customer's accounts to their housing savings plans, from choosing the
 * accounts to cancelling. Making a transfer takes two requests: validation builds and prepares it
 * and answers with an idTransaction, then confirmation sends that id back with a signature.
 * Cancelling needs a signature too. The handlers share world.pelTransfers, whose queue of
 * explanations can replace the data of any successful answer, so confirming and cancelling look at
 * that queue before they change a transfer.
 */
import { toAmount } from '../abm/records';
import type { Account, Role } from '../accounts/Account';
import type { Session } from '../authentication/Sessions';
import { bankRoutes, signedIn } from '../bankRoutes';
import { failure, success } from '../envelope';
import { readForm } from '../readForm';
import { base64, matching, one, optional, text } from '../requests/forms';
import { refusalOfSignature } from '../signature/judge';
import { newId } from '../transfers/Transfers';
import { nextWorkingDay } from '../transfers/workingDays';
import type { Customer } from '../world/Customer';
import { addDays } from '../world/days';
import type { World } from '../world/World';
import { payersOf, plansOf, type PelTransfer } from './PelTransfers';

/**
 * A role without an entry is sent as 'AUTR', because the record is partial and the list of couples
 * falls back to that code.
 */
const ROLES: Partial<Record<Role, string>> = {
  TITULAIRE: 'TITU',
  MANDATAIRE: 'MAND',
  REPRESENTATION: 'REPR',
};

export const housingSavingsRoutes = bankRoutes()
  .takes()
  .get('/abm/pel/pel_listecomptecouples.json', signedIn, (c) => {
    const { customer } = c.var.session;
    // Pairs each plan with each payer, so 2 plans and 3 payers give 6 couples and a
    // nombreTotalOccurrence of 6. Without a plan or without a payer, the list is empty.
    const couples = plansOf(customer).flatMap((plan) =>
      payersOf(customer).map((payer) => ({ role: plan.role, plan, payer })),
    );
    // A set keeps the order of first appearance, so the groups follow the order of the plans.
    const roles = [...new Set(couples.map(({ role }) => role))];
    return c.json(
      success(
        explained(c.var.world, {
          nombreTotalOccurrence: couples.length,
          groupeCoupleComptes: roles.map((role) => ({
            groupeRole: ROLES[role] ?? 'AUTR',
            coupleComptes: couples
              .filter((couple) => couple.role === role)
              .map(({ plan, payer }) => ({ beneficiaire: toAccount(plan), emetteur: toAccount(payer) })),
          })),
        }),
      ),
    );
  })
  .takes()
  .get('/abm/pel/pel_historique.json', signedIn, (c) => {
    const { world, session } = c.var;
    const transfers = world.pelTransfers.of(session.customer, world.today);
    // Called once for each list of the answer, so a transfer appears only under its present state.
    const inState = (state: PelTransfer['state']) =>
      transfers
        .filter((transfer) => transfer.state === state)
        .map(({ id, day, amount, from, to, reason }) => ({
          idVirement: id,
          date: day,
          montant: toAmount(amount),
          emetteur: from.terms.label,
          beneficiaire: to.terms.label,
          motif: reason,
        }));
    return c.json(
      encrypted(world, session, {
        virementsEnAttente: inState('ATT'),
        virementsRealises: inState('REA'),
        virementsRejetes: inState('REJ'),
        virementsAnnules: inState('ANN'),
      }),
    );
  })
  .takes({ b64E_idVirement: base64 })
  .get('/abm/pel/pel_detailvirement.json', signedIn, (c) => {
    const { world, session } = c.var;
    // Searches only the customer's own transfers, so the id of somebody else's transfer gives
    // err_is, just like an unknown one.
    const transfer = world.pelTransfers
      .of(session.customer, world.today)
      .find(({ id }) => id === c.req.query('b64E_idVirement'));
    return c.json(transfer ? encrypted(world, session, toDetail(transfer)) : failure('err_is'));
  })
  .takes({
    a100_typeVersement: one('EXC'),
    b64_idPrestaB: base64,
    b64_idPrestaE: base64,
    a100_montant: matching(/^\d+,\d\d$/, 'an amount such as 12,50'),
    a100_motif: optional(text),
  })
  .post('/abm/pel/pel_validervirement.json', signedIn, async (c) => {
    const { world, session } = c.var;
    const transfer = toTransfer(world, session.customer, await readForm(c.req));
    if (!transfer) {
      return c.json(failure('err_is'));
    }
    // Both sides are in cents, and a transfer may empty the account: 1250 from a balance of 1250
    // is covered. If it isn't covered, nothing is prepared, and the customer gets a message inside
    // an encrypted answer instead of a failure.
    const isCovered = transfer.amount <= transfer.from.balance;
    return c.json(
      encrypted(
        world,
        session,
        isCovered
          ? {
              idTransaction: world.pelTransfers.prepare(session.customer, transfer),
              montant: toAmount(transfer.amount),
              dateExecution: transfer.day,
            }
          : { messageErreur: 'Le solde de votre compte est insuffisant.' },
      ),
    );
  })
  .takesSigned({ b64E_idTransaction: base64 })
  .post('/abm/pel/pel_confirmervirement.json', signedIn, async (c) => {
    const { world, session } = c.var;
    const { customer } = session;
    const form = await readForm(c.req);
    const id = form.get('b64E_idTransaction') ?? '';
    const refusal = refusalOfSignature(world, customer, form);
    // If the signature is refused and the id is unknown as well, the customer gets the refusal of
    // the signature.
    if (refusal || !world.pelTransfers.find(customer, id)) {
      return c.json(refusal ?? failure('err_is'));
    }
    // If the answer has an error message, the transfer must not be made.
    if (world.pelTransfers.explanations.length === 0) {
      world.pelTransfers.confirm(customer, id, world.today);
    }
    return c.json(encrypted(world, session, {}));
  })
  .takesSigned({ b64E_idVirement: base64 })
  .post('/abm/pel/pel_annulation.json', signedIn, async (c) => {
    const { world, session } = c.var;
    const form = await readForm(c.req);
    const transfer = world.pelTransfers
      .of(session.customer, world.today)
      .find(({ id }) => id === form.get('b64E_idVirement'));
    const refusal = refusalOfSignature(world, session.customer, form);
    if (refusal || !transfer) {
      return c.json(refusal ?? failure('err_is'));
    }
    // A transfer that has left the state ATT stops here, so cancel never receives one that is
    // made, rejected or already cancelled.
    if (transfer.state !== 'ATT') {
      return c.json(encrypted(world, session, { messageErreur: 'Ce virement ne peut plus être annulé.' }));
    }
    // The queue must be checked before encrypted runs, because that takes the explanation out of
    // it. While one is waiting, the transfer stays as it is.
    if (world.pelTransfers.explanations.length === 0) {
      world.pelTransfers.cancel(transfer, world.today);
    }
    return c.json(encrypted(world, session, {}));
  });

/**
 * Returns the requested transfer, or undefined if an account isn't the customer's or the amount isn't valid.
 */
const toTransfer = ({ today }: World, customer: Customer, form: URLSearchParams): PelTransfer | undefined => {
  const to = plansOf(customer).find(({ technicalId }) => technicalId === form.get('b64_idPrestaB'));
  const from = payersOf(customer).find(({ technicalId }) => technicalId === form.get('b64_idPrestaE'));
  // Dropping the comma gives whole cents without any arithmetic on fractions: '12,50' becomes
  // '1250' and then 1250. A missing or malformed amount becomes 0, which is refused below together
  // with '0,00'.
  const amount = /^\d+,\d\d$/.test(form.get('a100_montant') ?? '')
    ? Number(form.get('a100_montant')?.replace(',', ''))
    : 0;
  // The day is worked out from tomorrow, not from today, and each new transfer starts in the state
  // ATT.
  return to && from && amount > 0 && form.get('a100_typeVersement') === 'EXC'
    ? {
        id: newId(),
        day: nextWorkingDay(addDays(today, 1)),
        amount,
        from,
        to,
        reason: form.get('a100_motif') ?? '',
        state: 'ATT',
      }
    : undefined;
};

/** Encrypts an answer for the customer's device. Only the list of the plans isn't encrypted. */
const encrypted = (world: World, session: Session, donnees: object) =>
  world.productKeys.encrypted(session, explained(world, donnees));

/**
 * Takes the first explanation off the queue, so each one replaces the data of a single answer.
 * Calling this twice for one answer would use up two of them.
 */
const explained = ({ pelTransfers }: World, donnees: object): object => {
  const messageErreur = pelTransfers.explanations.shift();
  return messageErreur === undefined ? donnees : { messageErreur };
};

const toAccount = ({ technicalId, terms, balance }: Account) => ({
  idPrestaTech: technicalId,
  libelle: terms.label,
  numero: terms.number,
  solde: toAmount(balance),
});

/**
 * A waiting transfer with the day 2026-03-10 shows 2026-03-09 as its limit for cancelling. In
 * other states both limits are null, and only a rejected transfer has a messageRejet.
 */
const toDetail = ({ id, day, amount, from, to, reason, state }: PelTransfer) => ({
  idVirement: id,
  libelleEmetteur: from.terms.label,
  numeroEmetteur: from.terms.number,
  libelleBeneficiaire: to.terms.label,
  numeroBeneficiaire: to.terms.number,
  montant: toAmount(amount),
  etat: state,
  motif: reason,
  messageRejet: state === 'REJ' ? 'Le plafond de votre PEL est atteint.' : null,
  dateExec: day,
  annulable: state === 'ATT',
  dateLimAnnulation: state === 'ATT' ? addDays(day, -1) : null,
  heureLimAnnulation: state === 'ATT' ? '180000' : null,
});
