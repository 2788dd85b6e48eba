import { randomBytes } from 'node:crypto';
import type { Operation } from '../vigilo/operations';
import type { Customer } from '../world/Customer';
import type { World } from '../world/World';

/** From the weakest to the strongest. */
export const PROCEDURES = ['VK', 'CSAT', 'OOB'] as const;
export type Procedure = (typeof PROCEDURES)[number];

/** How customers sign their operations. */
export class Signatures {
  /** Everybody signs by it, whatever the operation. */
  procedure?: Procedure;
  /** Why the next customers who ask can't sign. */
  readonly refusals: string[] = [];
  /** By their transaction tokens. */
  private readonly operations = new Map<string, { customer: Customer; operation: Operation }>();
  /** Which token each approval was asked for. */
  private readonly approvals = new Map<string, string>();
  private readonly codes = new Map<Customer, { context: string; accepted?: string }>();

  procedureFor(customer: Customer, level: number): Procedure {
    const usual = level < 100 ? 'VK' : 'OOB';
    return this.procedure ?? (customer.needsSecurityCode ? 'CSAT' : usual);
  }

  /** Gives an operation the token under which its customer signs it, in Base64 that a form has to encode. */
  prepare(customer: Customer, operation: Operation): string {
    const token = Buffer.concat([Buffer.from([0xfb, 0xff]), randomBytes(23)]).toString('base64');
    this.operations.set(token, { customer, operation });
    return token;
  }

  /** Gives the identifier of what the customer has to approve, or why they can't. */
  askForApproval({ approvals, phones }: World, customer: Customer, token: string) {
    const known = this.operations.get(token);
    if (known && known.customer !== customer) {
      return { reason: 'sign_interdite' };
    }
    if (phones.activePhonesOf(customer).length === 0) {
      return { reason: 'oob_non_enrole' };
    }
    const id = approvals.ask(customer, known?.operation ?? UNNAMED);
    this.approvals.set(id, token);
    return { id };
  }

  /** An approval signs once. */
  useApproval({ approvals }: World, customer: Customer, token: string, id: string): boolean {
    const approval = approvals.find(id);
    const isSigned =
      approval?.status === 'ACCEPTED' && approval.customer === customer && this.approvals.get(id) === token;
    if (isSigned) {
      this.approvals.delete(id);
    }
    return isSigned;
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

/** Signed without a token: the bank knows no more of it. */
const UNNAMED: Operation = {
  type: 'SIGNATURE',
  title: 'Signature d’une opération',
  details: { Service: 'Application mobile' },
};
