/*
 * Builds the starting orders of a customer from short seeds. A seed holds what is particular to an
 * order, and `seedOrders` adds the payer, the id and the defaults, while `toPayee` turns the name
 * in `to` into a label and an IBAN. Days are relative to `today`, so an order meant to be in the
 * future or the past stays so. `paid` fills in the history of permanent transfers with the help of
 * `INTERVALS`.
 */
import { opaqueId } from '../accounts/Account';
import { ibanOf } from '../accounts/rib';
import type { Customer } from '../world/Customer';
import { addDays, addMonths, type Day } from '../world/days';
import type { Order, Schedule } from './Order';
import { seedBeneficiaries } from './seedBeneficiaries';

/** Returns the orders that a customer has when the bank starts. Customers without seeds have none. */
export const seedOrders = (customer: Customer, today: Day): Order[] =>
  (seeds[customer.number]?.(today) ?? []).map(({ to, ...order }) => {
    // The payer is the first account, so a customer with seeds needs at least one, and the order
    // of the accounts matters.
    const [payer] = customer.accounts;
    const payee = toPayee(customer, today, to);
    // The spread comes last so that a seed can replace the defaults: one with type INS keeps it
    // instead of becoming SCT. `to` was taken out of the seed beforehand, or its plain name would
    // overwrite the payee found here. The id is derived from customer number, day, payee and
    // status, so two seeds of a customer must differ in at least one of the last three.
    return {
      id: opaqueId(`order ${customer.number} ${order.day} ${to} ${order.status}`),
      type: order.schedule ? 'VPR' : 'SCT',
      reference: '',
      from: { label: payer.terms.label, iban: ibanOf(payer) },
      to: { label: payee.label, iban: payee.iban },
      payee: payee.payee,
      ...order,
    };
  });

/**
 * Order from the customer's first account. `to` is the name of a beneficiary, or the product of an account,
 * whose label can change.
 */
type Seed = Omit<Order, 'id' | 'type' | 'from' | 'to' | 'reference'> &
  Partial<Pick<Order, 'type' | 'reference'>> & { to: string };

const toPayee = (customer: Customer, today: Day, name: string) => {
  // Products are tried before beneficiaries, so a beneficiary named exactly like a product of the
  // customer would not be reached.
  const account = customer.accounts.find(({ terms }) => terms.product === name);
  if (account) {
    // No `payee`, because the check of the name does not apply to the customer's own accounts.
    return { label: account.terms.label, iban: ibanOf(account), payee: undefined };
  }
  const beneficiary = seedBeneficiaries(customer, today).find((known) => known.name === name);
  if (!beneficiary) {
    // Stops on a misspelt name instead of creating an order without a payee.
    throw new Error(`${customer.name} pays nobody called ${name}`);
  }
  // The customer's own label wins over the name, as in the lists of accounts.
  return { label: beneficiary.label ?? name, iban: beneficiary.iban, payee: beneficiary.payee };
};

/**
 * Amounts are in cents, so 15_050 is 150.50 EUR. A seed with a `schedule` becomes a permanent
 * transfer, the others are one-off. For a permanent transfer still running, `day` is the next
 * payment, so it lies after the newest one in its history: the weekly order is due today and was
 * last paid seven days ago.
 */
const seeds: Partial<Record<string, (today: Day) => Seed[]>> = {
  '10000001': (today) => [
    {
      status: 'EN_COURS',
      day: addDays(today, 12),
      amount: 15_050,
      to: 'Julien Moreau',
      reason: 'Anniversaire',
      reference: 'CADEAU-12',
    },
    {
      status: 'EN_COURS',
      day: addDays(today, 5),
      amount: 48_620,
      to: 'Garage Tournebride',
      reason: 'Facture 2217',
    },
    {
      status: 'EN_COURS',
      day: addMonths(today, 1),
      amount: 72_500,
      to: 'Immo Soleniane',
      reason: 'Loyer',
      reference: 'BAIL 0417',
      schedule: paid({ periodicity: 'mensuelle', payments: 9 }, today),
    },
    {
      status: 'EN_COURS',
      day: today,
      amount: 5_000,
      to: 'LIVRETA',
      reason: 'Projet voilier',
      schedule: {
        ...paid({ periodicity: 'hebdomadaire', payments: 3 }, addDays(today, -7)),
        end: addDays(today, 70),
      },
    },
    {
      status: 'EN_CREATION',
      day: addDays(today, 20),
      amount: 3_000,
      to: 'Association Les Pinsons',
      reason: 'Cotisation',
      schedule: { periodicity: 'trimestrielle', start: addDays(today, 20), payments: [] },
    },
    {
      status: 'EN_ANALYSE',
      day: addDays(today, -1),
      amount: 210_000,
      to: 'Carrières Brévanne',
      reason: 'Acompte terrasse',
    },
    {
      status: 'TRAITE',
      day: addDays(today, -2),
      type: 'INS',
      isWero: true,
      amount: 1_850,
      to: 'Julien Moreau',
      reason: 'Pizza',
    },
    {
      status: 'TRAITE',
      day: addDays(today, -4),
      type: 'INS',
      amount: 6_000,
      to: 'Léa Fontanel',
      reason: 'Cours de piano',
    },
    {
      status: 'REFUSE',
      day: addDays(today, -6),
      amount: 32_000,
      to: 'Marta Kowalczyk',
      reason: 'Location',
      rejection: {
        code: 'AC04',
        reason: 'Votre virement a été rejeté : <b>le compte du bénéficiaire est clos</b>.',
      },
    },
    {
      status: 'SUSPENDU',
      day: addDays(today, -9),
      amount: 4_500,
      to: 'Éric Vasseur',
      reason: 'Covoiturage',
      schedule: paid({ periodicity: 'bimensuel', payments: 2 }, addDays(today, -23)),
    },
    {
      status: 'ANNULE',
      day: addDays(today, -12),
      amount: 9_990,
      to: 'Garage Tournebride',
      reason: 'Pneus',
    },
    {
      status: 'ARRETE',
      day: addDays(today, -15),
      amount: 2_500,
      to: 'Association Les Pinsons',
      reason: 'Don',
      schedule: {
        ...paid({ periodicity: 'mensuelle', payments: 4 }, addDays(today, -20)),
        stopped: addDays(today, -15),
      },
    },
    {
      status: 'TERMINATED',
      day: addDays(today, -18),
      amount: 11_000,
      to: 'Léa Fontanel',
      reason: 'Remboursement prêt',
      schedule: {
        ...paid({ periodicity: 'mensuelle', payments: 6 }, addDays(today, -18)),
        end: addDays(today, -18),
      },
    },
    {
      status: 'TERMINATED_SUSPENDU',
      day: addDays(today, -30),
      amount: 8_000,
      to: 'Carrières Brévanne',
      reason: 'Échéancier',
      schedule: { periodicity: 'bimestrielle', start: addDays(today, -30), payments: [] },
    },
  ],
};

/**
 * Each function goes back `count` periods from `last`, and a count of 0 gives `last` itself. With
 * weekly payments, 3 of them and `last` seven days ago, `paid` gets payments 7, 14 and 21 days
 * ago, newest first, and a start 21 days ago. The start uses one period less than the number of
 * payments, because the first payment falls on the start. Periodicities missing here cannot go
 * through `paid`; their seeds write the schedule out with no payments.
 */
const INTERVALS = {
  hebdomadaire: (last: Day, count: number) => addDays(last, -7 * count),
  // Counted as fixed steps of 14 days, not as two days in each month.
  bimensuel: (last: Day, count: number) => addDays(last, -14 * count),
  // Steps by calendar months from `last`, not by a fixed number of days: 9 payments up to today
  // start 8 months ago.
  mensuelle: (last: Day, count: number) => addMonths(last, -count),
};

/** Returns a schedule with this number of past payments. The newest one was made on the day `last`. */
const paid = (
  { periodicity, payments }: { periodicity: keyof typeof INTERVALS; payments: number },
  last: Day,
): Schedule => ({
  periodicity,
  start: INTERVALS[periodicity](last, payments - 1),
  payments: Array.from({ length: payments }, (_, count) => ({
    day: INTERVALS[periodicity](last, count),
    status: 'TRAITE',
  })),
});
