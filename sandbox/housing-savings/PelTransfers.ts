import { opaqueId, type Account } from '../accounts/Account';
import type { Cents } from '../operations/Operation';
import { newId } from '../transfers/Transfers';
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

type Prepared = { customer: Customer; transfer: PelTransfer };

/** Transfers that customers make to their housing-savings plans (PEL), in addition to the monthly payment. */
export class PelTransfers {
  /** Error messages that replace the content of the next answers. */
  readonly explanations: string[] = [];
  private readonly transfers = new Map<Customer, PelTransfer[]>();
  /** Transfers that the customer must still confirm, by the identifier of the transaction. */
  private readonly prepared = new Map<string, Prepared>();

  /** Returns the customer's transfers, newest first. */
  of(customer: Customer, today: Day): PelTransfer[] {
    const known = this.transfers.get(customer) ?? seedTransfers(customer, today);
    this.transfers.set(customer, known);
    return known;
  }

  prepare(customer: Customer, transfer: PelTransfer): string {
    const id = newId();
    this.prepared.set(id, { customer, transfer });
    return id;
  }

  find(customer: Customer, id: string): PelTransfer | undefined {
    const found = this.prepared.get(id);
    return found?.customer === customer ? found.transfer : undefined;
  }

  /** Confirms a transfer. The payer's account is debited at once, but the plan isn't credited yet. */
  confirm(customer: Customer, id: string, today: Day): void {
    const transfer = this.find(customer, id);
    if (transfer) {
      this.prepared.delete(id);
      this.of(customer, today).unshift(transfer);
      const { from, to, amount, reason } = transfer;
      from.bookTransfer(today, -amount, `VERSEMENT ${to.terms.label}`, reason);
    }
  }

  cancel(transfer: PelTransfer, today: Day): void {
    transfer.state = 'ANN';
    const { from, to, amount, reason } = transfer;
    from.bookTransfer(today, amount, `ANNULATION VERSEMENT ${to.terms.label}`, reason);
  }
}

export const plansOf = ({ accounts }: Customer) => accounts.filter(({ terms }) => terms.product === 'PEL');

/** Returns the accounts that may pay into a plan. */
export const payersOf = ({ accounts }: Customer) =>
  accounts.filter(
    ({ role, terms }) =>
      (terms.family === 'COMPTE_A_VUE' || terms.product === 'LIVRETA') &&
      role === 'TITULAIRE' &&
      !terms.state,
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
