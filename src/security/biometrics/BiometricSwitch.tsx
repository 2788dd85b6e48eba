/*
 * Shows the biometrics switch, or nothing if the device has no biometrics available, and reports
 * the wanted state without changing it.
 */
import { SwitchWithTitle } from '@zq/components';

type Props = {
  isBiometryAvailable: boolean;
  isBiometryActive: boolean;
  onValueChange: (isWanted: boolean) => void;
};

/**
 * A press that brings no value asks for the opposite of the current state: from on, `isWanted`
 * becomes false.
 */
export const BiometricSwitch = ({ isBiometryAvailable, isBiometryActive, onValueChange }: Props) =>
  isBiometryAvailable && (
    <SwitchWithTitle
      title="Biométrie"
      isOn={isBiometryActive}
      onPress={(isWanted = !isBiometryActive) => onValueChange(isWanted)}
    />
  );
