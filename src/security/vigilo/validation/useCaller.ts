import { RequestServiceBase, useIsMountedRef } from '@zq/core';
import { useLatest } from '@zq/platform';
import { useEffect, useRef, useState } from 'react';
import { OobRoutes } from '@/shared/navigation/packageRoutes';
import type { ScreenProps } from '@/shared/navigation/routes';
import { leaveScreen, reopenScreen, replaceScreen } from '../ownScreen';

export type ValidationRoute = ScreenProps<'OOBSDK/VALIDATE_TRANSACTION'>['route'];

/**
 * Reports the outcome to the caller that opened the screen. The caller waits for it, so it gets exactly one.
 * Without a caller, the screen itself opens what comes next.
 */
export const useCaller = ({ key, params = {} }: ValidationRoute) => {
  const { onTransactionApproved, onTransactionRefused, onBackPress } = params;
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
  const leave = useLatest(() => endOnLeaving(onBackPress));
  useEffect(
    () => () => {
      if (!isAccepting.current) {
        leave.current();
      }
    },
    [leave],
  );

  const endOnRefusal = (isRefused: boolean) => {
    if (isWaiting.current && onTransactionRefused) {
      isWaiting.current = false;
      onTransactionRefused(isRefused);
      setHasReported(true);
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
      const isAccepted = await acceptance;
      isAccepting.current = false;
      if (!isMounted.current) {
        endOnLeaving(isAccepted ? onTransactionApproved : onBackPress);
      }
      return isAccepted;
    },

    /** Reports an approval. Returns true if the screen stays open until the caller goes on. */
    approve: (success: object): boolean => {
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
      endOnRefusal(true);
    },

    fail: () => {
      if (onTransactionRefused) {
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
      reopenScreen(key, {
        transactionId,
        laterTransactionId: params.laterTransactionId ?? params.transactionId,
        startInAcceptState: true,
        onTransactionApproved: () => {
          reopenScreen(key, { ...params, startInAcceptState: false });
          return false;
        },
        onTransactionRefused,
        onBackPress,
      });
    },
  };
};
