import type { VupriAccount } from '../services/records';

/** True for an account outside the SEPA zone. It only allows international transfers. */
export const isOutsideSepa = ({ formatCompte }: Pick<VupriAccount, 'formatCompte'>): boolean =>
  formatCompte === 'H';
