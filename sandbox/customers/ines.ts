import { livedIn } from '../operations/history';
import type { Customer } from '../world/Customer';
import type { Day } from '../world/days';
import { customer } from './customer';

/** Customer who only has a savings book. */
export const ines = (today: Day): Customer =>
  customer(today, {
    number: '10000005',
    name: 'MME INES CARVALHO',
    about: "rien qu'un livret",
    kitty: null,
    accounts: [
      {
        family: 'COMPTE_EPARGNE',
        product: 'LIVRETA',
        label: 'Livret A',
        number: '03125 00050446617',
        balance: 47_320,
        ceiling: 2_295_000,
        history: livedIn({
          today,
          months: 10,
          standing: [
            { dayOfMonth: 6, label: 'VIR M. PAULO CARVALHO', amount: 2_000, category: 'virementRecu' },
          ],
        }),
      },
    ],
  });
