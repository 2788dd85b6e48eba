import { useFocusEffect } from '@react-navigation/native';
import { RemoteData } from '@zq/core';
import { OobSDKWrapper } from '@zq/oob-sdk';
import { reaction } from 'mobx';
import { useCallback, useState } from 'react';

/**
 * Whether this phone approves the customer's operations; read again each time the screen is focused, and when they get or
 * lose their profile, which can take longer than they stay where they asked for it.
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

/** True also while nobody knows yet: nothing is offered too early. */
export const useIsVigiloActive = (): boolean => {
  const activation = useVigiloActivation();
  return !RemoteData.isSuccess(activation) || activation.value;
};
