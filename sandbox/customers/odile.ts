/*
 * Describes a customer with less common savings and credits, and passes the description to
 * `customer`, which creates an `Account` for each entry. Amounts owed are negative balances, such
 * as -1,500,000 cents for an advance of 15,000 €. Only the current account and the popular savings
 * book have planned operations, each from the same list as its history. The suspended credit gives
 * both a state and the day since when, counted from `today`. The coverage account has neither
 * money nor history.
 */
import { comingUp, livedIn, type StandingOperation } from '../operations/history';
import type { Customer } from '../world/Customer';
import { dayOfMonth, type Day } from '../world/days';
import { customer } from './customer';

/** Customer with savings and credits that Camille doesn't have. */
export const odile = (today: Day): Customer =>
  customer(today, {
    number: '10000007',
    name: 'MME ODILE FERRAND',
    about: 'épargne et crédits peu courants',
    tiers: { HI96: 'true' },
    accounts: [
      {
        family: 'COMPTE_A_VUE',
        product: 'COMPTE_BANCAIRE',
        label: 'Compte courant',
        number: '03318 00050770419',
        balance: 918_254,
        planned: comingUp(today, STANDING),
        history: livedIn({ today, months: 3, purchaseEvery: 1.2, standing: STANDING }),
      },
      {
        family: 'COMPTE_EPARGNE',
        product: 'TERRAVO',
        label: 'Livret Terravo',
        number: '03318 00050770427',
        balance: 6_420_000,
        history: livedIn({ today, months: 18, standing: [] }),
      },
      {
        family: 'COMPTE_EPARGNE',
        product: 'LIVRET_EPARGNE_POPULAIRE',
        label: "Livret d'Épargne Populaire",
        number: '03318 00050770468',
        balance: 612_000,
        planned: comingUp(today, POPULAR_SAVING),
        history: livedIn({ today, months: 22, count: 40, standing: POPULAR_SAVING }),
      },
      {
        family: 'EPARGNE_FINANCIERE',
        product: 'COUVERTURE_SRD',
        label: 'Compte de couverture SRD',
        number: '03318 00050770476',
        balance: 0,
      },
      {
        family: 'PRET',
        product: 'AVANCE_PATRIMOINE',
        label: 'Avance Patrimoine',
        number: '03318 00050770484',
        balance: -1_500_000,
        page: { libelle: 'Rembourser mon avance', URL: '/icd/avp/remboursement.html' },
        history: livedIn({ today, months: 4, standing: [ADVANCE_INTEREST] }),
      },
      {
        family: 'EPARGNE_A_TERME',
        product: 'PLAN_EPARGNE_BANCAIRE',
        label: 'Plan Épargne Bancaire',
        number: '03318 00050770435',
        balance: 1_160_000,
        history: livedIn({ today, months: 18, standing: [] }),
      },
      {
        family: 'EPARGNE_A_TERME',
        product: 'PEL',
        label: 'PEL',
        number: '03318 00050770492',
        balance: 480_000,
        history: livedIn({ today, months: 18, standing: [] }),
      },
      {
        family: 'PRET',
        product: 'PROVISA',
        label: 'Réserve Provisa',
        number: '03318 00050770443',
        balance: -64_000,
        state: 'SUSPENDU',
        suspendedSince: dayOfMonth(today, 2, 9),
        history: livedIn({ today, months: 12, standing: [] }),
      },
      {
        family: 'PRET',
        product: 'CREDIT_FIDEVA',
        label: 'Crédit Fideva',
        number: '03318 00050770450',
        balance: -230_000,
        history: livedIn({ today, months: 12, standing: [] }),
      },
    ],
  });

/** Regular operations of a savings book. Two of them fall on the same day. */
const POPULAR_SAVING: StandingOperation[] = [
  { dayOfMonth: 6, label: 'VIR MME ODILE FERRAND', amount: 15_000, category: 'deCompte' },
  { dayOfMonth: 6, label: 'ARRONDI MENSUEL', amount: 235, category: 'epargne' },
  { dayOfMonth: 18, month: 7, label: 'VIR VACANCES', amount: -40_000, category: 'versCompte' },
  { dayOfMonth: 21, label: 'VIR TONTINE DES VOISINS', amount: -1_000, category: 'versCompte' },
];

/**
 * Interest of 41.25 € on the advance of 15,000 €. Twelve such payments make 495 €, or 3.3 % of the
 * advance, so a new balance calls for a new amount to keep that rate. It appears only in the
 * history, since the advance has no planned operations.
 */
const ADVANCE_INTEREST: StandingOperation = {
  dayOfMonth: 2,
  label: 'INTERETS AVANCE',
  amount: -4_125,
  category: 'interets',
};

/**
 * Feeds both the planned operations and the three months of history of the current account. In
 * cents, the salary of 241,870 less the 10,000 put aside the day after leaves 231,870, or 2,318.70
 * €, for purchases.
 */
const STANDING: StandingOperation[] = [
  { dayOfMonth: 27, label: 'VIR SALAIRE CLINIQUE DES TILLEULS', amount: 241_870, category: 'salaire' },
  { dayOfMonth: 28, label: 'VIR PLAN EPARGNE BANCAIRE', amount: -10_000, category: 'epargne' },
];
