import { randomUUID } from 'node:crypto';
import type { Customer } from '../world/Customer';
import { SIGN_IN, type Operation } from './operations';
import type { Phones } from './Phones';

export type Approval = {
  id: string;
  /** What the phone names when it answers. */
  contextId: string;
  customer: Customer;
  operation: Operation;
  status: 'PENDING' | 'ACCEPTED' | 'REFUSED' | 'CANCELED' | 'TIMEOUT';
  askedAt: Date;
  /** The secret code was right, so that the phone may accept. */
  isCodeTaken: boolean;
  /** The phone that has answered. */
  answeredBy?: string;
  /** The sign-in that has to be approved before this. */
  signIn?: string;
};

const OPEN: Approval['status'][] = ['PENDING', 'TIMEOUT', 'CANCELED'];

/** What customers are asked to approve on a phone that the bank knows as theirs. */
export class Approvals {
  private readonly approvals = new Map<string, Approval>();

  constructor(private readonly phones: Phones) {}

  /** Gives the identifier of the operation. */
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

  /** What the customer must approve before they may read a confidential operation. */
  signInBefore(approval: Approval): string | undefined {
    if (!approval.operation.isConfidential) {
      return undefined;
    }
    approval.signIn ??= this.ask(approval.customer);
    return this.approvals.get(approval.signIn)?.status === 'ACCEPTED' ? undefined : approval.signIn;
  }

  /** What the phone can show its owner: what still waits, or what was answered there. */
  listFor(phone: string, isOpen: boolean): Approval[] {
    return [...this.approvals.values()].filter(
      ({ customer, status, answeredBy }) =>
        customer === this.phones.ownerOf(phone) && (isOpen ? OPEN.includes(status) : answeredBy === phone),
    );
  }

  /** Whether the operation could still be answered by this phone. */
  answer(contextId: string, phone: string, isAccepted: boolean): boolean {
    const approval = this.listFor(phone, true).find((known) => known.contextId === contextId);
    if (approval?.status !== 'PENDING' || (isAccepted && !approval.isCodeTaken)) {
      return false;
    }
    approval.status = isAccepted ? 'ACCEPTED' : 'REFUSED';
    approval.answeredBy = phone;
    return true;
  }

  /** The customer answers all that waits for them, on their registered phone; gives what it was. */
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

  /** An approval opens one sign-in, on the phone that gave it. */
  use(id: string, phone: string): Customer | undefined {
    const approval = this.approvals.get(id);
    this.approvals.delete(id);
    return approval?.status === 'ACCEPTED' && this.phones.ownerOf(phone) === approval.customer
      ? approval.customer
      : undefined;
  }
}
