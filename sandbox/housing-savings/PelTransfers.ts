import { opaqueId, type Account } from '../accounts/Account';
import type { Cents } from '../operations/Operation';
import type { Customer } from '../world/Customer';
import { addDays, type Day } from '../world/days';

export type PelTransfer = {
  id: string;
  day: Day;
  amount: Cents;
  from: Account;
  to: Account;
  reason: string;
  state: 'ATT' | 'REA' | 'REJ' | 'ANN';
};

/** Money that customers pay into their housing savings plans besides the monthly payment. */
export class PelTransfers {
  /** What the next answers say instead. */
  readonly explanations: string[] = [];
  private readonly transfers = new Map<Customer, PelTransfer[]>();

  /** Newest first. */
  of(customer: Customer, today: Day): PelTransfer[] {
    const known = this.transfers.get(customer) ?? seedTransfers(customer, today);
    this.transfers.set(customer, known);
    return known;
  }
}

export const plansOf = ({ accounts }: Customer) => accounts.filter(({ terms }) => terms.product === 'PEL');

/** Accounts that may pay into a plan. */
export const payersOf = ({ accounts }: Customer) =>
  accounts.filter(
    ({ role, terms }) => terms.family === 'COMPTE_A_VUE' && role === 'TITULAIRE' && !terms.state,
  );

const seedTransfers = (customer: Customer, today: Day): PelTransfer[] => {
  const [to] = plansOf(customer);
  const [from] = payersOf(customer);
  const states = ['ATT', 'REA', 'REJ', 'ANN'] as const;
  return to && from
    ? states.map((state, index) => ({
        id: opaqueId(`pel ${customer.number} ${state}`),
        day: addDays(today, 4 - index * 25),
        amount: 15_000 + index * 5_000,
        from,
        to,
        reason: 'Versement exceptionnel',
        state,
      }))
    : [];
};
