import { useFocusEffect } from '@react-navigation/native';
import { RemoteData } from '@zq/core';
import { OobSDKWrapper } from '@zq/oob-sdk';
import { useCallback, useState } from 'react';

/** Whether this phone approves the customer's operations; read again each time the screen is focused. */
export const useVigiloActivation = (): RemoteData<boolean> => {
  const [activation, setActivation] = useState<RemoteData<boolean>>(RemoteData.initial);
  useFocusEffect(
    useCallback(() => {
      let isWanted = true;
      const asked = OobSDKWrapper.isCurrentProfileActivated();
      setActivation(RemoteData.pending(asked));
      void asked.then((isActivated) => isWanted && setActivation(RemoteData.success(isActivated)));
      return () => {
        isWanted = false;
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
