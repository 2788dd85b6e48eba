import type { VerificationOfPayee } from '../services/records';

/** Whether the payee's bank knows them by the name that the customer has given. */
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

/** For the statistics. */
export const getStatusVop = ({ status, clientResponsibilityEngaged }: VerificationOfPayee): string | null =>
  status === VopStatus.UNAVAILABLE && clientResponsibilityEngaged
    ? 'controle-impossible'
    : (words[status ?? ''] ?? null);

export const getOptionEndDate = (endDate?: Date | null): string =>
  endDate ? 'manuel' : 'jusqu-a-nouvel-ordre';
