import { useFocusEffect } from '@react-navigation/native';
import { tuple } from '@zq/core';
import { OobSDKWrapper, type OobProfile, type OobTransactionInfo } from '@zq/oob-sdk';
import { useCallback } from 'react';
import { useSdkAnswer } from '../useSdkAnswer';
import { getPendingTransactionsCount } from './useCurrentOobProfile';

/**
 * Returns `[transactions, reload]` for the operations that wait for an approval on this phone. Reads them
 * each time the screen gets the focus.
 */
export const usePendingTransactions = (enabled = true) => {
  const { data, load, drop, reset } = useSdkAnswer<OobTransactionInfo[]>();
  const reload = useCallback(() => void load(() => OobSDKWrapper.getTransactions(['PENDING'])), [load]);
  useFocusEffect(
    useCallback(() => {
      reset();
      if (enabled) {
        reload();
      }
      // A late list can hold an operation that the customer has approved on another screen meanwhile.
      return drop;
    }, [enabled, reload, drop, reset]),
  );
  return tuple(data, reload);
};

/** Asks the SDK only if the profile is active and has operations that wait. */
export const usePendingTransactionsWithProfile = ({ oobProfile }: { oobProfile?: OobProfile | null }) =>
  usePendingTransactions(oobProfile?.status === 'ACTIVATED' && getPendingTransactionsCount(oobProfile) > 0);
