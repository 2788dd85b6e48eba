import type { Customer } from '../world/Customer';
import type { Day } from '../world/days';
import type { Beneficiary } from './Beneficiary';
import { seedBeneficiaries } from './seedBeneficiaries';

/** Beneficiaries of all customers. */
export class Beneficiaries {
  private readonly lists = new Map<Customer, Beneficiary[]>();

  constructor(private readonly today: Day) {}

  of(customer: Customer): readonly Beneficiary[] {
    const known = this.lists.get(customer) ?? seedBeneficiaries(customer, this.today);
    this.lists.set(customer, known);
    return known;
  }

  add(customer: Customer, beneficiary: Beneficiary): void {
    this.lists.set(customer, [...this.of(customer), beneficiary]);
  }

  /** Finds a beneficiary by id or IBAN. */
  find(customer: Customer, name?: string | null): Beneficiary | undefined {
    return this.of(customer).find(({ id, iban }) => id === name || iban === name);
  }

  replace(customer: Customer, changed: Beneficiary): void {
    this.lists.set(
      customer,
      this.of(customer).map((known) => (known.id === changed.id ? changed : known)),
    );
  }

  remove(customer: Customer, id: string): void {
    this.lists.set(
      customer,
      this.of(customer).filter((known) => known.id !== id),
    );
  }
}
