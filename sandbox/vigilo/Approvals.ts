import { randomUUID } from 'node:crypto';
import type { Customer } from '../world/Customer';
import { SIGN_IN, type Operation } from './operations';
import type { Phones } from './Phones';

export type Approval = {
  id: string;
  /** Id that the phone uses in its answer. */
  contextId: string;
  customer: Customer;
  operation: Operation;
  status: 'PENDING' | 'ACCEPTED' | 'REFUSED' | 'CANCELED' | 'TIMEOUT';
  askedAt: Date;
  /** True once the phone has sent the right secret code. Only then can it accept. */
  isCodeTaken: boolean;
  /** Phone that has answered. */
  answeredBy?: string;
  /** Id of the sign-in that the customer has to approve first. */
  signIn?: string;
};

const OPEN: Approval['status'][] = ['PENDING', 'TIMEOUT', 'CANCELED'];

/** Operations that customers are asked to approve on their registered phones. */
export class Approvals {
  private readonly approvals = new Map<string, Approval>();

  constructor(private readonly phones: Phones) {}

  /** Asks a customer to approve an operation. Returns its id. */
  ask(customer: Customer, operation: Operation = SIGN_IN): string {
    const id = randomUUID();
    this.approvals.set(id, {
      id,
      contextId: randomUUID(),
      customer,
      operation,
      status: operation.isLate ? 'TIMEOUT' : 'PENDING',
      askedAt: new Date(),
      isCodeTaken: false,
    });
    return id;
  }

  find(id: string): Approval | undefined {
    return this.approvals.get(id);
  }

  /**
   * Returns the sign-in that the customer must approve before reading a confidential operation, or undefined
   * if there is none.
   */
  signInBefore(approval: Approval): string | undefined {
    if (!approval.operation.isConfidential) {
      return undefined;
    }
    const { isSuspicious } = approval.operation;
    approval.signIn ??= this.ask(approval.customer, { ...SIGN_IN, isSuspicious });
    return this.approvals.get(approval.signIn)?.status === 'ACCEPTED' ? undefined : approval.signIn;
  }

  /**
   * Returns the operations that a phone can show: those without an answer, or those that were answered on
   * this phone.
   */
  listFor(phone: string, isOpen: boolean): Approval[] {
    return [...this.approvals.values()].filter(
      ({ customer, status, answeredBy }) =>
        customer === this.phones.ownerOf(phone) && (isOpen ? OPEN.includes(status) : answeredBy === phone),
    );
  }

  /** Answers an operation on a phone. Returns false if this is no longer possible. */
  answer(contextId: string, phone: string, isAccepted: boolean): boolean {
    const approval = this.listFor(phone, true).find((known) => known.contextId === contextId);
    if (approval?.status !== 'PENDING' || (isAccepted && !approval.isCodeTaken)) {
      return false;
    }
    approval.status = isAccepted ? 'ACCEPTED' : 'REFUSED';
    approval.answeredBy = phone;
    return true;
  }

  /** Answers everything that waits for a customer, as if on the registered phone. Returns the ids. */
  answerAll(customer: Customer, isAccepted: boolean): string[] {
    const waiting = [...this.approvals.values()].filter(
      (approval) => approval.customer === customer && approval.status === 'PENDING',
    );
    waiting.forEach((approval) => {
      approval.status = isAccepted ? 'ACCEPTED' : 'REFUSED';
      approval.answeredBy = this.phones.activePhonesOf(customer)[0]?.id;
    });
    return waiting.map(({ id }) => id);
  }

  /**
   * Uses up the approval of a sign-in. Returns its customer, or undefined if it isn't valid on this phone.
   */
  use(id: string, phone: string): Customer | undefined {
    const approval = this.approvals.get(id);
    this.approvals.delete(id);
    return approval?.status === 'ACCEPTED' && this.phones.ownerOf(phone) === approval.customer
      ? approval.customer
      : undefined;
  }
}
