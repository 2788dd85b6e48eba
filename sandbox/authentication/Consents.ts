import type { Customer } from '../world/Customer';

/** Token of the consent that a customer must sign. `terms` has the device and the method that it covers. */
type Consent = { customer: Customer; token: string; terms: string };

/** Consents to sign-in by biometrics that customers have yet to sign. Each session has one at most. */
export class Consents {
  /**
   * Reasons for which the bank refuses the next consents, even if they are signed
   * correctly, such as "refused".
   */
  readonly refusals: string[] = [];
  private readonly bySession = new Map<number, Consent>();

  ask(session: number, consent: Consent) {
    this.bySession.set(session, consent);
  }

  /** Returns the token of the consent, if the customer signs the same terms. Works only once. */
  use(session: number, customer: Customer, terms: string): string | undefined {
    const asked = this.bySession.get(session);
    this.bySession.delete(session);
    return asked?.customer === customer && asked.terms === terms ? asked.token : undefined;
  }
}
