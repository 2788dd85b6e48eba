import { randomUUID } from 'node:crypto';
import type { SecurityCodes } from '../authentication/SecurityCodes';
import type { Customer } from '../world/Customer';

/** Device on which its owner approves operations, or which is being activated for this. */
export type Phone = {
  id: string;
  /** Missing until the bank has sent an activation code for the phone. */
  owner?: Customer;
  /** Name that the owner gave the phone. */
  name?: string;
  status: 'WAITING_CA' | 'ACTIVATED' | 'REVOKED';
  /** Token that belongs to the latest activation code. */
  token?: string;
  isCodeAccepted: boolean;
  /** Progress of the activation in per cent, once it has started. */
  progress?: number;
};

/** Return codes of the SDK, by the reason why a security code was refused. */
const CODE_REFUSALS: Record<string, string> = { '4034': '13', '4031': '01', csa_bloque: '12' };

export class Phones {
  private readonly phones = new Map<string, Phone>();
  /** Reasons why the next customers who ask can't activate a phone. */
  readonly refusals: string[] = [];

  constructor(private readonly codes: SecurityCodes) {}

  /** Registers a phone that can approve at once, without an activation. Returns its id. */
  enrol(owner: Customer): string {
    const phone = this.begin();
    Object.assign(phone, { owner, name: 'Téléphone', status: 'ACTIVATED' });
    return phone.id;
  }

  begin(): Phone {
    const phone: Phone = { id: randomUUID(), status: 'WAITING_CA', isCodeAccepted: false };
    this.phones.set(phone.id, phone);
    return phone;
  }

  find(id: string): Phone | undefined {
    return this.phones.get(id);
  }

  /** Returns the customer for whom the phone can approve operations. */
  ownerOf(id: string): Customer | undefined {
    const phone = this.phones.get(id);
    return phone?.status === 'ACTIVATED' ? phone.owner : undefined;
  }

  activePhonesOf(owner: Customer): Phone[] {
    return [...this.phones.values()].filter((phone) => this.ownerOf(phone.id) === owner);
  }

  /**
   * Sends an activation code. Returns the token that belongs to it, or undefined if the phone is already
   * active or somebody else is activating it.
   */
  sendCode(id: string, owner: Customer, name: string): string | undefined {
    const phone = this.phones.get(id);
    if (!phone || phone.status !== 'WAITING_CA' || (phone.owner && phone.owner !== owner)) {
      return undefined;
    }
    this.codes.send(owner);
    return Object.assign(phone, { owner, name, token: randomUUID() }).token;
  }

  /** Checks an activation code, and returns the return code of the SDK. */
  checkCode(phone: Phone, code: string, token: string): string {
    if (!phone.owner || phone.token !== token) {
      return '99';
    }
    const refusal = this.codes.refusalOf(phone.owner, code);
    phone.isCodeAccepted = !refusal;
    return refusal ? CODE_REFUSALS[refusal] : '00';
  }

  /** Returns the progress of an activation. It moves on each time the phone asks. */
  advance(phone: Phone): number | undefined {
    if (phone.progress === undefined) {
      return undefined;
    }
    const { progress } = phone;
    if (progress === 100) {
      phone.status = 'ACTIVATED';
    }
    phone.progress = 100;
    return progress;
  }

  revoke(owner: Customer) {
    this.activePhonesOf(owner).forEach((phone) => {
      phone.status = 'REVOKED';
    });
  }

  remove(phone: Phone) {
    this.phones.delete(phone.id);
  }
}
