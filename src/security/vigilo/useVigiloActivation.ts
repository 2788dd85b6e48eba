import { useFocusEffect } from '@react-navigation/native';
import { RemoteData } from '@zq/core';
import { OobSDKWrapper } from '@zq/oob-sdk';
import { compareStructural, reaction } from 'mobx';
import { useCallback, useState } from 'react';
import { useStores } from '@/shared/store/access';

/**
 * Returns whether this phone approves the customer's operations. Reads it again each time the screen gets the
 * focus. An activation can still be running then, so it also reads it when the customer's profile on this
 * phone is created or removed. After a signature that failed, it reads it because the bank may have withdrawn
 * the phone.
 */
export const useVigiloActivation = (): RemoteData<boolean> => {
  const { errorSignatureStore } = useStores().signatureStore;
  const [activation, setActivation] = useState<RemoteData<boolean>>(RemoteData.initial);
  useFocusEffect(
    useCallback(() => {
      let newest: Promise<boolean> | undefined;
      const read = () => {
        const asked = OobSDKWrapper.isCurrentProfileActivated();
        newest = asked;
        void asked.then((isActivated) => newest === asked && setActivation(RemoteData.success(isActivated)));
        return asked;
      };
      setActivation(RemoteData.pending(read()));
      const stopFollowing = reaction(
        () => [OobSDKWrapper.getStoredSeaID(), errorSignatureStore.showing],
        () => void read(),
        { equals: compareStructural },
      );
      return () => {
        newest = undefined;
        stopFollowing();
      };
    }, [errorSignatureStore]),
  );
  return activation;
};

/**
 * False only once it is known that this phone doesn't approve operations, so that nothing offers
 * its activation too early.
 */
export const useIsVigiloActive = (): boolean => {
  const activation = useVigiloActivation();
  return RemoteData.getValue(activation) ?? true;
};
