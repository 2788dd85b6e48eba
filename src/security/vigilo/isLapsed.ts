import type { OobTransactionInfo } from '@zq/oob-sdk';

/** Nobody has answered the operation, and nobody can any more: it neither waits for the customer nor was their decision. */
export const isLapsed = ({ transactionStatus }: OobTransactionInfo): boolean =>
  transactionStatus === 'CANCELED' || transactionStatus === 'TIMEOUT';

export const withoutLapsed = (operations: readonly OobTransactionInfo[]): OobTransactionInfo[] =>
  operations.filter((operation) => !isLapsed(operation));
