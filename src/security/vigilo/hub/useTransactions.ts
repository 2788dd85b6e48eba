import { useFocusEffect } from '@react-navigation/native';
import { tuple } from '@zq/core';
import { OobSDKWrapper, type OobTransactionInfo } from '@zq/oob-sdk';
import { useCallback } from 'react';
import { useSdkAnswer } from '../useSdkAnswer';

type Wanted = {
  /** "FINISHED_SSE_ONLY" stands for what was answered on this phone. */
  status: string;
  enabled?: boolean;
};

/** [the operations of one status, read them again]. They are read each time the screen is focused. */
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
