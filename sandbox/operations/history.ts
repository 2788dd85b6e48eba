import { opaqueId, type AccountTerms } from '../accounts/Account';
import { lastDigits } from '../accounts/Card';
import { addDays, dayOfMonth, toFrenchDay, type Day } from '../world/days';
import { SeededRandom } from '../world/random';
import type { CategoryKey } from './categories';
import { numbersOf, sumOf, type Cents, type Operation, type PlannedOperation } from './Operation';
import { SHOPS } from './shops';

export type StandingOperation = {
  /** In a month that is too short for this day, the operation falls into the next month. */
  dayOfMonth: number;
  label: string;
  fullLabel?: string;
  amount: Cents;
  category: CategoryKey;
  /** Month of the year, from 1 to 12. Without it, the operation takes place every month. */
  month?: number;
};

type Habits = {
  today: Day;
  /** Age of the account in months. */
  months: number;
  /** Maximum number of operations. */
  count?: number;
  /** Average number of days between two purchases. Without it, there are no purchases. */
  purchaseEvery?: number;
  standing: readonly StandingOperation[];
  /** Operation that was booked yesterday and is being examined, so it can't be ticked. */
  disputed?: Single;
  /** Latest operation of all, booked today. */
  newest?: Single;
};

type Single = { label: string; amount: Cents; category: CategoryKey };

type Draft = Omit<Operation, 'number'>;

/**
 * Returns a function that creates all operations of an account since its opening, newest first. Purchases
 * depend only on the account number, and standing operations only on the calendar. So labels and amounts are
 * the same after each start of the bank. The first deposit makes the sum equal to the balance.
 */
export const livedIn =
  (habits: Habits) =>
  (terms: AccountTerms): Operation[] => {
    const { today, months, count = Infinity, disputed, newest } = habits;
    const since = dayOfMonth(today, months, 3);
    const drafts = [
      ...(newest ? [draft(today, newest.label, newest.amount, newest.category)] : []),
      ...(disputed ? [disputedOperation(disputed, addDays(today, -1))] : []),
      ...purchases(terms, habits, since),
      ...standingOperations(habits, since),
      ...cardDebits(terms, today, since),
    ]
      .toSorted((one, other) => (one.day < other.day ? 1 : one.day > other.day ? -1 : 0))
      .slice(0, count - 1);
    drafts.push({
      ...draft(drafts.at(-1)?.day ?? since, 'VERSEMENT INITIAL', terms.balance - sumOf(drafts), 'depot'),
      fullLabel: 'VERSEMENT INITIAL OUVERTURE DE COMPTE',
    });
    return numbered(drafts, numbersOf(terms.number));
  };

const draft = (day: Day, label: string, amount: Cents, category: CategoryKey): Draft => ({
  day,
  label,
  fullLabel: label,
  amount,
  category,
  pointed: false,
  tags: [],
});

const disputedOperation = ({ label, amount, category }: Single, day: Day): Draft => ({
  ...draft(day, label, amount, category),
  refusesTicks: true,
});

const numbered = (drafts: Draft[], start: number): Operation[] =>
  drafts.map((draft, index) => ({ ...draft, number: String(start + drafts.length - index) }));

const purchases = (terms: AccountTerms, { today, purchaseEvery }: Habits, since: Day): Draft[] => {
  const drafts: Draft[] = [];
  if (purchaseEvery) {
    const random = new SeededRandom(terms.number);
    const card = terms.cards?.find(({ deferred }) => !deferred);
    for (
      let day = today;
      day > since;
      day = addDays(day, -Math.floor(random.next() * 2 * purchaseEvery + 0.5))
    ) {
      drafts.push(purchase(random, day, card ? lastDigits(card) : '0417'));
    }
  }
  return drafts;
};

const purchase = (random: SeededRandom, day: Day, card: string): Draft => {
  const { label, town = '', category, from, to, step = 1, kind = 'CARTE' } = random.pick(SHOPS);
  const amount = -Math.round(random.between(from, to) / step) * step;
  if (kind === 'CHEQUE') {
    return draft(day, `CHEQUE ${random.digits(7)}`, amount, category);
  }
  const shortDay = toFrenchDay(day).slice(0, 5);
  return {
    ...draft(day, label, amount, category),
    fullLabel: `CARTE X${card} ${shortDay} ${label} ${town}`.trimEnd(),
  };
};

const standingOperations = ({ today, months, standing }: Habits, since: Day): Draft[] =>
  standing.flatMap(({ dayOfMonth: dayNumber, label, fullLabel = label, amount, category, month }) =>
    Array.from({ length: months + 1 }, (_, monthsAgo) => monthsAgo)
      .filter(isMonth(today, month))
      .map((monthsAgo) => dayOfMonth(today, monthsAgo, dayNumber))
      .filter((day) => day <= today && day > since)
      .map((day) => ({ ...draft(day, label, amount, category), fullLabel })),
  );

/**
 * Returns a filter for the months in which an operation takes place. The first day of the month decides,
 * because a 31 November falls into December.
 */
const isMonth = (today: Day, month?: number) => (monthsAgo: number) =>
  month === undefined || Number(dayOfMonth(today, monthsAgo, 1).slice(5, 7)) === month;

/** Returns the next debit of each standing operation, the earliest first. */
export const comingUp = (today: Day, standing: readonly StandingOperation[]): PlannedOperation[] =>
  standing
    .filter(({ amount }) => amount < 0)
    .flatMap(({ dayOfMonth: dayNumber, month, label, amount }, index) =>
      [0, -1]
        .filter(isMonth(today, month))
        .map((monthsAgo) => dayOfMonth(today, monthsAgo, dayNumber))
        .filter((day) => day > today)
        .slice(0, 1)
        .map((day) => ({
          number: String(90_000_000 + index),
          day,
          label,
          amount,
          isTransfer: label.startsWith('VIR'),
        })),
    )
    .toSorted((one, other) => one.day.localeCompare(other.day));

/**
 * Returns the monthly debits of all deferred debit cards. On the last day of each month, the purchases with a
 * card are debited in one sum.
 */
const cardDebits = (terms: AccountTerms, today: Day, since: Day): Draft[] => {
  const cards = (terms.cards ?? []).filter(({ deferred }) => deferred?.length);
  return cards.flatMap((card, place) => {
    const firstNumber = numbersOf(terms.number) + 500_000 + place * 50_000;
    const random = new SeededRandom(card.number);
    const debits: Draft[] = [];
    for (let monthsAgo = 0; dayOfMonth(today, monthsAgo, 0) > since; monthsAgo++) {
      const day = dayOfMonth(today, monthsAgo, 0);
      const bought = Array.from({ length: 7 }, (_, index) =>
        purchase(random, addDays(day, -4 * index - 1), lastDigits(card)),
      );
      debits.push({
        ...draft(day, 'DEBIT MENSUEL CARTE', sumOf(bought), 'cartes'),
        fullLabel: `DEBIT MENSUEL CARTE X${lastDigits(card)}`,
        purchases: numbered(bought, firstNumber + monthsAgo * 100),
        card: { id: opaqueId(card.number), label: card.label },
      });
    }
    return debits;
  });
};
