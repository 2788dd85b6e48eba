import { one } from '../requests/forms';
import { addDays, toFrenchDay, type Day } from '../world/days';
import { isOpen, type Order, type OrderStatus } from './Order';
import { toFrenchAmount } from './parties';
import { nextWorkingDay } from './workingDays';

/** Number of past days that the list of orders covers. */
const DAYS_LISTED = 45;

/** Periodicities of permanent transfers. Requests contain the word, and the detail of an order the letter. */
export const PERIODICITY_LETTERS: Partial<Record<string, string>> = {
  hebdomadaire: 'H',
  bimensuel: 'Q',
  mensuelle: 'M',
  bimestrielle: 'B',
  trimestrielle: 'T',
  semestrielle: 'S',
  annuelle: 'A',
};

/** Form in which the application sends how often money goes out. */
export const periodicity = one(...Object.keys(PERIODICITY_LETTERS));

/**
 * Returns the entries of the list, latest day first. Each payment of a permanent transfer has its own entry.
 */
export const toListEntries = (orders: readonly Order[], today: Day) =>
  orders
    .flatMap((order) => [
      { order, status: order.status, day: workingDayOf(order, today), isPayment: false },
      ...(order.schedule?.payments ?? []).map((payment) => ({ order, ...payment, isPayment: true })),
    ])
    .filter(({ day }) => day >= addDays(today, -DAYS_LISTED))
    .toSorted((one, other) => other.day.localeCompare(one.day))
    .map(toListEntry);

type Entry = { order: Order; status: OrderStatus; day: Day; isPayment: boolean };

const toListEntry = ({ order, status, day, isPayment }: Entry) => ({
  refSI: order.id,
  statut: status,
  type: order.type,
  wero: order.isWero ?? false,
  echeanceVirementPermanent: isPayment,
  libelleBeneficiaireToDisplay: order.to.label,
  montantToDisplay: toFrenchAmount(order.amount),
  motifDuVirement: order.reason,
  dateToDisplay: toFrenchDay(day),
});

export const toOrderDetail = (order: Order, today: Day) => {
  const { schedule, rejection } = order;
  const mayChange = isOpen(order, today);
  return {
    refSI: order.id,
    statut: order.status,
    typeVirement: order.type,
    wero: order.isWero ?? false,
    montantVirement: { valeurMontant: order.amount, codeDecimalisation: 2, codeDevise: 'EUR' },
    montantToDisplay: toFrenchAmount(order.amount),
    libelleEmetteurToDisplay: order.from.label,
    ibanEmetteur: order.from.iban,
    libelleBeneficiaireToDisplay: order.to.label,
    ibanBeneficiaire: order.to.iban,
    motifVirement: order.reason,
    referencePaiement: order.reference,
    codeRejet: rejection?.code ?? null,
    libelleMotifRejet: rejection?.reason ?? null,
    dateToDisplay: toFrenchDay(workingDayOf(order, today)),
    firstExecutionDateToDisplay: toOptionalDay(schedule?.start),
    lastExecutionDateToDisplay: toOptionalDay(schedule?.end),
    deletionDateToDisplay: toOptionalDay(schedule?.stopped),
    nextDueDateRequested: schedule ? toFrenchDay(order.day) : null,
    periodicite: PERIODICITY_LETTERS[schedule?.periodicity ?? ''] ?? null,
    indicateurAnnulable: mayChange,
    dateEtHeureLimiteAnnulation:
      mayChange && order.day > today ? `${toFrenchDay(addDays(order.day, -1))} à 23h59` : null,
    payments: (schedule?.payments ?? []).map(({ day, status }) => ({
      statut: status,
      dateExecution: toFrenchDay(day),
    })),
    vopDisabled: false,
    verificationOfPayee: order.payee ?? null,
  };
};

/** Returns the day of an order. The next payment of a permanent transfer waits for a working day. */
const workingDayOf = ({ schedule, day }: Order, today: Day): Day =>
  schedule && day > today ? nextWorkingDay(day) : day;

const toOptionalDay = (day?: Day) => (day ? toFrenchDay(day) : null);
