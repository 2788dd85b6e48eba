import type { TransactionInfo } from './transactionInfo';

/** Only these words come with the way to report a fraud. */
export const REFUSED = "Vous avez refusé l'opération";

const endings: Partial<Record<string, string>> = {
  CANCELED: "Vous avez annulé l'opération",
  REFUSED,
  TIMEOUT: 'Le délai de validation a expiré',
};

/** What there is to say of an operation that has already ended. */
export const getInitialWarningMessage = (
  operation?: Pick<TransactionInfo, 'transactionStatus'>,
): string | undefined => endings[operation?.transactionStatus ?? ''];
