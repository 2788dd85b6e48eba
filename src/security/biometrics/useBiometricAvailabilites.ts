import { showErrorModal } from '@zq/components';
import { ReactNavigationHelper, tuple } from '@zq/core';
import { crashlytics } from '@zq/platform';
import { BiometricApi } from '@/security/authentication/biometric/BiometricApi';
import { useIsVigiloActiveOrTabletWithDeviceActive } from '@/security/signature/useTerminals';
import { BiometricRoutes } from '@/shared/navigation/packageRoutes';
import { useBiometricSensor } from './useBiometricSensor';
import { useBiometricType } from './useBiometricType';
import { useToggleBiometric } from './useToggleBiometric';

/**
 * Returns `[isAvailable, isEnrolled, onToggle, isActive]`.
 * - `isAvailable`: the device has a sensor.
 * - `isEnrolled`: the device knows a finger or a face.
 * - `onToggle` turns sign-in by biometrics on or off. If it returns false, the switch goes back.
 */
export const useBiometricAvailabilites = () => {
  const [{ isAvailable, isEnrolled }, askSensor] = useBiometricSensor();
  const [{ type }] = useBiometricType({ inSentence: true });
  const [isBiometryActive, setIsBiometryActive] = useToggleBiometric();
  const isVigiloActive = useIsVigiloActiveOrTabletWithDeviceActive();

  /** Asks the sensor again, because the customer may have added a finger in the phone's settings. */
  const canRecognise = async () => isEnrolled || (await askSensor()).isEnrolled;

  const turnOn = async (): Promise<boolean> => {
    const isReady = isAvailable && (await canRecognise());
    if (!isReady) {
      showErrorModal({
        uniqueID: 'OOB_useBiometricAvailabilites',
        message: `Avant de pouvoir utiliser la connexion à z'Idade ZQ par ${type}, vous devez le configurer dans les paramètres de votre terminal.`,
      });
    }
    if (!isReady || !isVigiloActive) {
      setIsBiometryActive(false);
      return false;
    }
    ReactNavigationHelper.navigate(BiometricRoutes.BIOMETRIC_CONDITIONS_OF_USE);
    return true;
  };

  const turnOff = async (): Promise<boolean> => {
    setIsBiometryActive(false);
    // The application forgets the token at once, even if the device fails to delete it.
    await BiometricApi.deleteBiometricsData().catch((error: Error) =>
      crashlytics.recordError(error, 'useBiometricAvailabilites#turnOff'),
    );
    return true;
  };

  const onToggle = (isWanted: boolean): Promise<boolean> => (isWanted ? turnOn() : turnOff());
  return tuple(isAvailable, isEnrolled, onToggle, isBiometryActive);
};
