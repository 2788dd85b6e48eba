/*
 * Describes a customer with a current account and a savings book, and passes the description to
 * `customer`, where `accountListFailures: 1` replaces the usual 0. The `gauge` names its account
 * by number, so that number must change in both places. The savings book has an empty list of
 * standing operations.
 */
import { comingUp, livedIn, type StandingOperation } from '../operations/history';
import type { Customer } from '../world/Customer';
import type { Day } from '../world/days';
import { customer } from './customer';

/**
 * Customer whose list of accounts fails at the first request in each session. For his gauge, the bank only
 * knows the booked balance, which is above the upper threshold.
 */
export const karim = (today: Day): Customer =>
  customer(today, {
    number: '10000004',
    name: 'M. KARIM BENSAID',
    about: 'la liste des comptes échoue au premier essai',
    accountListFailures: 1,
    gauge: { account: '03417 00050870064', low: -500, high: 500, isShown: true, lacksInstantBalance: true },
    accounts: [
      {
        family: 'COMPTE_A_VUE',
        product: 'COMPTE_BANCAIRE',
        label: 'Compte courant',
        number: '03417 00050870064',
        balance: 91_508,
        cards: [{ label: 'Carte Classique', number: '4970 0000 0000 3359', productGroup: 'CARTE_CBV' }],
        planned: comingUp(today, STANDING),
        history: livedIn({
          today,
          months: 12,
          purchaseEvery: 1,
          standing: STANDING,
        }),
      },
      {
        family: 'COMPTE_EPARGNE',
        product: 'LIVRETA',
        label: 'Livret A',
        number: '03417 00050870072',
        balance: 320_000,
        ceiling: 2_295_000,
        history: livedIn({ today, months: 12, standing: [] }),
      },
    ],
  });

/**
 * Used for planned and past operations alike. In cents, the salary of 178,040 less the rent of
 * 71,000 leaves 107,040, or 1,070.40 €, for purchases.
 */
const STANDING: StandingOperation[] = [
  {
    dayOfMonth: 28,
    label: 'VIR SALAIRE TRANSPORTS ARMORELLE',
    amount: 178_040,
    category: 'salaire',
  },
  { dayOfMonth: 3, label: 'PRLV LOYER IMMO SOLENIANE', amount: -71_000, category: 'loyer' },
];
