import { buildSignInService, type SignInTerms } from '@zq/authentication';
import type { Either, ServerAnswer } from '@zq/core';
import { generateError } from './errors';

export type BiometricSignIn = {
  /** Authentication level to reach. */
  cible: string;
  /** Key that the phone has released after the biometric prompt. */
  ktoken_bio: string;
  deviceUniqueId: string;
  profil_id?: string | null;
};

/** Service that signs a customer in with the key that their phone releases after a biometric prompt. */
export class BiometricService {
  private readonly send;

  /** `baseUrl` ends with the prefix that the bank gave when it demanded the sign-in. */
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
