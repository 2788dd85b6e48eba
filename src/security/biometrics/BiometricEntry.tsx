import { useIsVigiloActiveOrTabletWithDeviceActive } from '@/security/signature/useTerminals';
import { BiometricActivationScreen } from './BiometricActivationScreen';

/** Where customers turn sign-in by biometrics on and off. */
export const BiometricEntry = () => (
  <BiometricActivationScreen isVigiloActive={useIsVigiloActiveOrTabletWithDeviceActive()} />
);
