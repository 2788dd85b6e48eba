/*
 * Polls for the operations that await an approval and opens the approval once there is exactly
 * one. A phone that isn't enrolled, a failed read or a missing identifier rejects the promise,
 * while running out of time or a change of customer ends the wait silently.
 */
import { Either } from '@zq/core';
import { OobSDKWrapper } from '@zq/oob-sdk';
import { crashlytics } from '@zq/platform';
import { validateOobTransaction } from '@/security/signature/approvals';
import { isApprovalOpen } from '@/shared/presence/openApprovals';

const TAG = '[[Show_Detail_Pending_Transactions]]';
/**
 * The pause comes before each read, so the first one starts after 5 seconds, and at most about
 * twelve fit into the 60 seconds.
 */
const PERIOD_MS = 5000;
const PATIENCE_MS = 60_000;

/**
 * Waits up to a minute until exactly one operation is waiting for an approval on this phone, and opens it.
 */
export const showPendingTransaction = async (): Promise<void> => {
  if (!(await OobSDKWrapper.isCurrentProfileActivated())) {
    throw new Error(`${TAG} OOB not enrolled`);
  }
  // Kept for comparison, so that the wait ends if another customer signs in meanwhile.
  const customer = OobSDKWrapper.getStoredSeaID();
  const deadline = Date.now() + PATIENCE_MS;
  const isWanted = () => Date.now() <= deadline && OobSDKWrapper.getStoredSeaID() === customer;

  let pending = await nextPending();
  while (isWanted() && pending.length !== 1) {
    pending = await nextPending();
  }
  // The last read may have ended too late or after a change of customer, so this is checked again.
  // If it holds, the loop ended because there is exactly one operation, and `pending[0]` exists.
  if (isWanted()) {
    await validate(pending[0].transactionId);
  }
};

const nextPending = async () => {
  await new Promise((resolve) => {
    setTimeout(resolve, PERIOD_MS);
  });
  const answer = await OobSDKWrapper.getTransactions(['PENDING']);
  if (Either.isLeft(answer)) {
    throw new Error(JSON.stringify(answer.left));
  }
  return answer.right;
};

const validate = async (transactionId?: string) => {
  if (!transactionId) {
    throw new Error('transactionId is missing in pending transaction');
  }
  // An operation that is already open isn't opened a second time.
  if (isApprovalOpen(transactionId)) {
    return;
  }
  crashlytics.log(`${TAG} OOB start validate transactionId=${transactionId}`);
  const outcome = await validateOobTransaction({ transactionId, goBackOnTransactionApproved: true });
  crashlytics.log(`${TAG} OOB pending transactions status: ${outcome}`);
};
