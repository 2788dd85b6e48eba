import { RequestServiceBase, ServiceBuilder, type ServerAnswer } from '@zq/core';

/** Status of an approval on the customer's phone. */
export const TransactionStatus = {
  IN_PROGRESS: 'in_progress',
  AVAILABLE: 'available',
  ABORTED: 'aborted',
  REJECTED: 'rejected',
} as const;
export type TransactionStatus = (typeof TransactionStatus)[keyof typeof TransactionStatus];

type Query = { n10_id_transaction: string };
type Availability = { unavailibility_reason?: string | null };
type PollingAnswer = ServerAnswer<(Availability & { transaction_status?: string | null }) | null>;
type AbortAnswer = ServerAnswer<Availability | null>;

/**
 * Returns a function that reads the status of an approval. A failure shows no message, because the
 * approval may have succeeded.
 */
export const buildOOBPolling = (baseUrl: string) => {
  const ask = new ServiceBuilder(baseUrl).build<Query, PollingAnswer>({
    method: 'GET',
    endpoint: '/sec/oob_signstatus.json',
    handleFetchUIErrors: false,
  });
  return (transactionId: string) => ask({ n10_id_transaction: transactionId });
};

/**
 * Returns a function that takes the request for an approval back. It also runs after each approval, so a
 * failure must show no message. The customer may have left, so the answer must not open a sign-in.
 */
export const buildOOBAbortSign = (baseUrl: string) => {
  const abort = new ServiceBuilder(baseUrl).build<Query, AbortAnswer>({
    method: 'POST',
    endpoint: '/sec/oob_abortsign.json',
    handleFetchUIErrors: false,
    fetch: (request) => RequestServiceBase.fetch(request),
  });
  return (transactionId: string) => abort({ n10_id_transaction: transactionId });
};
