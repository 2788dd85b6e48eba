import { createSessionCheck } from '@zq/core';
import { isApprovalOpen } from '@/shared/presence/openApprovals';

/*
 * Customers can open an operation from its notification, and decide before the code that needs their decision has
 * asked for it. This happens if a page of the bank asks late, or if they refuse an order on a slow line.
 */

export type OobOutcome = 'ACCEPTED' | 'REFUSED' | 'ERROR' | 'CANCELED';

type Decision = { outcome: Promise<OobOutcome>; isCustomerThere: () => boolean };

/** Decisions for which no caller has asked yet, by transaction. */
const decisions = new Map<string, Decision>();

/** Keeps a decision until its caller asks for it. */
export const keepDecision = async (transactionId: string, outcome: Promise<OobOutcome>): Promise<void> => {
  const decision = { outcome, isCustomerThere: createSessionCheck() };
  decisions.set(transactionId, decision);
  if ((await outcome) === 'ERROR' && decisions.get(transactionId) === decision) {
    // The customer can still decide.
    decisions.delete(transactionId);
  }
};

/** Returns the decision on an operation to its first caller. In another session, it no longer counts. */
export const takeDecision = (transactionId: string): Promise<OobOutcome> | undefined => {
  const decision = decisions.get(transactionId);
  decisions.delete(transactionId);
  return decision?.isCustomerThere() ? decision.outcome : undefined;
};

/** True if the operation is open, or if the customer has decided on it before any caller has asked. */
export const isBeingDecided = (transactionId: string): boolean =>
  isApprovalOpen(transactionId) || decisions.get(transactionId)?.isCustomerThere() === true;
