import { randomUUID } from 'node:crypto';
import type { SecurityCodes } from '../authentication/SecurityCodes';
import type { Customer } from '../world/Customer';

/** A device that approves, or is about to, what its owner does elsewhere. */
export type Phone = {
  id: string;
  /** Nobody before the bank has sent an activation code for it. */
  owner?: Customer;
  /** As its owner calls it. */
  name?: string;
  status: 'WAITING_CA' | 'ACTIVATED' | 'REVOKED';
  /** Goes with the activation code that was sent last. */
  token?: string;
  isCodeAccepted: boolean;
  /** In per cent, once the activation runs. */
  progress?: number;
};

/** How the SDK calls the refusals of a security code. */
const CODE_REFUSALS: Record<string, string> = { '4034': '13', '4031': '01', csa_bloque: '12' };

export class Phones {
  private readonly phones = new Map<string, Phone>();
  /** Why the next customers who ask may not activate a phone. */
  readonly refusals: string[] = [];

  constructor(private readonly codes: SecurityCodes) {}

  /** The phone approves at once, without an activation; gives the identifier that it keeps. */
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

  /** The customer for whom the phone may approve. */
  ownerOf(id: string): Customer | undefined {
    const phone = this.phones.get(id);
    return phone?.status === 'ACTIVATED' ? phone.owner : undefined;
  }

  activePhonesOf(owner: Customer): Phone[] {
    return [...this.phones.values()].filter((phone) => this.ownerOf(phone.id) === owner);
  }

  /** Gives the token that goes with the code; nothing for a phone that somebody else activates, or that is active. */
  sendCode(id: string, owner: Customer, name: string): string | undefined {
    const phone = this.phones.get(id);
    if (!phone || phone.status !== 'WAITING_CA' || (phone.owner && phone.owner !== owner)) {
      return undefined;
    }
    this.codes.send(owner);
    return Object.assign(phone, { owner, name, token: randomUUID() }).token;
  }

  /** The SDK's return code for an activation code. */
  checkCode(phone: Phone, code: string, token: string): string {
    if (!phone.owner || phone.token !== token) {
      return '99';
    }
    const refusal = this.codes.refusalOf(phone.owner, code);
    phone.isCodeAccepted = !refusal;
    return refusal ? CODE_REFUSALS[refusal] : '00';
  }

  /** One step further each time that the phone asks. */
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
