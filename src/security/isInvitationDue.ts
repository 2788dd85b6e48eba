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

/** True if an invitation shows at the present sign-in of the customer. */
export const isInvitationDue = ({ period, longPeriod, postponed, refused }: Invitation): boolean => {
  const { User } = storage;
  const count = User.getItem('connexionCount', 0);
  return (
    !User.getItem(refused, false) &&
    count > 0 &&
    count % (User.getItem(postponed, false) ? longPeriod : period) === 0
  );
};
