import { storage } from '@zq/core';

/** The invitation never comes back. */
export const handleNeverShowBiometricActivationModal = (): void =>
  storage.User.setItem('biometricModalDisable', true);

/** The invitation comes back, but more rarely. */
export const isNotNowPressed = (): void => storage.User.setItem('biometricModalNotNowPressed', true);
