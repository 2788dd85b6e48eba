import type { TransactionInfo } from './transactionInfo';

const warnings: Partial<Record<string, string>> = {
  CANCELED: "Vous avez annulé l'opération",
  REFUSED: "Vous avez refusé l'opération",
  TIMEOUT: 'Le délai de validation a expiré',
};

/** Returns the message for an operation that has already ended. */
export const getInitialWarningMessage = ({
  transactionStatus = '',
}: Pick<TransactionInfo, 'transactionStatus'>): string | undefined => warnings[transactionStatus];
