/*
 * Hands out the native `Biometrics` module, or a substitute if there is none, chosen once at
 * loading. The substitute reports no sensor and rejects prompts and saves with the code "other",
 * but lets a deletion succeed.
 */
import { TurboModuleRegistry, type TurboModule } from 'react-native';
import type { BiometricFailure, Biometrics } from './types';

const refuse = async (): Promise<never> => {
  throw Object.assign(new Error('Biometrics are not available on this device'), {
    code: 'other',
  } satisfies Partial<BiometricFailure>);
};

const unavailable: Biometrics = {
  biometryAvailability: async () => false,
  biometryRegistred: async () => false,
  biometricSupportedType: async () => null,
  getBioHashDatabase: async () => null,
  authenticateByProfileId: refuse,
  saveTokenByProfileId: refuse,
  deleteTokenByProfileId: async () => {},
};

export const biometrics: Biometrics =
  TurboModuleRegistry.get<Biometrics & TurboModule>('Biometrics') ?? unavailable;
