import { useFocusEffect } from '@react-navigation/native';
import { RemoteData, tuple } from '@zq/core';
import { OobSDKWrapper, type OOBSDKResponse, type OobProfile } from '@zq/oob-sdk';
import { watchReturns } from '@zq/platform';
import { useCallback } from 'react';
import { useSdkAnswer } from '../useSdkAnswer';

/**
 * Returns `[profile, reset]` for the customer's profile on this phone. Reads it each time the screen gets the
 * focus, and each time the application returns to it from the background.
 */
export const useCurrentOobProfile = () => {
  const { data, load, reset } = useSdkAnswer<OobProfile, OOBSDKResponse | null>();
  useFocusEffect(
    useCallback(() => {
      const ask = () => void load(OobSDKWrapper.getCurrentProfile);
      ask();
      const stopWatching = watchReturns(ask);
      return () => {
        stopWatching();
        // Otherwise, the old profile could open a message at the next visit, before the new one is read.
        reset();
      };
    }, [load, reset]),
  );
  return tuple(data, reset);
};

export const getPendingTransactionsCount = ({ nbPendingTrs }: OobProfile): number =>
  Number(nbPendingTrs ?? 0);

export const usePendingTransactionsCount = (): number => {
  const [profile] = useCurrentOobProfile();
  return RemoteData.isSuccess(profile) ? getPendingTransactionsCount(profile.value) : 0;
};
