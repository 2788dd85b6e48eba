import { Either, ReactNavigationHelper, isSignInMissing } from '@zq/core';
import { inTime } from '@zq/platform';
import { OobRoutes } from '@/shared/navigation/packageRoutes';
import { SeaTemplateId } from './SeaTemplateId';
import type { TransactionInfo } from './transactionInfo';

/*
 * On a slow line, the notification of an approval can arrive before the bank's answer that names it. Until then, the
 * application can't know whether the approval is for an order that the customer has given up. So their secret code
 * waits for that answer. Otherwise, they would read that a transfer was approved, although it is never sent.
 */

/** Orders whose approval the bank hasn't named yet. Each resolves to false if the answer gets lost. */
const asked = new Set<Promise<boolean>>();

/** One second longer than a phone waits for an answer, so that a missing answer counts as lost. */
const LIMIT_MS = 61_000;

/** Notes an order until the bank has answered this request, which asks for its approval. Returns the request. */
export const noteOrder = <Answer extends Either<Error, unknown>>(
  request: Promise<Answer>,
): Promise<Answer> => {
  const end = followAnswer(request).finally(() => asked.delete(end));
  asked.add(end);
  return request;
};

/**
 * Waits until the bank has named the approvals of all orders, if this operation can be one of them. Returns false if
 * an answer got lost.
 */
export const untilOrdersNamed = async (transactionId: string): Promise<boolean> =>
  !canBeOrder(transactionId) || (await Promise.all(asked)).every(Boolean);

const followAnswer = async (request: Promise<Either<Error, unknown>>): Promise<boolean> => {
  const isNamed = await inTime(request, LIMIT_MS, 'The bank').then(
    // A customer who gives up a sign-in has ordered nothing, so no approval is for that order.
    (answer) => Either.isRight(answer) || isSignInMissing(answer.left),
    () => true,
  );
  // The order deals with the answer first: it closes the approval, or waits for it from now on.
  await new Promise((resolve) => setTimeout(resolve));
  return isNamed;
};

/** Operations that are for no order of the application: payments by card, and sign-ins. */
const others = new Set<string>();

export const SIGN_IN = 'OOBA';

/** Notes what kind of operation the customer has opened. */
export const noteOperation = ({ transactionId, transactionType, seaTemplateId }: TransactionInfo): void => {
  if (transactionType === SIGN_IN || seaTemplateId === SeaTemplateId.SEA_T_3DS) {
    others.add(transactionId);
  }
};

const canBeOrder = (transactionId: string): boolean => !others.has(transactionId);

/**
 * Returns the operation in front if the customer has opened it by themselves, and if it can be for an order.
 */
export const findUnnamedApproval = (): string | undefined => {
  const { name, params } = ReactNavigationHelper.getRootRoutes().at(-1) ?? {};
  const { transactionId = '', onTransactionRefused } = (params ?? {}) as {
    transactionId?: string;
    onTransactionRefused?: unknown;
  };
  const isUnnamed = name === OobRoutes.VALIDATE_TRANSACTION && !onTransactionRefused;
  return isUnnamed && canBeOrder(transactionId) ? transactionId : undefined;
};
