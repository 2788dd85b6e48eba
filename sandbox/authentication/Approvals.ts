import { randomUUID } from 'node:crypto';
import type { Customer } from '../world/Customer';

type Approval = { customer: Customer; status: 'PENDING' | 'ACCEPTED' | 'REFUSED' };

/** Sign-ins that a customer approves on a phone which the bank knows as theirs. */
export class Approvals {
  private readonly phones = new Map<string, Customer>();
  private readonly approvals = new Map<string, Approval>();

  /** Gives the identifier under which the phone approves from now on. */
  enrol(customer: Customer): string {
    const phone = randomUUID();
    this.phones.set(phone, customer);
    return phone;
  }

  ownerOf(phone: string): Customer | undefined {
    return this.phones.get(phone);
  }

  ask(customer: Customer): string {
    const id = randomUUID();
    this.approvals.set(id, { customer, status: 'PENDING' });
    return id;
  }

  pending(ids: readonly string[]): string[] {
    return ids.filter((id) => this.approvals.get(id)?.status === 'PENDING');
  }

  /** Gives those that could still be answered. */
  answer(ids: readonly string[], isAccepted: boolean): string[] {
    const answered = this.pending(ids);
    answered.forEach((id) => {
      this.approvals.get(id)!.status = isAccepted ? 'ACCEPTED' : 'REFUSED';
    });
    return answered;
  }

  /** An approval opens one sign-in, on the phone that gave it. */
  use(id: string, phone: string): Customer | undefined {
    const approval = this.approvals.get(id);
    this.approvals.delete(id);
    return approval?.status === 'ACCEPTED' && this.ownerOf(phone) === approval.customer
      ? approval.customer
      : undefined;
  }
}
