import type { VupriAccount } from '../services/records';

/** Such an account is reached by an international transfer alone. */
export const isOutsideSepa = ({ formatCompte }: Pick<VupriAccount, 'formatCompte'>): boolean =>
  formatCompte === 'H';
