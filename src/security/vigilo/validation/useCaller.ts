import { RequestServiceBase, useIsMountedRef } from '@zq/core';
import { useLatest } from '@zq/platform';
import { useEffect, useRef, useState } from 'react';
import { OobRoutes } from '@/shared/navigation/packageRoutes';
import type { ScreenProps } from '@/shared/navigation/routes';
import { leaveScreen, reopenScreen, replaceScreen } from '../ownScreen';
import { keepDecision, type OobOutcome } from './earlyDecisions';

export type ValidationRoute = ScreenProps<'OOBSDK/VALIDATE_TRANSACTION'>['route'];
type Parameters = ValidationRoute['params'];

/**
 * True if a caller now waits for an operation that the customer has opened by themselves. They may be typing
 * their code, so the screen must not start again.
 */
export const isTakenOver = (former?: Parameters, next?: Parameters): boolean =>
  former?.transactionId === next?.transactionId &&
  !former?.onTransactionRefused &&
  !!next?.onTransactionRefused;

/**
 * Reports the outcome to the caller that waits for it. It gets exactly one, even if it has come later than the
 * customer. Without a caller, the screen itself opens what comes next.
 */
export const useCaller = ({ key, params = {} }: ValidationRoute) => {
  const latest = useLatest(params);
  const isWaiting = useRef(true);
  const [hasReported, setHasReported] = useState(false);
  const isAccepting = useRef(false);
  const isMounted = useIsMountedRef();

  const endOnLeaving = (tell?: () => unknown) => {
    if (isWaiting.current) {
      isWaiting.current = false;
      tell?.();
    }
  };
  const leave = useLatest(() => endOnLeaving(latest.current.onBackPress));
  useEffect(
    () => () => {
      if (!isAccepting.current) {
        leave.current();
      }
    },
    [leave],
  );

  const endOnRefusal = (isRefused: boolean) => {
    const { onTransactionRefused } = latest.current;
    if (isWaiting.current && onTransactionRefused) {
      isWaiting.current = false;
      onTransactionRefused(isRefused);
      setHasReported(true);
    }
  };

  /** Keeps a decision that nobody waits for, because its caller can still come. */
  const keep = (outcome: Promise<OobOutcome>) => {
    const { transactionId, onTransactionRefused } = latest.current;
    if (transactionId && !onTransactionRefused) {
      void keepDecision(transactionId, outcome);
    }
  };

  return {
    /** True once the caller knows that the operation was refused, or that it can't be decided here. */
    hasReported,

    /**
     * Waits for the bank's answer to an approval. If the customer leaves meanwhile, the
     * caller still gets this answer.
     */
    whileAccepting: async (acceptance: Promise<boolean>): Promise<boolean> => {
      isAccepting.current = true;
      keep(acceptance.then((isAccepted) => (isAccepted ? 'ACCEPTED' : 'ERROR')));
      const isAccepted = await acceptance;
      isAccepting.current = false;
      if (!isMounted.current) {
        const { laterTransactionId, onTransactionApproved, onBackPress } = latest.current;
        endOnLeaving(isAccepted && !laterTransactionId ? onTransactionApproved : onBackPress);
      }
      return isAccepted;
    },

    /** Reports an approval. Returns true if the screen stays open until the caller goes on. */
    approve: (success: object): boolean => {
      const { laterTransactionId, onTransactionApproved } = latest.current;
      if (laterTransactionId) {
        isWaiting.current = false;
        reopenScreen(key, {
          ...latest.current,
          transactionId: laterTransactionId,
          laterTransactionId: undefined,
          startInAcceptState: false,
        });
        return true;
      }
      if (!onTransactionApproved) {
        // The SDK has sent this approval, and the transport can't know of it. Without this call, a failure of
        // an earlier request would look like a failure of the approval.
        RequestServiceBase.silenceEarlierReads();
        replaceScreen(key, OobRoutes.VALIDATE_TRANSACTION_SUCCESS, success);
        return false;
      }
      if (!isWaiting.current) {
        return false;
      }
      isWaiting.current = false;
      const goesBack = onTransactionApproved();
      if (goesBack) {
        leaveScreen(key);
      }
      return !goesBack;
    },

    refuse: () => {
      RequestServiceBase.silenceEarlierReads();
      keep(Promise.resolve('REFUSED'));
      endOnRefusal(true);
    },

    fail: () => {
      if (latest.current.onTransactionRefused) {
        endOnRefusal(false);
      } else {
        leaveScreen(key);
      }
    },

    /**
     * Opens another operation that must be approved first, such as a sign-in. If it isn't approved, its
     * outcome is the answer for the caller.
     */
    approveFirst: (transactionId: string) => {
      isWaiting.current = false;
      const { current: asked } = latest;
      reopenScreen(key, {
        ...asked,
        transactionId,
        laterTransactionId: asked.laterTransactionId ?? asked.transactionId,
        startInAcceptState: true,
      });
    },
  };
};
