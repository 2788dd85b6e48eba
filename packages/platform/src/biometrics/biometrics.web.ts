/*
 * Imitates a phone's sensor in a browser. Tokens are stored by profile, while `__platform` is
 * consulted at each call, so a journey can change the answer between two prompts.
 */
import { openKeyValueStore } from '../key-value-store/keyValueStore';
import { received } from '../received';
import type { BiometricFailure, Biometrics } from './types';

const tokens = openKeyValueStore('biometrics');

/**
 * Returns the sensor that a journey or a developer has put into `__platform`. Browsers have none of their
 * own.
 */
const sensor = () => received.biometricSensor;

export const biometrics: Biometrics = {
  biometryAvailability: async () => sensor() !== null,
  biometryRegistred: async () => sensor() !== null,
  biometricSupportedType: async () => sensor()?.type ?? null,
  // The text is constant, so it never signals a changed finger while a sensor is set.
  getBioHashDatabase: async () => (sensor() ? 'one-finger' : null),
  authenticateByProfileId: async (profileId) => {
    const answer = sensor()?.answer ?? 'other';
    const token = tokens.get(profileId);
    if (answer === 'recognised' && token) {
      return token;
    }
    // "recognised" ends here only if no token is stored, and the code then says that it is lost.
    // Without a sensor, the code is "other".
    throw toFailure(answer === 'recognised' ? 'token_not_found' : answer);
  },
  saveTokenByProfileId: async (token, profileId) => {
    if (!sensor()) {
      throw toFailure('other');
    }
    tokens.set(profileId, token);
  },
  deleteTokenByProfileId: async (profileId) => tokens.remove(profileId),
};

const toFailure = (code: string) =>
  Object.assign(new Error(`The prompt ended with "${code}"`), { code } satisfies Partial<BiometricFailure>);
