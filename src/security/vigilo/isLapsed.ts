import type { OobTransactionInfo } from '@zq/oob-sdk';

/**
 * True if the operation ended before the customer decided. It neither waits for them nor was their decision.
 */
export const isLapsed = ({ transactionStatus }: OobTransactionInfo): boolean =>
  transactionStatus === 'CANCELED' || transactionStatus === 'TIMEOUT';

export const withoutLapsed = (operations: readonly OobTransactionInfo[]): OobTransactionInfo[] =>
  operations.filter((operation) => !isLapsed(operation));
