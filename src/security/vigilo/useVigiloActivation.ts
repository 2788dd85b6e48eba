import { useFocusEffect } from '@react-navigation/native';
import { RemoteData } from '@zq/core';
import { OobSDKWrapper } from '@zq/oob-sdk';
import { reaction } from 'mobx';
import { useCallback, useState } from 'react';

/**
 * Returns whether this phone approves the customer's operations. Reads it again each time the screen gets the
 * focus. An activation can still be running then, so it also reads it when the customer's profile on this
 * phone is created or removed.
 */
export const useVigiloActivation = (): RemoteData<boolean> => {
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
      const stopFollowing = reaction(OobSDKWrapper.getStoredSeaID, () => void read());
      return () => {
        newest = undefined;
        stopFollowing();
      };
    }, []),
  );
  return activation;
};

/**
 * False only once it is known that this phone doesn't approve operations, so that nothing offers
 * its activation too early.
 */
export const useIsVigiloActive = (): boolean => {
  const activation = useVigiloActivation();
  return !RemoteData.isSuccess(activation) || activation.value;
};
