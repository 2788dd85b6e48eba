/** Rhythms of a permanent transfer, in the bank's words. */
export const Periodicity = {
  WEEKLY: 'hebdomadaire',
  FORTNIGHTLY: 'bimensuel',
  MONTHLY: 'mensuelle',
  BIMONTHLY: 'bimestrielle',
  QUATERLY: 'trimestrielle',
  BIANNUAL: 'semestrielle',
  ANNUAL: 'annuelle',
} as const;
/**
 * Union of the constant's values, such as 'mensuelle', and not of its keys, such as MONTHLY.
 */
export type Periodicity = (typeof Periodicity)[keyof typeof Periodicity];

/**
 * Two units are enough: weeks are a fixed number of days, but months differ in length and have to
 * be counted by the calendar. A year is 12 months.
 */
type Step = { unit: 'days' | 'months'; count: number };

type Row = {
  /** Letter for this rhythm in the details of an order. */
  letter: string;
  step: Step;
  shortLabel: string;
  label: string;
  /** Text that follows "Tous les" or "Toutes les" in the details of an order. */
  detail: string;
};

/** Sorted as in the list from which customers choose. */
const rows: Record<Periodicity, Row> = {
  hebdomadaire: {
    letter: 'H',
    step: { unit: 'days', count: 7 },
    shortLabel: 'Semaines',
    label: 'Toutes les semaines',
    detail: 'Semaines',
  },
  bimensuel: {
    letter: 'Q',
    step: { unit: 'days', count: 14 },
    shortLabel: 'Deux semaines',
    label: 'Toutes les deux semaines',
    detail: '2 semaines',
  },
  mensuelle: {
    letter: 'M',
    step: { unit: 'months', count: 1 },
    shortLabel: 'Mois',
    label: 'Tous les mois',
    detail: 'Mois',
  },
  bimestrielle: {
    letter: 'B',
    step: { unit: 'months', count: 2 },
    shortLabel: 'Deux mois',
    label: 'Tous les deux mois',
    detail: '2 mois',
  },
  trimestrielle: {
    letter: 'T',
    step: { unit: 'months', count: 3 },
    shortLabel: 'Trois mois',
    label: 'Tous les trois mois',
    detail: '3 mois',
  },
  semestrielle: {
    letter: 'S',
    step: { unit: 'months', count: 6 },
    shortLabel: 'Six mois',
    label: 'Tous les six mois',
    detail: '6 mois',
  },
  annuelle: {
    letter: 'A',
    step: { unit: 'months', count: 12 },
    shortLabel: 'Ans',
    label: 'Tous les ans',
    detail: 'Ans',
  },
};

/**
 * Object.keys keeps the order in which `rows` is written, so moving a row also moves it in the
 * customer's list. The cast is needed because Object.keys returns plain strings.
 */
const words = Object.keys(rows) as Periodicity[];

/**
 * Expects one of the seven words. A missing rhythm would throw here, so callers check for it
 * first.
 */
export const stepOf = (periodicity: Periodicity): Step => rows[periodicity].step;

/** Rhythms from which the customer chooses. */
export const LIST_PERIODICITY = words.map((id) => ({ id, label: rows[id].label }));

export const PeriodicityShortLabel = Object.fromEntries(
  words.map((word) => [word, rows[word].shortLabel]),
) as Record<Periodicity, string>;

/**
 * Compares exactly, so 'M' gives 'mensuelle', but 'm', null and unknown letters give undefined.
 */
const wordOf = (letter?: string | null) => words.find((word) => rows[word].letter === letter);

/** Rhythms by their letter in the details of an order. */
export const CodePeriodicityToPeriodicityForUpdate: Readonly<Partial<Record<string, Periodicity>>> =
  Object.fromEntries(words.map((word) => [rows[word].letter, word]));

/**
 * The way back, from the word to the letter: 'bimensuel' gives 'Q'. The type makes callers handle
 * a word without a letter.
 */
export const CodePeriodicityToPeriodicityForUpdateReverse: Readonly<Partial<Record<string, string>>> =
  Object.fromEntries(words.map((word) => [word, rows[word].letter]));

/**
 * Decides the grammar, too: "semaines" is feminine and needs "Toutes", while "mois" and "ans" need
 * "Tous".
 */
const isInWeeks = (periodicity?: Periodicity | null) => !!periodicity && stepOf(periodicity).unit === 'days';

export const getPeriodicityTitle = (periodicity?: Periodicity | null): string =>
  isInWeeks(periodicity) ? 'Toutes les' : 'Tous les';

/**
 * Takes the letter, not the word. 'Q' leads to 'bimensuel', which counts in days, so the result is
 * "Toutes les". An unknown letter gives "Tous les".
 */
export const getPeriodicityDescription = ({ periodicite }: { periodicite?: string | null }): string =>
  getPeriodicityTitle(wordOf(periodicite));

/**
 * Continues the text of `getPeriodicityDescription`: for 'Q', "Toutes les" is followed by "2
 * semaines". An unknown letter gives an empty text.
 */
export const getIntitulePeridicityForDetail = (letter?: string | null): string => {
  const word = wordOf(letter);
  return word ? rows[word].detail : '';
};
