import type { Customer } from '../world/Customer';

/** What a customer was asked to sign, with the device and the method that they agreed to. */
type Consent = { customer: Customer; token: string; terms: string };

/** Customers who are about to agree to sign-in by biometrics: one consent for each session. */
export class Consents {
  /** What becomes of the next consents that are signed as they should ("refused"). */
  readonly refusals: string[] = [];
  private readonly bySession = new Map<number, Consent>();

  ask(session: number, consent: Consent) {
    this.bySession.set(session, consent);
  }

  /** Gives the token that was signed, once, and only for the same terms. */
  use(session: number, customer: Customer, terms: string): string | undefined {
    const asked = this.bySession.get(session);
    this.bySession.delete(session);
    return asked?.customer === customer && asked.terms === terms ? asked.token : undefined;
  }
}
