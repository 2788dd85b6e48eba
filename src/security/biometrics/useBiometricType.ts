/*
 * Asks the device once, on mounting, which biometrics it supports, and turns the answer into the
 * configuration for the wanted `form`.
 */
import { tuple } from '@zq/core';
import { useEffect, useState } from 'react';
import { BiometricApi } from '@/security/authentication/biometric/BiometricApi';
import { getBiometricConfigByType, type LabelForm } from './biometricType';

/** Type that counts until the device has answered. */
const UNKNOWN_TYPE = 'BIOMETRIC';

export const useBiometricType = (form: LabelForm = {}) => {
  const [deviceType, setDeviceType] = useState(UNKNOWN_TYPE);

  useEffect(() => {
    // An answer that arrives after unmounting is dropped, and a failed request leaves
    // `UNKNOWN_TYPE` in place.
    let isMounted = true;
    BiometricApi.getBiometricSupportedType().then(
      (type) => isMounted && setDeviceType(type ?? UNKNOWN_TYPE),
      () => {},
    );
    return () => {
      isMounted = false;
    };
  }, []);

  return tuple(getBiometricConfigByType(deviceType, form));
};
