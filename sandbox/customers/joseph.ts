import { livedIn } from '../operations/history';
import type { Customer } from '../world/Customer';
import type { Day } from '../world/days';
import { customer } from './customer';

/** Customer whose device the bank doesn't know. After the secret code, a sign-in needs a code sent by SMS. */
export const joseph = (today: Day): Customer =>
  customer(today, {
    number: '10000006',
    name: 'M. JOSEPH ADELINE',
    about: 'reçoit un code par SMS à chaque connexion',
    needsSecurityCode: true,
    accounts: [
      {
        family: 'COMPTE_A_VUE',
        product: 'COMPTE_BANCAIRE',
        label: 'Compte courant',
        number: '03271 00050339128',
        balance: 252_733,
        history: livedIn({
          today,
          months: 4,
          purchaseEvery: 0.7,
          standing: [
            { dayOfMonth: 27, label: 'VIR SALAIRE FONDERIE MARSAN', amount: 190_200, category: 'salaire' },
          ],
        }),
      },
    ],
  });
