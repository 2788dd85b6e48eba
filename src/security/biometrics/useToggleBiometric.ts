import { useFocusEffect } from '@react-navigation/native';
import { storage, tuple } from '@zq/core';
import { useCallback, useState } from 'react';

/** [whether the customer signs in by biometrics, show what they have just chosen until the next visit]. */
export const useToggleBiometric = () => {
  const [isBiometryActive, setIsBiometryActive] = useState(isActive);
  useFocusEffect(useCallback(() => setIsBiometryActive(isActive()), []));
  return tuple(isBiometryActive, setIsBiometryActive);
};

const isActive = (): boolean => Boolean(storage.User.getItem('tokenBioMetaData'));
