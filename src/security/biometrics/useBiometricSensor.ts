import { useCallback, useEffect, useState } from 'react';
import { BiometricApi } from '@/security/authentication/biometric/BiometricApi';

type Sensor = {
  isAvailable: boolean;
  /** The device knows a finger or a face. */
  isEnrolled: boolean;
};

const NONE: Sensor = { isAvailable: false, isEnrolled: false };

/** [what the device can do, ask it again]. */
export const useBiometricSensor = (): [Sensor, () => Promise<Sensor>] => {
  const [sensor, setSensor] = useState(NONE);

  const ask = useCallback(async () => {
    const answer = await readSensor().catch(() => NONE);
    setSensor(answer);
    return answer;
  }, []);
  useEffect(() => void ask(), [ask]);

  return [sensor, ask];
};

const readSensor = async (): Promise<Sensor> => {
  const isAvailable = await BiometricApi.isBiometryAvailable();
  return { isAvailable, isEnrolled: await BiometricApi.isBiometryRegistred() };
};
