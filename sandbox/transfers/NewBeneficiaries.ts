import type { Customer } from '../world/Customer';
import type { Beneficiary } from './Beneficiary';
import type { countries } from './countries';
import { newId } from './Transfers';

export type Country = (typeof countries)[number];

/** Account of a beneficiary that a customer wants to add. */
export type NewAccount = { number: string; bic: string; country: Country };

/** Beneficiaries that customers are adding. Each step returns a reference for the next one. */
export class NewBeneficiaries {
  private readonly accounts = new Map<string, { customer: Customer; account: NewAccount }>();
  private readonly drafts = new Map<
    string,
    { customer: Customer; beneficiary: Beneficiary; token?: string }
  >();

  /** Keeps a checked account. Its reference goes with the beneficiary's name, and can be used again. */
  keepAccount(customer: Customer, account: NewAccount): string {
    const reference = newId();
    this.accounts.set(reference, { customer, account });
    return reference;
  }

  findAccount(customer: Customer, reference: string | null): NewAccount | undefined {
    const known = this.accounts.get(reference ?? '');
    return known?.customer === customer ? known.account : undefined;
  }

  /** Keeps a checked beneficiary. Its reference goes with the signature, and adds the beneficiary once. */
  prepare(customer: Customer, beneficiary: Beneficiary): string {
    const reference = newId();
    this.drafts.set(reference, { customer, beneficiary });
    return reference;
  }

  find(customer: Customer, reference: string | null | undefined) {
    const draft = this.drafts.get(reference ?? '');
    return draft?.customer === customer ? draft : undefined;
  }

  useUp(reference: string): void {
    this.drafts.delete(reference);
  }
}
