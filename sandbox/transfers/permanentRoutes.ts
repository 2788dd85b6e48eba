/*
 * Shows what can be changed in a permanent transfer, prepares a change and stops the transfer. A
 * change takes two steps: the check validates the form and stores a `carryOut` function, and the
 * save service in routes.ts runs it once the customer has signed. Stopping needs one signed
 * request and takes effect at once. All three services look up the order through `findPermanent`,
 * which treats one-off orders and other customers' orders as absent.
 */
import { bankRoutes, signedIn } from '../bankRoutes';
import { failure, success } from '../envelope';
import { readForm } from '../readForm';
import { amount, anything, day, optional, orEmpty, text } from '../requests/forms';
import { refusalOfSignature } from '../signature/judge';
import type { Customer } from '../world/Customer';
import { addDays, addMonths, toFrenchDay, type Day } from '../world/days';
import type { World } from '../world/World';
import { CEILING, aboveCeiling, toCents } from './checkTransfer';
import { isOpen, type Order, type Schedule } from './Order';
import { PERIODICITY_LETTERS, periodicity, toOrderDetail } from './orderRecords';
import { changeOrder, unplan } from './transferMoney';
import { fromFrenchDay, nextWorkingDay } from './workingDays';

const DATA = '/icd/vupri/data';

/** Services that change and stop a permanent transfer. */
export const permanentRoutes = bankRoutes()
  .takes({ an200_idVirement: text })
  .get(`${DATA}/vupri-detail-modification.json`, signedIn, (c) => {
    const { world, session } = c.var;
    const order = findPermanent(world, session.customer, c.req.query('an200_idVirement'));
    if (!order || !isOpen(order, world.today)) {
      return c.json(TOO_LATE);
    }
    // The client gets the same limits that `readChanges` applies later, so the days it offers
    // agree with those the check accepts.
    const [first, last] = boundsOf(world.today);
    return c.json(
      success({
        ...toOrderDetail(order, world.today),
        firstPossibleNextDueDate: toFrenchDay(first),
        lastPossibleNextDueDate: toFrenchDay(last),
      }),
    );
  })
  .takes({
    an200_idTransfer: text,
    dt10_nextDueDate: day,
    dt10_endDate: optional(orEmpty(day)),
    cl500_motif: optional(anything),
    cl500_referencePaiement: optional(anything),
    an200_amount: amount,
    cl200_periodicity: periodicity,
  })
  .post(`${DATA}/vupri-check-modification.json`, signedIn, async (c) => {
    const { world, session } = c.var;
    const { customer } = session;
    const form = await readForm(c.req);
    const order = findPermanent(world, customer, form.get('an200_idTransfer'));
    if (!order || !isOpen(order, world.today)) {
      return c.json(TOO_LATE);
    }
    const changes = readChanges(form, order, world.today);
    if (!changes) {
      return c.json(WRONG);
    }
    // The ceiling has its own answer, so it is tested apart from the impossible values for which
    // `readChanges` returns undefined. An amount equal to the ceiling passes.
    if (changes.amount > CEILING) {
      return c.json(aboveCeiling);
    }
    // Nothing changes in the order yet. Without an `operation`, this entry needs no token in
    // `saveOrder`, and `vupri-generate-token.json` has none to give for it.
    const idVirement = world.transfers.prepare({
      customer,
      level: 50,
      // The function keeps the changes as they were checked, so the save request cannot alter
      // them; it sends only the id.
      carryOut: () => changeOrder(customer, order, changes),
    });
    return c.json(success({ idVirement }));
  })
  .takesSigned({ an200_idVirement: text })
  .post(`${DATA}/vupri-delete-viper.json`, signedIn, async (c) => {
    const { world, session } = c.var;
    const { customer } = session;
    const form = await readForm(c.req);
    const refusal = refusalOfSignature(world, customer, form);
    if (refusal) {
      return c.json(refusal);
    }
    const order = findPermanent(world, customer, form.get('an200_idVirement'));
    // A suspended transfer can still be stopped even if `isOpen` refuses it. The detail and the
    // check make no such exception.
    if (!order || (!isOpen(order, world.today) && order.status !== 'SUSPENDU')) {
      return c.json(TOO_LATE);
    }
    unplan(customer, order);
    order.status = 'ARRETE';
    // Records the day of the stop in the schedule, next to the payments already made.
    order.schedule.stopped = world.today;
    return c.json(success(null));
  });

const TOO_LATE = failure('err_funct_23511', { action: 'Ce virement ne peut plus être modifié.' });
const WRONG = failure('err_is', { action: 'Les informations de votre virement sont incorrectes.' });

/**
 * An order whose schedule is known to be there, so that the handlers can read it without testing
 * again.
 */
type PermanentOrder = Order & { schedule: Schedule };

const findPermanent = (world: World, customer: Customer, id: string | null | undefined) => {
  const order = world.transfers.findOrder(customer, id);
  // The cast is needed because testing `order.schedule` does not narrow the type of `order`
  // itself.
  return order?.schedule ? (order as PermanentOrder) : undefined;
};

/** Returns the first and the last day to which the customer can move the next payment. */
const boundsOf = (today: Day) => [nextWorkingDay(addDays(today, 1)), addMonths(today, 12)] as const;

/**
 * Returns the changes that a form asks for, or undefined if one is impossible. The form describes the whole
 * order: a reason, a reference or an end that it leaves out is cleared.
 */
const readChanges = (form: URLSearchParams, { schedule, day }: PermanentOrder, today: Day) => {
  const [first, last] = boundsOf(today);
  const nextDay = fromFrenchDay(form.get('dt10_nextDueDate'));
  const end = fromFrenchDay(form.get('dt10_endDate'));
  const amount = toCents(form.get('an200_amount') ?? '');
  const periodicity = form.get('cl200_periodicity') ?? '';
  // The current day is accepted even outside the limits. An order due today would otherwise fail
  // on any change, even of its amount, because the first possible day is tomorrow at the earliest.
  // Days are year-month-day strings, so comparing them as text puts them in calendar order.
  const isPossible = nextDay && (nextDay === day || (nextDay >= first && nextDay <= last));
  // An end on the day of the next payment is allowed and leaves room for that one payment.
  // `!amount` refuses zero.
  if (!isPossible || (end && end < nextDay) || !amount || !(periodicity in PERIODICITY_LETTERS)) {
    return undefined;
  }
  // The spread keeps the start and the past payments; only the periodicity and the end are
  // replaced.
  return {
    amount,
    day: nextDay,
    reason: form.get('cl500_motif') ?? '',
    reference: form.get('cl500_referencePaiement') ?? '',
    schedule: { ...schedule, periodicity, end },
  };
};
