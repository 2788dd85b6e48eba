import { RequestServiceBase, useIsMountedRef } from '@zq/core';
import { useEffect, useRef, useState } from 'react';
import { OobRoutes } from '@/shared/navigation/packageRoutes';
import type { ScreenProps } from '@/shared/navigation/routes';
import { leaveScreen, reopenScreen, replaceScreen } from '../ownScreen';

export type ValidationRoute = ScreenProps<'OOBSDK/VALIDATE_TRANSACTION'>['route'];

/**
 * Tells whoever opened the screen how it ended, once; nobody may wait for ever. Without such a caller the screen finds
 * its own way on.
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
  const latest = useRef(() => endOnLeaving(onBackPress));
  useEffect(
    () => () => {
      if (!isAccepting.current) {
        latest.current();
      }
    },
    [],
  );

  const endOnRefusal = (isRefused: boolean) => {
    if (isWaiting.current && onTransactionRefused) {
      isWaiting.current = false;
      onTransactionRefused(isRefused);
      setHasReported(true);
    }
  };

  return {
    /** The caller knows that the operation was refused, or that it can't be decided here. */
    hasReported,

    /** What the bank has accepted counts, also for a customer who leaves before it says so. */
    whileAccepting: async (acceptance: Promise<boolean>): Promise<boolean> => {
      isAccepting.current = true;
      const isAccepted = await acceptance;
      isAccepting.current = false;
      if (!isMounted.current) {
        endOnLeaving(isAccepted ? onTransactionApproved : onBackPress);
      }
      return isAccepted;
    },

    /** Gives true when the screen stays until the caller goes on. */
    approve: (success: object): boolean => {
      if (!onTransactionApproved) {
        // The phone's own authenticator tells the bank, past the transport.
        RequestServiceBase.noteOrder();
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

    refuse: () => endOnRefusal(true),

    fail: () => {
      if (onTransactionRefused) {
        endOnRefusal(false);
      } else {
        leaveScreen(key);
      }
    },

    /** Another operation has to be approved first. Without it the caller gets the answer that it brought. */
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
