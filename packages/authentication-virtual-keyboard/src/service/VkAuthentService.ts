import {
  AccesBloqueError,
  AccesSuspenduError,
  JetonError,
  PasAccesBadError,
  buildSignInService,
  findRefusal,
  type SignInTerms,
} from '@zq/authentication';
import { ConsumedError, Either, type ServerAnswer } from '@zq/core';
import {
  AbonnementEnOppositionError,
  AccesEnOppositionError,
  AuthentAutresError,
  AutreClientJetonError,
  AutreClientProfilError,
  EchecAuthentError,
  ExpiredProvisionalPasswordError,
  IdPPError,
  InscriptionObligatoireError,
  KeyboardError,
  MaxTryReachedError,
  VkTechnicalError,
} from './errors';

export type VkAuthRequest = {
  /** Authentication level to reach. */
  cible: string;
  /** Cryptogram of the keypad on which the code was typed. */
  cryptocvcs: string;
  /** What the keypad's grid gives for the six keys pressed. */
  codsec: readonly string[];
  deviceUniqueId: string;
  userId?: string | null;
  jeton?: string | null;
  topCodeEtoile?: boolean | null;
  topIdent?: boolean | null;
  ktokenPdc?: string | null;
  bioHashDatabase?: string | null;
  profilId?: string | null;
};

/** Sends the secret code to the bank's sign-in service. */
export class VkAuthentService {
  static readonly TAG = 'VkAuthentService';

  readonly fetch;

  /** The base URL ends with the prefix of the step-up demand. */
  constructor(baseUrl: string) {
    this.fetch = buildSignInService(baseUrl, '/sec/vk/authent.json', VkAuthentService.generateError);
  }

  authenticate = async (
    request: VkAuthRequest,
    terms?: SignInTerms,
  ): Promise<Either<Error, ServerAnswer>> => {
    const outcome = await this.fetch(VkAuthentService.generateVkAuthRequestParams(request), terms);
    // The bank also refuses inside an answer that calls itself a success.
    const status = Either.isRight(outcome) ? outcome.right.commun : undefined;
    const refusal = VkAuthentService.tryFindError(status?.raison, status?.action);
    return refusal ? Either.left(refusal) : outcome;
  };

  static readonly generateVkAuthRequestParams = (request: VkAuthRequest) => ({
    vk_op: 'auth',
    cible: request.cible,
    cryptocvcs: request.cryptocvcs,
    codsec: request.codsec,
    dpe: request.deviceUniqueId,
    user_id: request.userId || undefined,
    jeton: request.jeton || undefined,
    top_code_etoile: toFlag(request.topCodeEtoile),
    top_ident: toFlag(request.topIdent),
    ktoken_pdc: request.ktokenPdc || undefined,
    bio_hash_database: request.bioHashDatabase ?? undefined,
    profil_id: request.profilId || undefined,
  });

  static readonly tryFindError = findRefusal([
    EchecAuthentError,
    VkTechnicalError,
    PasAccesBadError,
    AbonnementEnOppositionError,
    AccesBloqueError,
    AccesSuspenduError,
    AccesEnOppositionError,
    AuthentAutresError,
    AutreClientJetonError,
    ExpiredProvisionalPasswordError,
    JetonError,
    KeyboardError,
    MaxTryReachedError,
    AutreClientProfilError,
    InscriptionObligatoireError,
    IdPPError,
  ]);

  static readonly generateError = (raison?: string | null, action?: string | null): Error => {
    const unlisted = new VkTechnicalError(raison ?? undefined);
    // A step-up demand comes with this refusal, and its own screens tell the customer what to do.
    const fallback = raison === 'niv_auth_insuff' ? new ConsumedError(unlisted) : unlisted;
    return VkAuthentService.tryFindError(raison, action) ?? fallback;
  };
}

const toFlag = (value?: boolean | null) => (typeof value === 'boolean' ? Number(value) : undefined);
