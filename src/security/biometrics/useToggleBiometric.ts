import { useFocusEffect } from '@react-navigation/native';
import { storage, tuple } from '@zq/core';
import { useCallback, useState } from 'react';

/**
 * Returns `[isActive, setIsActive]` for sign-in by biometrics. What is set counts only until the
 * screen next gets the focus.
 */
export const useToggleBiometric = () => {
  const [isBiometryActive, setIsBiometryActive] = useState(isActive);
  useFocusEffect(useCallback(() => setIsBiometryActive(isActive()), []));
  return tuple(isBiometryActive, setIsBiometryActive);
};

const isActive = (): boolean => Boolean(storage.User.getItem('tokenBioMetaData'));
