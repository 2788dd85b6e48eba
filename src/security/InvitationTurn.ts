import { storage } from '@zq/core';

type Invitation = {
  /** Number of sign-ins between two invitations. */
  period: number;
  /** Number of sign-ins between two invitations once the customer has answered "Pas maintenant". */
  longPeriod: number;
  /** Names under which the device stores the answers "Pas maintenant" and "Ne plus demander". */
  postponed: 'biometricModalNotNowPressed' | 'isVigiloActivationModalNotNowPressed';
  refused: 'biometricModalDisable' | 'isVigiloActivationModalDisabled';
};

/**
 * Decides at which sign-in an invitation shows. All home pages share the object, because the tour of a section
 * can open a new one between two sign-ins.
 */
export class InvitationTurn {
  /** Customer and number of the sign-in for which the invitation was shown last. */
  private lastSignIn = '';

  constructor(private readonly invitation: Invitation) {}

  /** Returns true if the invitation is due. It is then not due again before the next sign-in. */
  take(): boolean {
    const { User } = storage;
    const { period, longPeriod, postponed, refused } = this.invitation;
    const count = User.getItem('connexionCount', 0);
    const signIn = `${User.getItem('idStat') ?? ''} ${count}`;
    const isDue =
      !User.getItem(refused, false) &&
      count > 0 &&
      count % (User.getItem(postponed, false) ? longPeriod : period) === 0 &&
      signIn !== this.lastSignIn;
    if (isDue) {
      this.lastSignIn = signIn;
    }
    return isDue;
  }
}
