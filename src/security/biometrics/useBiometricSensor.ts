import { useCallback, useEffect, useState } from 'react';
import { BiometricApi } from '@/security/authentication/biometric/BiometricApi';

type Sensor = {
  isAvailable: boolean;
  /** True if the device knows a finger or a face. */
  isEnrolled: boolean;
};

const NONE: Sensor = { isAvailable: false, isEnrolled: false };

/** Returns `[sensor, ask]`. `ask` reads the state of the sensor again. */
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
