import type { Customer } from '../world/Customer';
import type { Day } from '../world/days';
import type { Beneficiary } from './Beneficiary';
import { seedBeneficiaries } from './seedBeneficiaries';

/** Everybody whom customers may pay, besides their own accounts. */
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

  remove(customer: Customer, id: string): void {
    this.lists.set(
      customer,
      this.of(customer).filter((known) => known.id !== id),
    );
  }
}
