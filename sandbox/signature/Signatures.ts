import type { Customer } from '../world/Customer';

/** From the weakest to the strongest. */
export const PROCEDURES = ['VK', 'CSAT', 'OOB'] as const;
export type Procedure = (typeof PROCEDURES)[number];

/** How customers sign their operations. */
export class Signatures {
  /** Everybody signs by it, whatever the operation. */
  procedure?: Procedure;
  /** Why the next customers who ask can't sign. */
  readonly refusals: string[] = [];
  private readonly codes = new Map<Customer, { context: string; accepted?: string }>();

  procedureFor(customer: Customer, level: number): Procedure {
    const usual = level < 100 ? 'VK' : 'OOB';
    return this.procedure ?? (customer.needsSecurityCode ? 'CSAT' : usual);
  }

  /** The code that the customer is sent signs nothing but this. */
  expectCode(customer: Customer, context: string) {
    this.codes.set(customer, { context });
  }

  /** The code was right; gives false when it was sent for something else. */
  acceptCode(customer: Customer, context: string, accepted: string): boolean {
    const isExpected = this.codes.get(customer)?.context === context;
    if (isExpected) {
      this.codes.set(customer, { context, accepted });
    }
    return isExpected;
  }

  /** An accepted code signs once. */
  useCode(customer: Customer, context: string, code: string): boolean {
    const known = this.codes.get(customer);
    const isSigned = known !== undefined && known.context === context && known.accepted === code;
    if (isSigned) {
      this.codes.delete(customer);
    }
    return isSigned;
  }
}
