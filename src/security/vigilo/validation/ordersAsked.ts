import { handleError } from '@zq/components';
import { ReactNavigationHelper, TechnicalError } from '@zq/core';
import { inTime } from '@zq/platform';
import { OobRoutes } from '@/shared/navigation/packageRoutes';
import { isOutcomeOfApproval } from '@/shared/presence/openApprovals';
import { leaveScreen } from '../ownScreen';
import { SeaTemplateId } from './SeaTemplateId';
import type { TransactionInfo } from './transactionInfo';

/*
 * On a slow line, the notification of an approval can arrive before the bank's answer that names it. Until then, the
 * application can't know whether the approval is for an order that the customer has given up. So their secret code
 * waits for that answer. Otherwise, they would read that a transfer was approved, although it is never sent.
 */

/** Orders whose approval the bank has not named yet. */
const asked = new Set<Promise<void>>();

/** One second longer than a phone waits for an answer, so that a missing answer counts as lost. */
const LIMIT_MS = 61_000;

/**
 * Notes an order while the bank is asked for its approval. `isNamed` resolves to false if the bank names none.
 * `signal` aborts if the customer gives up the order.
 */
export const noteOrder = (isNamed: Promise<boolean>, signal: AbortSignal): void => {
  const end = untilHandled(isNamed, signal).finally(() => asked.delete(end));
  asked.add(end);
};

const untilHandled = async (answer: Promise<boolean>, signal: AbortSignal): Promise<void> => {
  const isNamed = await inTime(answer, LIMIT_MS, 'The bank').catch(() => true);
  // The order deals with the answer first. It closes the approval, or waits for it from now on.
  await new Promise((resolve) => setTimeout(resolve));
  // While another order waits, the approval in front can be for that one.
  const isMeant = !signal.aborted || asked.size === 1;
  if (!isNamed && isMeant && closeUnnamedApproval() && signal.aborted) {
    // Nobody else tells a customer who had given up the order, but then opened its approval.
    handleError(new TechnicalError());
  }
};

/** Operations that customers have opened. The value is true if the operation can be for an order. */
const described = new Map<string, boolean>();

export const SIGN_IN = 'OOBA';

/** Notes an operation that the customer has opened. No order needs a payment by card or a sign-in. */
export const noteOperation = ({ transactionId, transactionType, seaTemplateId }: TransactionInfo): void => {
  described.set(transactionId, transactionType !== SIGN_IN && seaTemplateId !== SeaTemplateId.SEA_T_3DS);
};

/** Waits until the bank has named the approvals of all orders, if this operation can be one of them. */
export const untilOrdersNamed = async (transactionId: string): Promise<void> => {
  if (described.get(transactionId)) {
    await Promise.all(asked);
  }
};

/** Returns the approval in front if the customer has opened it by themselves and has not decided yet. */
const findOpened = () => {
  const place = ReactNavigationHelper.getRootRoutes().at(-1);
  const { transactionId = '', onTransactionRefused } = (place?.params ?? {}) as {
    transactionId?: string;
    onTransactionRefused?: unknown;
  };
  return place?.name === OobRoutes.VALIDATE_TRANSACTION &&
    !onTransactionRefused &&
    !isOutcomeOfApproval(place)
    ? { key: place.key, transactionId }
    : undefined;
};

/** Returns the approval in front if the customer has opened it by themselves, and if it can be for an order. */
export const findUnnamedApproval = () => {
  const opened = findOpened();
  return opened && described.get(opened.transactionId) ? opened : undefined;
};

/** Closes the approval of `findUnnamedApproval`, unless it is for the operation `except`. Returns true if it did. */
export const closeUnnamedApproval = (except?: string): boolean => {
  const approval = findUnnamedApproval();
  if (!approval || approval.transactionId === except) {
    return false;
  }
  leaveScreen(approval.key);
  return true;
};

const PAUSE_MS = 200;
const PATIENCE_MS = 10_000;

/**
 * Waits until the approval in front has loaded. Before that, nobody knows whether it is for an order or for a payment
 * by card, which must stay open.
 */
export const untilDescribed = async (): Promise<void> => {
  const isLoading = () => {
    const opened = findOpened();
    return !!opened && !described.has(opened.transactionId);
  };
  for (const end = Date.now() + PATIENCE_MS; isLoading() && Date.now() < end;) {
    await new Promise((resolve) => setTimeout(resolve, PAUSE_MS));
  }
};
