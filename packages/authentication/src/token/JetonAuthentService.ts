import { AccesBloqueError, AccesSuspenduError, PasAccesBadError } from '../errors/accessRefusals';
import { findRefusal, type Refusal } from '../errors/refusal';
import { buildSignInService } from '../services/buildSignInService';
import {
  InscriptionObligatoireError,
  JetonARegenererError,
  JetonAuthentAutresError,
  JetonError,
  JetonExpireError,
  JetonTechnicalError,
  PasJetonError,
  TiersDesactiveError,
  VersionAppError,
} from './errors';

const findTokenRefusal = findRefusal([
  JetonExpireError,
  JetonARegenererError,
  TiersDesactiveError,
  PasAccesBadError,
  AccesBloqueError,
  AccesSuspenduError,
  VersionAppError,
  PasJetonError,
  JetonAuthentAutresError,
  JetonError,
  InscriptionObligatoireError,
]);

/** Signs in with the token that the bank gave this device at an earlier sign-in. */
export class JetonAuthentService {
  static readonly TAG = 'JetonAuthentService';

  /** An answer of success is one, whatever its reason. */
  readonly fetch;

  /** The base URL ends with the prefix of the step-up demand. */
  constructor(baseUrl: string) {
    this.fetch = buildSignInService<{ cible: string; jeton: string }>(
      baseUrl,
      '/sec/jeton/authent.json',
      JetonAuthentService.generateError,
    );
  }

  static readonly generateError = (raison?: string | null): Refusal =>
    findTokenRefusal(raison) ?? new JetonTechnicalError(raison ?? undefined);
}
