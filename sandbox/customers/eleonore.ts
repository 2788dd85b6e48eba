/*
 * Describes a customer with large balances and passes the description to `customer`, where
 * `privateBanking: true` replaces the usual false. The current account takes both its planned
 * operations and its history from `STANDING`, while the first life insurance takes its history
 * from `PREMIUM`. The `gauge` finds its account by number, so it must repeat that of the current
 * account exactly.
 */
import { comingUp, livedIn, type StandingOperation } from '../operations/history';
import type { Customer } from '../world/Customer';
import type { Day } from '../world/days';
import { customer } from './customer';

/** Customer of the private bank. Her operations have the categories of the bank's former table. */
export const eleonore = (today: Day): Customer =>
  customer(today, {
    number: '10000003',
    name: 'MME ELEONORE DE BRISSAY',
    about: "banque privée, opérations de l'ancienne table de catégories",
    privateBanking: true,
    consumerCredit: true,
    tiers: { HI401: 'true' },
    gauge: { account: '03690 00050113875', low: 10_000, high: 90_000, isShown: false },
    accounts: [
      {
        family: 'COMPTE_A_VUE',
        product: 'COMPTE_BANCAIRE',
        label: 'Compte courant',
        number: '03690 00050113875',
        balance: 14_236_890,
        cards: [{ label: 'Carte Infinie', number: '4970 0000 0000 8817', productGroup: 'CARTE_INF' }],
        hasFormerCategories: true,
        planned: comingUp(today, STANDING),
        history: livedIn({
          today,
          months: 12,
          purchaseEvery: 0.8,
          standing: STANDING,
        }),
      },
      {
        family: 'COMPTE_EPARGNE',
        product: 'LIVRETA',
        label: 'Livret A',
        number: '03690 00050113883',
        balance: 2_295_000,
        ceiling: 2_295_000,
        history: livedIn({ today, months: 12, standing: [] }),
      },
      {
        family: 'EPARGNE_FINANCIERE',
        product: 'VISTELA',
        label: 'Assurance vie Vistela Patrimoine',
        number: '03690 00050113891',
        balance: 128_450_000,
        productGroup: 'PRIV',
        lifeInsurance: true,
        page: { libelle: 'GESTION PÉLAGIO', URL: '/icd/plg/contrat.html' },
        history: livedIn({ today, months: 24, count: 16, standing: [PREMIUM] }),
      },
      {
        family: 'EPARGNE_FINANCIERE',
        product: 'VISTELA_PROFESS',
        label: 'Assurance vie Vistela Profess',
        number: '03690 00050113917',
        balance: 24_310_000,
        productGroup: 'PRIV',
        lifeInsurance: true,
        page: { libelle: 'Gérer mon contrat', URL: '/icd/avd/gestion.html' },
      },
      {
        family: 'EPARGNE_FINANCIERE',
        product: 'COMPTE_TITRES',
        label: 'Compte-titres',
        number: '03690 00050113909',
        balance: 46_318_755,
      },
    ],
  });

/**
 * The receiving side of 'VIR ASSURANCE VIE' in `STANDING`: 5,000 € on day 2, here with a plus
 * sign. It's a single operation, which the account's history wraps in a list.
 */
const PREMIUM: StandingOperation = {
  dayOfMonth: 2,
  label: 'VERSEMENT PROGRAMME',
  amount: 500_000,
  category: 'epargne',
};

/**
 * The fees of 12,500 € less the 5,000 € sent to the life insurance leave 7,500 € for purchases.
 * Keep the second entry equal and opposite to `PREMIUM`, or the two accounts will disagree.
 */
const STANDING: StandingOperation[] = [
  {
    dayOfMonth: 25,
    label: 'VIR HONORAIRES CABINET BRISSAY',
    amount: 1_250_000,
    category: 'salaire',
  },
  { dayOfMonth: 2, label: 'VIR ASSURANCE VIE', amount: -500_000, category: 'epargne' },
];
