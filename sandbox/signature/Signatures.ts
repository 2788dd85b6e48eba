import { randomBytes } from 'node:crypto';
import type { Operation } from '../vigilo/operations';
import type { Customer } from '../world/Customer';
import type { World } from '../world/World';

/**
 * Ways to sign, from the weakest to the strongest. VK: secret code. CSAT: code sent by SMS. OOB: approval on
 * a registered phone.
 */
export const PROCEDURES = ['VK', 'CSAT', 'OOB'] as const;
export type Procedure = (typeof PROCEDURES)[number];

/** Signatures of all customers: how they sign, and which approvals and codes they can still use. */
export class Signatures {
  /** If this is set, everybody signs in this way, whatever the operation. */
  procedure?: Procedure;
  /** Reasons why the next customers who ask can't sign. */
  readonly refusals: string[] = [];
  /** Operations by their transaction tokens. */
  private readonly operations = new Map<string, { customer: Customer; operation: Operation }>();
  /** Transaction tokens by the ids of the approvals that were requested for them. */
  private readonly approvals = new Map<string, string>();
  private readonly codes = new Map<Customer, { context: string; accepted?: string }>();

  procedureFor(customer: Customer, level: number): Procedure {
    const usual = level < 100 ? 'VK' : 'OOB';
    return this.procedure ?? (customer.needsSecurityCode ? 'CSAT' : usual);
  }

  /**
   * Returns the transaction token with which the customer signs an operation. It contains
   * characters that a form has to encode.
   */
  prepare(customer: Customer, operation: Operation): string {
    const token = Buffer.concat([Buffer.from([0xfb, 0xff]), randomBytes(23)]).toString('base64');
    this.operations.set(token, { customer, operation });
    return token;
  }

  /** Requests an approval. Returns its id, or the reason why the customer can't approve. */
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

  /** True if the approval signs the operation of this token. Each approval can be used only once. */
  useApproval({ approvals }: World, customer: Customer, token: string, id: string): boolean {
    const approval = approvals.find(id);
    const isSigned =
      approval?.status === 'ACCEPTED' && approval.customer === customer && this.approvals.get(id) === token;
    if (isSigned) {
      this.approvals.delete(id);
    }
    return isSigned;
  }

  /**
   * Expects a code that the customer receives by SMS. The code can sign only the operation of this context.
   */
  expectCode(customer: Customer, context: string) {
    this.codes.set(customer, { context });
  }

  /** Stores a code that was correct. Returns false if it was sent for something else. */
  acceptCode(customer: Customer, context: string, accepted: string): boolean {
    const isExpected = this.codes.get(customer)?.context === context;
    if (isExpected) {
      this.codes.set(customer, { context, accepted });
    }
    return isExpected;
  }

  /** True if the code was accepted for this context. Each code can be used only once. */
  useCode(customer: Customer, context: string, code: string): boolean {
    const known = this.codes.get(customer);
    const isSigned = known !== undefined && known.context === context && known.accepted === code;
    if (isSigned) {
      this.codes.delete(customer);
    }
    return isSigned;
  }
}

/** Operation that is signed without a token, so the bank knows no details. */
const UNNAMED: Operation = {
  type: 'SIGNATURE',
  title: 'Signature d’une opération',
  details: { Service: 'Application mobile' },
};
