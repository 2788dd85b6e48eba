import { buildSignInService, type SignInTerms } from '@zq/authentication';
import type { Either, ServerAnswer } from '@zq/core';
import { generateError } from './errors';

export type BiometricSignIn = {
  /** Authentication level to reach. */
  cible: string;
  /** The key that the phone has released to its owner. */
  ktoken_bio: string;
  deviceUniqueId: string;
  profil_id?: string | null;
};

/** Signs in with the key that a phone releases after a biometric prompt. */
export class BiometricService {
  private readonly send;

  /** The base URL ends with the prefix of the step-up demand. */
  constructor(baseUrl: string) {
    this.send = buildSignInService(baseUrl, '/sec/ktoken/authent.json', generateError);
  }

  authenticate = (signIn: BiometricSignIn, terms?: SignInTerms): Promise<Either<Error, ServerAnswer>> =>
    this.send(generateBiometricRequestParams(signIn), terms);
}

const generateBiometricRequestParams = ({
  cible,
  ktoken_bio,
  deviceUniqueId,
  profil_id,
}: BiometricSignIn) => ({
  ktoken_bio,
  op_ktoken: 'auth',
  dpe: deviceUniqueId,
  cible,
  profil_id: profil_id || undefined,
});
