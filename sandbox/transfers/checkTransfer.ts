/*
 * Turns the transfer form into an order that waits for a signature. The parties, amount and day
 * are read first, then the refusals follow in a fixed order: missing right, incorrect data, amount
 * above the ceiling. Only a transfer that passes them all is prepared, with a function that moves
 * the money later. The answer repeats the order for the customer, with the id needed to sign it.
 */
import { failure, success } from '../envelope';
import type { Customer } from '../world/Customer';
import { addDays, toFrenchDay } from '../world/days';
import type { World } from '../world/World';
import type { Order } from './Order';
import { outsideParties, ownParties, toFrenchAmount, type Party } from './parties';
import { transferMoney } from './transferMoney';
import { newId } from './Transfers';
import { fromFrenchDay, nextWorkingDay } from './workingDays';

/** Highest amount of a transfer, in cents. */
export const CEILING = 500_000;

/** Checks a transfer. If it is possible, `saveOrder` can carry it out once the customer has signed it. */
export const checkTransfer = (world: World, customer: Customer, form: URLSearchParams) => {
  // The money can leave only one of the customer's own accounts, but can go to these or to an
  // outside party.
  const own = ownParties(customer, world.today);
  const from = own.find(({ id }) => id === form.get('b64e200_idCompteEmetteur'));
  const to = [...own, ...outsideParties(world, customer)].find(
    ({ id }) => id === form.get('b64e200_idCompteBeneficiaire'),
  );
  // An unreadable amount becomes 0, so the check below refuses it together with a real zero.
  const amount = toCents(form.get('an200_montant') ?? '');
  const day = fromFrenchDay(form.get('dt10_dateExecution'));
  // The right is checked before the form's data, so a customer without it gets this answer even if
  // the form is wrong too.
  if (!customer.rights.includes('VII')) {
    return NOT_ALLOWED;
  }
  const isPermanent = form.get('an200_vespa') === 'true';
  const hasSchedule = !!form.get('cl200_periodicite_viper') && !!form.get('cl200_date_debut_viper');
  // Today is still accepted as the day, an earlier one isn't. A permanent transfer also needs a
  // periodicity and a start.
  if (
    !from ||
    !to ||
    from.id === to.id ||
    !amount ||
    !day ||
    day < world.today ||
    (isPermanent && !hasSchedule)
  ) {
    return failure('err_is', { action: 'Les informations de votre virement sont incorrectes.' });
  }
  // The ceiling itself is allowed: 500000 cents pass, 500001 don't.
  if (amount > CEILING) {
    return aboveCeiling;
  }
  // The delay is added after the move to a working day, and the sum isn't moved again.
  const bookingDay = addDays(executionDay(form, from, to, day), world.transfers.bookingDelay);
  const order = toOrder(form, { from, to, amount, day: bookingDay });
  // Nothing is booked yet. The prepared entry has its own id, which differs from the id of the
  // order inside it.
  const idVirement = world.transfers.prepare({
    customer,
    operation: {
      type: 'VIREMENT',
      title: 'Virement',
      details: { Montant: toFrenchAmount(amount), De: order.from.label, Vers: order.to.label },
    },
    level: order.type === 'INS' ? 200 : 50,
    // Keeps the order and both parties as they were checked, so the signed transfer doesn't depend
    // on a second reading of the form. The list receives the order that transferMoney returns.
    carryOut: () => {
      world.transfers.add(customer, transferMoney(world, order, from, to));
    },
  });
  return success({
    idVirement,
    dateComptabilisationPrevisible: toFrenchDay(order.day),
    dateDebutViper: order.schedule ? toFrenchDay(order.schedule.start) : null,
    dateFinViper: order.schedule?.end ? toFrenchDay(order.schedule.end) : null,
    dateExecution: toFrenchDay(order.day),
    typeVirement: order.type,
    motif: order.reason,
    montantToDisplay: toFrenchAmount(amount),
    coutVirement: to.beneficiary?.price ? toFrenchAmount(to.beneficiary.price) : 'Gratuit',
    topClever: from.account?.terms.isMinors ?? false,
    compteBeneficiaire: {
      libelleToDisplay: order.to.label,
      groupeRoleToDisplay: to.group,
      verificationOfPayee: to.payee ?? null,
    },
  });
};

/**
 * The text takes its amount from CEILING, so the limit and the message change together.
 */
export const aboveCeiling = failure('err_funct_88064', {
  action: `Le montant de votre virement dépasse votre plafond de ${toFrenchAmount(CEILING)}.`,
});

const NOT_ALLOWED = failure('err_funct_droits', {
  action: 'Vous n’êtes pas autorisé à effectuer des virements.',
});

/** Parses an amount such as "12.5". Returns 0 if the text is no amount. */
export const toCents = (text: string) =>
  /^\d+(\.\d{0,2})?$/.test(text) ? Math.round(Number(text) * 100) : 0;

/**
 * Returns the next working day. An instant transfer, or one between own accounts, keeps the day asked for.
 */
const executionDay = (form: URLSearchParams, from: Party, to: Party, day: string) =>
  form.get('an200_typeVirement') === 'INS' || (from.account && to.account) ? day : nextWorkingDay(day);

/**
 * Without a type in the form, the order is a one-off "SCT". A permanent order takes its start as
 * its day, and so ignores the booking day if the start can be read. For other orders the spread of
 * false adds no field, so schedule stays undefined, which is how the rest of the code tells the
 * two kinds apart.
 */
const toOrder = (
  form: URLSearchParams,
  { from, to, amount, day }: { from: Party; to: Party; amount: number; day: string },
): Order => {
  const start = fromFrenchDay(form.get('cl200_date_debut_viper'));
  return {
    id: newId(),
    status: 'EN_COURS',
    type: form.get('an200_typeVirement') ?? 'SCT',
    amount,
    from: { label: from.label, iban: from.iban },
    to: { label: to.label, iban: to.iban },
    reason: form.get('cl500_motif') ?? '',
    reference: form.get('cl500_reference') ?? '',
    day: form.get('an200_vespa') === 'true' ? (start ?? day) : day,
    payee: to.payee,
    ...(form.get('an200_vespa') === 'true' && {
      schedule: {
        periodicity: form.get('cl200_periodicite_viper') ?? '',
        start: start ?? addDays(day, 1),
        end: fromFrenchDay(form.get('cl200_date_fin_viper')),
        payments: [],
      },
    }),
  };
};
