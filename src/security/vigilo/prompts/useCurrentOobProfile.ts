import { useFocusEffect } from '@react-navigation/native';
import { RemoteData, tuple } from '@zq/core';
import { OobSDKWrapper, type OOBSDKResponse, type OobProfile } from '@zq/oob-sdk';
import { useCallback } from 'react';
import { useSdkAnswer } from '../useSdkAnswer';

/** [the customer's profile on this phone, forget it]. Each time the screen is focused it is read again. */
export const useCurrentOobProfile = () => {
  const { data, load, reset } = useSdkAnswer<OobProfile, OOBSDKResponse | null>();
  useFocusEffect(
    useCallback(() => {
      void load(OobSDKWrapper.getCurrentProfile);
      // What was known at the last visit must not start anything at the next one.
      return reset;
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
