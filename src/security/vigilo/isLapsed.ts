import type { OobTransactionInfo } from '@zq/oob-sdk';

/**
 * True if the operation ended before the customer decided. It no longer waits for them, but they haven't
 * decided it either.
 */
export const isLapsed = ({ transactionStatus }: OobTransactionInfo): boolean =>
  transactionStatus === 'CANCELED' || transactionStatus === 'TIMEOUT';

export const withoutLapsed = (operations: readonly OobTransactionInfo[]): OobTransactionInfo[] =>
  operations.filter((operation) => !isLapsed(operation));
