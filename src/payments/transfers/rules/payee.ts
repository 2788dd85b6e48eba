import type { VerificationOfPayee } from '../services/records';

/** Results of the VOP, in which the payee's bank compares the given name with the holder of the account. */
export const VopStatus = {
  MATCH: 'MATCH',
  ALMOST_MATCH: 'ALMOST_MATCH',
  NO_MATCH: 'NO_MATCH',
  UNAVAILABLE: 'UNAVAILABLE',
} as const;

const words: Partial<Record<string, string>> = {
  MATCH: 'match',
  ALMOST_MATCH: 'almost-match',
  NO_MATCH: 'no-match',
  UNAVAILABLE: 'erreur-technique',
};

/** Returns the result of the VOP for analytics. Null if there is no result, or an unknown one. */
export const getStatusVop = ({ status, clientResponsibilityEngaged }: VerificationOfPayee): string | null =>
  status === VopStatus.UNAVAILABLE && clientResponsibilityEngaged
    ? 'controle-impossible'
    : (words[status ?? ''] ?? null);

export const getOptionEndDate = (endDate?: Date | null): string =>
  endDate ? 'manuel' : 'jusqu-a-nouvel-ordre';
