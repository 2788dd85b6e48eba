import { toAmount } from '../abm/records';
import type { Account, Role } from '../accounts/Account';
import { bankRoutes, signedIn } from '../bankRoutes';
import type { Session } from '../authentication/Sessions';
import { failure, success } from '../envelope';
import type { World } from '../world/World';
import { addDays } from '../world/days';
import { payersOf, plansOf, type PelTransfer } from './PelTransfers';

const ROLES: Partial<Record<Role, string>> = {
  TITULAIRE: 'TITU',
  MANDATAIRE: 'MAND',
  REPRESENTATION: 'REPR',
};

export const housingSavingsRoutes = bankRoutes()
  .get('/abm/pel/pel_listecomptecouples.json', signedIn, (c) => {
    const { customer } = c.var.session;
    const couples = plansOf(customer).flatMap((plan) =>
      payersOf(customer).map((payer) => ({ role: plan.role, plan, payer })),
    );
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
  .get('/abm/pel/pel_historique.json', signedIn, (c) => {
    const { world, session } = c.var;
    const transfers = world.pelTransfers.of(session.customer, world.today);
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
  .get('/abm/pel/pel_detailvirement.json', signedIn, (c) => {
    const { world, session } = c.var;
    const transfer = world.pelTransfers
      .of(session.customer, world.today)
      .find(({ id }) => id === c.req.query('b64E_idVirement'));
    return c.json(transfer ? encrypted(world, session, toDetail(transfer)) : failure('err_is'));
  });

/** The plans come as they are, everything else for the customer's device alone. */
const encrypted = (world: World, session: Session, donnees: object) =>
  world.productKeys.encrypted(session, explained(world, donnees));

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
