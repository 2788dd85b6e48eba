import type { TransactionInfo } from './transactionInfo';

/** Message after a refusal. The button to report a fraud only appears with this one. */
export const REFUSED = "Vous avez refusé l'opération";

const endings: Partial<Record<string, string>> = {
  CANCELED: "Vous avez annulé l'opération",
  REFUSED,
  TIMEOUT: 'Le délai de validation a expiré',
};

/** Returns the message for an operation that has already ended. */
export const getInitialWarningMessage = (
  operation?: Pick<TransactionInfo, 'transactionStatus'>,
): string | undefined => endings[operation?.transactionStatus ?? ''];

/** True if the message says that the operation has ended. After a failed refusal, it can still be approved. */
export const isEnding = (warning?: string): boolean => Object.values(endings).includes(warning);
