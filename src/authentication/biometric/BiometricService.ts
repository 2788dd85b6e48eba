import {
  ConsumedError,
  RequestFlag,
  ServiceBuilder,
  type Either,
  type ServerAnswer,
  type ServerFailure,
  type Service,
} from '@zq/core';
import { KtokenTechnicalError, generateError } from './errors';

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
  private readonly send: Service<object, ServerAnswer>;

  /** The base URL ends with the prefix of the step-up demand. */
  constructor(baseUrl: string) {
    this.send = new ServiceBuilder(baseUrl).build(
      { method: 'POST', endpoint: '/sec/ktoken/authent.json', requestFlags: RequestFlag.AUTH_REQUEST },
      toRefusal,
    );
  }

  authenticate = (signIn: BiometricSignIn): Promise<Either<Error, ServerAnswer>> =>
    this.send(generateBiometricRequestParams(signIn));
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

const toRefusal = (failure?: ServerFailure) =>
  failure ? generateError(failure.commun?.raison) : new ConsumedError(new KtokenTechnicalError('err_tech'));
