import { useFocusEffect } from '@react-navigation/native';
import { tuple } from '@zq/core';
import { OobSDKWrapper, type OobTransactionInfo } from '@zq/oob-sdk';
import { useCallback } from 'react';
import { useSdkAnswer } from '../useSdkAnswer';

type Wanted = {
  /** "FINISHED_SSE_ONLY" stands for the operations that were approved or refused on this phone. */
  status: string;
  enabled?: boolean;
};

/**
 * Returns `[transactions, reload]` for the operations with one status. Reads them each time
 * the screen gets the focus.
 */
export const useTransactions = ({ status, enabled = true }: Wanted) => {
  const { data, load } = useSdkAnswer<OobTransactionInfo[]>();
  const reload = useCallback(() => void load(() => OobSDKWrapper.getTransactions([status])), [load, status]);
  useFocusEffect(
    useCallback(() => {
      if (enabled) {
        reload();
      }
    }, [enabled, reload]),
  );
  return tuple(data, reload);
};
