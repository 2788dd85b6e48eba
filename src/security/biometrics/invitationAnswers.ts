import { storage } from '@zq/core';

/** Keeps the invitation from ever coming back. */
export const handleNeverShowBiometricActivationModal = (): void =>
  storage.User.setItem('biometricModalDisable', true);

/** Stores the answer "Pas maintenant". The invitation then comes back less often. */
export const isNotNowPressed = (): void => storage.User.setItem('biometricModalNotNowPressed', true);
