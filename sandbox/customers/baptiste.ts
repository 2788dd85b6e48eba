/*
 * Describes one customer and passes the description to `customer`, which adds the usual values and
 * creates the account. `STANDING` feeds both `comingUp` and `livedIn`, so planned and past
 * operations come from the same list.
 */
import { comingUp, livedIn, type StandingOperation } from '../operations/history';
import type { Customer } from '../world/Customer';
import type { Day } from '../world/days';
import { customer } from './customer';

/**
 * Customer with a single current account. It was opened three months ago, so its list of operations is short.
 */
export const baptiste = (today: Day): Customer =>
  customer(today, {
    number: '10000002',
    name: 'M. BAPTISTE LEROUX',
    about: 'un seul compte courant',
    kitty: { available: 1_250 },
    accounts: [
      {
        family: 'COMPTE_A_VUE',
        product: 'COMPTE_BANCAIRE',
        label: 'Compte courant',
        number: '03052 00050618230',
        balance: 64_217,
        cards: [{ label: 'Carte Classique', number: '4970 0000 0000 2268', productGroup: 'CARTE_CBV' }],
        planned: comingUp(today, STANDING),
        history: livedIn({
          today,
          months: 3,
          purchaseEvery: 0.9,
          standing: STANDING,
        }),
      },
    ],
  });

/**
 * Amounts are in cents, negative for money that leaves: 161,530 is a salary of 1,615.30 €. Once
 * rent and phone are paid, 1,017.31 € of it remains.
 */
const STANDING: StandingOperation[] = [
  { dayOfMonth: 26, label: 'VIR SALAIRE ATELIERS CORVELLE', amount: 161_530, category: 'salaire' },
  { dayOfMonth: 4, label: 'PRLV LOYER IMMO SOLENIANE', amount: -58_500, category: 'loyer' },
  { dayOfMonth: 14, label: 'PRLV MOBILINE', amount: -1_299, category: 'internet' },
];
