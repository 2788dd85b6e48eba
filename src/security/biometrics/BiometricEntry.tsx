import { useIsVigiloActiveOrTabletWithDeviceActive } from '@/security/signature/useTerminals';
import { BiometricActivationScreen } from './BiometricActivationScreen';

/** Screen on which customers turn sign-in by biometrics on and off. */
export const BiometricEntry = () => (
  <BiometricActivationScreen isVigiloActive={useIsVigiloActiveOrTabletWithDeviceActive()} />
);
