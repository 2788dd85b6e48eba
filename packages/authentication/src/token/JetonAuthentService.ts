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

/** Service that signs a customer in with the token that this device got at an earlier sign-in. */
export class JetonAuthentService {
  static readonly TAG = 'JetonAuthentService';

  /** Sends the token. An answer with the status of a success counts as one, whatever its reason. */
  readonly fetch;

  /** `baseUrl` ends with the prefix that the bank gave when it demanded the sign-in. */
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
